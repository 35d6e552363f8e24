import { html, nothing } from "lit-html";
import type { Content } from "./content";

interface Popup {
  readonly hook?: string;
  readonly title?: Content;
  /** Stands above the title. */
  readonly icon?: Content;
  readonly content: Content;
  /** Its buttons. */
  readonly actions?: Content;
}

/** The card of a modal screen: its content scrolls between title and buttons. */
export const popup = ({ hook = "", title, icon, content, actions }: Popup) => html`
  <section
    class="c-popup ${hook}"
    role="dialog"
    aria-modal="true"
    aria-label=${typeof title === "string" ? title : "Morvanta"}
  >
    ${icon ? html`<div class="c-popup__icon">${icon}</div>` : nothing}
    ${title ? html`<h2 class="c-popup__title">${title}</h2>` : nothing}
    <div class="c-popup__height u-ov-a">${content}</div>
    ${actions ? html`<footer class="c-popup__actions c-actions">${actions}</footer>` : nothing}
  </section>
`;
