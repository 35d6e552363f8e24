/*
 * Builds the popup in which the player spends points on combat skills. One number of points is
 * shown at the top and handed to each row, where it decides whether the plus button works. Nothing
 * is counted here: the levels, the marks on raised ones and the right to apply come in ready from
 * the caller.
 */
import { html } from "lit-html";
import { tr, withColon } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { roundButton } from "../parts/person";
import { picture } from "../parts/picture";
import { popup } from "../parts/popup";
import { row } from "../parts/row";

interface Skill {
  readonly id: number;
  readonly name: string;
  readonly description: string;
  /**
   * Shown as it comes, so it has to include the unconfirmed points already.
   */
  readonly level: number;
  /** By points that the player has not confirmed yet. */
  readonly isRaised: boolean;
}

interface Shown {
  readonly skills: readonly Skill[];
  readonly pointsLeft: number;
  readonly canApply: boolean;
}

/**
 * All rows share the same limit: with 1 point left each plus button works, with 0 none does. The
 * id picks the picture and goes along with the button, to tell which skill was meant.
 */
const skillRow = ({ id, name, description, level, isRaised }: Skill, pointsLeft: number) =>
  row({
    picture: picture({ src: `./images/icons/combat_skill_type_${id}.png`, size: 40 }),
    title: name,
    text: description,
    value: html`
      <strong class="c-skill-level ${isRaised ? "c-skill-level--raised" : ""}">${level}</strong>
      ${roundButton({
        hook: "js-skill-up js-tutor-rank-point",
        icon: "add-amount",
        label: `${withColon(name)} +1`,
        isMain: true,
        disabled: pointsLeft < 1,
        data: { "tutor-selector-id": id },
      })}
    `,
  });

export const combatSkillsPopup = ({ skills, pointsLeft, canApply }: Shown) =>
  popup({
    hook: "js-tutor-combat-skills-wrapper",
    title: tr("You can improve your fighting skills"),
    content: [
      html`<p class="c-points">${tr("Points")} <strong>${pointsLeft}</strong></p>`,
      card(skills.map((skill) => skillRow(skill, pointsLeft))),
    ],
    actions: [
      button({ hook: "js-back", text: tr("Close"), kind: "secondary" }),
      button({
        hook: "js-apply js-tutor-rank-points-apply",
        text: tr("Apply"),
        disabled: !canApply,
      }),
    ],
  });
