/*
 * Shows the report of one catch, which whoever opens the popup must hand over as `data` in the
 * options.
 */
import type { Fished } from "../../requests/replies/port";
import { fishingPopup } from "../../templates/port/fishing-popup";
import { RewardView } from "../common/reward-view";

/** Tells what the player has caught. */
export default class FishingPopupView extends RewardView<{ readonly data: Fished }> {
  protected template() {
    return fishingPopup(this.options.data.fishing_report);
  }
}
