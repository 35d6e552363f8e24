// @ts-check
import { box, cat, disc, ground, house, panes, person, shape, some } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @type {(x: number, y: number, coat: string, skin: string, c: import("../inks.mjs").Inks) => string} */
const atDesk = (x, y, coat, skin, c) =>
  disc(x + 11, y + 8, 4, skin) +
  shape(`M${x + 4} ${y + 19}q1-7 7-7t7 7z`, coat) +
  box(x + 17, y + 11, 9, 7, c.dark) +
  box(x, y + 19, 28, 3, c.near);

/** @param {import("../inks.mjs").Inks} c */
export default (c) =>
  house(40, 66, 70, c.near, "#7f2d2a", 0.3) +
  panes(66, 74, 3, 4, 14, 15, 8, 9, lamp, some(1)) +
  house(286, 54, 76, c.near, "#7f2d2a", 0.25) +
  panes(310, 62, 3, 5, 15, 15, 9, 9, lamp, some(2)) +
  house(106, 30, 180, paper, "#f4d3a0", 0.07) +
  box(100, 26, 192, 6, c.pop) +
  panes(124, 40, 4, 2, 39, 34, 32, 26, c.dark) +
  panes(126, 42, 4, 2, 39, 34, 28, 22, lamp, (a, b) => a + b !== 3) +
  atDesk(126, 42, c.pop, "#e9a877", c) +
  atDesk(204, 42, "#2fa39a", "#8f5a3c", c) +
  atDesk(165, 76, c.near, "#f2c49b", c) +
  atDesk(126, 76, "#2fa39a", "#e9a877", c) +
  box(168, 112, 56, 26, c.dark) +
  box(171, 115, 24, 23, lamp) +
  box(197, 115, 24, 23, lamp) +
  shape("M160 108h72v5h-72z", c.pop) +
  person(240, 31, c.pop, c.dark, { facing: -1 }) +
  shape(`M229 ${ground - 14}h9v7h-9z`, c.dark) +
  cat(268, 26, c.dark);
