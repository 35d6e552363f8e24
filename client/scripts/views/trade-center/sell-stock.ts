import { countToBuy, isWhole, priceIn } from "../../models/lot-sums";
import { lotCurrencies } from "../../requests/replies/lots";
import { sellStock } from "../../templates/trade-center/sell-stock";
import { fieldValue } from "../base/forms";
import type { EventMap, Tap } from "../base/taps";
import { LotFormView } from "./lot-form-view";

interface Options {
  readonly corporationId: string;
  readonly name: string;
  /** How many shares can be sold. */
  readonly amount: string;
  /** The file of the corporation's picture. */
  readonly logo?: string;
}

/** Puts up a lot of shares. */
export default class SellStockView extends LotFormView<Options> {
  override get events(): EventMap {
    return {
      "change js-items-amount": this.settleAmount,
      "change js-items-price": this.settlePrice,
    };
  }

  readonly #available = Number.parseInt(this.options.amount, 10) || 0;
  #hasNoCount = false;

  protected template() {
    const { amount, price, currency } = this;
    const { name, logo } = this.options;
    const count = Math.min(Number.parseInt(amount, 10) || 0, this.#available);
    return sellStock({
      name,
      logo,
      available: this.#available,
      amount,
      price,
      currency,
      value: amount || price ? count * priceIn(price) : undefined,
      hasNoCount: this.#hasNoCount && !isWhole(amount),
    });
  }

  settleAmount(tap: Tap) {
    this.amount = countToBuy(fieldValue(tap), this.#available) || "0";
    this.render();
  }

  override async createLot() {
    this.#hasNoCount = !isWhole(this.amount);
    if (this.#hasNoCount) this.render();
    else await super.createLot();
  }

  protected async putUp(price: string) {
    const lot = {
      corporationId: this.options.corporationId,
      amount: this.amount,
      price,
      currency: lotCurrencies[this.currency],
    };
    return (await this.send("tradeCenter.createStockLot", lot)) !== undefined;
  }
}
