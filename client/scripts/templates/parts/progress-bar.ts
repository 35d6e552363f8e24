import { html, nothing } from "lit-html";
import type { Content } from "./content";

interface Progress {
  readonly value: number | string;
  /** What fills the bar. */
  readonly max: number | string;
  /** Stands in the bar. */
  readonly text?: Content;
}

/** How much of the bar is filled, in percent; none while there is nothing to reach. */
export function share({ value, max }: Pick<Progress, "value" | "max">): number {
  const percent = Number(max) > 0 ? (Number(value) * 100) / Number(max) : 0;
  return Math.min(100, Math.max(0, percent || 0));
}

export const progressBar = ({ value, max, text }: Progress) => html`
  <div class="c-progress ${text ? "c-progress--labelled" : ""}">
    <div class="c-progress__inner" style="translate: ${share({ value, max }) - 100}%"></div>
    ${text ? html`<span class="c-progress__text">${text}</span>` : nothing}
  </div>
`;
