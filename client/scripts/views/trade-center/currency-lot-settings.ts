import type { OwnMoneyLot } from "../../requests/replies/exchange";
import { currencyLotSettings } from "../../templates/trade-center/currency-lot-settings";
import type { EventMap } from "../base/taps";
import { LotPriceView } from "./lot-price-view";

interface Options {
  readonly model: OwnMoneyLot;
}

/** Changes the rate of one of the player's lots of money. */
export default class CurrencyLotSettingsView extends LotPriceView<Options> {
  override title = "New lot";
  override get events(): EventMap {
    return { "change js-items-price": this.settlePrice, "click js-save-lot": this.changeLot };
  }

  protected template() {
    const { price } = this;
    return currencyLotSettings({ lot: this.options.model, price });
  }

  protected save(price: string) {
    const lot = { exchangeId: this.options.model.id, price: Number(price).toFixed(2) };
    return this.send("tradeCenter.editCurrencyLot", lot);
  }
}
