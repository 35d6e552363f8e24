import { injuryPopup, type Weakness } from "../../templates/common/injury-popup";
import { QMItemView } from "../base/item-view";

/** Tells what injuries the player has and shows the way to the hospital. */
export default class InjuryPopupView extends QMItemView<Weakness> {
  protected template() {
    return injuryPopup(this.options);
  }
}
