/*
 * Sets up the shared warehouse screen for a company of the city: the goods of the company on one
 * side, those of the city on the other. The base class gets the names, popups and requests from
 * here.
 */
import { dispensable, load } from "../base/data-map";
import { companyData } from "../business/company-frame";
import { CompanyStorageView } from "../business/company-storage-view";

/** What a company of the city holds, beside what the city has for it. */
export default class CompanyStorage extends CompanyStorageView {
  override readonly data = load({
    ...companyData(this.options),
    storage: { pointer: "business.storage", companyId: this.options.companyId },
    inventory: dispensable("cityHall.storage"),
  });

  protected override readonly name = "Company warehouse";
  protected override readonly sale = "trade-center/sell-item-company";
  protected readonly growth = "cityHall.company.upStorageLevel";
  protected readonly ways = {
    toCompany: {
      popup: "business/move-item-from-city-storage-popup",
      request: "business.moveItemsFromCityToCompany",
    },
    fromCompany: {
      popup: "business/move-item-to-city-storage-popup",
      request: "business.moveItemsToCity",
    },
  } as const;

  /**
   * Lifts the quantity out of `CityItem`, so that `{ ItemType, CityItem: { quantity: 9 } }`
   * becomes `{ ItemType, quantity: 9 }`. The weights decide the order of the goods.
   */
  protected get owners() {
    const { storage, categorySortWeight } = this.loaded.inventory;
    return {
      title: "City hall warehouse",
      goods: storage.map(({ ItemType, CityItem: { quantity } }) => ({ ItemType, quantity })),
      weights: categorySortWeight,
    };
  }
}
