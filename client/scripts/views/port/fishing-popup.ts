import type { Fished } from "../../requests/replies/port";
import { fishingPopup } from "../../templates/port/fishing-popup";
import { QMItemView } from "../base/item-view";

/** Tells what the player has caught. */
export default class FishingPopupView extends QMItemView<{ readonly data: Fished }> {
  protected template() {
    return fishingPopup(this.options.data.fishing_report);
  }

  override initialize() {
    super.initialize();
    this.app.shortInfo.receive(this);
  }
}
