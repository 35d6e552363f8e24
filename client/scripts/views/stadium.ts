/*
 * Spends a chosen amount of energy on a chosen skill. Taps change the energy, the skill or the
 * trainer, and the template draws the page from these and the loaded info. A trainer arrives
 * through the vent, from the dialogs that are opened here. Training settles the energy, sends one
 * of two requests depending on whether there is a trainer, and after a reply announces the result
 * and opens the popups, from which the same training can be repeated.
 */
import { priceOf, type TrainerProgram } from "../models/trainer-program";
import type { Trained } from "../requests/replies/stadium";
import { stadium, stadiumBones } from "../templates/stadium";
import { stadiumTabs } from "../templates/stadium/stadium-tabs";
import { load } from "./base/data-map";
import { EnergyToSpend } from "./base/energy-to-spend";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";
import { gateTo } from "./components/gate";

interface Options {
  /** The energy that is chosen at first. */
  readonly activeEnergy?: number;
  /**
   * Without it the first of the loaded skills counts as chosen.
   */
  readonly selectedSkillId?: number;
}

/** Turns the player's energy into strength, alone or with a trainer. */
export default class StadiumView extends QMItemView<Options> {
  override title = "Stadium";
  override readonly tabs = stadiumTabs;
  override readonly data = load({ info: "user.info.sport" });
  override get events(): EventMap {
    return {
      "click js-energy-choice": this.#energy.changeEnergy,
      "click js-select-skill": this.selectSkill,
      "click js-goto-choose-trainer": this.gotoChooseTrainer,
      "click js-delete-trainer": this.deleteTrainer,
      "click js-train": this.train,
    };
  }

  readonly #energy = new EnergyToSpend(this, { activeEnergy: this.options.activeEnergy });
  #skillId = this.options.selectedSkillId;
  #trainer: TrainerProgram | undefined;

  protected template() {
    const { info } = this.loaded;
    return stadium({
      info,
      ...this.#energy.choice,
      skillId: this.skillId,
      trainer: this.#trainer,
      gates: {
        training: gateTo(this.app, "UserTraining", info.currentLevel),
        trainers: gateTo(this.app, "UserTrainerRequest", info.currentLevel),
      },
    });
  }

  protected override skeleton() {
    return stadiumBones();
  }

  override initialize() {
    super.initialize();
    const choose = (trainer: TrainerProgram) => {
      this.#trainer = trainer;
      this.render();
    };
    // The signal ends the listening together with the view; without it a view that has gone would
    // still take trainers and render.
    this.app.vent.on("stadium:trainer_chosen", choose, { signal: this.signal });
  }

  /** The first skill, until the player has chosen one. */
  get skillId(): number {
    // Zero stands for a player without any skills in the reply.
    return this.#skillId ?? this.loaded.info.user.UserSportSkill[0]?.sport_skill_type_id ?? 0;
  }

  selectSkill({ element }: Tap) {
    this.#skillId = Number(element.dataset.skillId);
    this.render();
  }

  gotoChooseTrainer() {
    this.app.screens.dialog("stadium/trainers-coefficients");
  }

  deleteTrainer() {
    this.#trainer = undefined;
    this.reload();
  }

  async train() {
    // Zero means that not even the least amount can be paid, as with 9 energy where the least is
    // 10; no request goes out then.
    const energy = this.#energy.settle();
    if (energy === 0) return;

    // Skill and trainer are read before the request: the player may choose others while it is on
    // its way, and the reply has to be judged by what was sent.
    const { skillId } = this;
    const trainer = this.#trainer;
    const reply = trainer
      ? await this.#trainWith(trainer, skillId, energy)
      : await this.#trainAlone(skillId, energy);
    if (!reply) return;
    // An effect of 5 is an injury for somebody who trained alone and is passed over when a trainer
    // was there.
    const injured = !trainer && reply.traumasEffect > 0;
    // Opened before the result, so that it lies below and shows once the result is closed.
    if (injured) this.app.screens.modal("stadium/injury-short-popup", { data: reply });
    this.app.vent.trigger("stadium:trained", { injured });
    // A repeat runs the whole method again, so it settles the energy afresh and uses the skill and
    // trainer chosen by then.
    this.app.screens.modal("stadium/training-popup", { data: reply, repeat: () => this.train() });
  }

  async #trainAlone(skillId: number, energy: number): Promise<Trained | undefined> {
    const reply = await this.send("stadium.train", { skillId, energy });
    if (reply) this.app.ga("send", "event", "training", String(skillId), energy);
    return reply;
  }

  async #trainWith(
    trainer: TrainerProgram,
    skillId: number,
    energy: number,
  ): Promise<Trained | undefined> {
    const { programId, licenseId } = trainer;
    const options = { skillId, licenseId, programId, energy };
    // The header loads again for this call, and the reply is handed on only after that, so the
    // result opens over a header that is up to date.
    const how = { shownBy: this.app.shortInfo.view };
    const reply = await this.send("stadium.trainWithTrainer", options, how);
    if (!reply) return undefined;
    // Serves the statistics only; the server is sent the energy and the ids, not a price.
    const price = priceOf(energy, trainer, this.loaded.info.basic_practice_energy);
    this.app.ga("send", "event", "training_coaching", String(energy), String(skillId), price);
    this.app.attribution.milestone("coached_training");
    return reply;
  }
}
