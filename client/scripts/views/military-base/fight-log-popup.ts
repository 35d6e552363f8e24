/*
 * Draws the log that came with a gang fight's reply, so nothing is loaded here. The filter picks
 * the blows to show, and the way back hands the same options to the result popup.
 */
import { fightLog } from "../../templates/military-base/fight-log-popup";
import { gangSides } from "../../templates/military-base/gang-sides";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import type { GangFightOptions } from "./fight-result-popup";
import { LogFilter } from "./log-filter";

/** Tells a fight against a gang blow by blow. */
export default class FightLogPopup extends QMItemView<GangFightOptions> {
  override get events(): EventMap {
    return {
      "click js-select-filter": this.#filter.selectFilter,
      "click js-goto-pve-result": this.gotoResults,
    };
  }

  readonly #filter = new LogFilter(this);

  protected template() {
    const { log } = this.options;
    return fightLog({ ...gangSides(this.options), log, filter: this.#filter.type });
  }

  /**
   * The options go along whole, because the result popup draws from them and has no other source.
   */
  gotoResults() {
    this.app.screens.tab("military-base/fight-result-popup", this.options);
  }
}
