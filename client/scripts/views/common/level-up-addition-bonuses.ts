import { flashes } from "../../server/call";
import { bonusGain } from "../../templates/common/bonus-gain";
import { levelUpAdditionBonuses } from "../../templates/common/level-up-addition-bonuses";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** Lets the player choose one of the awards that a new level offers. */
export default class LevelUpAdditionBonusesView extends QMItemView {
  override readonly data = load({ bonuses: "user.levelUp" });
  override get events(): EventMap {
    return { "click js-select-bonus": this.selectBonus };
  }

  #wasRefused = false;

  protected template() {
    return levelUpAdditionBonuses(this.loaded.bonuses.additionBonuses, this.#canLeave);
  }

  /** Only whoever was refused an award, or has got it elsewhere: all others would throw theirs away. */
  get #canLeave() {
    if (this.#wasRefused) return true;
    return this.isLoaded && Object.keys(this.loaded.bonuses.additionBonuses).length === 0;
  }

  /** The Escape key and the phone's back key lead nowhere either until there is a "Close". */
  override jsBack(tap?: Tap) {
    return this.#canLeave ? super.jsBack(tap) : undefined;
  }

  /** A refused choice leaves the popup, so that the award is not lost. */
  async selectBonus({ element }: Tap) {
    const bonusId = Number(element.dataset.bonusId);
    const reply = await this.send("user.levelUp.getAdditionBonuses", { bonusId });
    if (!reply) {
      this.#wasRefused = true;
      return this.render();
    }
    this.back();
    const award = Object.values(this.loaded.bonuses.additionBonuses).find(
      ({ id }) => id === bonusId,
    );
    for (const [index, msg] of flashes(reply).entries())
      this.app.screens.modal("common/success-popup", {
        msg,
        ...(award && index === 0 && { gain: bonusGain(award) }),
      });
  }
}
