/*
 * Draws a fixed image whose given size reserves its space before it loads.
 */
import { html } from "lit-html";

export const logo = () => html`
  <img src="./images/login/sing-in-logo.png" width="216" height="38" alt="Morvanta" />
`;
