import { exchangeFor } from "../../models/money-lots";
import type { MoneyOffer } from "../../requests/replies/exchange";
import { wordsOf } from "../../server/call";
import { purchaseCurrency } from "../../templates/trade-center/purchase-currency";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly model: MoneyOffer;
}

/** Buys so much of a lot of money. */
export default class PurchaseCurrencyPopup extends QMItemView<Options> {
  override get events(): EventMap {
    return {
      "click js-confirm": this.purchaseItem,
      "input js-items-number": this.typeAmount,
      "change js-items-number": this.handleAmountChange,
    };
  }

  #exchange = exchangeFor(this.options.model, "1");

  protected template() {
    return purchaseCurrency({ lot: this.options.model, ...this.#exchange });
  }

  /** The payment follows every key; the amount is corrected once the player has done with it. */
  typeAmount(tap: Tap) {
    const amount = fieldValue(tap);
    this.#exchange = { ...exchangeFor(this.options.model, amount), amount };
    this.render();
  }

  handleAmountChange(tap: Tap) {
    this.#exchange = exchangeFor(this.options.model, fieldValue(tap));
    this.render();
  }

  /** The same tap closes the popup: what comes of it shows over the lots, which load anew. */
  async purchaseItem() {
    const { model } = this.options;
    const { amount: number } = exchangeFor(model, this.#exchange.amount);
    const reply = await this.send("tradeCenter.buyCurrencyLot", { exchangeId: model.id, number });
    if (reply) this.showMessage(wordsOf(reply, "Items purchased"));
  }
}
