import { fieldValue } from "./forms";
import type { Tap } from "./taps";

interface Habits {
  /** How many are offered until the player types: one, if not given. It may depend on what the screen loads. */
  readonly offered?: () => string;
  /** What becomes of what was typed once the player has done with the field. */
  readonly correct?: (typed: string) => string;
}

const isWhole = (text: string) => text.trim() !== "" && Number.isInteger(Number(text));

/**
 * How many of something the player wants, which the shared `countField` asks. The screen hears the field's
 * "input" with `type`, and its "change" with `settle` where it corrects what was typed: a field that does so
 * while somebody types gets in the way.
 */
export class Count {
  readonly #screen: { render(): void };
  readonly #habits: Habits;
  #typed: string | undefined;
  #corrected: string | undefined;
  #refused: string | undefined;

  constructor(screen: { render(): void }, habits: Habits = {}) {
    this.#screen = screen;
    this.#habits = habits;
  }

  get typed(): string {
    return this.#typed ?? this.#habits.offered?.() ?? "1";
  }

  /** What stands in the field. */
  get text(): string {
    return this.#corrected ?? this.typed;
  }

  /** True: the field says that it takes whole numbers only. */
  get isWrong(): boolean {
    return this.text === this.#refused;
  }

  readonly type = (tap: Tap): void => {
    this.#typed = fieldValue(tap);
    this.#corrected = undefined;
    this.#screen.render();
  };

  readonly settle = (tap: Tap): void => {
    this.#typed = fieldValue(tap);
    this.#corrected = this.#habits.correct?.(this.#typed);
    this.#screen.render();
  };

  /** What stands in the field if that is a whole number; if not, the field says so. */
  checked(): string | undefined {
    if (isWhole(this.text)) return this.text;
    this.#refused = this.text;
    this.#screen.render();
    return undefined;
  }
}
