import { formatCurrency } from "../../formats/money";
import { problemWith, withPoint } from "../../models/amount";
import type { Currency } from "../../requests/contract";
import type { Funds } from "../../templates/business/funds";
import { tr } from "../../texts";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/**
 * The base of the forms that move money between two purses. They stay open, with what was typed: more
 * money may follow.
 */
export abstract class FundsView<Extra extends object> extends QMItemView<Extra> {
  override get events(): EventMap {
    return {
      "input js-amount": this.changeAmount,
      "click o-switcher": this.changeCurrency,
      "click js-apply": this.apply,
    };
  }

  protected amount = "";
  protected currency: Currency = "zd";
  protected readonly takesGold: boolean = true;

  /** Sends the amount. */
  protected abstract move(amount: string): Promise<unknown>;

  protected get funds(): Funds {
    const { amount, currency, takesGold } = this;
    return { amount, currency, takesGold, balances: this.balances };
  }

  /** How much there is of each currency, where the form knows. */
  protected get balances(): Funds["balances"] {
    return undefined;
  }

  /** What the player has to give. */
  protected get ownBalances(): Funds["balances"] {
    const user = this.app.shortInfo.view?.info?.user.User;
    return (
      user && { zd: formatCurrency(user.zd_balance, 2), zg: formatCurrency(user.zg_balance, 2) }
    );
  }

  changeAmount(tap: Tap) {
    this.amount = fieldValue(tap);
    this.render();
  }

  changeCurrency() {
    this.currency = this.currency === "zd" ? "zg" : "zd";
    this.render();
  }

  async apply() {
    const problem = problemWith(this.amount);
    if (problem) return this.showMessage(tr(problem));
    await this.move(withPoint(this.amount));
  }
}
