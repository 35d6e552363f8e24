import { html, nothing } from "lit-html";
import type { Content } from "./content";

/** What has become of something, or what shows that it is missing; "empty" leaves that to the place. */
type Picture =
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

export interface StandIn {
  readonly picture?: Picture;
  readonly title: Content;
  readonly text?: Content;
  /** The way on: one large button, or how near the player is. */
  readonly action?: Content;
}

/** Whoever can't see the picture hears of it at once. */
const isAlarming = (picture: Picture) => picture === "failed" || picture === "refused";

export const standInPicture = (picture: Picture) =>
  html`<span class="c-stand-in__picture c-stand-in__picture--${picture}"></span>`;

/** Stands where something else would: why it is not there, and a way on. */
export const standIn = ({ picture = "empty", title, text, action }: StandIn) => html`
  <div class="c-stand-in" role=${isAlarming(picture) ? "alert" : nothing}>
    ${standInPicture(picture)}
    <p class="c-stand-in__title">${title}</p>
    ${text ? html`<p>${text}</p>` : nothing} ${action}
  </div>
`;
