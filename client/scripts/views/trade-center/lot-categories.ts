import { dispensable, load } from "../base/data-map";
import { MarketView } from "./market-view";

/** What the player has that others might buy. */
export default class LotCategoriesView extends MarketView {
  override title = "New lot";
  override readonly hasLowScene = true;
  override readonly data = load({
    items: dispensable("tradeCenter.availableItemGroups"),
    business: dispensable("tradeCenter.availableBusinessGroups"),
  });

  protected readonly markets = new Map([
    ["currencies", "trade-center/currencies-sell-grouped"],
    ["stocks", "trade-center/stocks-sell-grouped"],
  ] as const);

  protected openCategory(category: string) {
    this.app.screens.dialog("trade-center/items-sell-grouped", { category });
  }
}
