import { sumAtStart } from "../../models/amount";
import type { Currency } from "../../requests/contract";
import { refill } from "../../templates/business/refill";
import { CurrencySwitch } from "../base/currency-switch";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { OwnBalances } from "./own-balances";
import { TypedSum } from "./typed-sum";

export interface Donation {
  readonly amount: string;
  readonly currency: Currency;
}

/** Makes an amount with cents of whatever begins like a number. */
const withCents = (typed: string) => Math.max(0, sumAtStart(typed) || 0).toFixed(2);

/** The base of the forms in which players give their own money to a city or a party. */
export abstract class DonationView<Extra extends object> extends QMItemView<Extra> {
  override title = "Depositing";
  override get events(): EventMap {
    return {
      "input js-amount": this.#amount.type,
      "change js-amount": this.#amount.settle,
      "click o-switcher": this.#currency.change,
      "click js-apply": this.addFunds,
    };
  }

  readonly #amount = new TypedSum(this, { text: "10.00", correct: withCents });
  readonly #currency = new CurrencySwitch(this);
  readonly #balances = new OwnBalances(this);

  protected abstract give(donation: Donation): Promise<object | undefined>;

  protected template() {
    return refill({
      amount: this.#amount.text,
      currency: this.#currency.current,
      balances: this.#balances.current,
    });
  }

  /** The form leaves first: the wait and the thanks show where the player goes on. */
  async addFunds() {
    const amount = this.#amount.checked();
    if (!amount) return;
    this.back();
    const currency = this.#currency.current;
    const reply = await this.give({ amount: Number(amount).toFixed(2), currency });
    if (reply) this.showSuccess(reply, "Account refilled");
  }
}
