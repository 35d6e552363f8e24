import { html, nothing } from "lit-html";
import type { Content } from "./content";

/** Says that there is nothing here, and what the player can do about it. */
export const emptyText = (text: Content, hint?: Content, action?: Content) => html`
  <div class="c-empty">
    <p class="c-empty__text">${text}</p>
    ${hint ? html`<p>${hint}</p>` : nothing} ${action}
  </div>
`;
