// @ts-check
import { backdrop } from "../backdrop.mjs";
import {
  box,
  cat,
  disc,
  ground,
  house,
  panes,
  person,
  rounded,
  shape,
  some,
  street,
  tree,
} from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default function draw(c) {
  /** @type {(x: number, y: number, s: number, fill: string) => string} */
  const cross = (x, y, s, fill) =>
    shape(
      `M${x - s} ${y - 3 * s}h${2 * s}v${2 * s}h${2 * s}v${2 * s}h${-2 * s}v${2 * s}h${-2 * s}v${-2 * s}h${-2 * s}v${-2 * s}h${2 * s}z`,
      fill,
    );
  // The middle block comes after both wings and overlaps them by 20 and 16 units, which hides the
  // joints. A cross is 6 * s across, so 4.2 gives 25.2, well within the disc of radius 18 behind
  // it. The two calls on the 166, 86 grid are opposites and need the same seed, or windows would
  // be doubled or lost. The ambulance wheels reach 140.5, and `street`, drawn later, cuts them off
  // at 138. The cat sits on the right wing, whose roof is at 78, just beside the taller block; a
  // change to that height must move the cat too.
  return (
    backdrop(c, { from: 210, sun: [292, 64, 42] }) +
    house(92, 66, 70, "#ffdcd6", "#eab2b8", 0.24) +
    house(214, 78, 90, "#ffdcd6", "#eab2b8", 0.12) +
    house(142, 36, 88, paper, "#f2c9c6", 0.2) +
    disc(190, 60, 18, c.pop) +
    cross(190, 60, 4.2, paper) +
    panes(166, 86, 4, 2, 14.5, 15, 8, 9, c.near, some(1)) +
    panes(166, 86, 4, 2, 14.5, 15, 8, 9, lamp, (a, b) => !some(1)(a, b)) +
    panes(112, 78, 2, 3, 14, 16, 8, 9, c.near) +
    panes(238, 90, 4, 2, 15, 16, 8, 9, c.near, some(3)) +
    shape(`M168 ${ground - 20}h44v5h-44z`, c.pop) +
    box(176, ground - 15, 28, 15, c.dark) +
    box(189, ground - 15, 2, 15, lamp) +
    // The ambulance.
    rounded(20, ground - 36, 62, 32, 5, paper) +
    shape(`M62 ${ground - 36}h10q8 2 12 16l5 4v12h-27z`, paper) +
    shape(`M66 ${ground - 31}h7q5 2 7 11h-14z`, c.near) +
    box(20, ground - 15, 69, 4, c.pop) +
    cross(42, ground - 24, 2.5, c.pop) +
    rounded(50, ground - 41, 11, 6, 2, "#3ba9e0") +
    disc(34, ground - 4, 6.5, c.dark) +
    disc(74, ground - 4, 6.5, c.dark) +
    disc(34, ground - 4, 2.5, paper) +
    disc(74, ground - 4, 2.5, paper) +
    tree(330, 36, c.near, c.far, c.dark) +
    tree(358, 26, c.near, c.far, c.dark) +
    tree(-40, 34, c.near, c.far, c.dark) +
    tree(-76, 26, c.near, c.far, c.dark) +
    tree(430, 34, c.near, c.far, c.dark) +
    house(-250, 74, 120, "#ffdcd6", "#eab2b8", 0.2) +
    panes(-216, 86, 5, 3, 16, 16, 8, 9, c.near, some(2)) +
    house(480, 70, 130, "#ffdcd6", "#eab2b8", 0.2) +
    panes(516, 82, 5, 3, 17, 16, 8, 9, c.near, some(1)) +
    person(312, 29, c.pop, c.dark, { facing: -1 }) +
    street(c) +
    cat(232, 78, c.dark)
  );
}
