// @ts-check
import { cat, disc, ground, house, line, panes, person, shape } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default (c) =>
  shape(
    `M-330 ${ground}l110-46 70 26 90-40 90 46 120-60 70 26 60-30 130 52 100-40 210 66z`,
    c.near,
  ) +
  line(
    `M146 ${ground}l30-98h18l30 98M156 106h58M164 80h42M156 106l50-26M214 106l-50-26M194 50l66 88`,
    c.dark,
    4.5,
  ) +
  disc(185, 38, 18, c.dark) +
  disc(185, 38, 13, c.pop) +
  line("M185 26v24M173 38h24M177 30l16 16M193 30l-16 16", c.dark, 2) +
  disc(185, 38, 3.5, lamp) +
  shape(`M40 ${ground}v-30a27 27 0 0 1 54 0v30z`, c.dark) +
  shape(`M47 ${ground}v-28a20 20 0 0 1 40 0v28z`, "#1d0a1a") +
  disc(67, 96, 4, lamp) +
  disc(67, 96, 11, lamp, 'fill-opacity=".3"') +
  shape(`M98 ${ground - 26}h44l-6 19h-32z`, c.pop) +
  shape(`M102 ${ground - 26}l8-9 8 4 7-6 8 7 6 4z`, lamp) +
  disc(110, ground - 4, 4.5, c.dark) +
  disc(130, ground - 4, 4.5, c.dark) +
  house(256, 92, 78, paper, "#f4d3a0", 0.18) +
  shape("M250 93l12-14h66l12 14z", c.dark) +
  panes(278, 102, 3, 1, 17, 9, 10, 13, lamp) +
  person(240, 34, c.pop, c.dark, { facing: -1 }) +
  disc(238, 103, 2, lamp) +
  cat(306, 79, c.dark);
