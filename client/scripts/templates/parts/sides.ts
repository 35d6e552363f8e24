import { html, nothing } from "lit-html";
import type { Content } from "./content";
import { icon } from "./icon";

interface Side {
  readonly picture: Content;
  readonly name?: Content;
  readonly text?: Content;
  /** What belongs to it, or what the player can do for it. */
  readonly content?: Content;
  /** Whoever has lost steps back. */
  readonly hasLost?: boolean;
}

const side = ({ picture, name, text, content, hasLost }: Side) => html`
  <div class="c-side ${hasLost ? "c-side--lost" : ""}">
    ${picture} ${name ? html`<h3>${name}</h3>` : nothing} ${text ? html`<p>${text}</p>` : nothing}
    ${content}
  </div>
`;

/** Two that are against each other, with what each of them has. */
export const sides = (left: Side, right: Side) => html`
  <div class="c-sides">
    ${side(left)} <span class="c-sides__mark">${icon("sword")}</span> ${side(right)}
  </div>
`;
