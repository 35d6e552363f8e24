import { load } from "../base/data-map";
import type { CompanyOptions } from "../business/company-frame";
import LotsView, { type ChosenLot, type LotsOptions } from "./lots";

/** What each seller asks a company for one thing. */
export default class CompanyLotsView extends LotsView<LotsOptions & CompanyOptions> {
  override readonly data = load({
    lots: {
      pointer: "tradeCenter.lotsOfferCompany",
      companyId: this.options.companyId,
      currency: this.options.currency,
      itemTypeId: this.options.itemTypeId,
      sort: () => this.sort.sort,
      direction: () => this.sort.direction,
    },
    sort: () => this.sort,
  });

  protected override readonly hasFullPrices = true;

  protected override openPurchase(model: ChosenLot) {
    const { companyId } = this.options;
    this.app.screens.modal("trade-center/purchase-item-company", { model, companyId });
  }
}
