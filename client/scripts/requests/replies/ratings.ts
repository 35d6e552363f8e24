import { byKey, flag, list, number, optional, record, text, type Value } from "../read";

const place = record({
  place: number,
  /** The name, as shown. */
  external_id: text,
  value: text,
  /** What is ranked: one of these. */
  user_id: optional(number),
  company_id: optional(number),
  corporation_id: optional(number),
});
export type Place = Value<typeof place>;

/** The lists go by the number of their rating, the best first; so do the keys of their titles. */
export const ratings = record({
  all: byKey(list(place)),
  /** Where the player and what is theirs stand. */
  my: byKey(list(place)),
  translates: byKey(text),
  /** "user" when players are ranked. */
  entity: text,
  city: record({ name: text }),
  /** Off when the player has none. */
  friends: flag,
  party: flag,
});
export type Ratings = Value<typeof ratings>;

const fighter = record({
  avatar: text,
  position: number,
  username: text,
  pvp_rating: number,
  /** Only those of the player's own group have it; on: the row starts hidden. */
  expand: optional(flag),
});
export type Fighter = Value<typeof fighter>;

export const fighters = record({ topUsersInfo: list(fighter), expand: flag });
