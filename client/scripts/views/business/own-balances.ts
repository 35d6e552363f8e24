import { formatCurrency } from "../../formats/money";
import type { Funds } from "../../templates/business/funds";
import type { QMItemView } from "../base/item-view";

type Screen = Pick<QMItemView, "app" | "render" | "signal">;

/** What the player has to give, for forms that take the player's own money. */
export class OwnBalances {
  readonly #app: Screen["app"];

  constructor(screen: Screen) {
    this.#app = screen.app;
    const { signal } = screen;
    this.#app.shortInfo.view?.on("render", () => screen.render(), { signal });
  }

  get current(): Funds["balances"] {
    const user = this.#app.shortInfo.view?.info?.user.User;
    return (
      user && { zd: formatCurrency(user.zd_balance, 2), zg: formatCurrency(user.zg_balance, 2) }
    );
  }
}
