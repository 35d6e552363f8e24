const quick = ["quick_inventory_1", "quick_inventory_2", "quick_inventory_3"] as const;

/** The places where items of a kind may be worn, the best one first. */
const classOrTypeToSlotId = {
  head_items: ["head_inventory"],
  pants_items: ["pants_inventory"],
  bracelet_items: ["bracelet_inventory"],
  torso_items: ["torso_inventory"],
  boots_items: ["boots_inventory"],
  first_weapon_items: ["first_weapon_inventory", "second_weapon_inventory"],
  ring_items: ["first_ring_inventory", "second_ring_inventory"],
  ammunition: quick,
  special: quick,
  first_aid_kit: quick,
  flag: quick,
  bio_generator: quick,
} as const;

type SlotId = (typeof classOrTypeToSlotId)[keyof typeof classOrTypeToSlotId][number];

interface Kind {
  readonly type: string;
  readonly class: string;
}

const slotsOfKind = (kind: string): readonly SlotId[] | undefined =>
  Object.hasOwn(classOrTypeToSlotId, kind)
    ? classOrTypeToSlotId[kind as keyof typeof classOrTypeToSlotId]
    : undefined;

/** Where an item can be worn; nowhere for what is eaten, used or put into a home. */
export const slotsFor = ({ type, class: otherKind }: Kind): readonly SlotId[] =>
  slotsOfKind(type) ?? slotsOfKind(otherKind) ?? [];

/** The first place that is free, else the best one: what is there comes off. */
export function slotToPutOn(kind: Kind, taken: readonly string[]): SlotId | undefined {
  const slots = slotsFor(kind);
  return slots.find((slot) => !taken.includes(slot)) ?? slots[0];
}
