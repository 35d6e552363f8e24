/*
 * Replays finger paths through Drag and checks the swipe it reports, then what menuMove makes of
 * such drags. Steps count from the start, at time 0, so a step's speed is x divided by its time.
 */
import { describe, expect, it } from "vitest";
import { menuMove } from "../views/components/menu-swipe";
import { Drag } from "./drag";

type Step = [time: number, x: number, y?: number];

/** A drag that starts at a place and goes through the steps, each seen from the start. */
function drag(steps: Step[], from = 0): Drag {
  const drag = new Drag({ clientX: from, clientY: 0, timeStamp: 0 });
  for (const [timeStamp, x, y = 0] of steps)
    drag.move({ clientX: from + x, clientY: y, timeStamp });
  return drag;
}

describe("a swipe", () => {
  // The limit is 0.9 px/ms: 90 px in 100 ms just reaches it. 60 px in 20 ms is 3 px/ms and stays
  // the fastest through the rest, while the last x gives the side. 6 px in 2 ms is as fast, but
  // within the tap radius of 15 px no speed is taken.
  it.each([
    { name: "is 90 px in the first 100 ms", steps: [[100, 90]], way: "right" },
    { name: "is not 89 px in 100 ms", steps: [[100, 89]], way: undefined },
    {
      name: "may come to rest before the finger lifts",
      steps: [
        [20, -60],
        [900, -70],
      ],
      way: "left",
    },
    {
      name: "goes where the finger ended",
      steps: [
        [20, 60],
        [900, -70],
      ],
      way: "left",
    },
    { name: "is no tap with a trembling finger", steps: [[2, 6]], way: undefined },
  ] satisfies { name: string; steps: Step[]; way: string | undefined }[])(
    "$name",
    ({ steps, way }) => {
      expect(drag(steps).swiped).toBe(way);
    },
  );
});

describe("the side menu on a page 400 px wide", () => {
  // 81 px in 900 ms is 0.09 px/ms, no swipe, so passing 400 / 5 = 80 px decides; 60 px in 50 ms is
  // 1.2 px/ms and opens despite its length and starting place.
  it.each<[string, { from: number; steps: Step[] }, string | undefined]>([
    ["stays after a slow drag of a fifth", { from: 100, steps: [[900, 80]] }, undefined],
    ["opens after one that is longer", { from: 100, steps: [[900, 81]] }, "open"],
    ["closes after one from its own side", { from: 300, steps: [[900, -81]] }, "close"],
    ["stays when the drag starts on the wrong side", { from: 300, steps: [[900, 90]] }, undefined],
    ["opens by a swipe from any place", { from: 300, steps: [[50, 60]] }, "open"],
    [
      "stays when the finger went down rather than aside",
      { from: 100, steps: [[900, 90, 200]] },
      undefined,
    ],
  ])("%s", (_name, { from, steps }, move) => {
    expect(menuMove(drag(steps, from), 400)).toBe(move);
  });
});
