// @ts-check
import { box, cat, disc, ground, line, person, shape } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default (c) =>
  line(`M60 ${ground}V34M336 ${ground}V34M74 ${ground}L60 60M322 ${ground}l14-78`, c.dark, 4) +
  box(44, 28, 308, 9, c.dark) +
  line("M52 28l18-10h256l18 10", c.dark, 2) +
  box(226, 37, 22, 9, c.pop) +
  line("M237 46v16", c.dark, 2) +
  box(222, 62, 30, 8, c.near) +
  shape(`M104 72q70 8 206 4-6 40-30 62H146q-32-20-42-66z`, c.pop) +
  shape("M104 72q70 8 206 4l-2 13q-130 3-200-4z", paper) +
  shape(`M104 72q10 46 42 66h22q-34-30-42-64z`, c.dark, 'fill-opacity=".3"') +
  shape(`M126 120q70 6 168 1-6 10-14 17H146q-12-7-20-18z`, c.near) +
  [0, 1, 2, 3].map((i) => disc(176 + i * 26, 100, 4, lamp)).join("") +
  line("M270 76v62M284 76v62M270 88h14M270 100h14M270 112h14M270 124h14", c.dark, 1.8) +
  shape("M300 112l6-6 3 5 7-2-4 6 6 3-8 1z", lamp) +
  person(322, 34, lamp, c.dark, { facing: -1, arm: [9, 18] }) +
  cat(98, 28, c.dark);
