// @ts-check
import { box, cat, disc, ground, line, person, rounded, shape } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default (c) =>
  shape(`M-330 ${ground}v-16q260-40 520-16t530 14v18z`, c.far) +
  shape(
    "M195 112L-330 152h130zM195 112L-60 152H60zM195 112l-25 40h60zM195 112l135 40h120zM195 112l395 40h130z",
    c.near,
  ) +
  rounded(252, 44, 30, 80, 13, paper) +
  rounded(252, 44, 9, 80, 4, "#f4d3a0") +
  line("M253 66h28M253 84h28M253 102h28", c.near, 1.5) +
  shape("M138 122V80l18-22 38-16 38 16 18 22v42z", c.pop) +
  shape("M138 122V80l18-22 12-5v69z", c.dark, 'fill-opacity=".25"') +
  line("M134 82l20-25 40-17 40 17 20 25", paper, 4) +
  box(172, 90, 44, 32, c.dark) +
  line("M173 91l42 30M215 91l-42 30M172 90h44v32h-44z", paper, 2.5) +
  box(185, 62, 18, 14, lamp) +
  line("M78 124l6-62M96 124l-6-62", c.dark, 3) +
  [0, 60, 120, 180, 240, 300]
    .map((a) => `<path fill="${paper}" transform="rotate(${a} 87 58)" d="M85 56l-4-24h12l-4 24z"/>`)
    .join("") +
  disc(87, 58, 4, c.pop) +
  person(316, 34, lamp, c.dark, { base: 136 }) +
  line("M327 136V98M322 98h10v-8M322 98v-8M327 98v-8", c.dark, 2) +
  cat(230, 57, c.dark);
