import { floor } from "../formats/numbers";
import type { Currency } from "../requests/contract";
import { sumAtStart } from "./amount";
import { currencyByNumber } from "./currency-by-number";

interface MoneyLot {
  /** 1 sells zGold, 2 sells dAdizuro. */
  readonly currency_type: number;
  /** How much of it there is. */
  readonly number: number;
  /** In dAdizuro for 1 zGold, whichever is sold. */
  readonly price: number;
}

export const soldBy = ({ currency_type }: Pick<MoneyLot, "currency_type">): Currency =>
  currencyByNumber(currency_type);

/** What is paid for it. */
export const paidFor = (lot: Pick<MoneyLot, "currency_type">): Currency =>
  soldBy(lot) === "zg" ? "zd" : "zg";

const smallest = 0.01;

/** With cents, and never a word such as "Infinity". */
const inCents = (amount: number) => (Number.isFinite(amount) ? amount : 0).toFixed(2);

/**
 * What the player pays for the amount that was typed, in whole cents, and the amount that this payment
 * buys: a cent may buy more than was asked for, but never more than there is.
 */
export function exchangeFor(lot: MoneyLot, typed: string): { amount: string; payment: string } {
  const asked = sumAtStart(typed);
  const wanted = Math.min(asked > 0 ? asked : smallest, lot.number);
  const unitPrice = soldBy(lot) === "zg" ? lot.price : 1 / lot.price;
  const cost = Number.isNaN(asked) ? 0 : wanted * unitPrice;
  const payment = Math.max(smallest, Number(inCents(cost)));
  const bought = Number(inCents(payment / unitPrice));
  return { amount: inCents(Math.min(bought, floor(lot.number))), payment: inCents(payment) };
}
