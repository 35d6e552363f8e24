import { html } from "lit-html";
import { percentOf } from "../../models/amount";
import { tr } from "../../texts";
import { priced } from "../parts/money";
import { type Funds, fundsForm } from "./funds";

/** `tax` in percent. */
export function withdraw(funds: Funds, tax: number) {
  const taxes = percentOf(Number(funds.amount) || 0, tax);
  return fundsForm(funds, {
    label: "Amount",
    result: html`
      <p class="c-sum">
        <span>${tr("Taxes")} (${tax}%)</span>
        ${priced(html`<span class="withdraw">${taxes}</span>`, funds.currency)}
      </p>
    `,
    action: "Withdraw",
    busyText: "Withdrawing",
  });
}
