/*
 * Holds what the market answers share: reading a price and its currency from a request, summing up
 * the prices of lots, and telling how long a lot still runs. The first ends in a Price or a
 * Refusal; the others turn lots into fields for the client and change nothing.
 */
import type { Currency } from "../../client/scripts/requests/contract";
import { lotCurrencies } from "../../client/scripts/requests/replies/lots";
import type { Received } from "../http/read-form";
import { said } from "../words/said";
import type { Lot } from "../world/market/lots";
import type { Price } from "../world/purse";
import { Refusal } from "../world/refusal";
import type { World } from "../world/world";
import { money, text } from "./answer";

// What the answers of all markets tell alike.

/** The client names the currencies in two ways. */
export const currencyNamed = (name: Received | undefined): Currency =>
  ["zg", "zgold"].includes(text(name)) ? "zg" : "zd";

export interface Asked {
  readonly price?: Received;
  readonly currency?: Received;
}

/** What a seller asks for a piece. */
export function priceIn({ price, currency }: Asked): Price {
  // A price that is no number becomes NaN, which passes this comparison and is left to money.
  if (Number(text(price)) >= 1e9) throw new Refusal(said("EXCHANGES_VERY_HIGHT_PRICE"));
  return { currency: currencyNamed(currency), amount: money(price) };
}

/** By currency; one in which nobody sells is missing. */
export function pricesByCurrency(lots: readonly { readonly price: Price }[]) {
  const found: Record<string, { min_price: string; max_price: string; count: number }> = {};
  for (const currency of ["zd", "zg"] as const) {
    const prices = lots
      .filter(({ price }) => price.currency === currency)
      .map(({ price }) => price.amount);
    // Math.min of nothing is Infinity, so a currency without lots must be skipped. Prices of 5 and
    // 7.5 give "5.00", "7.50" and a count of 2.
    if (prices.length === 0) continue;
    found[lotCurrencies[currency]] = {
      min_price: Math.min(...prices).toFixed(2),
      max_price: Math.max(...prices).toFixed(2),
      count: prices.length,
    };
  }
  return found;
}

export function timeLeft({ end }: Lot, { now }: World) {
  // Rounds down to whole minutes and stops at 0, so a lot with 59 seconds left already counts as
  // expired. 1500 minutes become 1 day, 1 hour and 0 minutes.
  const minutes = Math.max(0, Math.floor((end - now()) / 60_000));
  return {
    expired: minutes === 0,
    time_left_days: Math.floor(minutes / 1440),
    time_left_hours: Math.floor((minutes % 1440) / 60),
    time_left_minutes: minutes % 60,
  };
}
