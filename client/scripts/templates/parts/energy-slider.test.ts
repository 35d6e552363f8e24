/*
 * Checks rounding to stops: 25 percent is 0.5 on the range 0 to 2, and gives 50.
 */
import { expect, it } from "vitest";
import { stopAt } from "./energy-slider";

it("chooses the nearest stop, and of two equally near ones the higher", () => {
  const chosen = (percent: number) =>
    stopAt({ valueAsNumber: (percent / 100) * 2 } as HTMLInputElement);
  expect([0, 24.9, 25, 74.9, 75, 100].map(chosen)).toEqual([10, 10, 50, 50, 100, 100]);
});
