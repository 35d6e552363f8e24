import { html } from "lit-html";
import { energyAmounts } from "../../models/energy";

interface EnergySlider {
  readonly hook: string;
  readonly label: string;
  readonly stops?: readonly number[];
  readonly value: number;
}

/** The stop nearest to where the handle is; halfway counts as the higher one. */
export const stopAt = ({ valueAsNumber }: HTMLInputElement, stops = energyAmounts) =>
  stops[Math.round(valueAsNumber)];

/** The handle follows the finger and comes to rest on a stop. */
const settle = ({ target }: { target: HTMLInputElement }) => {
  target.valueAsNumber = Math.round(target.valueAsNumber);
};

/** Chooses how much energy an action spends; its "input" events tell `stopAt` of the element. */
export const energySlider = ({ hook, label, stops = energyAmounts, value }: EnergySlider) => html`
  <input
    type="range"
    class="c-slider ${hook}"
    aria-label=${label}
    aria-valuetext=${value}
    min="0"
    max=${stops.length - 1}
    step="any"
    value=${stops.indexOf(value)}
    @change=${settle}
  />
`;
