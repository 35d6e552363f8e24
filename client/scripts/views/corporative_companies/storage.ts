/*
 * Shows a company's goods beside those in its corporation's warehouse and names the popup and
 * request for moving them either way. The loaded replies feed the getters, which bring them into
 * the form that the shared storage screen draws.
 */
import { dispensable, load } from "../base/data-map";
import { companyData } from "../business/company-frame";
import { CompanyStorageView } from "../business/company-storage-view";

/** What a corporation's company holds, beside what the corporation has for it. */
export default class CompanyStorage extends CompanyStorageView {
  override readonly hasChat = false;
  /**
   * The options must be set by the base constructor, as this initializer reads them right after
   * it.
   */
  override readonly data = load({
    ...companyData(this.options),
    storage: { pointer: "business.storage", companyId: this.options.companyId },
    inventory: dispensable({
      pointer: "business.corporationStorage.byCompany",
      companyId: this.options.companyId,
    }),
    items: dispensable({ pointer: "tradeCenter.lotsCompany", companyId: this.options.companyId }),
  });

  protected readonly growth = "business.corporative_company.upStorageLevel";
  /**
   * Each direction pairs a popup with the request that does the move, so the two must be changed
   * together.
   */
  protected readonly ways = {
    toCompany: {
      popup: "corporative_companies/move-item-to-company-popup",
      request: "business.moveItemsFromCorporation",
    },
    fromCompany: {
      popup: "corporative_companies/move-item-to-corporation-popup",
      request: "business.moveItemsToCorporation",
    },
  } as const;

  protected get owners() {
    const { storage, categorySortWeight } = this.loaded.inventory;
    // Lifts the quantity out of CorporationItem: { ItemType, CorporationItem: { quantity: 9 } }
    // becomes { ItemType, quantity: 9 }.
    return {
      title: "Corporation warehouse",
      goods: storage.map(({ ItemType, CorporationItem: { quantity } }) => ({ ItemType, quantity })),
      weights: categorySortWeight,
    };
  }

  protected override get lots() {
    // An empty list gives 0, a reply without one gives undefined.
    return this.loaded.items.exchanges?.length;
  }
}
