import { html } from "lit-html";
import { formatCurrency } from "../../formats/money";
import type { Content } from "./content";

export const currencyNames = { zd: "dAdizuro", zg: "zGold" } as const;

/** The game server names the currencies in two ways; whatever is not gold is dAdizuro. */
export const isGold = (currency: string) => currency === "zg" || currency === "zgold";

const gold = html`<i class="o-icon--zgold" role="img" aria-label="zGold"></i>`;
const dollar = html`<i class="o-icon--zdollar" role="img" aria-label="dAdizuro"></i>`;

const badge = html`<i class="o-icon--badge" role="img" aria-label="PvP badges"></i>`;

/** Fighters also pay with the "badges" that they have won. */
export function currencyIcon(currency: string) {
  if (currency === "badges") return badge;
  return isGold(currency) ? gold : dollar;
}

/** A text that tells an amount, behind the icon of its currency. */
export const priced = (text: Content, currency: string) =>
  html`<span class="c-money">${currencyIcon(currency)}${text}</span>`;

/** An amount in its short form. */
export const money = (amount: number | string, currency: string, decimals = 0) =>
  html`<span class="c-money"
    >${currencyIcon(currency)}<span class="js-currency">${formatCurrency(amount, decimals)}</span></span
  >`;
