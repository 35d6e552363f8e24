import type { Currency } from "../../requests/contract";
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
    const { currency, amount } = element.dataset;
    this.app.screens.dialog("trade-center/sell-currency", {
      currency: currency as Currency,
      available: Number(amount),
    });
  }
}
