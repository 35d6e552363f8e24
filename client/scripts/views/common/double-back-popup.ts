import { infoPopup } from "../../templates/common/info-popup";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

/** Tells how something has ended and leaves with it the three screens that led there. */
export default class DoubleBackPopupView extends QMItemView<{ readonly msg: string }> {
  override get events(): EventMap {
    return { "click js-double-back": this.doubleBack };
  }

  protected template() {
    return infoPopup(this.options, "js-double-back");
  }

  doubleBack() {
    for (let step = 0; step < 4; step += 1) this.app.screens.back();
  }
}
