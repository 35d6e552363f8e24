// @ts-check
import { box, cat, disc, ground, house, line, panes, person, shape } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @type {(x: number, dark: string) => string} */
const wheel = (x, dark) => disc(x, ground - 5, 7.5, dark) + disc(x, ground - 5, 3, paper);

/** @param {import("../inks.mjs").Inks} c */
export default (c) =>
  // The depot: one door is open.
  house(70, 44, 250, paper, "#f4d3a0", 0.05) +
  box(64, 38, 262, 7, c.near) +
  [0, 1, 2].map((i) => box(94 + i * 74, 66, 58, 72, "#8c3a2b")).join("") +
  [0, 2]
    .map((i) => line(`M${97 + i * 74} 74h52M${97 + i * 74} 84h52M${97 + i * 74} 94h52`, c.near, 5))
    .join("") +
  box(171, 69, 52, 69, lamp) +
  box(176, 112, 18, 16, "#d9772b") +
  box(196, 106, 20, 22, "#b85a1e") +
  panes(100, 52, 9, 1, 24, 9, 15, 7, c.near) +
  // The lorry.
  box(106, 78, 112, 48, c.pop) +
  box(106, 78, 16, 48, c.dark, 'fill-opacity=".25"') +
  line("M150 102h34l-9-9M184 102l-9 9", paper, 5) +
  shape("M222 88h28q5 0 8 7l10 16v15h-46z", paper) +
  shape("M232 94h17l9 16h-26z", c.near) +
  box(106, 124, 162, 6, c.dark) +
  disc(265, 117, 2.5, lamp) +
  [122, 140, 200, 246].map((x) => wheel(x, c.dark)).join("") +
  person(292, 34, lamp, c.dark, { facing: -1, arm: [8, 14] }) +
  box(279, ground - 24, 12, 10, "#d9772b") +
  cat(152, 78, c.dark);
