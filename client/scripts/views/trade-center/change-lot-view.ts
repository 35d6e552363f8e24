import type { Currency, Reply } from "../../requests/contract";
import { type LotCurrency, lotCurrencies } from "../../requests/replies/lots";
import { isGold } from "../../templates/parts/money";
import { type LotToChange, lotSettings } from "../../templates/trade-center/lot-settings";
import type { EventMap } from "../base/taps";
import { LotPriceView } from "./lot-price-view";

export interface LotChange {
  readonly exchangeId: number;
  readonly price: number;
  readonly currency: LotCurrency;
}

interface LotOptions {
  readonly model: LotToChange;
}

/** The base of the forms that change price and currency of a lot, be it of things or of shares. */
export abstract class ChangeLotView<Options extends LotOptions> extends LotPriceView<Options> {
  override title = "Edit the lot";
  override get events(): EventMap {
    return { "click js-change-lot": this.changeLot };
  }

  protected override currency: Currency = isGold(this.options.model.currency) ? "zg" : "zd";

  /** What the change costs as it stands; missing where nobody knows. */
  protected get commission(): number | undefined {
    return undefined;
  }

  /** Sends the change, and gives the reply once it is accepted. */
  protected abstract change(lot: LotChange): Promise<Reply | undefined>;

  protected template() {
    const { price, currency, commission } = this;
    return lotSettings({ lot: this.options.model, price, currency, commission });
  }

  protected save(price: string) {
    const { id: exchangeId } = this.options.model;
    const currency = lotCurrencies[this.currency];
    return this.change({ exchangeId, price: Number(price), currency });
  }
}
