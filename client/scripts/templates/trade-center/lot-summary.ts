import { html, nothing } from "lit-html";
import type { Currency } from "../../requests/contract";
import { tr } from "../../texts";
import type { Content } from "../parts/content";
import { filled } from "../parts/filled";
import { currencyIcon } from "../parts/money";

const text =
  "You sell total {{amount}} {{currencyIcon}} for price of {{price}} {{zDollarIcon}} for 1 {{zGoldIcon}}";

/** Says in words what a lot of money would sell, and at what rate; nothing until both are typed. */
export function lotSummary(currency: Currency, amount: number, rate: number) {
  const values: Readonly<Record<string, Content>> = {
    "{{amount}}": String(amount),
    "{{price}}": String(rate),
    "{{currencyIcon}}": currencyIcon(currency),
    "{{zDollarIcon}}": currencyIcon("zd"),
    "{{zGoldIcon}}": currencyIcon("zg"),
  };
  const isSaid = amount > 0 && rate > 0;
  return html`<p id="js-help">${isSaid ? filled(values, tr(text)) : nothing}</p>`;
}
