import { html, noChange } from "lit-html";
import { Directive, directive, type ElementPart } from "lit-html/directive.js";
import { everySecond, now } from "../../platform/clock";

interface Countdown {
  /** In Unix seconds. */
  readonly until: number;
  /** What to read of the time that is left, such as `countdown` of the dates. */
  readonly form: (until: number) => string | undefined;
  /** Its "change" event tells once that the time has come. */
  readonly hook?: string;
}

type Shown = Pick<Countdown, "until" | "form">;

/**
 * In seconds. The game server and the client both round what is left down: asked any sooner, the server
 * may still wait for what has come here, and nothing would ask again.
 */
const toldAfter = 2;

const isAhead = (time: number) => time > now();

class Ticking extends Directive {
  #shown: Shown | undefined;
  #isRunning = false;
  #stop: (() => void) | undefined;

  render(_shown: Shown): typeof noChange {
    return noChange;
  }

  override update({ element }: ElementPart, [shown]: [Shown]) {
    if (shown.until !== this.#shown?.until) this.#isRunning = isAhead(shown.until);
    this.#shown = shown;
    this.#draw(element, shown);
    this.#stop ??= everySecond(() => this.#tick(element));
    return noChange;
  }

  #draw(element: Element, { until, form }: Shown): void {
    element.textContent = form(until) ?? "";
    element.toggleAttribute("data-ends", isAhead(until) && !isAhead(until - 60));
  }

  #tick(element: Element): void {
    if (!this.#shown || !element.isConnected) {
      this.#stop?.();
      this.#stop = undefined;
      return;
    }
    this.#draw(element, this.#shown);
    if (!this.#isRunning || isAhead(this.#shown.until + toldAfter)) return;
    this.#isRunning = false;
    element.dispatchEvent(new Event("change", { bubbles: true }));
  }
}

const ticking = directive(Ticking);

/** Time that runs out before the player's eyes; its last minute is red. */
export const countdownTo = ({ hook = "", ...shown }: Countdown) =>
  html`<time class="c-countdown ${hook}" ${ticking(shown)}></time>`;
