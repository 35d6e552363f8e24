/*
 * Draws one fixed card with a picture, a heading and a line of text, both translated. It asks for
 * no data and adds no events, so nothing here changes after drawing.
 */
import { card } from "../../templates/parts/card";
import { standIn } from "../../templates/parts/stand-in";
import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";

/** Keeps the place where fighters will choose their equipment. */
export default class EquipmentView extends QMItemView {
  override title = "Selection of equipment";

  protected template() {
    return card(
      standIn({
        picture: "drawing-board",
        title: tr("This content is not available in a test version"),
        text: tr("But soon it will appear in the game"),
      }),
    );
  }
}
