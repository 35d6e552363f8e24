import { html } from "lit-html";
import type { Content } from "./content";

/** One figure of several, at the end of the line that says what it counts. */
export const sum = (name: Content, value: Content) =>
  html`<p class="c-sum"><span>${name}</span><b>${value}</b></p>`;
