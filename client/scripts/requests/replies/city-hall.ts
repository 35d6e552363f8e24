import { list, number, record, text, type Value } from "../read";

export const summary = record({
  cityId: number,
  dadizuroBalance: number,
  zgoldBalance: number,
  /** What the city pays, and to whom. */
  payments: list(record({ description: text, value: number })),
  activeCitizens: text,
  taxes: list(record({ description: text, value: number, measure: text })),
});
export type CityHall = Value<typeof summary>;
