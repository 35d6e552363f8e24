import { html } from "lit-html";
import { tr } from "../../texts";

/** Stamped on the side that has won an event. */
export const victory = () => html`<strong class="c-stamp">${tr("Victory")}</strong>`;
