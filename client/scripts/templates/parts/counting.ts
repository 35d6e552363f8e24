import { noChange } from "lit-html";
import { Directive, directive, type ElementPart } from "lit-html/directive.js";
import { formatCurrency } from "../../formats/money";
import { movesLittle } from "../../platform/device";

/** What has grown waits so long for a reward that may tell of it. */
const patience = 600;
const duration = 500;

class Counting extends Directive {
  #amount = 0;
  /** What the player sees: it may still be on its way to the amount. */
  #seen: number | undefined;
  #waits = false;
  #start: ReturnType<typeof setTimeout> | undefined;
  #frame = 0;

  render(_amount: number, _waits: boolean): typeof noChange {
    return noChange;
  }

  override update({ element }: ElementPart, [amount, waits]: [number, boolean]) {
    const isNew = amount !== this.#amount;
    const isReleased = this.#waits && !waits;
    this.#amount = amount;
    this.#waits = waits;
    const isBehind = amount > (this.#seen ?? amount) && !movesLittle();
    if (isBehind && !waits && !isNew && !isReleased) return noChange;

    clearTimeout(this.#start);
    cancelAnimationFrame(this.#frame);
    this.#show(element, isBehind ? this.#seen : amount);
    if (!isBehind || waits) return noChange;
    if (isReleased) this.#count(element);
    else this.#start = setTimeout(() => this.#count(element), patience);
    return noChange;
  }

  #show(element: Element, seen = this.#amount): void {
    this.#seen = seen;
    if (seen === this.#amount) element.removeAttribute("data-counting");
    else element.setAttribute("data-counting", formatCurrency(seen));
  }

  #count(element: Element): void {
    const from = this.#seen ?? this.#amount;
    let start: number | undefined;
    const step = (now: number) => {
      // A frame's time may lie before this call.
      start ??= now;
      const share = (now - start) / duration;
      this.#show(element, share < 1 ? from + (this.#amount - from) * share : this.#amount);
      if (share < 1) this.#frame = requestAnimationFrame(step);
    };
    this.#frame = requestAnimationFrame(step);
  }
}

/**
 * Tells in the element's `data-counting` what to show instead of an amount that has grown: it counts
 * up from the former one, and `waits` before it does. Without it the amount itself shows.
 */
export const counting = directive(Counting);
