/*
 * Draws the outcome of a gang fight from the reply passed in as options, and trades places with
 * its log by handing those options over. Which sections are folded is the only state kept here.
 */
import type { GangFight } from "../../requests/replies/military";
import { fightResultPopup, type Part } from "../../templates/military-base/fight-result-popup";
import type { EventMap, Tap } from "../base/taps";
import { toggled } from "../base/toggled";
import { RewardView } from "../common/reward-view";

export interface GangFightOptions extends GangFight {
  readonly fightType: "pve";
}

/** Tells what a fight against a gang has brought and cost. */
export default class FightResultPopup extends RewardView<GangFightOptions> {
  override get events(): EventMap {
    return {
      "click js-toggle-section": this.toggle,
      "click js-goto-pve-log": this.openLog,
    };
  }

  /**
   * Holds the closed sections, so an empty set shows them all open.
   */
  #closed: ReadonlySet<Part> = new Set();

  protected template() {
    return fightResultPopup(this.options, this.#closed);
  }

  toggle({ element }: Tap) {
    // The attribute is text, and a set tells "1" from 1, hence the conversion.
    this.#closed = toggled(this.#closed, Number(element.dataset.section) as Part);
    this.render();
  }

  openLog() {
    this.app.screens.tab("military-base/fight-log-popup", this.options);
  }
}
