// @ts-check
import {
  box,
  cat,
  disc,
  ground,
  house,
  left,
  line,
  panes,
  person,
  right,
  rounded,
  shape,
} from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @type {(x: number, y: number, fill: string) => string} */
const fish = (x, y, fill) => shape(`M${x} ${y}q5 5 0 15-5-10 0-15zM${x} ${y + 14}l4 6h-8z`, fill);

/** @param {import("../inks.mjs").Inks} c */
export default (c) =>
  box(left, 122, right - left, 18, c.near) +
  line(
    "M-330 127h20M-250 131h30M20 128h26M60 132h16M330 130h30M420 127h22M560 131h26",
    c.sun,
    1.8,
  ) +
  // The cutter comes home.
  shape("M30 96h112l-12 32H48z", c.pop) +
  shape("M30 96h112l-3 8H34z", paper) +
  box(94, 72, 30, 24, paper) +
  box(90, 68, 38, 5, c.dark) +
  panes(98, 77, 2, 1, 13, 9, 9, 9, c.near) +
  line("M72 96V34M72 40l-40 56M72 40l50 32M72 52h22", c.dark, 2.2) +
  shape("M72 44L44 94h26z", c.far) +
  line("M66 54l-2 40M60 64l-2 30M52 90h18M56 80h14M62 70h8", paper, 0.8) +
  // Its catch is sold on the quay.
  shape(`M158 ${ground}v-12h202v12z`, c.dark) +
  house(196, 70, 126, paper, "#f4d3a0", 0.08) +
  shape("M188 72l16-20h110l16 20z", c.near) +
  shape("M188 72l16-20h24l-12 20z", c.dark, 'fill-opacity=".3"') +
  box(210, 82, 66, 34, c.dark) +
  box(213, 85, 60, 28, lamp) +
  line("M213 88h60", c.near, 2) +
  [0, 1, 2, 3, 4].map((i) => fish(221 + i * 11, 89, i % 2 ? c.near : "#2f8f9a")).join("") +
  box(286, 88, 24, 38, c.pop) +
  rounded(166, 110, 18, 16, 4, "#b85a1e") +
  line("M166 115h18M166 121h18", c.dark, 1.2) +
  disc(336, 119, 7, c.near) +
  person(344, 34, lamp, c.dark, { base: 126, facing: -1 }) +
  cat(240, 52, c.dark, -1);
