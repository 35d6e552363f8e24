import { html } from "lit-html";
import type { Side } from "../../requests/replies/takeovers";

/** Who holds a post, told by shape and colour; a fight goes on at the one with the swords. */
export const postSign = (side: Side | "neutral" | "fight") =>
  html`<i class="c-post c-post--${side}" aria-hidden="true"></i>`;
