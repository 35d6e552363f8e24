import { withPoint } from "../../models/amount";
import { keepPrice, settledPrice } from "../../models/lot-sums";
import type { QMItemView } from "../base/item-view";
import { Typed } from "../base/typed";
import { precisionCheck } from "../common/precision-check";

type Screen = Pick<QMItemView, "render" | "showMessage">;

/** The price that a player types for something on the market: for each piece, or for 1 zGold. */
export class TypedPrice extends Typed {
  readonly #screen: Screen;
  /** What counts where no price is typed: a first one may be 0, but a former one can't be taken away. */
  readonly #ifNone: number;

  /** `former` is the price that it has already. */
  constructor(screen: Screen, former?: number | string) {
    const settled = Number(former ?? 0).toFixed(2);
    super(screen, {
      text: former === undefined ? "" : settled,
      keep: keepPrice,
      correct: (typed) => settledPrice(typed, settled),
    });
    this.#screen = screen;
    this.#ifNone = former === undefined ? 0 : Number.NaN;
  }

  /** The price as the game server reads it, if it is in whole cents; if not, the player is told. */
  checked(): string | undefined {
    const price = /\d/.test(this.text) ? withPoint(this.text) : String(this.#ifNone);
    return precisionCheck(price, this.#screen) ? price : undefined;
  }
}
