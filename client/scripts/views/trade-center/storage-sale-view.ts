import { itemTypeComparatorFactory } from "../../formats/item-order";
import type { ItemType } from "../../requests/replies/items";
import type { MarketPrices } from "../../requests/replies/trade-center";
import { itemPicture, plain } from "../../templates/inventory/stored-item";
import type { DataFor } from "../base/data-map";
import type { EventMap } from "../base/taps";
import { SaleFormView } from "./sale-form-view";

interface Stored {
  readonly ItemType: ItemType;
  readonly quantity: number;
  readonly lots?: MarketPrices;
}

interface Sales {
  readonly commission: number;
  /** Which categories of items come first. */
  readonly categorySortWeight: Readonly<Record<string, number>>;
}

/** The base of the forms that sell for a company or a corporation what the player picks from its storage. */
export abstract class StorageSaleView<Options extends object> extends SaleFormView<Options> {
  abstract override readonly data: DataFor<{ readonly items: Sales }>;
  protected override readonly canChoose = true;
  override get events(): EventMap {
    return { "click js-select": this.selectItem };
  }

  #chosen = "";

  protected abstract get storage(): readonly Stored[];

  protected get commission() {
    return this.loaded.items.commission;
  }

  protected get goods() {
    const stored = this.storage.find(({ ItemType }) => String(ItemType.id) === this.#chosen);
    if (!stored) return undefined;
    const { ItemType: type, quantity, lots } = stored;
    return { id: type.id, name: plain(type.name), image: type.image, available: quantity, lots };
  }

  selectItem() {
    this.app.screens.dialog("common/select-dialog", {
      collection: this.storage
        .toSorted(itemTypeComparatorFactory(this.loaded.items.categorySortWeight))
        .map(({ ItemType: type, quantity }) => ({
          id: type.id,
          title: `${plain(type.name)} (${quantity})`,
          image: itemPicture(type),
        })),
      callback: (id) => {
        this.#chosen = id;
        if (this.amount) this.limitAmount();
        this.render();
      },
    });
  }
}
