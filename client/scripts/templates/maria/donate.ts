import { type Funds, fundsForm } from "../business/funds";
import { priced } from "../parts/money";

/**
 * Fills the shared funds form for a donation, its cost following the amount and currency.
 */
export const donate = (funds: Funds) =>
  fundsForm(funds, {
    label: "Sum",
    action: "Refill",
    busyText: "Adding",
    cost: priced(funds.amount, funds.currency),
  });
