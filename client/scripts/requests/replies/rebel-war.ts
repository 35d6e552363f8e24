import type { Currency } from "../contract";
import { byKey, list, maybe, number, record, text, type Value } from "../read";

const picture = record({ image: text });

/** An uprising in a district that another city holds. */
export const rebelWar = record({
  info: record({
    /** Of the city that wages it. */
    city_id: number,
    /** One of `rebelStatus`. */
    status: number,
    zd_balance: number,
    zg_balance: number,
    data: record({
      rebels_count: number,
      max_rebels_count: number,
      alive_rebels_count: number,
      /** Those of them who stand at posts. */
      sent_to_post_count: number,
      /** How good they are at what, by the names of the skills. */
      clones_stats: list(byKey(number)),
    }),
  }),
  items: list(picture),
  ammunition: maybe(picture),
  updateStatsCost: byKey(number),
});
export type RebelWar = Value<typeof rebelWar>;

/** How much an uprising can be given, and how likely it then comes to one. */
export const financing = record({
  financialStrength: byKey(record({ chance: number, price: record({ zd: number, zg: number }) })),
});
export type Financing = Value<typeof financing>;

export const uprising = record({ rebelWarId: number });

const balances = { zdBalance: number, zgBalance: number };

export const donation = record(balances);
export type Balances = Value<typeof donation>;
export const agitation = record({
  ...balances,
  /** The partisans who have joined for it, and all of them. */
  count: number,
  rebelsCount: number,
  maxRebelsCount: number,
});

/** What somebody gives to an uprising. */
type Given = Readonly<Record<`${Currency}Amount`, number>>;
export type Donation = Balances & Given;
export type Agitation = Value<typeof agitation> & Given;
