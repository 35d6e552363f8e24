import { html } from "lit-html";
import { tr } from "../../texts";
import { filled } from "./filled";
import { progressBar } from "./progress-bar";
import { standIn } from "./stand-in";

export interface LevelGate {
  /** The player's level. */
  readonly level: number;
  /** The share of that level which the player has done, from 0 to 1. */
  readonly done?: number;
  /** The level from which on the place is open. */
  readonly from: number;
  /** What is missing until then. */
  readonly title?: string;
}

/** Says from which level on something is open. */
export const opensFrom = ({ from }: Pick<LevelGate, "from">) =>
  filled({ "{level}": html`<strong>${from}</strong>` }, tr("Available from level {level}"));

/** Stands in a place that opens later, and shows how near that is. */
export const levelGate = ({ level, done = 0, from, title }: LevelGate) =>
  standIn({
    picture: "locked",
    title: title ?? tr("Access is denied"),
    text: opensFrom({ from }),
    action: html`
      <div class="c-stand-in__way">
        <span>${level}</span>
        ${progressBar({ value: done, max: from - level })}
        <span>${from}</span>
      </div>
    `,
  });
