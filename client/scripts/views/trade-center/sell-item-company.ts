/*
 * Loads what a company can sell, hands it to the base form as its storage, and sends the finished
 * lot with the company's id.
 */
import { load } from "../base/data-map";
import type { CompanyOptions } from "../business/company-frame";
import { type NewLot, StorageSaleView } from "./storage-sale-view";

/** Puts up a lot of what lies in a company's storage. */
export default class SellItemCompanyView extends StorageSaleView<CompanyOptions> {
  override readonly data = load({
    items: { pointer: "tradeCenter.companyItemsToSell", companyId: this.options.companyId },
  });

  protected get storage() {
    const { companyItemsArray: items } = this.loaded.items;
    // Lifts the quantity out of its nested record: { id: 7, CompanyItem: { quantity: 5 } } becomes
    // { id: 7, quantity: 5 }.
    return items.map(({ CompanyItem: { quantity }, ...item }) => ({ ...item, quantity }));
  }

  protected create(lot: NewLot) {
    const { companyId } = this.options;
    return this.send("tradeCenter.createLotCompany", { ...lot, companyId });
  }
}
