import { html } from "lit-html";
import { logo } from "./parts/logo";

export const signInCover = () => html`<header class="sign-in__header">${logo()}</header>`;
