import { extraCommission, priceIn } from "../../models/lot-sums";
import { lotCurrencies } from "../../requests/replies/lots";
import type { OwnLot } from "../../requests/replies/trade-center";
import { ChangeLotView, type LotChange } from "./change-lot-view";

interface Options {
  readonly model: OwnLot;
  /** In percent. */
  readonly commission: number;
  /** The company whose lot it is; missing for one of the player's own. */
  readonly companyId?: number | string;
}

export default class LotSettingsView extends ChangeLotView<Options> {
  protected override get commission() {
    const { model, commission } = this.options;
    const { number, currency } = model;
    const lot = { number, price: Number(model.price), commission };
    const hasNewCurrency = lotCurrencies[this.currency] !== currency;
    return extraCommission(lot, priceIn(this.price), hasNewCurrency);
  }

  protected change(lot: LotChange) {
    const { companyId } = this.options;
    return companyId
      ? this.send("tradeCenter.editCompanyLot", { ...lot, companyId })
      : this.send("tradeCenter.editLot", { ...lot });
  }
}
