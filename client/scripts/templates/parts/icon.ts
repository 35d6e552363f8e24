import { html } from "lit-html";
import type icons from "../../../styles/icons.json";

export type IconName = keyof typeof icons;

/** A sign in the colour and size of the text around it. */
export const icon = (name: IconName) =>
  html`<i class="o-icon o-icon--${name}" aria-hidden="true"></i>`;
