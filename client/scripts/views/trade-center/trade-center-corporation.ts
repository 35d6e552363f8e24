import { load } from "../base/data-map";
import { PurchaseCategoriesView } from "./purchase-categories-view";

interface Options {
  readonly corporationId: number;
}

/** What a corporation can buy: from here on it goes the way of players. */
export default class CorporationPurchaseView extends PurchaseCategoriesView<Options> {
  override readonly data = load({ items: "tradeCenter.itemGroups" });

  protected openCategory(category: string) {
    const { corporationId } = this.options;
    this.app.screens.dialog("trade-center/items-buy-grouped", { category, corporationId });
  }
}
