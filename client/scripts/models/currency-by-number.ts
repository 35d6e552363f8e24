import type { Currency } from "../requests/contract";

/** Money lots and logotypes name their currency by a number: 1 is zGold, any other dAdizuro. */
export const currencyByNumber = (sent: number | undefined): Currency => (sent === 1 ? "zg" : "zd");
