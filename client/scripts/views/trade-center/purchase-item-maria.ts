import { settledPrice } from "../../models/lot-sums";
import type { Currency } from "../../requests/contract";
import { lotCurrencies } from "../../requests/replies/lots";
import type { ItemToOrder } from "../../requests/replies/trade-center";
import { wordsOf } from "../../server/call";
import { newOrder } from "../../templates/trade-center/purchase-item-maria";
import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { precisionCheck } from "../common/precision-check";

interface Options {
  readonly model: ItemToOrder;
}

/** Proposes to the city to buy something; the city votes on it. */
export default class NewOrderView extends QMItemView<Options> {
  override title = "New purchase";
  override readonly hasLowScene = true;
  override readonly dependsOnBelow = true;
  override get events(): EventMap {
    return {
      "change js-items-amount": this.changeAmount,
      "change js-items-price": this.changePrice,
      "click o-switcher": this.changeCurrency,
      "click js-create-purchase": this.createPurchase,
    };
  }

  #amount = "";
  #price = "";
  #currency: Currency = "zd";

  protected template() {
    const typed = { amount: this.#amount, price: this.#price, currency: this.#currency };
    return newOrder({ item: this.options.model, ...typed, busy: this.busy });
  }

  changeAmount({ element }: Tap) {
    const amount = Number.parseInt((element as HTMLInputElement).value, 10);
    this.#amount = Number.isNaN(amount) ? "" : String(Math.max(1, amount));
    this.render();
  }

  changePrice({ element }: Tap) {
    this.#price = settledPrice((element as HTMLInputElement).value);
    this.render();
  }

  changeCurrency() {
    this.#currency = this.#currency === "zd" ? "zg" : "zd";
    this.render();
  }

  async createPurchase() {
    if (!this.#amount || !this.#price) return this.showMessage(tr("All fields are required"));
    if (!precisionCheck(this.#price, this)) return;
    const { id: itemTypeId } = this.options.model;
    const order = { itemTypeId, amount: this.#amount, price: this.#price };
    const currency = lotCurrencies[this.#currency];
    const how = { busy: "js-create-purchase" };
    const reply = await this.send("cityHall.buyout", { ...order, currency }, how);
    if (!reply) return;
    this.back();
    this.app.screens.modal("common/double-back-popup", {
      msg: wordsOf(reply, "Purchase is set on voting"),
    });
  }
}
