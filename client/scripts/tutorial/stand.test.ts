/*
 * Checks which side of its targets the guide takes in a window 640 pixels high, and what room is
 * left beside her.
 */
import { expect, it } from "vitest";
import { standBeside } from "./stand";

const at = (top: number, height = 50) => ({ left: 0, top, width: 300, height });

// A target at 500 ends at 550, which leaves 640 - 550 - 12 = 78 below; 120 needs more, so she
// takes the 488 above and spares 368.
it.each([
  ["low, with nothing to point at", [], 160, { isHigh: false, spare: 468 }],
  [
    "below the target, and so beside what that is about",
    [at(300)],
    120,
    { isHigh: false, spare: 158 },
  ],
  ["above it where there is no room below", [at(500)], 120, { isHigh: true, spare: 368 }],
  ["beside all of several targets", [at(200), at(580)], 120, { isHigh: true, spare: 68 }],
  ["where more room is, if there is nowhere enough", [at(250)], 400, { isHigh: false, spare: -72 }],
])("the guide stands %s", (_, areas, height, stand) => {
  // Passing 640 keeps the sums independent of innerHeight; toMatchObject leaves room uncompared.
  expect(standBeside(areas, height, 640)).toMatchObject(stand);
});
