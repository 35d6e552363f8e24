import { html } from "lit-html";

interface Supply {
  readonly have: number;
  readonly needs: number;
  readonly isShort: boolean;
}

/** How much there is of a material, and then how much it takes: in this order wherever players compare them. */
export const supply = ({ have, needs, isShort }: Supply) =>
  html`<span class=${isShort ? "c-short" : ""}>${have} / ${needs}</span>`;
