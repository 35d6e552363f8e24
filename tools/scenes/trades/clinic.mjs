// @ts-check
import { box, cat, disc, house, line, panes, person, shape, tree } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default (c) =>
  house(94, 58, 200, paper, "#f4d3a0", 0.07) +
  box(88, 53, 212, 7, c.pop) +
  disc(150, 60, 21, c.pop) +
  shape("M145 47h10v8h8v10h-8v8h-10v-8h-8V55h8z", paper) +
  box(112, 92, 78, 30, c.near) +
  box(115, 95, 34, 24, lamp) +
  box(153, 95, 34, 24, lamp) +
  disc(132, 106, 5, "#8f5a3c") +
  shape("M123 119q1-8 9-8t9 8z", paper) +
  box(202, 76, 78, 18, c.near) +
  panes(206, 79, 4, 1, 18.5, 9, 14, 12, lamp) +
  box(214, 102, 30, 36, c.dark) +
  box(217, 105, 11, 33, lamp) +
  box(230, 105, 11, 33, lamp) +
  tree(66, 40, c.near, c.far, c.dark) +
  tree(322, 34, c.near, c.far, c.dark) +
  person(264, 34, paper, c.dark, { facing: -1 }) +
  line("M262 114q2 7 5 0", c.pop, 1.5) +
  person(248, 28, c.pop, c.dark) +
  cat(280, 53, c.dark);
