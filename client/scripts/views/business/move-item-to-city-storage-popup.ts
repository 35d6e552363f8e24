import { load } from "../base/data-map";
import { MoveItemPopup } from "./move-item-popup";

interface Item {
  readonly itemTypeId: number;
}

/** From one of the city's companies into the city's warehouse. */
export default class MoveItemToCityStoragePopup extends MoveItemPopup<Item> {
  override readonly data = load({
    item: { pointer: "business.itemInfo", itemTypeId: this.options.itemTypeId },
  });
}
