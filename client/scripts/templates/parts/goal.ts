import { html } from "lit-html";
import type { Content } from "./content";
import { progressBar } from "./progress-bar";

interface Goal {
  readonly title: Content;
  readonly value: number;
  /** The value to reach; 0 where there is none. */
  readonly needed: number;
}

/** Something to reach, and how far the player is. */
export const goal = ({ title, value, needed }: Goal) => html`
  <span class="c-goal">
    <span>${title}</span>
    <span class="c-goal__value">${needed > 0 ? `${value} / ${needed}` : value}</span>
    ${progressBar({ value: needed > 0 ? value : 1, max: needed > 0 ? needed : 1 })}
  </span>
`;
