import { html, nothing } from "lit-html";
import type { Content } from "./content";
import { popup } from "./popup";

interface Reward {
  /** A new level comes once its bar has filled; what is lost falls. */
  readonly kind?: "gain" | "nothing" | "loss" | "level";
  /** Stands in the sun: a picture, or the level that was reached. */
  readonly sun: Content;
  readonly title: Content;
  readonly content: Content;
  readonly actions: Content;
}

/** What a popup is about, in a sun of its own above the title. */
export const poster = (sun: Content, kind: NonNullable<Reward["kind"]> = "gain") => html`
  <div class="c-poster c-poster--${kind}">
    <div class="c-poster__sun">${sun}</div>
    ${kind === "level" ? html`<span class="c-poster__bar"></span>` : nothing}
  </div>
`;

/** The popup that tells what has come of something. */
export const rewardPopup = ({ kind, sun, ...rest }: Reward) =>
  popup({ ...rest, icon: poster(sun, kind) });
