import type { ItemsOnSale } from "../../requests/replies/trade-center";
import { itemsOnSale } from "../../templates/trade-center/items-buy-grouped";
import { type DataFor, load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { GoodsListView } from "./goods-list-view";

export interface CategoryOptions {
  /** The key of the category. */
  readonly category: string;
  /** The corporation that buys; missing where the player does. */
  readonly corporationId?: number | string;
}

export interface LotsToShow {
  readonly itemTypeId: string;
  readonly currency: string;
  readonly minPrice: number;
}

type Item = ItemsOnSale["exchanges"][number];

/** What is on sale of one category; also the base of what a company can buy. */
export default class ItemsBuyView<
  Options extends CategoryOptions = CategoryOptions,
> extends GoodsListView<Item, Options> {
  override readonly data: DataFor<{ readonly items: ItemsOnSale }> = load({
    items: { pointer: "tradeCenter.lotsList", category: this.options.category },
  });
  override get events(): EventMap {
    return { "click js-items-lot": this.showLots };
  }

  protected template() {
    return itemsOnSale({ items: this.found, cheapest: this.#cheapest?.item, name: this.name });
  }

  protected override sendGAView(page = `${this.id}/${this.options.category}`) {
    super.sendGAView(page);
  }

  /** Prices in zGold count only where nothing is sold for dAdizuro. */
  get #cheapest(): { readonly item: Item; readonly price: number } | undefined {
    for (const currency of ["dadizuro", "zgold"]) {
      const prices = this.found.flatMap((item) => {
        const lots = item.lots[currency];
        return lots ? [{ item, price: Number(lots.min_price) }] : [];
      });
      const lowest = Math.min(...prices.map(({ price }) => price));
      const cheapest = prices.find(({ price }) => price === lowest);
      if (cheapest) return cheapest;
    }
    return undefined;
  }

  showLots({ element }: Tap) {
    const { itemTypeId = "", currency = "" } = element.dataset;
    this.openLots({ itemTypeId, currency, minPrice: this.#cheapest?.price ?? Infinity });
  }

  protected openLots(lots: LotsToShow) {
    const { corporationId } = this.options;
    this.app.screens.dialog("trade-center/lots", {
      ...lots,
      ...(corporationId && { corporationId }),
    });
  }
}
