/*
 * Fills the shared funds form with the words for refilling a party, and shows the entered amount,
 * priced in its own currency, as the cost.
 */
import { type Funds, fundsForm } from "../business/funds";
import { priced } from "../parts/money";

export const partyDonation = (funds: Funds) =>
  fundsForm(funds, {
    label: "Amount",
    action: "Refill",
    busyText: "Adding",
    cost: priced(funds.amount, funds.currency),
  });
