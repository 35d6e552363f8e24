import type { Fighter } from "../../requests/replies/military";
import { fightLog } from "../../templates/military-base/fight-log-popup";
import { face } from "../../templates/parts/person";
import type { EventMap, Tap } from "../base/taps";
import { DuelPopupView } from "./duel-popup-view";

const withFace = ({ name, avatar }: Fighter) => ({ name, picture: face({ avatar, size: 96 }) });

/** Tells a fight against another player blow by blow. */
export default class FightLogPopup extends DuelPopupView {
  override get events(): EventMap {
    return {
      "click js-select-filter": this.selectFilter,
      "click js-goto-pve-result": () => this.goto("military-base/fight-pvp-details-popup"),
    };
  }

  #filter: string | undefined;

  protected template() {
    const { clone, enemy, userWin, log } = this.options;
    const [winner, loser] = userWin ? [clone, enemy] : [enemy, clone];
    return fightLog({
      winner: withFace(winner),
      loser: withFace(loser),
      log,
      filter: this.#filter,
    });
  }

  /** The second tap on a filter takes it away. */
  selectFilter({ element }: Tap) {
    const { value } = element.dataset;
    this.#filter = value === this.#filter ? undefined : value;
    this.render();
  }
}
