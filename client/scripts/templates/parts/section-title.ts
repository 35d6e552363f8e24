import { html, nothing } from "lit-html";
import type { Content } from "./content";

/** Stands over a card. */
export const sectionTitle = (text: Content, count?: number) => html`
  <h2 class="c-title">
    ${text}${count === undefined ? nothing : html` <span class="c-title__count">(${count})</span>`}
  </h2>
`;
