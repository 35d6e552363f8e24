import { html, nothing } from "lit-html";
import { tr } from "../../texts";
import type { Content } from "../parts/content";
import { icon } from "../parts/icon";
import { picture } from "../parts/picture";

interface Side {
  /** The address of its picture. */
  readonly src: string;
  readonly name?: string;
  readonly hasWon: boolean;
  /** Its score, or what the player can do for it. */
  readonly content: Content;
}

const side = ({ src, name, hasWon, content }: Side) => html`
  <div class="c-side">
    ${picture({ src, size: 96 })} ${name ? html`<h3>${name}</h3>` : nothing} ${content}
    ${hasWon ? html`<strong class="c-stamp">${tr("Victory")}</strong>` : nothing}
  </div>
`;

/** The two that are against each other in an event. */
export const sides = (left: Side, right: Side) => html`
  <div class="c-sides">
    ${side(left)} <span class="c-sides__mark">${icon("sword")}</span> ${side(right)}
  </div>
`;
