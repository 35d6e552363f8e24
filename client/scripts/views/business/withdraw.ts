/*
 * Lets the player take money out of a company in either currency and shows the tax on the typed
 * amount. The amount and the currency are kept in two helpers that belong to this screen, and both
 * the template and the request read them. The tax is worked out for display; the request carries
 * the typed amount, not what is left after tax.
 */
import { percentOf, sumIn } from "../../models/amount";
import type { Pointer } from "../../requests";
import type { Currency } from "../../requests/contract";
import { withdraw } from "../../templates/business/withdraw";
import { CurrencySwitch } from "../base/currency-switch";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import type { CompanyOptions } from "./company-frame";
import { TypedSum } from "./typed-sum";

export interface WithdrawOptions extends CompanyOptions {
  /** In percent. */
  readonly withdrawTax?: number;
}

/** Takes money out of a company; its city has a share of it. The form stays open: more may follow. */
export default class WithdrawView extends QMItemView<WithdrawOptions> {
  override title = "Withdrawals";
  override get events(): EventMap {
    return {
      "input js-amount": this.#amount.type,
      "click o-switcher": this.#currency.change,
      "click js-apply": this.takeFunds,
    };
  }

  readonly #amount = new TypedSum(this);
  readonly #currency = new CurrencySwitch(this);
  /**
   * Needs one request for each currency, and the type admits just those pointers whose names fit
   * the pattern. A subclass can put its own pair here.
   */
  protected readonly requests: Readonly<
    Record<Currency, Extract<Pointer, `business.${string}takeFundsZ${"d" | "g"}`>>
  > = { zd: "business.takeFundsZd", zg: "business.takeFundsZg" };

  protected template() {
    const amount = this.#amount.text;
    const { withdrawTax: rate = 0 } = this.options;
    // An amount that is empty or unreadable counts as 0, so the form can be drawn while the player
    // is still typing.
    const taxes = percentOf(sumIn(amount) || 0, rate);
    return withdraw({ amount, currency: this.#currency.current }, { rate, taxes });
  }

  async takeFunds() {
    // A sum that cannot be moved has already been explained to the player by this check, so the
    // method just stops.
    const amount = this.#amount.checked();
    if (!amount) return undefined;
    const { companyId } = this.options;
    const request = this.requests[this.#currency.current];
    return this.send(request, { companyId, amount }, { shownBy: this.app.shortInfo.view });
  }
}
