/*
 * Lets the player change the price and currency of a share lot that is already on the market. Both
 * inputs start from the lot's present values, and the template draws what they hold. Confirming
 * checks the price, sends the change, closes the form and then tells the result.
 */
import type { OwnShareLot } from "../../requests/replies/exchange";
import { lotCurrencies } from "../../requests/replies/lots";
import { wordsOf } from "../../server/call";
import { isGold } from "../../templates/parts/money";
import { lotSettings } from "../../templates/trade-center/lot-settings";
import { CurrencySwitch } from "../base/currency-switch";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { TypedPrice } from "./typed-price";

interface Options {
  readonly model: OwnShareLot;
}

/** Changes the price of one of the player's lots of shares. */
export default class StockLotSettingsView extends QMItemView<Options> {
  override title = "Edit the lot";
  override readonly hasLowScene = true;
  override get events(): EventMap {
    return {
      "input js-items-price": this.#price.type,
      "change js-items-price": this.#price.settle,
      "click o-switcher": this.#currency.change,
      "click js-change-lot": this.changeLot,
    };
  }

  /**
   * The former price fills the field with two decimals, so 2.5 shows as "2.50". As there is a
   * former price, an emptied field is read as NaN when checked, and not as 0.
   */
  readonly #price = new TypedPrice(this, this.options.model.price);
  readonly #currency = new CurrencySwitch(this, () =>
    isGold(this.options.model.currency) ? "zg" : "zd",
  );

  protected template() {
    return lotSettings({
      lot: this.options.model,
      price: this.#price.text,
      currency: this.#currency.current,
      commission: undefined,
    });
  }

  /** The form closes in any case: a refusal, too, is told over the player's lots. */
  async changeLot() {
    const price = this.#price.checked();
    // A price that fails its check leaves the form open, with nothing sent; the closing below
    // applies only to changes that were sent.
    if (!price) return;
    const { reply, error } = await this.outcomeOf("tradeCenter.editStockLot", {
      exchangeId: this.options.model.id,
      price,
      currency: lotCurrencies[this.#currency.current],
    });
    this.back();
    if (reply) this.showMessage(wordsOf(reply, "Lot edited"));
    if (error) this.showFailure(error);
  }
}
