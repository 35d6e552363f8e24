import { nothing } from "lit-html";
import { AsyncDirective, directive } from "lit-html/async-directive.js";
import { formatCurrency } from "../../formats/money";
import { movesLittle } from "../../platform/device";

/** What has grown waits so long for a reward that may tell of it. */
const patience = 600;
const duration = 500;

class Counting extends AsyncDirective {
  #amount = 0;
  /** What the player sees: it may still be on its way to the amount. */
  #seen: number | undefined;
  #waits = false;
  #start: ReturnType<typeof setTimeout> | undefined;
  #frame = 0;

  render(amount: number, waits: boolean): unknown {
    const isNew = amount !== this.#amount;
    const isReleased = this.#waits && !waits;
    this.#amount = amount;
    this.#waits = waits;
    const isBehind = amount > (this.#seen ?? amount) && !movesLittle();
    if (!isBehind || waits || isNew || isReleased) this.#halt();
    if (!isBehind) this.#seen = amount;
    else if (isReleased) this.#count();
    else if (isNew && !waits) this.#start = setTimeout(() => this.#count(), patience);
    return this.#text;
  }

  protected override disconnected(): void {
    this.#halt();
  }

  get #text() {
    return this.#seen === this.#amount ? nothing : formatCurrency(this.#seen);
  }

  #halt(): void {
    clearTimeout(this.#start);
    cancelAnimationFrame(this.#frame);
  }

  #count(): void {
    const from = this.#seen ?? this.#amount;
    const start = performance.now();
    const step = (now: number) => {
      const share = Math.min(1, (now - start) / duration);
      this.#seen = share === 1 ? this.#amount : from + (this.#amount - from) * share;
      this.setValue(this.#text);
      if (share < 1) this.#frame = requestAnimationFrame(step);
    };
    this.#frame = requestAnimationFrame(step);
  }
}

/**
 * An attribute that tells what to show instead of an amount that has grown: it counts up from the
 * former one, and `waits` before it does. Without the attribute the amount itself shows.
 */
export const counting = directive(Counting);
