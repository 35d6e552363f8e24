import { html } from "lit-html";
import type { Content } from "./content";
import { progressBar } from "./progress-bar";

interface Goal {
  readonly title: Content;
  readonly value: number;
  /** The value to reach; 0 where there is none. */
  readonly needed: number;
}

export const goalValue = (value: number, needed: number) =>
  needed > 0 ? `${value} / ${needed}` : value;

/** Full where there is nothing to reach. */
export const goalBar = (value: number, needed: number) =>
  progressBar(needed > 0 ? { value, max: needed } : { value: 1, max: 1 });

/** Something to reach, and how far the player is. */
export const goal = ({ title, value, needed }: Goal) => html`
  <span class="c-goal">
    <span>${title}</span>
    <span class="c-goal__value">${goalValue(value, needed)}</span>
    ${goalBar(value, needed)}
  </span>
`;
