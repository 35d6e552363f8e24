import { sumAtStart } from "../../models/amount";
import type { Currency } from "../../requests/contract";
import { donation } from "../../templates/business/donation";
import { fieldValue } from "../base/forms";
import type { EventMap, Tap } from "../base/taps";
import { FundsView } from "./funds-view";

export interface Donation {
  readonly amount: string;
  readonly currency: Currency;
}

/** The base of the forms in which players give their own money to a city or a party. */
export abstract class DonationView<Extra extends object> extends FundsView<Extra> {
  override title = "Depositing";
  protected override amount = "10.00";
  override get events(): EventMap {
    return { "change js-amount": this.settleAmount };
  }

  protected abstract give(donation: Donation): Promise<object | undefined>;

  protected template() {
    return donation(this.funds);
  }

  protected override get balances() {
    return this.ownBalances;
  }

  /** Makes an amount with cents of whatever begins like a number. */
  settleAmount(tap: Tap) {
    const typed = sumAtStart(fieldValue(tap));
    this.amount = Math.max(0, typed || 0).toFixed(2);
    this.render();
  }

  /** The player goes on at once; the thanks come when the money is there. */
  protected async move(amount: string) {
    const giving = this.give({ amount: Number(amount).toFixed(2), currency: this.currency });
    this.back();
    const reply = await giving;
    if (reply) this.showSuccess(reply, "Account refilled");
  }
}
