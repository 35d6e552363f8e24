import { html } from "lit-html";
import type { Content } from "./content";

/** One or two buttons that share the width of a card, a popup or a form. */
export const actions = (buttons: Content) => html`<div class="c-actions">${buttons}</div>`;
