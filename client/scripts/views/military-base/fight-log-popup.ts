import { gangSides } from "../../templates/military-base/gang-sides";
import type { GangFightOptions } from "./fight-result-popup";
import { LogView } from "./log-view";

/** Tells how a fight against a gang went. */
export default class FightLogPopup extends LogView<GangFightOptions> {
  protected get outcome() {
    return gangSides(this.options);
  }

  protected gotoResults() {
    this.app.screens.tab("military-base/fight-result-popup", this.options);
  }
}
