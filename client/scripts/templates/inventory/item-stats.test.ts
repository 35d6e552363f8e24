import { expect, it } from "vitest";
import { itemType } from "../../requests/replies/items";
import { bonusItemStats, itemStats } from "./item-stats";

const said = (lines: ReturnType<typeof itemStats>) =>
  lines.map(({ before, value, label }) => [before, value, label].filter(Boolean).join(" "));

it.each([
  [{}, [], []],
  [{ min_damage: "0", max_damage: "0.00", min_range: 1, max_range: 1 }, [], ["0 - 0.00 damage"]],
  [{ min_damage: 3, max_damage: "5.50" }, ["3 - 5.50 Damage"], ["3 - 5.50 damage"]],
  [{ min_range: 1, max_range: "4" }, [], []],
  [{ min_range: 2, max_range: 4 }, ["2 - 4 Range"], ["2 - 4 distance"]],
  [{ critical: "0.0", dodge: "" }, [], ["+0.0% crit"]],
  [
    { energy_rest_speed_bonus: 12, energy_rest_speed_expire: 5400 },
    ["+12 sec. to accelerate the ERS", "Duration 01:30"],
    ["+12 s. to accelerate the ERS"],
  ],
])("tells of %j what matters", (sent, stats, bonus) => {
  const item = itemType(sent);
  expect(said(itemStats(item))).toEqual(stats);
  expect(said(bonusItemStats(item))).toEqual(bonus);
});
