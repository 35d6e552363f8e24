/*
 * Builds the form for taking money out, with a line that names the tax rate and the amount of tax
 * in the currency of the funds.
 */
import { html } from "lit-html";
import { percent } from "../../formats/punctuation";
import { tr } from "../../texts";
import { priced } from "../parts/money";
import { sum } from "../parts/sum";
import { type Funds, fundsForm } from "./funds";

interface Tax {
  /** In percent. */
  readonly rate: number;
  /**
   * The amount itself, worked out by the caller; nothing here derives it from `rate`.
   */
  readonly taxes: number;
}

export const withdraw = (funds: Funds, { rate, taxes }: Tax) =>
  fundsForm(funds, {
    label: "Amount",
    result: sum(
      `${tr("Taxes")} (${percent(rate)})`,
      priced(html`<span class="withdraw">${taxes}</span>`, funds.currency),
    ),
    action: "Withdraw",
    busyText: "Withdrawing",
  });
