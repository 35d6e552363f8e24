import { lowLevel } from "../../templates/events/low-level-popup";
import { QMItemView } from "../base/item-view";

/** Says why an event is closed to the player, and leads back to the quests. */
export default class LowLevelPopupView extends QMItemView<{ readonly msg: string }> {
  protected template() {
    return lowLevel(this.options.msg);
  }
}
