/*
 * Fills the shared funds form for a donation, with the typed amount repeated as the button's cost.
 */
import { withPoint } from "../../models/amount";
import { priced } from "../parts/money";
import { type Funds, fundsForm } from "./funds";

export const donation = (funds: Funds) =>
  fundsForm(funds, {
    label: "Amount",
    action: "Refill",
    busyText: "Adding",
    cost: priced(withPoint(funds.amount), funds.currency),
  });
