/*
 * Shows the form for offering shares of one corporation, with a running total of what they would
 * bring. The count and the price are corrected when their fields are left, and each is checked
 * again before the lot is sent. An accepted lot or an unknown outcome closes the form, while a
 * plain refusal leaves it open.
 */
import { countToBuy, priceIn } from "../../models/lot-sums";
import { lotCurrencies } from "../../requests/replies/lots";
import { sellStock } from "../../templates/trade-center/sell-stock";
import { Count } from "../base/count";
import { CurrencySwitch } from "../base/currency-switch";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { TypedPrice } from "./typed-price";

interface Options {
  readonly corporationId: number;
  readonly name: string;
  /** How many shares can be sold. */
  readonly amount: string;
  /** The file of the corporation's picture. */
  readonly logo?: string;
}

/** Puts up a lot of shares. */
export default class SellStockView extends QMItemView<Options> {
  override title = "New lot";
  override readonly hasLowScene = true;
  override get events(): EventMap {
    return {
      "input js-items-amount": this.#count.type,
      "change js-items-amount": this.#count.settle,
      "input js-items-price": this.#price.type,
      "change js-items-price": this.#price.settle,
      "click o-switcher": this.#currency.change,
      "click js-create-lot": this.createLot,
    };
  }

  /**
   * The amount arrives as text. Where it holds no number, parseInt gives NaN, which becomes 0
   * here, so that the limits below stay numbers.
   */
  readonly #available = Number.parseInt(this.options.amount, 10) || 0;
  readonly #count = new Count(this, {
    offered: () => "",
    correct: (typed) => countToBuy(typed, this.#available) || "0",
  });
  readonly #price = new TypedPrice(this);
  readonly #currency = new CurrencySwitch(this);

  protected template() {
    const { name, logo } = this.options;
    const price = this.#price.text;
    // The text may still exceed the limit while it is being typed, so the total counts no more
    // than there is: with 12 available, "40" at a price of 2.5 makes 30.
    const sold = Math.min(Number.parseInt(this.#count.text, 10) || 0, this.#available);
    // The value stays undefined until a count or a price is typed; one of them is enough to have
    // it worked out.
    return sellStock({
      name,
      logo,
      available: this.#available,
      count: this.#count,
      price,
      currency: this.#currency.current,
      value: this.#count.text || price ? sold * priceIn(price) : undefined,
    });
  }

  /**
   * The count is checked before the price, and the first that fails ends the sale with nothing
   * sent.
   */
  async createLot() {
    const amount = this.#count.checked();
    if (!amount) return;
    const price = this.#price.checked();
    if (!price) return;
    const { corporationId } = this.options;
    const currency = lotCurrencies[this.#currency.current];
    const lot = { corporationId, amount, price, currency };
    const { reply, error } = await this.outcomeOf("tradeCenter.createStockLot", lot);
    // Also after a lost answer: only the list below learns what is left.
    if (reply || error.isOutcomeUnknown) this.back();
    if (error) this.showFailure(error);
  }
}
