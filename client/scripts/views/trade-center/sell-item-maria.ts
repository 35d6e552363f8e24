import { type OrderToFill, saleToCity } from "../../templates/trade-center/sale-to-city";
import { Count } from "../base/count";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

interface Options<Order> {
  readonly model: Order;
}

/** Sells to the city as many as it wants of what the player has. */
export default class SellItemMaria<Order extends OrderToFill = OrderToFill> extends QMItemView<
  Options<Order>
> {
  override get events(): EventMap {
    return {
      "input js-items-number": this.#count.type,
      "change js-items-number": this.#count.settle,
      "click js-confirm": this.sellItem,
    };
  }

  readonly #count = new Count(this, {
    offered: () => String(this.#most),
    correct: (typed) => String(Math.min(this.#most, Number(typed) > 0 ? Number(typed) : 1)),
  });

  get #most() {
    const { need, quantity, user_count: held } = this.options.model;
    return Math.min(held, need - quantity);
  }

  protected template() {
    return saleToCity({ order: this.options.model, count: this.#count, max: this.#most });
  }

  /** Sends the sale of so many. */
  protected sell(number: string): Promise<unknown> {
    const { id: cityLotId } = this.options.model;
    const how = { shownBy: this.app.screens.fullScreen };
    return this.send("tradeCenter.sellToCity", { cityLotId, number }, how);
  }

  /** The popup leaves first: what comes of it shows in the list of orders, which loads anew. */
  async sellItem() {
    this.close();
    await this.sell(this.#count.text || "0");
  }
}
