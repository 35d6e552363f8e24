import { html, nothing } from "lit-html";
import type { Trade } from "../../models/trades";

interface Scene {
  /** True: only the horizon, above what is there to be read. */
  readonly isLow?: boolean;
  /** Where the page doesn't tell it by itself, as it does in a company. */
  readonly trade?: Trade | undefined;
}

/** The view of the place that the player is in. */
export const scene = ({ isLow, trade }: Scene = {}) =>
  html`<div class="c-scene ${isLow ? "c-scene--low" : ""}" data-trade=${trade ?? nothing}></div>`;
