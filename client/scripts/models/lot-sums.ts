import { isNoSum, sumIn, withPoint } from "./amount";

/** The whole number that a typed text begins with: 2 for "2.7"; NaN where there is none. */
const wholeIn = (typed: string) => Number.parseInt(typed, 10);

/** How many can be bought, for what was typed; nothing where that is no number. */
export function countToBuy(typed: string, available = Number.POSITIVE_INFINITY): string {
  const count = wholeIn(typed);
  return Number.isNaN(count) ? "" : String(Math.min(available, Math.max(1, count)));
}

/** How many can be put up for sale; the game server has the word on what is less than one. */
export const amountToSell = (typed: string, available: number): string =>
  String(Math.min(available, wholeIn(typed) || 0));

/** 0 where the text is no number: the sums don't take "1,500" for 1. */
export const priceIn = (typed: string): number => sumIn(typed) || 0;

/** Keeps what begins with a number, or may yet do so. */
export const keepPrice = (typed: string): string =>
  /^\s*[-+]?[.,]?(\d|$)/.test(typed) ? typed : "";

/** The price in cents once it is typed; what only begins with a number stays as it is, to be refused. */
export function settledPrice(typed: string, otherwise = "0.00"): string {
  if (Number.isNaN(Number.parseFloat(withPoint(typed)))) return otherwise;
  return isNoSum(typed) ? typed : sumIn(typed).toFixed(2);
}

/** Whether a price is written in whole cents: no sign, at most two decimals. */
export const isInCents = (price: number | string): boolean =>
  /^\d*([.,]\d{0,2})?$/.test(String(price));

interface Lot {
  readonly number: number;
  readonly price: number;
  /** In percent. */
  readonly commission: number;
}

/** What the game server takes for putting up a lot. */
export const commissionOf = ({ number, price, commission }: Lot): number =>
  (number * price * commission) / 100;

/** What a new price costs: another currency is charged anew, else only what is more than before. */
export const extraCommission = (lot: Lot, price: number, hasNewCurrency: boolean): number => {
  const charge = commissionOf({ ...lot, price });
  return hasNewCurrency ? charge : Math.max(0, charge - commissionOf(lot));
};
