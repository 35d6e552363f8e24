/*
 * Gives the market its tabs, its two groups of goods and the screens behind `currencies` and
 * `shares`. A chosen category is first announced on `vent`, then opened as a dialog of grouped
 * items.
 */
import { marketTabs } from "../templates/trade-center/market-tabs";
import { dispensable, load } from "./base/data-map";
import { MarketView } from "./trade-center/market-view";

/** All that can be bought in the city. */
export default class TradeCenterView extends MarketView {
  override title = "Trade center";
  override readonly tabs = marketTabs;
  override readonly data = load({
    items: dispensable("tradeCenter.itemGroups"),
    business: dispensable("tradeCenter.businessGroups"),
  });

  /**
   * `as const` keeps the keys and screen ids as literal types instead of plain strings.
   */
  protected readonly markets = new Map([
    ["currencies", "trade-center/currencies"],
    ["shares", "trade-center/shares"],
  ] as const);

  protected openCategory(category: string) {
    this.app.vent.trigger("trade-center:category_selected", { type: category });
    this.app.screens.dialog("trade-center/items-buy-grouped", { category });
  }
}
