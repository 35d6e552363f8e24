import { itemTypeComparatorFactory } from "../../formats/item-order";
import type { Pointer } from "../../requests";
import type { CompanyStorage } from "../../requests/replies/storage";
import type { ScreenId } from "../../screens";
import type { Company } from "../../templates/business/company-frame";
import { type OwnersStore, storage } from "../../templates/business/storage";
import { tr } from "../../texts";
import type { EventMap, Tap } from "../base/taps";
import { CompanyTabView } from "./company-tab-view";

interface StorageData extends Company {
  readonly storage: CompanyStorage;
}

/** Which categories of items come first, by their ids: those of little weight. */
type Weights = CompanyStorage["categorySortWeight"];

/** How goods get from one store to another: the popup that asks how many, and what moves them. */
interface Way {
  readonly popup: Extract<ScreenId, `${string}/move-item-${string}`>;
  readonly request: Extract<Pointer, `business.moveItems${string}`>;
}

/**
 * The base of a company's storage tab. One that is derived from it loads what the owner's store
 * holds besides `companyData` and the company's storage.
 */
export abstract class CompanyStorageView extends CompanyTabView<StorageData> {
  override get events(): EventMap {
    return {
      "click js-expand-storage": this.expandStorage,
      "click js-goto-buying": this.gotoBuying,
      "click js-goto-selling": this.gotoSelling,
      "click js-storage-item": this.transferItemFromCompany,
      "click js-inventory-item": this.transferItemToCompany,
    };
  }

  protected abstract readonly ways: { readonly toCompany: Way; readonly fromCompany: Way };
  protected abstract readonly growth: Extract<Pointer, `${string}.upStorageLevel`>;
  protected abstract get owners(): OwnersStore & { readonly weights: Weights };
  /** What the company's own store is called, as a text key. */
  protected readonly name: string = "Storage";
  /** Where a sale begins: with the lots that the company has on the market, or with a new one. */
  protected readonly sale:
    | "trade-center/trade-center-business-sell"
    | "trade-center/sell-item-company" = "trade-center/trade-center-business-sell";

  /** How many of the company's lots a sale begins with; where nobody knows, the sale itself tells. */
  protected get lots(): number | undefined {
    return 0;
  }

  protected get weights(): Weights {
    return this.loaded.storage.categorySortWeight;
  }

  protected content() {
    const { owners } = this;
    const { storageLevel, storage: goods } = this.loaded.storage;
    return storage({
      companyId: this.options.companyId,
      title: this.name,
      level: storageLevel,
      goods: goods
        .map(({ ItemType, CompanyItem }) => ({ ItemType, quantity: CompanyItem.quantity }))
        .sort(itemTypeComparatorFactory(this.weights)),
      owners: {
        ...owners,
        goods: owners.goods.toSorted(itemTypeComparatorFactory(owners.weights)),
      },
    });
  }

  transferItemToCompany(tap: Tap) {
    this.#transfer(tap, this.ways.toCompany);
  }

  transferItemFromCompany(tap: Tap) {
    this.#transfer(tap, this.ways.fromCompany);
  }

  #transfer({ element: { dataset } }: Tap, { popup, request }: Way) {
    const { companyId } = this.options;
    const itemTypeId = Number(dataset.itemtypeId);
    this.app.screens.modal(popup, {
      itemTypeId,
      itemId: Number(dataset.itemId),
      number: Number(dataset.quantity),
      callback: (quantity: string) =>
        this.send(request, { companyId, itemTypeId, quantity }, { shownBy: this }),
    });
  }

  expandStorage() {
    const { max_prod: more, confirmation } = this.loaded.storage.next_storage_level;
    if (more === undefined) return this.showMessage(confirmation || tr("Something went wrong"));
    this.askFirst(confirmation, async () => {
      const { companyId } = this.options;
      const reply = await this.send(this.growth, { companyId }, { shownBy: this });
      if (!reply) return;
      this.showSuccess(reply, "Warehouse increased");
    });
  }

  gotoBuying() {
    const { companyId } = this.options;
    this.app.screens.dialog("trade-center/trade-center-business", { companyId });
  }

  gotoSelling() {
    const { companyId } = this.options;
    if (this.loaded.storage.storage.length === 0 && this.lots === 0)
      return this.showMessage(tr("Your storage is empty"));
    this.app.screens.dialog(this.sale, { companyId });
  }
}
