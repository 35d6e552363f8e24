// @ts-check
import { box, cat, disc, ground, house, line, panes, person, puff, shape } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @type {(x: number, dark: string) => string} */
const tower = (x, dark) =>
  puff(x + 10, 30, paper, 0.8) +
  shape(`M${x} ${ground}q16-50 6-98h44q-10 48 6 98z`, paper) +
  shape(`M${x} ${ground}q16-50 6-98h10q8 48-4 98z`, "#f4d3a0") +
  box(x + 4, 38, 48, 4, dark);

/** @type {(x: number, dark: string) => string} */
const pylon = (x, dark) =>
  line(
    `M${x} ${ground}l10-96 10 96M${x - 6} 56h32M${x - 2} 70h24M${x + 3} 110l15-20M${x + 17} 110L${x + 2} 90`,
    dark,
    2,
  );

/** @param {import("../inks.mjs").Inks} c */
export default (c) =>
  tower(78, c.dark) +
  tower(136, c.dark) +
  house(196, 78, 96, c.near, "#7f2d2a", 0.2) +
  box(192, 73, 104, 6, c.dark) +
  panes(222, 88, 4, 2, 16, 20, 10, 12, lamp, (column, row) => column + row !== 2) +
  shape(`M236 ${ground}l2-112h13l2 112z`, c.pop) +
  box(238, 36, 13, 7, paper) +
  disc(209, 100, 11, c.dark) +
  shape("M211 91l-8 11h6l-3 8 9-11h-6z", lamp) +
  pylon(318, c.dark) +
  pylon(40, c.dark) +
  line(
    "M344 56q60 22 130 0M312 56q-40 18-60 17M34 56q-60 22-130 0M340 70q60 22 130 0",
    c.dark,
    1.2,
  ) +
  person(306, 33, lamp, c.dark, { facing: -1 }) +
  cat(280, 73, c.dark, -1);
