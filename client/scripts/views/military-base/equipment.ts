import { card } from "../../templates/parts/card";
import { emptyText } from "../../templates/parts/empty-text";
import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";

/** Keeps the place where fighters will choose their equipment. */
export default class EquipmentView extends QMItemView {
  override title = "Selection of equipment";

  protected template() {
    return card(
      emptyText(
        tr("This content is not available in a test version"),
        tr("But soon it will appear in the game"),
      ),
    );
  }
}
