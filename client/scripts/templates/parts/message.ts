import { html } from "lit-html";
import type { Content } from "./content";

/** The sentence or two that a popup is about. */
export const message = (text: Content) => html`<p class="c-popup__message js-msg">${text}</p>`;
