import type { ItemToOrder } from "../../requests/replies/trade-center";
import { itemsToOrder } from "../../templates/trade-center/items-buy-grouped-maria";
import { load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { GoodsListView } from "./goods-list-view";
import type { CategoryOptions } from "./items-buy-grouped";

/** What the player can propose to the city, of one category. */
export default class CityItemsView extends GoodsListView<ItemToOrder, CategoryOptions> {
  override readonly data = load({
    items: { pointer: "tradeCenter.itemTypesList", category: this.options.category },
  });
  override get events(): EventMap {
    return { "click js-arrange-purchase": this.arrangePurchase };
  }

  protected template() {
    return itemsToOrder({ items: this.found, name: this.name });
  }

  arrangePurchase({ element }: Tap) {
    const { itemTypeId } = element.dataset;
    const model = this.loaded.items.exchanges.find(({ id }) => String(id) === itemTypeId);
    if (model) this.app.screens.dialog("trade-center/purchase-item-maria", { model });
  }
}
