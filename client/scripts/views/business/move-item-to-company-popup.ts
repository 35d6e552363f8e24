/*
 * Looks the item up by the id of its own backpack entry, where the sibling popups use an item
 * type.
 */
import { load } from "../base/data-map";
import { MoveItemPopup } from "./move-item-popup";

interface Item {
  readonly itemId: number;
}

/** From the player's backpack into a company. */
export default class MoveItemToCompanyPopup extends MoveItemPopup<Item> {
  override readonly data = load({
    item: { pointer: "inventory.availableItemInfo", itemId: this.options.itemId },
  });
}
