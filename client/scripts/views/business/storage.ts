/*
 * Supplies the shared storage screen with the data, requests and popups for a company of the
 * player. The goods come from the company, while the backpack and the lots on sale are loaded as
 * dispensable. The getters reshape those replies into what the base class works with.
 */
import { dispensable, load } from "../base/data-map";
import { companyData } from "./company-frame";
import { CompanyStorageView } from "./company-storage-view";

/** What the player's own company holds, beside what the player carries. */
export default class BusinessStorage extends CompanyStorageView {
  override readonly data = load({
    ...companyData(this.options),
    storage: { pointer: "business.storage", companyId: this.options.companyId },
    inventory: dispensable("inventory.unequipped"),
    items: dispensable({ pointer: "tradeCenter.lotsCompany", companyId: this.options.companyId }),
  });

  protected readonly growth = "business.upStorageLevel";
  /**
   * Each direction pairs the popup that asks for a quantity with the request that moves it.
   */
  protected readonly ways = {
    toCompany: {
      popup: "business/move-item-to-company-popup",
      request: "business.moveItemsToCompany",
    },
    fromCompany: { popup: "business/move-item-to-user-popup", request: "business.moveItemsToUser" },
  } as const;

  /**
   * An entry's own id goes along as itemId, because the popup towards the company looks the item
   * up by it.
   */
  protected get owners() {
    const { itemsArray, inventorySize } = this.loaded.inventory.storage;
    return {
      title: "Backpack",
      goods: itemsArray.map(({ ItemType, UserItem: { id, quantity } }) => ({
        ItemType,
        quantity,
        itemId: id,
      })),
      places: inventorySize,
      weights: this.weights,
    };
  }

  /** The backpack knows them; the company's goods lie in the same order. */
  protected override get weights() {
    const { storage, categorySortWeight } = this.loaded.inventory;
    // With an empty backpack no weights are given, and the goods keep the server's order.
    return storage.itemsArray.length > 0 ? categorySortWeight : {};
  }

  protected override get lots() {
    // Undefined when no list of lots came, which is not the same as 0 for an empty list.
    return this.loaded.items.exchanges?.length;
  }
}
