import { duelDetails } from "../../templates/military-base/fight-pvp-details-popup";
import type { EventMap } from "../base/taps";
import { DuelPopupView } from "./duel-popup-view";

/** Shows what one of two fighters wore, and what that has suffered. */
export default class PvPDetails extends DuelPopupView {
  override get events(): EventMap {
    return {
      "click js-pvp-results": () => this.goto("military-base/fight-pvp-result-popup"),
      "click js-show-log": () => this.goto("military-base/fight-pvp-log-popup"),
    };
  }

  protected template() {
    return duelDetails({ duel: this.options, side: this.options.to_show ?? "win" });
  }
}
