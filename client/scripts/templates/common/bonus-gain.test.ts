/*
 * Checks that each way a bonus can name its money leads to the matching picture and to the
 * matching figure of the player.
 */
import { expect, it } from "vitest";
import type { Bonus } from "../../requests/bonuses";
import { bonusGain } from "./bonus-gain";

it.each<[Partial<Bonus>, string, string]>([
  [{ type: "zg" }, "zgold", "zg"],
  [{ type: "zd" }, "money", "zd"],
  [{ type: "money", currency: "zgold" }, "zgold", "zg"],
  [{ type: "money", currency: "dadizuro" }, "money", "zd"],
])("shows the money that %j brings, and where it goes", (bonus, picture, figure) => {
  // The case is spread last, so its type replaces the "item" given here.
  const gain = bonusGain({ id: 1, type: "item", title: "Money", text: "+5", ...bonus });
  expect([gain.src, gain.figure]).toEqual([expect.stringContaining(`/${picture}.png`), figure]);
});
