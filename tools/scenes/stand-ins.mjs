// @ts-check
// What stands where there is nothing: each part of the city shows it in its own way, and the cat has found it.
import { box, cat, disc, line, panes, rounded, shape, striped } from "./brush.mjs";
import { lamp, paper } from "./inks.mjs";

const dark = "#2b1a3c";
const [red, brick, wood] = ["#e8503a", "#b8563a", "#d99a22"];
const [steel, shade] = ["#8d7aa8", "#6f5c8c"];

/** @type {(x: number, size: number, facing?: 1 | -1, y?: number) => string} */
const largeCat = (x, size, facing = 1, y = 104) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${cat(0, 0, dark, facing)}</g>`;

/** Its tail hangs down. @type {(x: number, y: number) => string} */
const sleepingCat = (x, y) =>
  shape(`M${x - 19} ${y}q-1-14 14-15 16-1 21 15z`, dark) +
  shape(`M${x + 5} ${y - 8}v-9l6 3.5h4l6-3.5v9q0 8-8 8t-8-8z`, dark) +
  line(`M${x - 15} ${y - 2}q-7 0-7 6v4`, dark, 3.4);

const floor = box(8, 104, 164, 5, dark);

/** @type {Record<string, string>} */
const drawings = {
  // A bench with room for company.
  bench:
    line("M22 104V50q0-10 10-10", dark, 4) +
    disc(36, 46, 13, lamp, 'fill-opacity=".45"') +
    disc(36, 44, 6, lamp) +
    shape("M27 40h18l-4-7h-10z", dark) +
    box(64, 78, 96, 6, brick) +
    box(64, 60, 96, 5, brick) +
    box(64, 68, 96, 5, red) +
    line("M74 58v46M150 58v46", dark, 4) +
    largeCat(136, 1.9, -1, 78),

  // The goods are gone, and a crate is free.
  stall:
    line("M42 30v74M138 30v74", dark, 4) +
    box(36, 76, 108, 28, brick) +
    box(36, 76, 32, 28, "#8f3f2c") +
    box(32, 72, 116, 6, dark) +
    striped(32, 20, 116, 16, red, paper, 9) +
    box(32, 16, 116, 6, dark) +
    line("M54 36v10M78 36v10", dark, 1.6) +
    rounded(48, 45, 36, 19, 3, dark) +
    shape("M68 48a7 7 0 1 0 5 10a6 6 0 0 1-5-10z", lamp) +
    box(92, 59, 42, 13, wood) +
    line("M92 65.5h42", dark, 1.5) +
    sleepingCat(112, 59),

  // Its lid hangs open, and nothing is in it.
  letterbox:
    box(92, 66, 8, 38, brick) +
    shape("M72 36h48a14 14 0 0 1 14 14v20H86V50z", red) +
    shape("M58 70V50a14 14 0 0 1 28 0v20z", dark) +
    shape("M58 70h28l5 11H53z", brick) +
    line("M112 54h16", lamp, 4) +
    box(110, 50, 7, 12, lamp) +
    largeCat(104, 1.8, -1, 37),

  // A bed for the night, if one moves over.
  sofa:
    shape("M122 10a13 13 0 1 0 10 19a11 11 0 0 1-10-19z", lamp) +
    rounded(38, 50, 108, 44, 12, red) +
    rounded(48, 76, 88, 20, 5, "#ff9a7a") +
    rounded(28, 64, 24, 36, 9, brick) +
    rounded(132, 64, 24, 36, 9, red) +
    shape("M52 76q-3-14 4-18l20-2q6 4 4 20z", paper) +
    sleepingCat(106, 77) +
    line("M38 100v4M146 100v4", dark, 5),

  // A blank ballot, and nobody to put it in but the cat.
  "ballot-box":
    box(60, 60, 66, 44, steel) +
    box(60, 60, 20, 44, shade) +
    box(70, 26, 24, 30, paper) +
    box(76, 33, 12, 12, dark) +
    box(78, 35, 8, 8, paper) +
    box(54, 54, 78, 8, dark) +
    disc(95, 82, 12, lamp) +
    line("M89 82l5 5 8-10", dark, 3.5) +
    largeCat(114, 1.8, -1, 55),

  // The sheet is still empty.
  "drawing-board":
    line("M66 74L50 104M112 74l16 30M58 90h62", dark, 4) +
    shape("M50 26h78l12 52H38z", wood) +
    shape("M60 32h58l8 38H52z", "#2f78c4") +
    line(
      "M58 42h62M56 51h66M54 60h70M76 32l-5 38M89 32v38M102 32l5 38",
      paper,
      0.8,
      'stroke-opacity=".5"',
    ) +
    line("M48 62h82M52 54v16", dark, 3) +
    largeCat(154, 1.9, -1),

  // The chimney is cold enough to sit on.
  factory:
    box(112, 36, 16, 40, red) +
    box(112, 36, 5, 40, brick) +
    box(109, 34, 22, 5, dark) +
    shape("M38 104V64l22-14v14l22-14v14l22-14v14h32v40z", steel) +
    box(38, 64, 14, 40, shade) +
    panes(58, 70, 3, 1, 11, 0, 7, 8, dark) +
    box(98, 72, 32, 32, dark) +
    line("M104 76v28M111 76v28M117 76v28M124 76v28", lamp, 1.8) +
    largeCat(120, 1.7, -1, 34),

  // Pins without notes.
  "notice-board":
    line("M48 40v64M126 40v64", dark, 4) +
    box(40, 34, 94, 46, brick) +
    box(45, 39, 84, 36, wood) +
    shape("M32 34l55-18 55 18z", dark) +
    shape("M58 46h16l-3 7-5-2-4 4-4-3z", paper) +
    disc(66, 47, 2.5, red) +
    disc(92, 50, 2.5, red) +
    disc(114, 46, 2.5, paper) +
    disc(110, 66, 2.5, red) +
    largeCat(152, 1.9, -1),

  // Not a line yet.
  typewriter:
    line("M34 90v14M146 90v14", dark, 4) +
    box(24, 88, 136, 5, dark) +
    box(56, 18, 46, 42, paper) +
    box(56, 18, 8, 42, "#c9b78f") +
    rounded(44, 54, 70, 9, 4, dark) +
    shape("M50 60h58l8 28H42z", red) +
    shape("M50 60h16L56 88H42z", brick) +
    panes(58, 68, 6, 1, 7, 0, 4, 4, paper) +
    panes(55, 76, 7, 1, 7, 0, 4, 4, paper) +
    line("M44 58h-6M114 58h6", dark, 3) +
    largeCat(138, 1.9, -1, 88),

  // No wind, no war.
  tent:
    shape("M70 42L26 104h88z", "#8a8f4a") +
    shape("M70 42L26 104h26z", "#5f6a3a") +
    shape("M70 54L54 104h32z", dark) +
    line("M64 34l6 8 6-8", dark, 3) +
    line("M155 104V26", dark, 3.5) +
    shape("M156 28q9 2 11 8 1 12-1 24-3-5-5-1-2-5-5-3z", red) +
    largeCat(124, 1.9, -1),

  // Far and wide nobody.
  telescope:
    line("M92 62L72 104M92 62l20 42M92 62v34", dark, 4) +
    `<g transform="rotate(-28 92 56)">${
      box(50, 51, 14, 10, dark) +
      box(62, 48, 40, 16, wood) +
      box(62, 56, 40, 8, brick) +
      box(100, 45, 34, 22, red) +
      box(100, 56, 34, 11, brick) +
      box(132, 43, 6, 26, dark)
    }</g>` +
    largeCat(40, 2.1),

  // No way through here.
  refused:
    rounded(26, 54, 18, 50, 4, steel) +
    box(26, 58, 6, 46, shade) +
    line("M152 72v32", dark, 4) +
    rounded(20, 62, 142, 10, 4, red) +
    shape(
      "M50 62h14l-6 10H44zM78 62h14l-6 10H72zM101 62h17l-6 10h-17zM132 62h14l-6 10h-14z",
      paper,
    ) +
    disc(35, 67, 4, dark) +
    disc(88, 68, 17, paper) +
    disc(88, 68, 15, red) +
    box(78, 65, 20, 6, paper) +
    largeCat(128, 1.9, -1, 62),

  // A shutter that is down, and somebody who can wait.
  locked:
    box(52, 22, 82, 82, dark) +
    box(58, 34, 70, 70, steel) +
    box(58, 34, 22, 70, shade) +
    line("M58 45h70M58 56h70M58 67h70M58 78h70M58 89h70", dark, 1.5) +
    striped(48, 18, 90, 13, red, paper, 7) +
    line("M83 66V56a10 10 0 0 1 20 0v10", dark, 5.5) +
    shape("M73 65h40v8a20 20 0 0 1-40 0z", lamp) +
    shape("M73 65h15v26A20 20 0 0 1 73 73z", wood) +
    disc(93, 74, 4, dark) +
    shape("M92 75h2l2.5 10h-7z", dark) +
    largeCat(156, 1.9, -1),

  // The line to the city is down.
  failed:
    line("M40 104V24M26 34h28M30 46h20", dark, 4) +
    disc(28, 31, 3, paper) +
    disc(52, 31, 3, paper) +
    line("M52 31q22 18 28 44l-5 9M28 31q-16 4-30 2", dark, 2.2) +
    line("M190 30q-30 10-42 44", dark, 2.2) +
    shape("M90 56l-9 15h8l-4 14 14-18h-8l5-11z", lamp) +
    line("M144 78l4-6M151 79l-1-7", dark, 2) +
    largeCat(134, 2.1),
};

export const standIns = Object.fromEntries(
  Object.entries(drawings).map(([name, drawing]) => [name, drawing + floor]),
);
