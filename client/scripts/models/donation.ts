import { round } from "../formats/numbers";
import type { DonateTax } from "../requests/replies/news";
import { percentOf, sumIn } from "./amount";

const least = 1;
const leastCommission = 0.01;

/** Whether so much can be given: something of one currency at least, and of neither less than one piece. */
export const canDonate = (...amounts: readonly number[]): boolean =>
  amounts.some((amount) => amount > 0) &&
  amounts.every((amount) => amount === 0 || amount >= least);

/** What becomes of a donation to the owner of a newspaper; nothing of one that is too small. */
export function sharesOf(typed: string, { city_tax, comission }: DonateTax) {
  const amount = round(sumIn(typed));
  if (!(amount >= least)) return { owner: 0, commission: 0, city: 0 };
  const city = percentOf(amount, city_tax);
  const commission = Math.max(leastCommission, percentOf(amount, comission));
  const owner = round(amount - city - commission, 8);
  return { owner: round(owner), commission: round(commission), city: round(city) };
}
