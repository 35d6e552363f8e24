/*
 * Lets the player choose a preset of tactics, change it if it is their own, and send clones or
 * partisans with it. The loaded presets stay as they came: changes are kept apart in `#edits`, and
 * `#choiceFor` lays them over the preset for drawing, saving and sending alike. The way to battle
 * checks and saves the player's own preset first and sends the fighters only after that has
 * worked; a preset that isn't the player's is sent without saving.
 */
import { energyPerClone } from "../../models/clone-supplies";
import type { Reply } from "../../requests/contract";
import type { Traumas } from "../../requests/replies/military";
import type { Assignment } from "../../requests/replies/takeovers";
import { wordsOf } from "../../server/call";
import { type Choice, lacksNumber, tactics } from "../../templates/military-base/tactics";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { tellInjuries } from "../components/after-fight";
import { tellWhy } from "../components/tell-why";

interface Options {
  readonly areaId: number;
  readonly postId: number;
  /** How many clones or partisans go. */
  readonly clonesCount: number;
  readonly from?: string;
  readonly isRebelWar?: boolean;
  readonly rebelWarId?: number;
}

/** How the clones shall fight that the player sends to a post. */
export default class TacticsView extends QMItemView<Options> {
  override title = "The choice of fighter tactics";
  override readonly hasLowScene = true;
  override readonly data = load({ tactics: "military.cloneTactics" });
  override get events(): EventMap {
    return {
      "click js-select-preset": this.selectPreset,
      "click js-select-tactic": this.selectTactic,
      "input js-parameter": this.changeParameter,
      "click js-to-battle": this.goToBattle,
    };
  }

  /**
   * Undefined until the player picks one, and then `#preset` falls back on the last in the list.
   */
  #presetId: number | undefined;
  /** What the player has changed in the preset, by the types of the groups. */
  #edits: Readonly<Record<string, Choice>> = {};
  /**
   * Set by the first attempt to save, and handed to the template so that it can point out missing
   * numbers from then on.
   */
  #isChecked = false;

  /** The last one is the player's own. */
  get #preset() {
    const { presets } = this.loaded.tactics;
    const isChosen = ({ CloneTacticPreset: { id } }: (typeof presets)[number]) =>
      id === this.#presetId;
    // An id that the list no longer holds ends at the last preset too. With an empty list the
    // result is undefined, which the template refuses to draw.
    return presets.find(isChosen) ?? presets.at(-1);
  }

  get #isOwn(): boolean {
    // A `user_id` of 0 counts as nobody's, just like a missing one.
    return Boolean(this.#preset?.CloneTacticPreset.user_id);
  }

  get #assignments(): readonly Assignment[] {
    return this.#preset?.CloneTacticPresetAssociation ?? [];
  }

  /**
   * An edit replaces tactic and parameter together, so the number sent by the server can't end up
   * with a tactic that it wasn't meant for.
   */
  #choiceFor({ CloneTacticGroup, CloneTactic, parameter_value }: Assignment): Choice {
    const asSent = { tactic: CloneTactic, parameter: parameter_value };
    return this.#edits[CloneTacticGroup.type] ?? asSent;
  }

  protected template() {
    const preset = this.#preset;
    if (!preset) throw new Error("The server has sent no tactics");
    return tactics({
      preset,
      groups: this.loaded.tactics.tactic_groups,
      choices: Object.fromEntries(
        this.#assignments.map((one) => [one.CloneTacticGroup.type, this.#choiceFor(one)]),
      ),
      isOwn: this.#isOwn,
      isChecked: this.#isChecked,
    });
  }

  selectPreset() {
    this.app.screens.dialog("common/select-dialog", {
      collection: this.loaded.tactics.presets.map(({ CloneTacticPreset: preset }) => preset),
      model: { title: tr("Available tactics presets") },
      callback: (id) => {
        this.#presetId = id;
        // Edits are kept by group type, not by preset, so they would otherwise show up in the
        // newly chosen preset.
        this.#edits = {};
        this.render();
      },
    });
  }

  selectTactic({ element }: Tap) {
    const { type = "" } = element.dataset;
    const { tactic_groups: groups } = this.loaded.tactics;
    const group = groups.find(({ CloneTacticGroup }) => CloneTacticGroup.type === type);
    // The dialog is the way to a new tactic, so stopping here keeps a preset that isn't the
    // player's from getting one.
    if (!this.#isOwn) {
      this.showMessage(tr("You can change tactic settings only for Your tactics"));
      return;
    }
    const collection = group?.CloneTactic ?? [];
    this.app.screens.dialog("common/select-dialog", {
      collection,
      model: { title: tr("Attack Tactics") },
      callback: (id) => {
        const tactic = collection.find((one) => one.id === id);
        // The old number belonged to another tactic, so the parameter starts empty. If the new
        // tactic needs a number, `#save` holds the player back until one is typed.
        if (tactic) this.#edit(type, { tactic, parameter: "" });
      },
    });
  }

  changeParameter(tap: Tap) {
    const { type = "" } = tap.element.dataset;
    const assignment = this.#assignments.find(({ CloneTacticGroup: group }) => group.type === type);
    if (!assignment) return;
    const { tactic } = this.#choiceFor(assignment);
    // The text is kept as typed; it is checked in `#save` and turned into a number's form in
    // `parameterOf`.
    this.#edit(type, { tactic, parameter: fieldValue(tap) });
  }

  #edit(type: string, choice: Choice) {
    this.#edits = { ...this.#edits, [type]: choice };
    this.render();
  }

  async goToBattle() {
    // A save that fails, be it for a missing number or for want of a reply, ends the matter before
    // any clone is sent.
    if (this.#isOwn && !(await this.#save())) return;
    // Whoever has left meanwhile sends nobody.
    if (!this.isDestroyed) await this.#sendClones();
  }

  /** The player's own tactics are kept for the next time. */
  async #save(): Promise<boolean> {
    // The id is that of the association inside the preset, by which the server is told which entry
    // to change; it isn't the tactic's id.
    const chosen = this.#assignments.map((one) => ({ id: one.id, ...this.#choiceFor(one) }));
    const wrong = chosen.filter(lacksNumber);
    this.#isChecked = true;
    this.render();
    for (const { tactic } of wrong) this.showMessage(`${tactic.parameter_title} `);
    // Nothing has been asked of the server up to here, so the player can fill in the numbers and
    // try again.
    if (wrong.length > 0) return false;
    const associationsData = chosen.map(({ id, tactic, parameter }) => ({
      CloneTacticPresetAssociation: {
        id,
        clone_tactic_id: tactic.id,
        parameter_value: parameterOf({ tactic, parameter }) ?? "",
      },
    }));
    return Boolean(await this.send("military.saveCustomTactics", { associationsData }));
  }

  async #sendClones() {
    const { areaId, postId, clonesCount, isRebelWar, rebelWarId = 0 } = this.options;
    const post = { areaId, postId, tactics: this.#orders };
    if (isRebelWar) {
      // The partisans' request calls the number `count` and needs the war's id, while the clones'
      // request calls it `clonesCount`.
      const partisans = { ...post, rebelWarId, count: clonesCount };
      const reply = await this.send("military.rebelWars.sendClones", partisans);
      if (reply) this.#tell(reply);
    } else {
      const attack = { ...post, clonesCount };
      const { reply, error } = await this.outcomeOf("military.at.sendClone", attack);
      // `tellWhy` is given the energy that the whole group would take: for 5 clones, five times
      // `energyPerClone`.
      if (error) tellWhy(this, error, clonesCount * energyPerClone);
      if (reply) this.#tell(reply, reply.traumas);
    }
  }

  /** Whoever has got hurt learns of that next. */
  #tell(reply: Reply, traumas: Traumas = []) {
    this.app.ga("send", "event", "district fight", String(this.options.areaId));
    // This view leaves before the popup opens, so closing the popup doesn't lead back to tactics
    // that have already been used.
    this.back();
    this.app.screens.modal("common/success-popup", {
      msg: wordsOf(reply, "Well done"),
      onBack: () => tellInjuries(this.app, traumas),
    });
  }

  /** What the fight has to know, by the types of the groups. */
  get #orders() {
    const orders = this.#assignments.map((one) => {
      const choice = this.#choiceFor(one);
      const parameter_value = parameterOf(choice);
      // The key is left out altogether when there is no parameter or an empty one. Tactic "t1"
      // with "25" gives `{ type: "t1", parameter_value: "25" }`, and without a parameter just `{
      // type: "t1" }`.
      const order = { type: choice.tactic.type, ...(parameter_value && { parameter_value }) };
      return [one.CloneTacticGroup.type, order] as const;
    });
    return Object.fromEntries(orders);
  }
}

/** Whole numbers are sent as such; nothing where the tactic has no parameter. */
function parameterOf(choice: Choice): string | undefined {
  // A whole number goes through `parseInt` and back to text, which turns "025" into "25". Other
  // kinds of parameter, and an integer field that still lacks its number, are passed on as typed.
  const { tactic, parameter } = choice;
  if (!tactic.parameter_type) return undefined;
  const isWhole = tactic.parameter_type === "integer" && !lacksNumber(choice);
  return isWhole ? String(Number.parseInt(parameter, 10)) : parameter;
}
