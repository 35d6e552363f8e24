import { html, nothing } from "lit-html";
import type { Content } from "./content";

interface StandIn {
  readonly picture: "empty" | "failed" | "locked";
  readonly title: Content;
  readonly text?: Content;
  /** The way on: one large button, or how near the player is. */
  readonly action?: Content;
}

/** Stands where something else would: why it is not there, and a way on. */
export const standIn = ({ picture, title, text, action }: StandIn) => html`
  <div class="c-stand-in c-stand-in--${picture}" role=${picture === "failed" ? "alert" : nothing}>
    <p class="c-stand-in__title">${title}</p>
    ${text ? html`<p>${text}</p>` : nothing} ${action}
  </div>
`;
