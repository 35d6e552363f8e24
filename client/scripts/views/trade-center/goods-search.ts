import { matchName } from "../../formats/match-name";
import { fieldValue } from "../base/forms";
import type { Tap } from "../base/taps";

/** Fewer letters begin too many names. */
const lettersToFind = 3;

/** Finds goods by name, for the field above the shared `goodsList`. */
export class GoodsSearch {
  /** What the player looks for. */
  name = "";
  readonly #screen: { render(): void };

  constructor(screen: { render(): void }) {
    this.#screen = screen;
  }

  /** One mistake is forgiven. */
  among<Item extends { readonly name: string }>(items: readonly Item[]): readonly Item[] {
    if (this.name.length < lettersToFind) return items;
    return items.filter(({ name }) => matchName(name, this.name, 1));
  }

  readonly find = (tap: Tap): void => this.#lookFor(fieldValue(tap));

  readonly showAll = (): void => this.#lookFor("");

  #lookFor(name: string): void {
    this.name = name;
    this.#screen.render();
  }
}
