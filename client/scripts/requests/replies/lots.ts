import { flag, number } from "../read";

// What the lots of all markets have.

/** How the market names the currencies of things and shares. */
export const lotCurrencies = { zd: "dadizuro", zg: "zgold" } as const;
export type LotCurrency = (typeof lotCurrencies)[keyof typeof lotCurrencies];

/** How long a lot of one's own will stay on the market. */
export const timeLeft = {
  expired: flag,
  time_left_days: number,
  time_left_hours: number,
  time_left_minutes: number,
};
