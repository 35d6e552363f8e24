import type { Fighter } from "../../requests/replies/military";
import { face } from "../../templates/parts/person";
import type { DuelOptions } from "./duel-popup-view";
import { LogView } from "./log-view";

const withFace = ({ name, avatar }: Fighter) => ({ name, picture: face({ avatar, size: 96 }) });

/** Tells how a fight against another player went. */
export default class FightLogPopup extends LogView<DuelOptions> {
  protected get outcome() {
    const { clone, enemy, userWin } = this.options;
    const [winner, loser] = userWin ? [clone, enemy] : [enemy, clone];
    return { winner: withFace(winner), loser: withFace(loser) };
  }

  protected gotoResults() {
    this.app.screens.tab("military-base/fight-pvp-details-popup", this.options);
  }
}
