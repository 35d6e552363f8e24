import { load } from "../base/data-map";
import type { CompanyOptions } from "../business/company-frame";
import ItemsBuyView, { type CategoryOptions, type LotsToShow } from "./items-buy-grouped";

/** What is on sale of one category, for a company. */
export default class CompanyItemsBuyView extends ItemsBuyView<CategoryOptions & CompanyOptions> {
  override readonly data = load({
    items: {
      pointer: "tradeCenter.lotsListCompany",
      category: this.options.category,
      companyId: this.options.companyId,
    },
  });

  protected override openLots({ itemTypeId, currency }: LotsToShow) {
    const { companyId } = this.options;
    this.app.screens.dialog("trade-center/lots-company", { itemTypeId, currency, companyId });
  }

  /** Only what players buy for themselves is counted. */
  protected override sendGAView() {}
}
