import { sumAtStart } from "../../models/amount";
import { priceIn } from "../../models/lot-sums";
import type { Currency } from "../../requests/contract";
import { sellCurrency } from "../../templates/trade-center/sell-currency";
import { fieldValue } from "../base/forms";
import type { EventMap, Tap } from "../base/taps";
import { LotFormView } from "./lot-form-view";

interface Options {
  readonly currency: Currency;
  readonly available: number;
}

/** Puts up a lot of zGold or of dAdizuro. */
export default class SellItemView extends LotFormView<Options> {
  override get events(): EventMap {
    return {
      "change js-items-amount": this.amountChangeHandler,
      "change js-items-price": this.settlePrice,
    };
  }

  protected template() {
    const { options, amount, price } = this;
    const sold = Math.min(priceIn(amount), options.available);
    return sellCurrency({ ...options, amount, price, sold, rate: priceIn(price) });
  }

  amountChangeHandler(tap: Tap) {
    const typed = sumAtStart(fieldValue(tap));
    const amount = Math.min(typed > 0 ? typed : 0.01, this.options.available);
    this.amount = (Number.isNaN(typed) ? 0 : amount).toFixed(2);
    this.render();
  }

  protected async putUp(price: string) {
    const lot = {
      amount: priceIn(this.amount).toFixed(2),
      price: Number(price).toFixed(2),
      type: this.options.currency,
    };
    return (await this.send("tradeCenter.createCurrencyLot", lot)) !== undefined;
  }
}
