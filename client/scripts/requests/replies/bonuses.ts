import { list, maybe, number, record, text, type Value } from "../read";
import { itemDetails } from "./items";

/** About a bonus or about what a level has opened, whichever was asked for. */
export const about = record({
  /** "item" or "effect". */
  type: text,
  bonus: maybe(
    record({
      itemInfo: itemDetails,
      effectInfo: maybe(record({ Effect: record({ name: text }) })),
    }),
  ),
  opened: maybe(
    record({ ConfigLevelAccess: record({ image: text, title: text, description: text }) }),
  ),
});
export type AboutBonus = Value<typeof about>;

/** What a code was good for. */
export const gifts = record({
  rewards: list(record({ title: text, image: text, quantity: number })),
});
export type CodeGifts = Value<typeof gifts>;
