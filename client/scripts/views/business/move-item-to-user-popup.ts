import { load } from "../base/data-map";
import { MoveItemPopup } from "./move-item-popup";

interface Item {
  readonly itemTypeId: number;
}

/** From a company into the player's backpack. */
export default class MoveItemToUserPopup extends MoveItemPopup<Item> {
  override readonly data = load({
    item: { pointer: "business.itemInfo", itemTypeId: this.options.itemTypeId },
  });
}
