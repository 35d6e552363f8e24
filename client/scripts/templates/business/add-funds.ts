import { html } from "lit-html";
import { priced } from "../parts/money";
import { type Funds, fundsForm } from "./funds";

export const addFunds = (funds: Funds) =>
  fundsForm(funds, {
    label: "Sum",
    action: "Add",
    busyText: "Adding",
    cost: priced(html`<span class="js-saved-amount">${funds.amount}</span>`, funds.currency),
  });
