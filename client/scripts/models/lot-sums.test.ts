/*
 * Checks how typed counts and prices are read, and what commission a lot costs.
 */
import { expect, it } from "vitest";
import { amountToSell, commissionOf, countToBuy, extraCommission, priceIn } from "./lot-sums";

// Reading stops at the first character that is no digit, so "1e3" is 1.
it.each([
  ["3", "3", "3"],
  ["0", "1", "0"],
  ["-3", "1", "-3"],
  ["2.7", "2", "2"],
  ["1e3", "1", "1"],
  ["99", "15", "15"],
  ["", "", "0"],
  ["many", "", "0"],
])("makes %j of 15 a count to buy, and an amount to sell", (typed, toBuy, toSell) => {
  expect([countToBuy(typed, 15), amountToSell(typed, 15)]).toEqual([toBuy, toSell]);
});

it("charges a new price only for what is more than before, and another currency as a whole", () => {
  const lot = { number: 10, price: 4, commission: 5 };
  expect(commissionOf(lot)).toBe(2);
  // At price 5 the commission is 2.5, of which 2 is already paid; at 3 it is 1.5, and nothing is
  // given back.
  expect([extraCommission(lot, 5, false), extraCommission(lot, 3, false)]).toEqual([0.5, 0]);
  expect(extraCommission(lot, 3, true)).toBe(1.5);
});

it("counts with a price while it is typed, but never with a part of one", () => {
  expect(["12.", ".5", "", "1,5", "1,500"].map(priceIn)).toEqual([12, 0.5, 0, 1.5, 0]);
});
