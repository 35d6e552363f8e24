import { flag, list, maybe, number, record, text, type Value, word } from "../read";

const bonus = record({ type: text, is_passive: flag, Effect: maybe(record({ name: text })) });
export type Bonus = Value<typeof bonus>;

const district = record({
  CitiesArea: record({
    id: number,
    name: text,
    /** The city to which it belongs, and the one that holds it. */
    city_id: number,
    owner_city_id: number,
    /** Of the fight for it. */
    round: number,
  }),
  RebelWar: maybe(record({ id: number, status: number }), "id"),
  CityAreaBonus: list(bonus),
  City: record({ admin_name: text }),
});
export type District = Value<typeof district>;

export const districts = record({
  combats_count: number,
  combats: list(district),
  city: record({ City: record({ name: text }) }),
  /** Those of the player's city, and those that it has taken from others. */
  areas: list(district),
  takenAreas: list(district),
  isAttackProtected: flag,
  /** In seconds since 1970. */
  attackProtectEndTimestamp: number,
});
export type Districts = Value<typeof districts>;

const goal = record({
  CitiesArea: record({
    id: number,
    name: text,
    takeover_price: number,
    takeover_currency: word<"zd" | "zg" | "badges">,
  }),
  /** The city to which it belongs, and the one that holds it. */
  City: record({ admin_name: text }),
  OwnerCity: record({ admin_name: text }),
  CityAreaBonus: list(bonus),
});
export type Goal = Value<typeof goal>;

/** What the player's city may attack. */
export const goals = record({ available_areas: list(goal) });
