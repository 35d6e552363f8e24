import { byKey, flag, list, maybe, number, record, text, type Value } from "../read";

const home = record({
  UserHome: record({ id: number, home_type_id: number }),
  /** `background` is a path among the client's pictures. */
  type: record({ background: text, name: text }),
  calculated_prestige: number,
  furniture_slots_count: number,
  HomeItem: list(
    record({ equipped_slot: text, strength: number, ItemType: record({ image: text }) }),
  ),
  canFurnitureSlotsLevelUp: flag,
  furnitureSlotsLevelUpSlotsPerLevel: number,
  furnitureSlotsLevelUpCurrency: text,
  furnitureSlotsLevelUpPrice: number,
});
export type Home = Value<typeof home>;

const homeType = record({
  id: number,
  name: text,
  /** "flat" for one that players sell, too. */
  type_name: text,
  icon: text,
  prestige: number,
  description: text,
  currency: text,
  price: number,
});
export type HomeType = Value<typeof homeType>;

export const homes = record({
  userHomes: list(home),
  /** By the ids of the types. */
  homeTypeOffers: byKey(record({ UserHomeType: homeType })),
  /** A flat that a player sells. */
  flatExchange: maybe(record({ id: number, price: number })),
});
export type Homes = Value<typeof homes>;
