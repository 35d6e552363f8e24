import { html } from "lit-html";
import { formatCurrency } from "../../formats/money";

/** The game server names the currencies in two ways; whatever is not gold is dAdizuro. */
const isGold = (currency: string) => currency === "zg" || currency === "zgold";

export const currencyIcon = (currency: string) =>
  isGold(currency)
    ? html`<i class="o-icon--zgold" role="img" aria-label="zGold"></i>`
    : html`<i class="o-icon--zdollar" role="img" aria-label="dAdizuro"></i>`;

/** An amount in its short form with the icon of its currency. */
export const money = (amount: number | string, currency: string, decimals = 0) => html`
  <span class="c-money">
    ${currencyIcon(currency)}<span class="js-currency">${formatCurrency(amount, decimals)}</span>
  </span>
`;
