import { html, nothing } from "lit-html";
import type { Data } from "./attributes";
import { panel } from "./card";
import type { Content } from "./content";
import { icon } from "./icon";

interface Row {
  /** An icon, a picture or an avatar. */
  readonly picture?: Content;
  readonly title: Content;
  readonly text?: Content;
  /** What stands at the end: an amount, a badge, or a button of a row that is none itself. */
  readonly value?: Content;
  /** With a hook the whole row is a button that leads on. */
  readonly hook?: string;
  /** In place of the arrow of a row that leads on. */
  readonly sign?: Content;
  readonly data?: Data;
}

const arrow = icon("right-arrow");

/**
 * A line of a list: it stands in a card. Lists are long, so its parts share one template, and the styles hide
 * those that are empty.
 */
export const row = ({ picture, title, text, value, hook, sign = arrow, data }: Row) =>
  panel(
    html`
      <span class="c-row">
        ${picture ?? nothing}
        <span class="c-row__texts">
          <span class="c-row__title">${title}</span>
          <span class="c-row__text">${text || nothing}</span>
        </span>
        <span class="c-row__value">${value ?? nothing}</span>
        ${hook ? sign : nothing}
      </span>
    `,
    { hook, data },
  );
