/*
 * Loads what a corporation can sell, hands it to the base form as its storage, and sends the
 * finished lot with the corporation's id.
 */
import { load } from "../base/data-map";
import { type NewLot, StorageSaleView } from "./storage-sale-view";

interface Options {
  readonly corporationId: number;
}

/** Puts up a lot of what lies in a corporation's storage. */
export default class SellItemCorporationView extends StorageSaleView<Options> {
  override readonly data = load({
    items: {
      pointer: "tradeCenter.corporationItemsToSell",
      corporationId: this.options.corporationId,
    },
  });

  protected get storage() {
    const { corporationItemsArray: items } = this.loaded.items;
    // Brings the nested quantity up beside the item's other fields, and leaves CorporationItem
    // itself out of the result.
    return items.map(({ CorporationItem: { quantity }, ...item }) => ({ ...item, quantity }));
  }

  protected create(lot: NewLot) {
    const { corporationId } = this.options;
    return this.send("tradeCenter.createLotCorporation", { ...lot, corporationId });
  }
}
