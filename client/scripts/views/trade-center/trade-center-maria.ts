import { load } from "../base/data-map";
import { PurchaseCategoriesView } from "./purchase-categories-view";

/** What the player can propose to the city to buy. */
export default class CityPurchaseView extends PurchaseCategoriesView<object> {
  override readonly data = load({ items: "tradeCenter.itemGroups" });

  protected openCategory(category: string) {
    this.app.screens.dialog("trade-center/items-buy-grouped-maria", { category });
  }
}
