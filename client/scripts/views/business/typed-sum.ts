import { problemWith, withPoint } from "../../models/amount";
import { tr } from "../../texts";
import type { QMItemView } from "../base/item-view";
import { type Habits, Typed } from "../base/typed";

type Screen = Pick<QMItemView, "render" | "showMessage">;

/** The money that a player types to move it from one purse to another. */
export class TypedSum extends Typed {
  readonly #screen: Screen;

  constructor(screen: Screen, habits?: Habits) {
    super(screen, habits);
    this.#screen = screen;
  }

  /** The sum as the game server reads it, if it can be moved; if not, the player is told. */
  checked(): string | undefined {
    const problem = problemWith(this.text);
    if (!problem) return withPoint(this.text);
    this.#screen.showMessage(tr(problem));
    return undefined;
  }
}
