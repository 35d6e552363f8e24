/*
 * Shows the form on which a player offers some pieces of one item they own, and sends the lot.
 * Amount, price and currency are kept by three helpers that get the typing and taps, and the
 * template reads their present state whenever it is drawn. On confirming, the price is checked
 * first, then the lot goes out. The form closes once the lot is accepted or when its outcome stays
 * unknown.
 */
import { amountToSell } from "../../models/lot-sums";
import { lotCurrencies } from "../../requests/replies/lots";
import type { MarketPrices } from "../../requests/replies/trade-center";
import { plain } from "../../templates/inventory/stored-item";
import { saleForm } from "../../templates/trade-center/sale-form";
import { CurrencySwitch } from "../base/currency-switch";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { Typed } from "../base/typed";
import { TypedPrice } from "./typed-price";

interface Options {
  readonly itemTypeId: number;
  readonly itemName: string;
  readonly itemAmount: number;
  readonly itemImage?: string;
  /** In percent. */
  readonly lotCommission: number;
  readonly itemCategoryId: string;
  readonly lots?: MarketPrices;
}

/** Puts up a lot of what the player owns. */
export default class SellItemView extends QMItemView<Options> {
  override title = "New lot";
  override readonly hasLowScene = true;
  override get events(): EventMap {
    return {
      "input js-items-amount": this.#amount.type,
      "input js-items-price": this.#price.type,
      "click o-switcher": this.#currency.change,
      "click js-create-lot": this.createLot,
    };
  }

  readonly #amount = new Typed(this, {
    keep: (typed) => amountToSell(typed, this.options.itemAmount),
  });
  readonly #price = new TypedPrice(this);
  readonly #currency = new CurrencySwitch(this);

  protected template() {
    const { itemTypeId, itemName, itemAmount, itemImage, lotCommission, lots } = this.options;
    return saleForm({
      goods: {
        id: itemTypeId,
        name: plain(itemName),
        available: itemAmount,
        image: itemImage,
        lots,
      },
      commission: lotCommission,
      amount: this.#amount.text,
      price: this.#price.text,
      currency: this.#currency.current,
    });
  }

  /**
   * An empty price field doesn't stop here: it is read as the text "0", which is truthy. Only a
   * price that fails its check gives undefined and ends the sale before any request.
   */
  async createLot() {
    const price = this.#price.checked();
    if (!price) return;
    const { itemTypeId, itemCategoryId } = this.options;
    const amount = this.#amount.text || "0";
    const currency = lotCurrencies[this.#currency.current];
    const lot = { itemTypeId, amount, price, currency };
    const { error } = await this.outcomeOf("tradeCenter.createLot", lot);
    // Only the list below learns what is left.
    if (error?.isOutcomeUnknown) this.back();
    // After a plain refusal the form is still open with all that was typed, so the player can
    // change it and send again.
    if (error) return this.showFailure(error);
    this.app.attribution.milestone("lot");
    const label = `${itemTypeId}: ${amount}`;
    // Statistics get the price of one piece, rounded down: "2.5" counts as 2 and "0.99" as 0.
    this.app.ga("send", "event", "sell", itemCategoryId, label, Math.floor(Number(price)));
    this.back();
  }
}
