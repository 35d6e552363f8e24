// @ts-check
import { box, cat, disc, ground, line, panes, person, shape } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default (c) =>
  // The crane, with a wall on its hook.
  line(
    `M312 ${ground}V22M324 ${ground}V22M312 ${ground}l12-18M324 120l-12-18M312 102l12-18`,
    c.dark,
    2.5,
  ) +
  line("M312 84l12-18M324 66l-12-18M312 48l12-18M318 8L212 25M318 8l44 17", c.dark, 2) +
  box(196, 24, 172, 6, c.dark) +
  box(350, 30, 16, 12, c.near) +
  box(310, 22, 16, 14, c.pop) +
  line("M214 30v20M214 50l-12 8M214 50l12 8", c.dark, 1.5) +
  box(198, 58, 32, 15, c.pop) +
  // Two floors stand, the third is being built.
  box(98, 78, 158, 60, paper) +
  box(98, 78, 20, 60, "#f4d3a0") +
  panes(128, 86, 4, 2, 31, 27, 18, 17, c.near) +
  panes(128, 86, 4, 1, 31, 27, 18, 17, lamp, (column) => column % 2 === 1) +
  box(94, 73, 166, 6, c.dark) +
  [0, 1, 2, 3, 4]
    .map((i) => box(102 + i * 36, 50 + (i % 2) * 6, 6, 23 - (i % 2) * 6, c.dark))
    .join("") +
  box(102, 56, 42, 17, c.near) +
  line("M102 64h42M116 56v8M130 56v8M109 64v9M123 64v9", paper, 1) +
  // The scaffold.
  line(`M88 ${ground}V46M266 ${ground}V60M84 106h14M84 78h14M256 106h14M256 78h14`, c.near, 2.5) +
  person(166, 25, lamp, c.dark, { base: 73, arm: [8, 22] }) +
  person(284, 33, c.pop, c.dark, { facing: -1 }) +
  shape("M279 105a5.5 5 0 0 1 11 0z", lamp) +
  shape(`M44 ${ground}l16-18 18 18z`, "#d9772b") +
  disc(52, ground - 3, 3, c.dark) +
  cat(236, 73, c.dark, -1);
