// @ts-check
// Small drawings that several places share. They are part of the style sheet, and show without a connection.
import { box, disc, line, panes, rounded } from "./brush.mjs";
import { paper } from "./inks.mjs";
import * as skyline from "./skyline.mjs";

/** @type {Record<string, [width: number, height: number, drawing: string, top?: number]>} */
export const small = {
  // The city as stencils, which take the colours of a place.
  "stencil-city": [
    960,
    240,
    `<path fill-opacity=".5" d="${skyline.far}"/><path d="${skyline.near}"/>`,
    60,
  ],
  "stencil-roofs": [960, 240, `<path d="${skyline.far}${skyline.near}"/>`, 60],
  "stencil-lights": [
    960,
    240,
    `<path fill="#ffd98a" fill-opacity=".6" d="${skyline.lights}"/>`,
    60,
  ],

  tram: [
    112,
    38,
    line("M52 9l8-8h10", "#2c1440", 2) +
      rounded(0, 8, 112, 26, 6, "#e8503a") +
      box(0, 24, 112, 3, paper) +
      panes(8, 12, 7, 1, 14, 9, 10, 9, "#ffe9a8") +
      box(0, 33, 112, 3, "#2c1440") +
      [20, 34, 78, 92].map((x) => disc(x, 34, 4, "#2c1440")).join(""),
  ],
};
