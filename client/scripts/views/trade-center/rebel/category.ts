/*
 * Loads the categories of the rebels' shop, lists them, and opens the goods of the one that is
 * tapped. The war's id goes along unchanged, since the next screen needs it to know whom to buy
 * for.
 */
import { rebelCategories } from "../../../templates/trade-center/rebel/category";
import { load } from "../../base/data-map";
import { QMItemView } from "../../base/item-view";
import type { EventMap, Tap } from "../../base/taps";

export interface RebelShopOptions {
  /** The war that gets what is bought. */
  readonly rebelWarId: number;
}

/** Where players arm the rebels of a war. */
export default class RebelCategoriesView extends QMItemView<RebelShopOptions> {
  override title = "Trade center";
  override readonly hasLowScene = true;
  override readonly data = load({ items: "rebel.items.categories" });
  override get events(): EventMap {
    return { "click js-category": this.openCategory };
  }

  protected template() {
    return rebelCategories(this.loaded.items);
  }

  openCategory({ element }: Tap) {
    // Data attributes are strings: "18" becomes 18, the type in which listeners and the next
    // screen get it.
    const category = Number(element.dataset.category);
    const { rebelWarId } = this.options;
    this.app.vent.trigger("trade-center:category_selected", { type: category });
    this.app.screens.dialog("trade-center/items-buy-rebel", { category, rebelWarId });
  }
}
