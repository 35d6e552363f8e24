/*
 * Sends a typed sum in the chosen currency to a company. The amount, the currency switch and the
 * balances are kept by three helpers tied to this view, and the template draws from their current
 * values. `addFunds` picks the request by currency, so a subclass can redirect the money by
 * replacing `requests` alone.
 */
import type { Pointer } from "../../requests";
import type { Currency } from "../../requests/contract";
import { addFunds } from "../../templates/business/add-funds";
import { CurrencySwitch } from "../base/currency-switch";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import type { CompanyOptions } from "./company-frame";
import { OwnBalances } from "./own-balances";
import { TypedSum } from "./typed-sum";

/** Puts the player's money into a company. The form stays open: more may follow. */
export default class AddFunds extends QMItemView<CompanyOptions> {
  override title = "Refill";
  override get events(): EventMap {
    return {
      "input js-amount": this.#amount.type,
      "click o-switcher": this.#currency.change,
      "click js-apply": this.addFunds,
    };
  }

  readonly #amount = new TypedSum(this, { text: "10" });
  readonly #currency = new CurrencySwitch(this);
  readonly #balances = new OwnBalances(this);
  /**
   * The type asks for one pointer per currency, with `addFundsZd` or `addFundsZg` at its end; the
   * `${string}` part may be empty or a longer path.
   */
  protected readonly requests: Readonly<
    Record<Currency, Extract<Pointer, `business.${string}addFundsZ${"d" | "g"}`>>
  > = { zd: "business.addFundsZd", zg: "business.addFundsZg" };

  protected template() {
    const balances = this.#balances.current;
    return addFunds({ amount: this.#amount.text, currency: this.#currency.current, balances });
  }

  async addFunds() {
    const amount = this.#amount.checked();
    // A sum that fails the check, or 0, sends nothing.
    if (!amount) return;
    const { companyId } = this.options;
    const request = this.requests[this.#currency.current];
    await this.send(request, { companyId, amount }, { shownBy: this.app.shortInfo.view });
  }
}
