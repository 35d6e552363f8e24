import { list, maybe, number, record, text, type Value } from "../read";

export const harbour = record({
  currentLevel: number,
  user: record({
    /** The player's yacht, or none. */
    UserShip: list(record({ id: number, name: text, prestige: number })),
    /** As a fisher, where the player is one. */
    UserProfession: maybe(record({ level: number, experience: number, nextLevelExp: number })),
  }),
  /** What fishing once takes. */
  fishing: record({ energy: number }),
  new_yacht: record({ price: number, currency: text }),
});
export type Harbour = Value<typeof harbour>;

export const fished = record({
  fishing_report: record({ fish_count: number, experience: number, fishing_exp: number }),
});
export type Fished = Value<typeof fished>;
