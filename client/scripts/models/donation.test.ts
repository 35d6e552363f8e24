/*
 * Checks how a donation is divided and which amounts can be given.
 */
import { expect, it } from "vitest";
import { canDonate, sharesOf } from "./donation";

// Amounts below 1 are divided into nothing, and the commission never falls below 0.01.
it.each([
  ["100", 10, 5, { owner: 85, commission: 5, city: 10 }],
  ["0.5", 10, 5, { owner: 0, commission: 0, city: 0 }],
  ["", 10, 5, { owner: 0, commission: 0, city: 0 }],
  ["1", 0, 0.5, { owner: 0.99, commission: 0.01, city: 0 }],
])(
  "divides a donation of %j with %d%% for the city and %d%% for the game",
  (typed, city_tax, comission, shares) => {
    expect(sharesOf(typed, { city_tax, comission })).toEqual(shares);
  },
);

// NaN fails because it is neither 0 nor at least 1, whatever the other amount is.
it.each([
  [0, 5, true],
  [1, 1, true],
  [0, 0, false],
  [0.5, 5, false],
  [-1, 5, false],
  [Number.NaN, 5, false],
])("tells whether %d zGold and %d dAdizuro can be given", (gold, dollars, isPossible) => {
  expect(canDonate(gold, dollars)).toBe(isPossible);
});
