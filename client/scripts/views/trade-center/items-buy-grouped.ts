import type { ItemsOnSale } from "../../requests/replies/trade-center";
import { goodsBones } from "../../templates/trade-center/goods-list";
import { itemsOnSale } from "../../templates/trade-center/items-buy-grouped";
import { type DataFor, load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { GoodsSearch } from "./goods-search";

export interface CategoryOptions {
  /** The key of the category. */
  readonly category: string;
  /** The corporation that buys; missing where the player does. */
  readonly corporationId?: number;
}

export interface LotsToShow {
  readonly itemTypeId: number;
  readonly currency: string;
  readonly minPrice: number;
}

type Item = ItemsOnSale["exchanges"][number];

/** What is on sale of one category; also the base of what a company can buy. */
export default class ItemsBuyView<
  Options extends CategoryOptions = CategoryOptions,
> extends QMItemView<Options> {
  override title = "";
  override readonly hasLowScene = true;
  override readonly data: DataFor<{ readonly items: ItemsOnSale }> = load({
    items: { pointer: "tradeCenter.lotsList", category: this.options.category },
  });
  override get events(): EventMap {
    return {
      "change js-item-search": this.#search.find,
      "click js-show-all": this.#search.showAll,
      "click js-items-lot": this.showLots,
    };
  }

  readonly #search = new GoodsSearch(this);

  protected template() {
    const { name } = this.#search;
    return itemsOnSale({ items: this.#found, cheapest: this.#cheapest?.item, name });
  }

  protected override skeleton() {
    return goodsBones();
  }

  protected override loadedTitle() {
    return this.loaded.items.type;
  }

  protected override sendGAView(page = `${this.id}/${this.options.category}`) {
    super.sendGAView(page);
  }

  get #found() {
    return this.#search.among(this.loaded.items.exchanges);
  }

  /** Prices in zGold count only where nothing is sold for dAdizuro. */
  get #cheapest(): { readonly item: Item; readonly price: number } | undefined {
    for (const currency of ["dadizuro", "zgold"]) {
      const prices = this.#found.flatMap((item) => {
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
    const { currency = "" } = element.dataset;
    const itemTypeId = Number(element.dataset.itemTypeId);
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
