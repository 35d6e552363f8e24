import type { Trained } from "../../requests/replies/stadium";
import { injuryShortPopup } from "../../templates/stadium/injury-short-popup";
import { QMItemView } from "../base/item-view";

/** Tells how an injury from training weakens the player. */
export default class InjuryShortPopupView extends QMItemView<{ readonly data: Trained }> {
  protected template() {
    return injuryShortPopup(this.options.data);
  }
}
