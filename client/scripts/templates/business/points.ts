import { html } from "lit-html";
import { icon } from "../parts/icon";

/** How much work there is in something. */
export const points = (count: number) => html`<span>${icon("gear")} ${count}</span>`;
