import { html, nothing } from "lit-html";
import { percent } from "../../formats/punctuation";
import { tr } from "../../texts";
import { type Button, button } from "./button";
import type { Content } from "./content";
import { icon } from "./icon";
import { type LevelGate, opensFrom } from "./level-gate";
import { isGold } from "./money";

interface Price {
  /** An amount as `money` or `priced` show it, or a word where nothing is to be paid. */
  readonly now: Content;
  /** What the amount is for: "/ pcs". */
  readonly unit?: Content;
  /** The amount before the discount. */
  readonly before?: Content;
  /** The discount in percent. */
  readonly discount?: number | string | undefined;
  /** True: the player has less. */
  readonly isTooDear?: boolean;
}

export const priceTag = ({ now, unit, before, discount, isTooDear }: Price) => html`
  <span class="c-price ${isTooDear ? "c-price--too-dear" : ""}">
    ${before === undefined ? nothing : html`<s class="c-price__before">${before}</s>`}
    <span>${now}</span>
    ${unit ? html`<small>${unit}</small>` : nothing}
    ${discount ? html`<b class="c-price__discount">-${percent(discount)}</b>` : nothing}
  </span>
`;

/** What a tap takes out of the player. */
export const energyPrice = (energy: number) => priceTag({ now: html`${icon("energy")} ${energy}` });

interface PayButton extends Omit<Button, "kind"> {
  readonly currency: string;
  /** What a tap costs, as `money` shows it; none where that stands elsewhere. */
  readonly cost?: Content;
  /** True: the player has less, and the tap leads to more. */
  readonly isTooDear?: boolean;
}

/** A button that costs: green pays dAdizuro, yellow pays zGold. */
export const payButton = ({ currency, text, cost, isTooDear, ...rest }: PayButton) =>
  button({
    ...rest,
    kind: isTooDear ? "secondary" : isGold(currency) ? "yellow" : "green",
    text: cost ? html`${text} ${priceTag({ now: cost, isTooDear: isTooDear === true })}` : text,
  });

interface LockedButton {
  readonly cost?: Content;
  /** What still keeps the player from it, where the screen doesn't say that elsewhere. */
  readonly gate?: LevelGate | undefined;
}

/** Stands for a button that is not open to the player yet. */
export const lockedButton = ({ cost, gate }: LockedButton = {}) =>
  button({
    hook: "",
    kind: "secondary",
    disabled: true,
    text: html`
      ${icon("lock")} ${tr("Unavailable")} ${cost}
      ${gate ? html`<small>${opensFrom(gate)}</small>` : nothing}
    `,
  });
