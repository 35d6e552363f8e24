import { html, nothing } from "lit-html";
import type { Content } from "./content";

interface Head {
  /** A face or a logo, 88 px wide: it rises out of the card. */
  readonly picture?: Content;
  readonly name: Content;
  readonly text?: Content;
  /** Stands at the end: a round button or an icon. */
  readonly value?: Content;
}

/** Whom or what a screen is about; the first part of its first card. */
export const head = ({ picture, name, text, value }: Head) => html`
  <div class="c-head">
    ${picture ? html`<span class="c-head__picture">${picture}</span>` : nothing}
    <div class="c-head__texts">
      <h2 class="c-head__name">${name}</h2>
      ${text ? html`<p class="c-row__text">${text}</p>` : nothing}
    </div>
    ${value}
  </div>
`;
