/*
 * Draws the training screen: the skills to choose from, the energy to spend, the experience it
 * brings and a row about the coach. All numbers follow from `chosen`, the energy picked, together
 * with the coach's programme if there is one. A gate on training replaces the whole screen, while
 * a gate on trainers changes only the last row. `stadiumBones` gives the shapes of the same card.
 */
import { html } from "lit-html";
import { gainOf, priceOf, type TrainerProgram } from "../models/trainer-program";
import type { Sport } from "../requests/replies/stadium";
import { tr } from "../texts";
import { actions } from "./parts/actions";
import { button } from "./parts/button";
import { card, panel } from "./parts/card";
import { type EnergyChoice, energyChoice } from "./parts/energy-choice";
import { figure } from "./parts/figure";
import { icon } from "./parts/icon";
import { type LevelGate, levelGate, opensFrom } from "./parts/level-gate";
import { levelRing } from "./parts/level-meter";
import { currencyIcon } from "./parts/money";
import { roundButton } from "./parts/person";
import { priceTag } from "./parts/price";
import { row } from "./parts/row";
import { buttonBones, textBone } from "./parts/skeleton";

interface Shown extends EnergyChoice {
  readonly info: Sport;
  /**
   * The skill whose tab is shown as pressed.
   */
  readonly skillId: number;
  /**
   * Undefined while no coach has been picked.
   */
  readonly trainer: TrainerProgram | undefined;
  /** What keeps the player from training, or from trainers. */
  readonly gates: {
    /**
     * Undefined when the player may train.
     */
    readonly training: LevelGate | undefined;
    /**
     * Undefined when the player may take a coach.
     */
    readonly trainers: LevelGate | undefined;
  };
}

/**
 * One entry of the skill list in the reply, so the type follows the reply's own.
 */
type Skill = Sport["user"]["UserSportSkill"][number];

/**
 * The skill with id 1 also gets the tutorial's hook. `aria-pressed` is written out as "true" or
 * "false", since a button that isn't pressed must say so too.
 */
const skillTab = (skill: Skill, skillId: number) => {
  const { sport_skill_type_id: id, title: name, level, experience, nextLevelExp: needed } = skill;
  return html`
    <button
      type="button"
      class="c-skills__skill js-select-skill ${id === 1 ? "js-tutor-skill" : ""}"
      data-skill-id=${id}
      aria-pressed=${id === skillId ? "true" : "false"}
    >
      ${levelRing({ name, level, experience, needed })}
    </button>
  `;
};

/**
 * Shows one of three rows: locked, no coach yet, or the coach with the price. The order matters,
 * as a gate comes before the question whether a coach is picked.
 */
function trainerRow({ trainer, info, chosen, gates: { trainers: gate } }: Shown) {
  if (gate)
    return row({
      picture: icon("lock"),
      title: tr("Training with a coach"),
      text: opensFrom(gate),
    });
  if (!trainer)
    return row({
      picture: icon("users"),
      title: tr("The coach is not selected"),
      value: roundButton({
        hook: "js-goto-choose-trainer",
        icon: "gear",
        label: tr("Select coach"),
      }),
    });
  // The price depends on the chosen energy as well as on the programme, so it must be worked out
  // anew whenever the energy changes. The minus sign belongs to the template, not to the number.
  return row({
    picture: icon("users"),
    title: html`
      ${tr("With coach")} ${icon("strength")} x <span class="js-coefficient">${trainer.coefficient}</span>
    `,
    text: priceTag({
      now: html`
        ${currencyIcon(trainer.currency)}
        -<span class="js-price">${priceOf(chosen, trainer, info.basic_practice_energy)}</span>
      `,
    }),
    value: roundButton({ hook: "js-delete-trainer", icon: "close", label: tr("Cancel") }),
  });
}

/** The shapes of the skills, and of what can be done for them. */
export const stadiumBones = () =>
  card([panel(buttonBones(3)), panel([buttonBones(3), figure(textBone(30), 0), buttonBones()])]);

export function stadium(shown: Shown) {
  const { info, chosen, skillId, trainer, gates } = shown;
  // Comes before anything else is built, so a player below the gate sees neither skills nor
  // energy.
  if (gates.training) return card(levelGate(gates.training));
  // Without a coach, each point of energy gives one point of experience: 10 chosen shows +10. With
  // a coach, `gainOf` decides. At 0 the training button is off.
  const gain = trainer ? gainOf(chosen, trainer) : chosen;
  return card([
    panel(html`
      <div class="c-skills" role="group" aria-label=${tr("Sports experience")}>
        ${info.user.UserSportSkill.map((skill) => skillTab(skill, skillId))}
      </div>
    `),
    panel([
      energyChoice(shown),
      figure(html`${icon("strength")} +<span class="js-experience-value">${gain}</span>`, gain),
      actions(
        button({
          hook: "js-train js-tutor-train",
          text: tr("Training"),
          isBig: true,
          isOff: chosen === 0,
        }),
      ),
    ]),
    trainerRow(shown),
  ]);
}
