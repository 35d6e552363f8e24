import { html, nothing } from "lit-html";
import type { Content } from "./content";
import { type IconName, icon } from "./icon";

export interface StatLine {
  readonly icon?: IconName;
  readonly value: Content;
  /** What the value is about; it stands behind it. */
  readonly label?: Content;
  /** Words that lead to the value instead. */
  readonly before?: Content;
}

/** What a thing or a player can do, each in a few words; two to a row where they fit. */
export const statLines = (lines: readonly StatLine[]) => html`
  <ul class="c-stat-lines">
    ${lines.map(
      ({ icon: sign, value, label, before }) => html`
        <li>
          ${sign ? icon(sign) : nothing}
          <span>${before} <strong>${value}</strong> ${label}</span>
        </li>
      `,
    )}
  </ul>
`;
