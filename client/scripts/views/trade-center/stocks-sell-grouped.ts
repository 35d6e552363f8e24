/*
 * Lists the shares that the player could put up for sale, and opens the sale form for the one that
 * is tapped.
 */
import { sharesToSell } from "../../templates/trade-center/stocks-sell-grouped";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** The player's shares that could be sold. */
export default class StocksSellGroupedView extends QMItemView {
  override title = "Stocks";
  override readonly hasLowScene = true;
  override readonly data = load({ stocks: "tradeCenter.availableStock" });
  override get events(): EventMap {
    return { "click js-items-lot": this.sell };
  }

  protected template() {
    return sharesToSell(this.loaded.stocks);
  }

  sell({ element }: Tap) {
    // Data attributes are text, so the amount is passed on as such and the sale form turns it into
    // a number; a missing one becomes 0 there.
    const { name = "", amount = "", logo = "" } = element.dataset;
    const corporationId = Number(element.dataset.corporationId);
    this.app.screens.dialog("trade-center/sell-stock", { corporationId, name, amount, logo });
  }
}
