/*
 * Edits the price of a money lot. `TypedPrice` starts from the lot's price and follows the field,
 * and `changeLot` sends what it has checked.
 */
import type { OwnMoneyLot } from "../../requests/replies/exchange";
import { wordsOf } from "../../server/call";
import { currencyLotSettings } from "../../templates/trade-center/currency-lot-settings";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { TypedPrice } from "./typed-price";

interface Options {
  readonly model: OwnMoneyLot;
}

/** Changes the rate of one of the player's lots of money. */
export default class CurrencyLotSettingsView extends QMItemView<Options> {
  override title = "New lot";
  override readonly hasLowScene = true;
  /**
   * Reads `#price`, which does not exist while the base constructor runs, so it must not be read
   * there.
   */
  override get events(): EventMap {
    return {
      "input js-items-price": this.#price.type,
      "change js-items-price": this.#price.settle,
      "click js-save-lot": this.changeLot,
    };
  }

  readonly #price = new TypedPrice(this, this.options.model.price);

  protected template() {
    return currencyLotSettings({ lot: this.options.model, price: this.#price.text });
  }

  async changeLot() {
    const price = this.#price.checked();
    if (!price) return;
    // Sent as text with two decimals: 240.5 becomes "240.50".
    const lot = { exchangeId: this.options.model.id, price: Number(price).toFixed(2) };
    const reply = await this.send("tradeCenter.editCurrencyLot", lot);
    // After a refusal the form stays open, so the player can try again.
    if (!reply) return;
    // Goes back first, so that the message lies over the former screen and not over the form.
    this.back();
    this.showMessage(wordsOf(reply, "Lot edited"));
  }
}
