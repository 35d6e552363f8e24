import { scene } from "../../templates/parts/scene";
import { allCategories } from "../../templates/trade-center/all-categories";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { openMarket } from "./markets";

/** What the player has that others might buy. */
export default class LotCategoriesView extends QMItemView {
  override title = "New lot";
  override readonly data = load({
    items: "tradeCenter.availableItemGroups",
    business: "tradeCenter.availableBusinessGroups",
  });
  override get events(): EventMap {
    return { "click js-market": this.openMarket, "click js-category": this.openCategory };
  }

  protected override scene() {
    return scene({ isLow: true });
  }

  protected template() {
    return allCategories(this.loaded);
  }

  openMarket({ element }: Tap) {
    openMarket(this.app, "sell", element.dataset.category);
  }

  openCategory({ element }: Tap) {
    const { category = "" } = element.dataset;
    this.app.screens.dialog("trade-center/items-sell-grouped", { category });
  }
}
