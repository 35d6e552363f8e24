/*
 * Checks the spending of energy at the edges of the amounts 10, 50 and 100, and the count of
 * drinks for players with little, enough or too much.
 */
import { expect, it } from "vitest";
import { drinksToFill, mostFor } from "./energy";

it.each([
  [0, 0],
  [9, 0],
  [10, 10],
  [49, 10],
  [50, 50],
  [99, 50],
  [250, 100],
])("puts %d energy to use as %d", (energy, most) => {
  expect(mostFor(energy)).toBe(most);
});

// 99.8 of 100 rounds to nothing missing, so it takes no drink.
it.each([
  [{ energy: 5, max_energy: 100 }, "50", "0", 2],
  [{ energy: 50, max_energy: 100 }, "50.00", "", 1],
  [{ energy: 20, max_energy: 120 }, "0", "100", 1],
  [{ energy: 99.8, max_energy: 100 }, "50", "0", 0],
  [{ energy: 130, max_energy: 100 }, "50", "0", 0],
  [{ energy: 5, max_energy: 100 }, "", "0", undefined],
])("fills %j by +%s and +%s %% with %s drinks", (player, add_energy, restore_energy, drinks) => {
  expect(drinksToFill(player, { add_energy, restore_energy })).toBe(drinks);
});
