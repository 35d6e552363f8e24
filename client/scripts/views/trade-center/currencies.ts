/*
 * Shows the lots of both currencies and leads on to those of a single type. Both hooks open the
 * same dialog and differ only in `currencyType`: `js-goto-zg2zd` passes 1 and `js-goto-zd2zg`
 * passes 2.
 */
import { currencies } from "../../templates/trade-center/currencies";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

/** Where players change dAdizuro and zGold into each other. */
export default class CurrenciesView extends QMItemView {
  override title = "Trade of currency";
  override readonly hasLowScene = true;
  override readonly data = load({ lots: "tradeCenter.currencyLotsList" });
  override get events(): EventMap {
    return { "click js-goto-zg2zd": this.gotoZg2Zd, "click js-goto-zd2zg": this.gotoZd2Zg };
  }

  protected template() {
    return currencies(this.loaded.lots);
  }

  gotoZd2Zg() {
    this.app.screens.dialog("trade-center/currencies-by-type", { currencyType: 2 });
  }

  gotoZg2Zd() {
    this.app.screens.dialog("trade-center/currencies-by-type", { currencyType: 1 });
  }
}
