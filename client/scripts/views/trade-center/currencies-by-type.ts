/*
 * Lists the lots of one type of currency and opens the purchase of the one tapped. The type comes
 * with the options and settles both the title and the request. The popup gets the whole loaded
 * lot, not just its id.
 */
import { exchangeTitle } from "../../templates/trade-center/currencies";
import { currenciesByType } from "../../templates/trade-center/currencies-by-type";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  /** 1 for lots that sell zGold, 2 for those that sell dAdizuro. */
  readonly currencyType: 1 | 2;
}

export default class CurrenciesByTypeView extends QMItemView<Options> {
  override title = exchangeTitle(this.options.currencyType);
  override readonly hasLowScene = true;
  override readonly data = load({
    lots: { pointer: "tradeCenter.currencyLotsByType", type: this.options.currencyType },
  });
  override get events(): EventMap {
    return { "click js-buy-lot": this.buyLot };
  }

  protected template() {
    return currenciesByType(this.loaded.lots);
  }

  buyLot({ element }: Tap) {
    const id = Number(element.dataset.lotId);
    const model = this.loaded.lots.offers.find((lot) => lot.id === id);
    // An id that is not among the loaded offers opens nothing.
    if (model) this.app.screens.modal("trade-center/purchase-currency", { model });
  }
}
