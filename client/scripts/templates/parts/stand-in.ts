import { html, nothing } from "lit-html";
import type { Content } from "./content";

export interface StandIn {
  /** What has become of it, or what shows that it is missing; "empty" leaves that to the place. */
  readonly picture?:
    | "empty"
    | "failed"
    | "locked"
    | "refused"
    | "ballot-box"
    | "bench"
    | "drawing-board"
    | "factory"
    | "letterbox"
    | "notice-board"
    | "sofa"
    | "stall"
    | "telescope"
    | "tent"
    | "typewriter";
  readonly title: Content;
  readonly text?: Content;
  /** The way on: one large button, or how near the player is. */
  readonly action?: Content;
}

/** Stands where something else would: why it is not there, and a way on. */
export const standIn = ({ picture = "empty", title, text, action }: StandIn) => html`
  <div class="c-stand-in c-stand-in--${picture}" role=${picture === "failed" ? "alert" : nothing}>
    <p class="c-stand-in__title">${title}</p>
    ${text ? html`<p>${text}</p>` : nothing} ${action}
  </div>
`;
