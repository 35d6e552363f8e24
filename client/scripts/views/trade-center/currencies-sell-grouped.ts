/*
 * Lists the player's currencies and leads from a tapped one to the form that sells it. The tap is
 * matched by `data-currency` against the loaded items, and the count found there goes along as
 * `available`, the amount the form works with.
 */
import { currenciesToSell } from "../../templates/trade-center/currencies-sell-grouped";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** What the player could sell of each currency. */
export default class CurrenciesSellGroupedView extends QMItemView {
  override title = "Currency";
  override readonly hasLowScene = true;
  override readonly data = load({ currency: "tradeCenter.availableCurrency" });
  override get events(): EventMap {
    return { "click js-items-lot": this.sell };
  }

  protected template() {
    return currenciesToSell(this.loaded.currency);
  }

  sell({ element }: Tap) {
    const { items } = this.loaded.currency;
    const money = items.find(({ type }) => type === element.dataset.currency);
    // A tap without a matching currency is ignored.
    if (!money) return;
    const { type: currency, count: available } = money;
    this.app.screens.dialog("trade-center/sell-currency", { currency, available });
  }
}
