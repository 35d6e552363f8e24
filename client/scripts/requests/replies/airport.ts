import { list, number, optional, record, text, type Value } from "../read";

export const flights = record({
  currentLevel: number,
  /** Where the player is. */
  city_id: number,
  city_name: text,
  flights: list(record({ city_id: number, name: text })),
});
export type Flights = Value<typeof flights>;

export const price = record({
  /** `current` is the name of the player's city. */
  toCity: record({ current: text, name: text, price: number, energy: number }),
});
export type FlightPrice = Value<typeof price>;

/** The language of the texts in the new city. */
export const arrival = record({ locale: optional(text) });
