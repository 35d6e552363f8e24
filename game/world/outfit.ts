import { slotToPutOn } from "../../client/scripts/models/item-slots";
import { type ItemType, itemTypes } from "./item-types";
import type { Player } from "./player";

export type Outfit = readonly (readonly [ItemType, count: number])[];

/** Gives somebody things, and lets them wear what can be worn. */
export function equip({ belongings }: Player, things: Outfit): void {
  for (const [type, count] of things) belongings.add(type, count);
  for (const { id, type } of belongings.things) {
    const taken = belongings.worn.map(({ slot = "" }) => slot);
    const slot = slotToPutOn({ type: type.type, class: "" }, taken);
    if (slot && !taken.includes(slot)) belongings.putOn(id, slot);
  }
}

const { baton, knife, pistol, bullets, shirt, trousers, boots, vest, helmet, firstAid } = itemTypes;

/** From which level on people have what. */
const usual = [
  [1, shirt, 1],
  [3, baton, 1],
  [5, trousers, 1],
  [7, knife, 1],
  [10, boots, 1],
  [12, firstAid, 1],
  [15, helmet, 1],
  [18, pistol, 1],
  [18, bullets, 60],
  [20, vest, 1],
] as const;

/** What somebody of a level wears and carries. */
export const outfitFor = (level: number): Outfit =>
  usual
    .filter(([from]) => level >= from)
    .toReversed()
    .map(([, type, count]) => [type, count]);
