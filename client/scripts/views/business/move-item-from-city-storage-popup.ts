import { load } from "../base/data-map";
import { MoveItemPopup } from "./move-item-popup";

interface Item {
  readonly itemTypeId: number;
}

/** From the city's warehouse into one of its companies. */
export default class MoveItemFromCityStoragePopup extends MoveItemPopup<Item> {
  override readonly data = load({
    item: { pointer: "cityHall.storage.itemInfo", itemTypeId: this.options.itemTypeId },
  });
}
