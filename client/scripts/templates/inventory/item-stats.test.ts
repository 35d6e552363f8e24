/*
 * Checks which lines an item gets on different screens and how they are worded. Items are made
 * from just the fields that matter, and the lines are compared as plain text.
 */
import { expect, it, vi } from "vitest";
import { itemType } from "../../requests/replies/items";
import { translations } from "../../texts";
import { bonusItemStats, goodsStats, itemStats } from "./item-stats";

/**
 * Joins the parts a player reads and skips missing ones. Icons are left out, so these tests don't
 * notice a changed icon.
 */
const said = (lines: ReturnType<typeof itemStats>) =>
  lines.map(({ before, value, label }) => [before, value, label].filter(Boolean).join(" "));

// Each row holds the sent fields, the lines of `itemStats` and those of `bonusItemStats`. The
// first reads "0.00" as zero and drops it, the second drops only "" and "0". A range with 1 at
// either end shows in neither. 5400 seconds are an hour and a half, hence 01:30.
it.each([
  [{}, [], []],
  [{ min_damage: "0", max_damage: "0.00", min_range: 1, max_range: 1 }, [], ["0 - 0.00 damage"]],
  [{ min_damage: 3, max_damage: "5.50" }, ["3 - 5.50 Damage"], ["3 - 5.50 damage"]],
  [{ min_range: 1, max_range: "4" }, [], []],
  [{ min_range: 2, max_range: 4 }, ["2 - 4 Range"], ["2 - 4 distance"]],
  [{ critical: "0.0", dodge: "" }, [], ["+0.0% crit"]],
  [
    { energy_rest_speed_bonus: 12, energy_rest_speed_expire: 5400 },
    ["+12 sec to accelerate the ERS", "Duration 01:30"],
    ["+12 s to accelerate the ERS"],
  ],
])("tells of %j what matters", (sent, stats, bonus) => {
  const item = itemType(sent);
  expect(said(itemStats(item))).toEqual(stats);
  expect(said(bonusItemStats(item))).toEqual(bonus);
});

/**
 * The dodge of "0.00" must leave no line, and 1200 / 3600 rounds to 0.33 hours.
 */
const drink = itemType({
  restore_energy: 25,
  dodge: "0.00",
  energy_bonus: 5,
  energy_rest_speed_bonus: 2,
  energy_rest_speed_expire: "1200",
  strength_val: "80",
});

it("tells of goods in the words of each market", () => {
  expect(said(goodsStats(drink))).toEqual([
    "+25% to restore energy",
    "+2 sec to accelerate the ERS",
    "duration 0.33 hours",
    "80 / 80 strenght",
    "+5 to max energy",
  ]);
  // Empty words drop the lines for duration and maximum energy; the other two only change the
  // wording.
  const words = { restored: "to restore power", duration: "", strength: "strength", maxEnergy: "" };
  expect(said(goodsStats(drink, words))).toEqual([
    "+25% to restore power",
    "+2 sec to accelerate the ERS",
    "80 / 80 strength",
  ]);
});

it("counts what a weapon does by the most that it can do", () => {
  vi.spyOn(translations, "language", "get").mockReturnValue("ro");
  vi.spyOn(translations, "tr").mockReturnValue("daună | daune | de daune");
  // Both start at 3, so only the upper end can tell them apart: in Romanian 5 takes the second
  // form, 25 the third, with "de".
  const hits = [5, 25].map((most) => itemType({ min_damage: 3, max_damage: most }));
  expect(hits.flatMap((item) => said(goodsStats(item)))).toEqual([
    "3 - 5 daune",
    "3 - 25 de daune",
  ]);
  // Puts the real language and translations back for whatever runs after this test.
  vi.restoreAllMocks();
});
