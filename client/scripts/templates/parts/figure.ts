import { html } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import type { Content } from "./content";

/** The number that a screen turns on; a new `value` is made anew, and so catches the eye. */
export const figure = (content: Content, value: number | string) =>
  keyed(value, html`<p class="c-figure">${content}</p>`);
