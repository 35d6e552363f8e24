import { html } from "lit-html";

export const logo = () => html`
  <img class="c-logo" src="./images/login/sing-in-logo.png" width="172" height="110" alt="Zezovuva" />
`;
