/*
 * Feeds a duel into the same log template that gang fights use. The fight comes in the options,
 * the filter is the popup's own, and leaving for the details carries the options on.
 */
import type { Fighter } from "../../requests/replies/military";
import { fightLog } from "../../templates/military-base/fight-log-popup";
import { face } from "../../templates/parts/person";
import type { EventMap } from "../base/taps";
import { DuelPopupView } from "./duel-popup-view";
import { LogFilter } from "./log-filter";

const withFace = ({ name, avatar }: Fighter) => ({ name, picture: face({ avatar, size: 96 }) });

/** Tells a fight against another player blow by blow. */
export default class FightLogPopup extends DuelPopupView {
  override get events(): EventMap {
    // The shared template names this button after the gang result; in a duel it leads to the
    // fighter's details.
    return {
      "click js-select-filter": this.#filter.selectFilter,
      "click js-goto-pve-result": () => this.goto("military-base/fight-pvp-details-popup"),
    };
  }

  readonly #filter = new LogFilter(this);

  protected template() {
    const { clone, enemy, userWin, log } = this.options;
    // The template wants winner and loser, not player and enemy: with userWin false the enemy
    // comes first.
    const [winner, loser] = userWin ? [clone, enemy] : [enemy, clone];
    return fightLog({
      winner: withFace(winner),
      loser: withFace(loser),
      log,
      filter: this.#filter.type,
    });
  }
}
