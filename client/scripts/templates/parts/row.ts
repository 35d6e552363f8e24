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
  readonly data?: Data;
}

/** A line of a list: it stands in a card. */
export const row = ({ picture, title, text, value, hook, data }: Row) =>
  panel(
    html`
      <span class="c-row">
        ${picture ?? nothing}
        <span class="c-row__texts">
          <span class="c-row__title">${title}</span>
          ${text ? html`<span class="c-row__text">${text}</span>` : nothing}
        </span>
        ${value === undefined ? nothing : html`<span class="c-row__value">${value}</span>`}
        ${hook ? icon("right-arrow") : nothing}
      </span>
    `,
    { ...(hook && { hook }), ...(data && { data }) },
  );
