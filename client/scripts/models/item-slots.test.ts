/*
 * Checks that an item goes to a free slot first and replaces the best one when all are taken.
 */
import { expect, it } from "vitest";
import { slotToPutOn } from "./item-slots";

// The type counts before the class. "toString" must not find what every object inherits.
it.each([
  ["ring_items", "", [], "first_ring_inventory"],
  ["ring_items", "", ["first_ring_inventory"], "second_ring_inventory"],
  ["ring_items", "", ["first_ring_inventory", "second_ring_inventory"], "first_ring_inventory"],
  ["ammunition", "ring_items", ["quick_inventory_1"], "quick_inventory_2"],
  ["food", "ring_items", [], "first_ring_inventory"],
  ["food", "", [], undefined],
  ["toString", "", [], undefined],
])("puts %s (or %s) where there is room beside %j: %s", (type, otherKind, taken, slot) => {
  expect(slotToPutOn({ type, class: otherKind }, taken)).toBe(slot);
});
