import { fieldValue } from "./forms";
import type { Tap } from "./taps";

export interface Habits {
  /** What stands in the field at first. */
  readonly text?: string;
  /** What stays of a text while it is being typed: all of it, if not given. */
  readonly keep?: (typed: string) => string;
  /** What becomes of it once the player has done with the field. */
  readonly correct?: (typed: string) => string;
}

const asItIs = (typed: string) => typed;

/**
 * What a player types into a field of a form. The screen hears the field's "input" with `type`, and its
 * "change" with `settle` where it corrects what was typed.
 */
export class Typed {
  text: string;
  readonly #screen: { render(): void };
  readonly #habits: Habits;

  constructor(screen: { render(): void }, habits: Habits = {}) {
    this.#screen = screen;
    this.#habits = habits;
    this.text = habits.text ?? "";
  }

  readonly type = (tap: Tap): void => this.#take(tap, this.#habits.keep);

  readonly settle = (tap: Tap): void => this.#take(tap, this.#habits.correct);

  #take(tap: Tap, read = asItIs): void {
    this.text = read(fieldValue(tap));
    this.#screen.render();
  }
}
