import { card } from "../../templates/parts/card";
import { rowBones } from "../../templates/parts/skeleton";
import { sellableItems } from "../../templates/trade-center/items-sell-grouped";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  /** The key of the category. */
  readonly category: string;
}

/** What the player could sell of one category. */
export default class ItemsSellView extends QMItemView<Options> {
  override title = "";
  override readonly hasLowScene = true;
  override readonly data = load({
    items: { pointer: "tradeCenter.availableItems", category: this.options.category },
  });
  override get events(): EventMap {
    return { "click js-items-lot": this.sell };
  }

  protected template() {
    return sellableItems(this.loaded.items.items);
  }

  protected override skeleton() {
    return card(rowBones(5, { picture: 64 }));
  }

  protected override loadedTitle() {
    return this.loaded.items.type;
  }

  sell({ element }: Tap) {
    const { items, commission } = this.loaded.items;
    const item = items.find(({ id }) => id === Number(element.dataset.itemTypeId));
    if (!item) return;
    this.app.screens.dialog("trade-center/sell-item", {
      itemTypeId: item.id,
      itemName: item.name,
      itemAmount: item.count,
      itemImage: item.image,
      lotCommission: commission,
      itemCategoryId: this.options.category,
      ...(item.lots && { lots: item.lots }),
    });
  }
}
