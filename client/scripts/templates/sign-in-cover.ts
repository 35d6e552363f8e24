import { html } from "lit-html";
import { logo } from "./parts/logo";

/** Shows the same as the cover of the start page, which it follows. */
export const signInCover = () => html`
  <div class="c-scene c-scene--gate"><h1>${logo()}</h1></div>
`;
