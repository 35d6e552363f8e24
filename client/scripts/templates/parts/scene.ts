import { html, nothing } from "lit-html";

/** What is made or done where somebody works. */
export type Trade =
  | "bakery"
  | "building"
  | "clinic"
  | "clothing"
  | "farm"
  | "fishery"
  | "haulage"
  | "mine"
  | "office"
  | "power"
  | "shipyard";

interface Scene {
  /** True: only the horizon, above what is there to be read. */
  readonly isLow?: boolean;
  readonly trade?: Trade | undefined;
}

/** The view of the place that the player is in. */
export const scene = ({ isLow, trade }: Scene = {}) =>
  html`<div class="c-scene ${isLow ? "c-scene--low" : ""}" data-trade=${trade ?? nothing}></div>`;
