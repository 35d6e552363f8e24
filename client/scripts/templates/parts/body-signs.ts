/*
 * Shows up to two small signs for the state of a player's body, red for injuries and green for
 * food. `isInjured` is exported, so others can ask the same question without drawing.
 */
import { html, nothing } from "lit-html";
import type { Injuries } from "../../requests/player";
import { tr } from "../../texts";
import { type IconName, icon } from "./icon";

interface Body {
  readonly injured: Injuries;
  /**
   * Only their number matters here, so what an effect looks like is left open.
   */
  readonly eatEffects: readonly unknown[];
}

/**
 * One count above zero is enough; no entries at all means not injured.
 */
export const isInjured = ({ injured }: Pick<Body, "injured">) =>
  Object.values(injured).some((count) => count > 0);

/**
 * The button holds nothing but an icon, so the label is its only name for a screen reader.
 */
const sign = (name: IconName, colour: "red" | "green", label: string) => html`
  <button type="button" class="c-icon-injury c-icon-injury--${colour}" aria-label=${label}>
    ${icon(name)}
  </button>
`;

/** What weakens the player and what helps; a tap tells more, see `bodyHooks`. */
export const bodySigns = ({ injured, eatEffects }: Body) => html`
  ${isInjured({ injured }) ? sign("injury", "red", tr("Injuries")) : nothing}
  ${eatEffects.length > 0 ? sign("food", "green", tr("Food")) : nothing}
`;
