/*
 * Loads the groups of items that a company can buy and opens the chosen category, passing on the
 * company's id so that the next dialog still knows who is buying.
 */
import { load } from "../base/data-map";
import type { CompanyOptions } from "../business/company-frame";
import { PurchaseCategoriesView } from "./purchase-categories-view";

/** What a company can buy. */
export default class CompanyPurchaseView extends PurchaseCategoriesView<CompanyOptions> {
  override readonly data = load({
    items: { pointer: "tradeCenter.companyItemGroups", companyId: this.options.companyId },
  });

  protected openCategory(category: string) {
    const { companyId } = this.options;
    this.app.screens.dialog("trade-center/items-buy-grouped-business", { category, companyId });
  }
}
