import { withPoint } from "../../models/amount";
import { lotCurrencies } from "../../requests/replies/lots";
import type { ItemToOrder } from "../../requests/replies/trade-center";
import { wordsOf } from "../../server/call";
import { newOrder } from "../../templates/trade-center/purchase-item-maria";
import { tr } from "../../texts";
import { fieldValue } from "../base/forms";
import type { EventMap, Tap } from "../base/taps";
import { precisionCheck } from "../common/precision-check";
import { PriceFormView } from "./price-form-view";

interface Options {
  readonly model: ItemToOrder;
}

/** Proposes to the city to buy something; the city votes on it. */
export default class NewOrderView extends PriceFormView<Options> {
  override title = "New purchase";
  override get events(): EventMap {
    return {
      "input js-items-amount": this.typeAmount,
      "change js-items-amount": this.settleAmount,
      "change js-items-price": this.settlePrice,
      "click js-create-purchase": this.createPurchase,
    };
  }

  /** As it was typed. */
  #amount = "";

  protected template() {
    const { price, currency } = this;
    return newOrder({ item: this.options.model, amount: this.#amount, price, currency });
  }

  typeAmount(tap: Tap) {
    this.#amount = fieldValue(tap);
    this.render();
  }

  settleAmount(tap: Tap) {
    const amount = Number.parseInt(fieldValue(tap), 10);
    this.#amount = Number.isNaN(amount) ? "" : String(Math.max(1, amount));
    this.render();
  }

  async createPurchase() {
    const { price, options } = this;
    const amount = this.#amount;
    if (!amount || !price) return this.showMessage(tr("All fields are required"));
    if (!precisionCheck(price, this)) return;
    const order = { itemTypeId: options.model.id, amount, price: withPoint(price) };
    const currency = lotCurrencies[this.currency];
    const reply = await this.send("cityHall.buyout", { ...order, currency });
    if (!reply) return;
    this.back();
    this.app.screens.modal("common/double-back-popup", {
      msg: wordsOf(reply, "Purchase is set on voting"),
    });
  }
}
