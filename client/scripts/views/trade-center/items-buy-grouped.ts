import { matchName } from "../../formats/names";
import type { ItemsOnSale } from "../../requests/replies/trade-center";
import { scene } from "../../templates/parts/scene";
import { itemsOnSale } from "../../templates/trade-center/items-buy-grouped";
import { type DataFor, load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

export interface CategoryOptions {
  /** The key of the category. */
  readonly category: string;
  /** The corporation that buys; missing where the player does. */
  readonly corporationId?: string;
}

type Item = ItemsOnSale["exchanges"][number];

/** Fewer letters begin too many names. */
const lettersToFind = 3;

/** What is on sale of one category; also the base of what a company can buy. */
export default class ItemsBuyView<
  Options extends CategoryOptions = CategoryOptions,
> extends QMItemView<Options> {
  override title = "Trade center";
  override readonly data: DataFor<{ readonly items: ItemsOnSale }> = load({
    items: { pointer: "tradeCenter.lotsList", category: this.options.category },
  });
  override get events(): EventMap {
    return { "change js-item-search": this.itemSearch, "click js-items-lot": this.showLots };
  }

  #name = "";

  protected override scene() {
    return scene({ isLow: true });
  }

  protected template() {
    return itemsOnSale({ items: this.#found, cheapest: this.#cheapest?.item, name: this.#name });
  }

  /** Its own name comes with its data. */
  protected override headerText() {
    return this.isLoaded ? this.loaded.items.type : "";
  }

  protected override sendGAView(page = `${this.id}/${this.options.category}`) {
    super.sendGAView(page);
  }

  get #found(): readonly Item[] {
    const { exchanges } = this.loaded.items;
    if (this.#name.length < lettersToFind) return exchanges;
    return exchanges.filter(({ name }) => matchName(name, this.#name, 1));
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

  itemSearch({ element }: Tap) {
    this.#name = (element as HTMLInputElement).value;
    this.render();
  }

  showLots({ element }: Tap) {
    const { itemTypeId = "", currency = "" } = element.dataset;
    this.openLots({ itemTypeId, currency, minPrice: this.#cheapest?.price ?? Infinity });
  }

  protected openLots(lots: {
    readonly itemTypeId: string;
    readonly currency: string;
    readonly minPrice: number;
  }) {
    const { corporationId } = this.options;
    this.app.screens.dialog("trade-center/lots", {
      ...lots,
      ...(corporationId && { corporationId }),
    });
  }
}
