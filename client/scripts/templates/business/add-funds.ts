/*
 * Fills the shared funds form with the texts for paying in, and wraps the amount in
 * js-saved-amount, apart from its currency.
 */
import { html } from "lit-html";
import { withPoint } from "../../models/amount";
import { priced } from "../parts/money";
import { type Funds, fundsForm } from "./funds";

export const addFunds = (funds: Funds) =>
  fundsForm(funds, {
    label: "Sum",
    action: "Add",
    busyText: "Adding",
    cost: priced(
      html`<span class="js-saved-amount">${withPoint(funds.amount)}</span>`,
      funds.currency,
    ),
  });
