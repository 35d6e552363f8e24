import { flashes } from "../../server/call";
import { searchPopup, secondsTo } from "../../templates/military-base/pvp-search-popup";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { afterFight } from "../components/after-fight";
import { tellWhy } from "../components/tell-why";

const usualSearch = 20;

interface Options {
  /** What a fight takes. */
  readonly energy: number;
}

/** Looks for another player to fight, for as long as the game server does. */
export default class PvpSearchPopupView extends QMItemView<Options> {
  override get events(): EventMap {
    return { "click js-cancel-request": this.jsBack };
  }

  readonly #until = Date.now() / 1000 + usualSearch;
  #stoppedAt: number | undefined;

  protected template() {
    return searchPopup({ until: this.#until, stoppedAt: this.#stoppedAt });
  }

  override initialize() {
    super.initialize();
    void this.run(() => this.#search());
  }

  /** The fight takes place even if the player has left the popup, and so is told. */
  async #search() {
    const { energy } = this.options;
    const { reply, error } = await this.app.server.ask("military.pvp.fight", {});
    this.back();
    if (error) return tellWhy(this, error, energy);
    const kind = reply.userId === reply.enemyId ? "mirror" : "real";
    this.app.ga("send", "event", "warbase", "PVP", kind, reply.result.medalsEarned);
    this.app.screens.modal("military-base/fight-pvp-result-popup", {
      ...reply,
      fightType: "pvp",
      repeat: () => this.app.screens.modal("military-base/pvp-search-popup", { energy }),
      onBack: afterFight(this.app, reply.result, "pvp"),
    });
  }

  /** Whoever wants to leave calls the search off first. It should end soon then, and nobody has to wait for that. */
  override jsBack() {
    return this.#stoppedAt === undefined ? this.#cancel() : this.back();
  }

  #cancel() {
    return this.act(async () => {
      const { reply, error } = await this.app.server.ask("military.pvp.fight.cancel", {});
      this.#stoppedAt = secondsTo(this.#until);
      for (const msg of flashes(error ?? reply)) this.showMessage(msg);
    });
  }
}
