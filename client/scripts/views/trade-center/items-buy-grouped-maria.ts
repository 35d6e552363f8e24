import { goodsBones } from "../../templates/trade-center/goods-list";
import { itemsToOrder } from "../../templates/trade-center/items-buy-grouped-maria";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { GoodsSearch } from "./goods-search";
import type { CategoryOptions } from "./items-buy-grouped";

/** What the player can propose to the city, of one category. */
export default class CityItemsView extends QMItemView<CategoryOptions> {
  override title = "";
  override readonly hasLowScene = true;
  override readonly data = load({
    items: { pointer: "tradeCenter.itemTypesList", category: this.options.category },
  });
  override get events(): EventMap {
    return {
      "change js-item-search": this.#search.find,
      "click js-show-all": this.#search.showAll,
      "click js-arrange-purchase": this.arrangePurchase,
    };
  }

  readonly #search = new GoodsSearch(this);

  protected template() {
    const items = this.#search.among(this.loaded.items.exchanges);
    return itemsToOrder({ items, name: this.#search.name });
  }

  protected override skeleton() {
    return goodsBones();
  }

  protected override loadedTitle() {
    return this.loaded.items.type;
  }

  arrangePurchase({ element }: Tap) {
    const itemTypeId = Number(element.dataset.itemTypeId);
    const model = this.loaded.items.exchanges.find(({ id }) => id === itemTypeId);
    if (model) this.app.screens.dialog("trade-center/purchase-item-maria", { model });
  }
}
