/*
 * Checks that items sort by the weight of their category first and by falling production time
 * within it.
 */
import { expect, it } from "vitest";
import { itemTypeComparatorFactory } from "./item-order";

const item = (category_id: number, produce_hours: number) => ({
  ItemType: { category_id, produce_hours },
});

it("puts light categories first, and in them what takes longest", () => {
  const items = [item(1, 5), item(2, 24), item(2, 48)];
  expect(items.toSorted(itemTypeComparatorFactory({ 1: 2, 2: 1 }))).toEqual([
    item(2, 48),
    item(2, 24),
    item(1, 5),
  ]);
  // Without weights the difference is NaN, which becomes 0, and the stable sort keeps the order.
  expect(items.toSorted(itemTypeComparatorFactory({}))).toEqual(items);
});
