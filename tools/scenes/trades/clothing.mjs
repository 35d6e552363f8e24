// @ts-check
import { box, cat, disc, house, line, panes, person, rounded, shape, striped } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @type {(x: number, fill: string, dark: string) => string} */
const dress = (x, fill, dark) =>
  disc(x, 86, 3.5, dark) +
  shape(`M${x - 6} 91h12l-2 9 8 20h-24l8-20z`, fill) +
  line(`M${x} 120v5M${x - 5} 125h10`, dark, 1.6);

/** @param {import("../inks.mjs").Inks} c */
export default (c) =>
  house(90, 50, 208, paper, "#f4d3a0", 0.06) +
  box(84, 45, 220, 7, c.pop) +
  panes(112, 57, 6, 1, 30, 9, 18, 9, c.near) +
  box(104, 78, 128, 50, c.dark) +
  box(107, 81, 122, 44, lamp) +
  dress(126, c.pop, c.dark) +
  dress(154, "#2fa39a", c.dark) +
  dress(182, c.near, c.dark) +
  dress(210, "#7a4fc0", c.dark) +
  striped(98, 70, 140, 9, c.near, paper, 11) +
  box(250, 86, 32, 52, c.near) +
  box(254, 91, 24, 24, lamp) +
  // A needle and a reel as large as the street.
  rounded(36, 62, 36, 7, 3, c.dark) +
  rounded(36, 104, 36, 7, 3, c.dark) +
  box(41, 69, 26, 35, c.pop) +
  line("M41 76l26-3M41 84l26-3M41 92l26-3M41 100l26-3", c.near, 1.5) +
  box(51, 111, 6, 27, c.dark) +
  line("M67 98q22 14 20-18", c.pop, 1.6) +
  line("M87 82V56", c.dark, 2.5) +
  person(316, 34, "#2fa39a", c.dark, { facing: -1 }) +
  cat(268, 45, c.dark);
