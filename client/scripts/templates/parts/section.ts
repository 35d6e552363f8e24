import { html, nothing } from "lit-html";
import type { Content } from "./content";

/** A part of a screen under a title of its own: a card, or several. */
export const section = (title: Content, content: Content, count?: number | string) => html`
  <section class="c-section">
    <h2 class="c-title">
      ${title}${count === undefined ? nothing : html` <span class="c-title__count">(${count})</span>`}
    </h2>
    ${content}
  </section>
`;
