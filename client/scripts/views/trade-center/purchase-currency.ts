/*
 * Lets the player type how much of a money lot to take, with the payment for it, and sends the
 * purchase on confirming. The same function turns the typed text into the field's corrected
 * amount, the payment shown and the number sent, so these agree. An accepted purchase ends in a
 * popup with the gain.
 */
import { exchangeFor } from "../../models/money-lots";
import type { MoneyOffer } from "../../requests/replies/exchange";
import { wordsOf } from "../../server/call";
import { exchanged, purchaseCurrency } from "../../templates/trade-center/purchase-currency";
import { Count } from "../base/count";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

interface Options {
  readonly model: MoneyOffer;
}

/** Buys so much of a lot of money. */
export default class PurchaseCurrencyPopup extends QMItemView<Options> {
  override get events(): EventMap {
    return {
      "input js-items-number": this.#count.type,
      "change js-items-number": this.#count.settle,
      "click js-confirm": this.purchaseItem,
    };
  }

  readonly #count = new Count(this, {
    offered: () => exchangeFor(this.options.model, "1").amount,
    correct: (typed) => exchangeFor(this.options.model, typed).amount,
  });

  protected template() {
    const { model: lot } = this.options;
    const { payment } = exchangeFor(lot, this.#count.typed);
    return purchaseCurrency({ lot, count: this.#count, payment });
  }

  /** The popup leaves first: what comes of it shows over the lots, which load anew. */
  async purchaseItem() {
    const { model } = this.options;
    // Worked out anew from the typed text, so the number sent belongs to the payment that the
    // template shows.
    const { amount: number } = exchangeFor(model, this.#count.typed);
    this.close();
    const reply = await this.send("tradeCenter.buyCurrencyLot", { exchangeId: model.id, number });
    // Without a reply there is no gain to show.
    if (!reply) return;
    const msg = wordsOf(reply, "Items purchased");
    this.app.screens.modal("common/info-popup", { msg, gain: exchanged(model, number) });
  }
}
