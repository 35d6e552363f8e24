import { load } from "../base/data-map";
import { MoveItemPopup } from "../business/move-item-popup";

interface Item {
  readonly itemTypeId: number;
}

/** From a corporation's warehouse into one of its companies. */
export default class MoveItemToCorporationCompanyPopup extends MoveItemPopup<Item> {
  override readonly data = load({
    item: { pointer: "corporation.itemInfo", itemTypeId: this.options.itemTypeId },
  });
}
