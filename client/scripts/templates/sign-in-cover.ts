import { html } from "lit-html";
import { logo } from "./parts/logo";

export const signInCover = () => html`<h1 class="sign-in__header">${logo()}</h1>`;
