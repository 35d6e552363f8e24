import { html } from "lit-html";
import { percentOf } from "../../models/amount";
import { tr } from "../../texts";
import { priced } from "../parts/money";
import { sum } from "../parts/sum";
import { type Funds, fundsForm } from "./funds";

/** `tax` in percent. */
export function withdraw(funds: Funds, tax: number) {
  const taxes = percentOf(Number(funds.amount) || 0, tax);
  return fundsForm(funds, {
    label: "Amount",
    result: sum(
      `${tr("Taxes")} (${tax}%)`,
      priced(html`<span class="withdraw">${taxes}</span>`, funds.currency),
    ),
    action: "Withdraw",
    busyText: "Withdrawing",
  });
}
