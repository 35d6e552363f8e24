import { html, noChange } from "lit-html";
import { Directive, directive, type ElementPart } from "lit-html/directive.js";
import { movesLittle } from "../../platform/device";
import { tr } from "../../texts";
import type { Content } from "./content";
import { goal } from "./goal";
import { share } from "./progress-bar";

class Growing extends Directive {
  #last: number | undefined;

  render(_value: number): typeof noChange {
    return noChange;
  }

  override update({ element }: ElementPart, [value]: [number]) {
    const hasGrown = this.#last !== undefined && value > this.#last;
    this.#last = value;
    if (hasGrown && !movesLittle()) element.animate({ scale: [1.04, 1] }, 400);
    return noChange;
  }
}

/** Makes its element flash when the value is higher than it was. */
const growing = directive(Growing);

interface LevelMeter {
  readonly name: Content;
  readonly level: number | string;
  readonly experience: number;
  /** What leads to the next level. */
  readonly needed: number;
}

/** How good the player is at something, and how far from being better. */
export const levelMeter = ({ name, level, experience, needed }: LevelMeter) => html`
  <div class="c-level" ${growing(experience)}>
    ${goal({
      title: html`<strong>${name}</strong>, ${tr("level")}\u00a0${level}`,
      value: experience,
      needed,
    })}
  </div>
`;

/** The same as a ring with the level in its middle. */
export const levelRing = ({ name, level, experience, needed }: LevelMeter) => html`
  <div class="c-level c-level--ring" ${growing(experience)}>
    <svg viewBox="0 0 40 40" aria-hidden="true">
      <circle cx="20" cy="20" r="17" />
      <circle
        cx="20"
        cy="20"
        r="17"
        pathLength="100"
        stroke-dasharray="${Math.floor(share({ value: experience, max: needed }))} 100"
      />
    </svg>
    <strong>${level}</strong>
    <span>${name}</span>
  </div>
`;
