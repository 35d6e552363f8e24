/*
 * Checks that a stock keeps its counts right when things are worn, put on again or given away.
 */
import { expect, it } from "vitest";
import { itemTypes } from "./item-types";
import { Stock } from "./stock";

const { boots, bullets, knife } = itemTypes;

it("makes no second thing out of one that is put on again", () => {
  const stock = new Stock();
  stock.add(boots);
  const [worn] = stock.things;
  if (worn) stock.wear(worn, "legs");
  // The thing is in that slot already, so wearing it again must change nothing.
  for (const thing of stock.things) stock.wear(thing, "legs");
  expect(stock.count(boots)).toBe(1);
});

it("gives away the best of what is not worn, and never more than that", () => {
  const [stock, other] = [new Stock(), new Stock()];
  stock.add(knife, 2, 10);
  stock.add(knife, 1, 40);
  stock.add(bullets, 5);
  for (const thing of stock.things.filter(({ strength }) => strength === 40))
    stock.wear(thing, "hand");

  // Of three knives one is worn, so two are spare. The refusal must leave both there for the next
  // line.
  expect(() => stock.give(knife, 3, other)).toThrow("You do not have so many items.");
  stock.give(knife, 2, other);
  expect(other.things).toMatchObject([{ type: knife, quantity: 2, strength: 10 }]);
  expect(stock.count(knife)).toBe(1);
});
