import { html, type TemplateResult } from "lit-html";
import { formatCurrency, fullAmount } from "../../formats/money";
import type { Currency } from "../../requests/contract";
import { tr } from "../../texts";
import type { Content } from "./content";
import { ready } from "./ready";

const names = { zd: "dAdizuro", zg: "zGold" } as const;

/** Some languages have names of their own for the money of this world. */
export const currencyName = (currency: Currency) => tr(names[currency]);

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

const amountIn = (icon: TemplateResult) =>
  html`<span class="c-money">${icon}<span class="js-currency">0</span></span>`;
const amounts = { gold: amountIn(gold), dollar: amountIn(dollar), badge: amountIn(badge) };

function figure(text: string, currency: string) {
  if (currency === "badges") return ready(amounts.badge, text);
  return ready(isGold(currency) ? amounts.gold : amounts.dollar, text);
}

/** An amount with its cents, as a price is told before it is paid. */
export const money = (amount: number, currency: string) => figure(fullAmount(amount), currency);

/** An amount in its short form, for balances, rewards and what stands in long lists. */
export const shortMoney = (amount: number | string, currency: string, decimals = 0) =>
  figure(formatCurrency(amount, decimals), currency);
