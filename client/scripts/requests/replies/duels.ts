import { list, maybe, number, record, text, type Value } from "../read";
import { fight, outcome } from "./military";

export const duelInfo = record({
  pvp_rating: number,
  /** What a fight costs. */
  energyCost: number,
});
export type DuelInfo = Value<typeof duelInfo>;

const item = record({
  id: number,
  name: text,
  /** The picture's path on the game server. */
  image: text,
  type: text,
});
export type DuelItem = Value<typeof item>;

const items = list(item);

/** One of the two with what they have fought in. */
const duellist = record({
  name: text,
  city: text,
  avatar: text,
  /** The first and the second. */
  weapons: items,
  /** Of the types "armorHead", "armorBody", "armorLegs" and "armorBoots". */
  armor: items,
  gadgets: items,
  itemsEarned: items,
});
export type Duellist = Value<typeof duellist>;

const league = record({ level: number, avatar: text });

export const duel = record({
  ...fight,
  userId: number,
  /** The player's own id where they have fought their own mirror image. */
  enemyId: number,
  enemy: record({ name: text, avatar: text }),
  result: record({
    ...outcome,
    /** Combat tokens. */
    medalsEarned: number,
    clone: duellist,
    enemyClone: duellist,
    /** Of the player's own things. */
    brokenItems: items,
    itemsLost: items,
    old_ligue: maybe(league),
    new_ligue: maybe(league),
  }),
});
export type Duel = Value<typeof duel>;
