import { allCategories } from "../templates/trade-center/all-categories";
import { marketTabs } from "../templates/trade-center/market-tabs";
import { load } from "./base/data-map";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";
import { openMarket } from "./trade-center/markets";

/** All that can be bought in the city. */
export default class TradeCenterView extends QMItemView {
  override title = "Trade center";
  override readonly tabs = marketTabs;
  override readonly data = load({
    items: "tradeCenter.itemGroups",
    business: "tradeCenter.businessGroups",
  });
  override get events(): EventMap {
    return { "click js-market": this.openMarket, "click js-category": this.openCategory };
  }

  protected template() {
    return allCategories(this.loaded);
  }

  openMarket({ element }: Tap) {
    openMarket(this.app, "buy", element.dataset.category);
  }

  openCategory({ element }: Tap) {
    const { category = "" } = element.dataset;
    this.app.vent.trigger("trade-center:category_selected", { type: category });
    this.app.screens.dialog("trade-center/items-buy-grouped", { category });
  }
}
