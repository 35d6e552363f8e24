import { store } from "../../platform/store";
import { levelUpFirstPopup } from "../../templates/common/level-up-first-popup";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** The levels that campaigns are measured by. */
const milestones = [2, 3, 4, 5, 10, 20] as const;

/** From here on every player has the same kinds of help. */
const grownUp = 10;

/** Shows what a new level has brought, and leads to the choice of an additional award. */
export default class LevelUpFirstPopup extends QMItemView {
  override isNews = true;
  override readonly data = load({ bonuses: "user.levelUp" });
  override get events(): EventMap {
    return {
      "click js-apply": this.selectAdditionBonuses,
      "click js-opened-info": this.showOpenedInfo,
      "click js-bonus-info": this.showBonusInfo,
    };
  }

  #reported: number | undefined;

  protected template() {
    return levelUpFirstPopup(this.loaded.bonuses);
  }

  protected override onDataLoaded() {
    super.onDataLoaded();
    const { level } = this.loaded.bonuses;
    if (!level || level === this.#reported) return;
    this.#reported = level;
    this.app.shortInfo.receive(this);
    this.#report(level);
  }

  #report(level: number) {
    const { attribution, ga, menu } = this.app;
    ga("send", "event", "progress", "levelup", String(level));
    const milestone = milestones.find((reached) => reached === level);
    if (milestone) attribution.milestone(`level_${milestone}`);
    if (level >= grownUp && store.get("tutorial_skipped")) {
      store.remove("tutorial_skipped");
      menu.view?.render();
    }
  }

  selectAdditionBonuses() {
    const { additionBonuses, quick_reg_lock: isLocked } = this.loaded.bonuses;
    if (isLocked) return this.app.server.trigger("app:quick_reg_lock");
    this.back();
    if (Object.keys(additionBonuses).length === 0) return;
    const { screens } = this.app;
    // Whoever was choosing when the game told of the level again goes on there.
    if (screens.current?.id === "common/level-up-addition-bonuses") screens.current.reload();
    else screens.modal("common/level-up-addition-bonuses");
  }

  showOpenedInfo({ element }: Tap) {
    this.app.screens.modal("bonus/opened-info", { bonusId: Number(element.dataset.openedId) });
  }

  showBonusInfo({ element }: Tap) {
    this.app.screens.modal("bonus/bonus-info", { bonusId: Number(element.dataset.bonusId) });
  }
}
