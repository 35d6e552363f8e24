/*
 * Draws the outcome of a duel from its options and leads on to either fighter's details. Whether
 * the section is open belongs to this popup alone and isn't passed on.
 */
import type { Side } from "../../models/duel";
import { duelResult } from "../../templates/military-base/fight-pvp-result-popup";
import type { EventMap, Tap } from "../base/taps";
import { DuelPopupView } from "./duel-popup-view";

/** Tells who has won against whom. */
export default class FightResultPopup extends DuelPopupView {
  override get events(): EventMap {
    return {
      "click js-goto-pvp-details": this.gotoDetails,
      "click js-toggle-section": this.toggle,
    };
  }

  #isOpen = false;

  protected template() {
    return duelResult({ duel: this.options, isOpen: this.#isOpen });
  }

  gotoDetails({ element }: Tap) {
    // The side tapped becomes to_show; without one, goto keeps the side looked at before.
    this.goto("military-base/fight-pvp-details-popup", element.dataset.side as Side);
  }

  toggle() {
    this.#isOpen = !this.#isOpen;
    this.render();
  }
}
