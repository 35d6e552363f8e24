import type { Duel } from "../../requests/replies/duels";
import { type CallOutcome, flashes } from "../../server/call";
import { searchPopup, secondsTo } from "../../templates/military-base/pvp-search-popup";
import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { afterFight } from "../components/after-fight";
import { tellWhy } from "../components/tell-why";

const usualSearch = 20;
/** As long as any action may take. */
const patience = 60_000;

interface Options {
  /** What a fight takes. */
  readonly energy: number;
}

/** Looks for another player to fight, for as long as the game server does. */
export default class PvpSearchPopupView extends QMItemView<Options> {
  override get events(): EventMap {
    return { "click js-cancel-request": this.cancel };
  }

  readonly #until = Date.now() / 1000 + usualSearch;
  #stoppedAt: number | undefined;
  #giveUp: (outcome: CallOutcome<Duel>) => void = () => {};

  protected template() {
    return searchPopup({ until: this.#until, stoppedAt: this.#stoppedAt });
  }

  override initialize() {
    super.initialize();
    void this.run(() => this.#search());
  }

  /** The fight takes place even if the player has left the popup, and so is told. */
  async #search() {
    const givenUp = new Promise<CallOutcome<Duel>>((resolve) => {
      this.#giveUp = resolve;
    });
    const { energy } = this.options;
    const fight = this.app.server.ask("military.pvp.fight", {});
    const { reply, error } = await Promise.race([fight, givenUp]);
    this.back();
    if (error) tellWhy(this, error, energy);
    if (!reply) return;
    const kind = reply.userId === reply.enemyId ? "mirror" : "real";
    this.app.ga("send", "event", "warbase", "PVP", kind, reply.result.medalsEarned);
    this.app.screens.modal("military-base/fight-pvp-result-popup", {
      ...reply,
      fightType: "pvp",
      repeat: () => this.app.screens.modal("military-base/pvp-search-popup", { energy }),
      onBack: afterFight(this.app, reply.result, "pvp"),
    });
  }

  /** The popup stays until the search has ended, which should not take long now. */
  async cancel() {
    const msg = tr("Nobody knows whether this took place");
    const unknown = { error: { error: 1, setFlash: [{ msg }] } };
    setTimeout(() => this.#giveUp(unknown), patience);
    await this.act(async () => {
      const { reply, error } = await this.app.server.ask("military.pvp.fight.cancel", {});
      this.#stoppedAt = secondsTo(this.#until);
      for (const msg of flashes(error ?? reply)) this.showMessage(msg);
    });
  }
}
