/*
 * Puts zGold or dAdizuro on sale: the player types an amount and a price, and the form shows the
 * resulting sum and rate. The amount is corrected when its field settles, while the price is
 * checked once more before sending. What happens to the form then depends on whether the lot was
 * accepted, refused or left without an answer.
 */
import { floor } from "../../formats/numbers";
import { sumAtStart } from "../../models/amount";
import { priceIn } from "../../models/lot-sums";
import type { Currency } from "../../requests/contract";
import { sellCurrency } from "../../templates/trade-center/sell-currency";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { Typed } from "../base/typed";
import { TypedPrice } from "./typed-price";

interface Options {
  readonly currency: Currency;
  readonly available: number;
}

/** What of the `available` money is to be sold; at least a cent where a number was typed. */
function settledAmount(typed: string, available: number): string {
  const amount = sumAtStart(typed);
  // Needed before the next line: NaN > 0 is false, so text without a number would otherwise become
  // a cent.
  if (Number.isNaN(amount)) return "0.00";
  // With 10 available, "25" gives "10.00" and "0" gives "0.01". Flooring comes before toFixed,
  // which could round up past what is there.
  return Math.min(amount > 0 ? amount : 0.01, floor(available)).toFixed(2);
}

/** Puts up a lot of zGold or of dAdizuro. */
export default class SellItemView extends QMItemView<Options> {
  override title = "New lot";
  override readonly hasLowScene = true;
  override get events(): EventMap {
    return {
      "input js-items-amount": this.#amount.type,
      "change js-items-amount": this.#amount.settle,
      "input js-items-price": this.#price.type,
      "change js-items-price": this.#price.settle,
      "click js-create-lot": this.createLot,
    };
  }

  readonly #amount = new Typed(this, {
    correct: (typed) => settledAmount(typed, this.options.available),
  });
  readonly #price = new TypedPrice(this);

  protected template() {
    const { currency, available } = this.options;
    const amount = this.#amount.text;
    const price = this.#price.text;
    // Limits the sum while the player is still typing, before the field itself is corrected.
    const sold = Math.min(priceIn(amount), available);
    return sellCurrency({ currency, available, amount, price, sold, rate: priceIn(price) });
  }

  async createLot() {
    const price = this.#price.checked();
    if (!price) return;
    const lot = {
      amount: priceIn(this.#amount.text).toFixed(2),
      price: Number(price).toFixed(2),
      type: this.options.currency,
    };
    // Accepted, the form leaves; refused, it stays under the message; with the outcome unknown, it
    // leaves and the message follows.
    const { reply, error } = await this.outcomeOf("tradeCenter.createCurrencyLot", lot);
    // Also after a lost answer: only the list below learns what is left.
    if (reply || error.isOutcomeUnknown) this.back();
    if (error) this.showFailure(error);
  }
}
