/*
 * Loads the military info and the gangs, starting from the gang id remembered in the store, and
 * keeps what the player has selected in one `GangChoice`. Taps change that choice and render
 * again, and the template reads it back. A fight sends the choice's gang, level and grade to the
 * server, writes a win back into the choice, and then opens a result popup from which the fight
 * can be repeated.
 */
import { GangChoice } from "../../models/gang-choice";
import { store } from "../../platform/store";
import { wordsOf } from "../../server/call";
import { gangs, gangsBones } from "../../templates/military-base/gangs";
import { load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { afterFight } from "../components/after-fight";
import { gateTo } from "../components/gate";
import { tellWhy } from "../components/tell-why";
import { BaseView } from "./base-view";

/** Lets the player choose a gang, and fight it. */
export default class GangsView extends BaseView {
  /**
   * `bandId` is a function, so the store is not read for it while the view is being built.
   */
  override readonly data = load({
    info: "military.info",
    gangs: { pointer: "military.pve.gangs", bandId: () => store.get("mbLastBandId") ?? 0 },
  });
  override get events(): EventMap {
    return {
      "click js-bands-select": this.openGangs,
      "click js-change-level": this.changeLevel,
      "click js-change-rank": this.changeGrade,
      "click js-fight": this.fight,
    };
  }

  readonly #choice = new GangChoice(store.get("mbLastBandId") ?? 0);

  protected get info() {
    return this.isLoaded ? this.loaded.info : undefined;
  }

  protected template() {
    const { info } = this.loaded;
    return gangs({
      choice: this.#choice,
      count: this.loaded.gangs.bands.length,
      gate: gateTo(this.app, "UserBandsList", info.level),
    });
  }

  protected override skeleton() {
    return gangsBones();
  }

  /**
   * The choice takes in the new gangs before the base class goes on, because the template draws
   * from the choice.
   */
  protected override onDataLoaded() {
    const { bands, progress } = this.loaded.gangs;
    this.#choice.begin(bands, progress);
    super.onDataLoaded();
  }

  /**
   * Whatever direction isn't "inc" counts as down: from level 3, "inc" asks for 4 and anything
   * else for 2.
   */
  changeLevel({ element }: Tap) {
    const step = element.dataset.direction === "inc" ? 1 : -1;
    this.#choice.takeLevel(this.#choice.level + step);
    this.render();
  }

  changeGrade({ element }: Tap) {
    this.#choice.takeGrade(Number(element.dataset.value));
    this.render();
  }

  openGangs() {
    this.app.screens.dialog("military-base/gangs-list", {
      bands: this.#choice.gangs ?? [],
      info: this.loaded.info,
      onSelect: (gangId) => this.takeGang(gangId),
    });
  }

  /**
   * Progress is asked for when the choice doesn't know the gang yet. Without a reply, or with one
   * that lacks progress, the old gang stays chosen and the store is not written.
   */
  async takeGang(gangId: number) {
    if (gangId === this.#choice.gangId) return;
    if (!this.#choice.knows(gangId)) {
      const reply = await this.send("military.pve.gangProgress", { bandId: gangId });
      if (!reply) return;
      if (!reply.progress) return this.showMessage(wordsOf(reply));
      this.#choice.learn(gangId, reply.progress);
    }
    this.#choice.takeGang(gangId);
    store.set("mbLastBandId", gangId);
    this.render();
  }

  async fight() {
    // Read before the wait, so the statistics below name the fight that was sent, even if the
    // player has changed the level meanwhile.
    const { gangId: bandId, level: complexity, grade: rank, fight } = this.#choice;
    const options = { bandId, complexity, rank };
    const { reply, error } = await this.outcomeOf("military.pve.fight", options);
    if (error) return tellWhy(this, error, fight?.energy ?? 0);
    const { app } = this;
    const { result, userWin, progress } = reply;
    app.vent.trigger("military-base:gangs_fought", { data: reply });
    if (app.tutorial.isActive()) app.attribution.milestone("gang_fight");
    app.ga("send", "event", "warbase", "PVE", `${bandId}-${complexity}-${rank}`, result.zdEarned);
    // The win goes into the choice before the rendering, so that the screen behind the popup shows
    // the new progress.
    if (userWin && progress) this.#choice.win(progress);
    this.render();
    app.shortInfo.changeUserParams({
      health: result.healthLoss,
      energy: result.energyLoss,
      zd_balance: result.zdEarned,
    });
    app.screens.modal("military-base/fight-result-popup", {
      ...reply,
      fightType: "pve",
      // Reads the choice afresh, so a repeat after a win fights whatever the choice holds by then.
      repeat: () => this.fight(),
      onBack: afterFight(app, result, "pve"),
    });
  }
}
