import { withPoint } from "../../models/amount";
import { priced } from "../parts/money";
import { type Funds, fundsForm } from "./funds";

/** For money that the player gives away: to a corporation, a city or a party. */
export const refill = (funds: Funds) =>
  fundsForm(funds, {
    label: "Amount",
    action: "gift:Refill",
    busyText: "Adding",
    cost: priced(withPoint(funds.amount), funds.currency),
  });
