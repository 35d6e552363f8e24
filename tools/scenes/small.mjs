// @ts-check
// Small drawings that several places share. They are part of the style sheet, and show without a connection.
import { box, cat, disc, line, panes, rounded, shape, striped } from "./brush.mjs";
import { lamp, paper } from "./inks.mjs";
import * as skyline from "./skyline.mjs";

const dark = "#2b1a3c";

/** @type {(x: number, size: number, facing?: 1 | -1, y?: number) => string} */
const largeCat = (x, size, facing = 1, y = 104) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${cat(0, 0, dark, facing)}</g>`;

const floor = box(8, 104, 164, 5, dark);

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

  // A bench with room for company.
  "stand-in-empty": [
    180,
    112,
    line("M22 104V50q0-10 10-10", dark, 4) +
      disc(36, 46, 13, lamp, 'fill-opacity=".45"') +
      disc(36, 44, 6, lamp) +
      shape("M27 40h18l-4-7h-10z", dark) +
      box(64, 78, 96, 6, "#b8563a") +
      box(64, 60, 96, 5, "#b8563a") +
      box(64, 68, 96, 5, "#e8503a") +
      line("M74 58v46M150 58v46", dark, 4) +
      largeCat(136, 1.9, -1, 78) +
      floor,
  ],

  // A shutter that is down, and somebody who can wait.
  "stand-in-locked": [
    180,
    112,
    box(52, 22, 82, 82, dark) +
      box(58, 34, 70, 70, "#8d7aa8") +
      box(58, 34, 22, 70, "#6f5c8c") +
      line("M58 45h70M58 56h70M58 67h70M58 78h70M58 89h70", dark, 1.5) +
      striped(48, 18, 90, 13, "#e8503a", paper, 7) +
      line("M84 66v-7a9 9 0 0 1 18 0v7", dark, 5) +
      rounded(77, 65, 32, 25, 5, lamp) +
      rounded(77, 65, 11, 25, 4, "#d99a22") +
      disc(93, 75, 3.5, dark) +
      box(91.5, 76, 3, 8, dark) +
      largeCat(156, 1.9, -1) +
      floor,
  ],

  // The line to the city is down.
  "stand-in-failed": [
    180,
    112,
    line("M40 104V24M26 34h28M30 46h20", dark, 4) +
      disc(28, 31, 3, paper) +
      disc(52, 31, 3, paper) +
      line("M52 31q22 18 28 44l-5 9M28 31q-16 4-30 2", dark, 2.2) +
      line("M190 30q-30 10-42 44", dark, 2.2) +
      shape("M90 56l-9 15h8l-4 14 14-18h-8l5-11z", lamp) +
      line("M144 78l4-6M151 79l-1-7", dark, 2) +
      largeCat(134, 2.1) +
      floor,
  ],
};
