/*
 * Collects an amount, a price and a currency for one kind of item and sends them as an order that
 * the city votes on. The three field helpers keep what was typed between renders, and the template
 * and the request both read from them. A refused order leaves the form open as it was filled in.
 */
import { countToBuy } from "../../models/lot-sums";
import { lotCurrencies } from "../../requests/replies/lots";
import type { ItemToOrder } from "../../requests/replies/trade-center";
import { wordsOf } from "../../server/call";
import { newOrder } from "../../templates/trade-center/purchase-item-maria";
import { tr } from "../../texts";
import { CurrencySwitch } from "../base/currency-switch";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { Typed } from "../base/typed";
import { TypedPrice } from "./typed-price";

interface Options {
  readonly model: ItemToOrder;
}

/** Proposes to the city to buy something; the city votes on it. */
export default class NewOrderView extends QMItemView<Options> {
  override title = "New purchase";
  override readonly hasLowScene = true;
  override get events(): EventMap {
    return {
      "input js-items-amount": this.#amount.type,
      "change js-items-amount": this.#amount.settle,
      "input js-items-price": this.#price.type,
      "change js-items-price": this.#price.settle,
      "click o-switcher": this.#currency.change,
      "click js-create-purchase": this.createPurchase,
    };
  }

  /**
   * No upper limit goes to countToBuy, unlike for a lot with a number on offer; a typed "0"
   * becomes "1".
   */
  readonly #amount = new Typed(this, { correct: (typed) => countToBuy(typed) });
  readonly #price = new TypedPrice(this);
  readonly #currency = new CurrencySwitch(this);

  protected template() {
    return newOrder({
      item: this.options.model,
      amount: this.#amount.text,
      price: this.#price.text,
      currency: this.#currency.current,
    });
  }

  async createPurchase() {
    const amount = this.#amount.text;
    // Tested before checked(), so that an empty price gets this message and not the one about
    // cents.
    if (!amount || !this.#price.text) return this.showMessage(tr("All fields are required"));
    const price = this.#price.checked();
    // A price such as "1,500" stops here, and the form stays open.
    if (!price) return;
    const itemTypeId = this.options.model.id;
    // The server has its own names for the currencies: after one tap on the switch, "zgold" is
    // sent.
    const currency = lotCurrencies[this.#currency.current];
    const reply = await this.send("cityHall.buyout", { itemTypeId, amount, price, currency });
    if (!reply) return;
    const outcome = "Purchase is set on voting";
    const { screens } = this.app;
    // The popup leaves several screens, which must be those that led here.
    if (!screens.isAt(this)) return this.showSuccess(reply, outcome);
    this.back();
    screens.modal("common/double-back-popup", { msg: wordsOf(reply, outcome) });
  }
}
