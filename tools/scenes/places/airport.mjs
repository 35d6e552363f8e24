// @ts-check
import { backdrop } from "../backdrop.mjs";
import {
  box,
  cat,
  disc,
  ground,
  left,
  line,
  panes,
  person,
  rounded,
  shape,
  some,
  street,
} from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default function draw(c) {
  // The pieces are joined in paint order, so whatever comes later covers what came before. The row
  // of cabin windows leaves out index 4, at x 96 + 4 * 12 = 144, because the single lit pane after
  // it fills that very place. The strip of lights at y 143 has to follow `street`, whose box runs
  // from 138 to 152 and would hide it; its 40 lights end at 696, short of the right edge at 720.
  // The cat's y of 100 rests on the curved hall roof, which is near 98 at x 384.
  return (
    backdrop(c, { from: 120, sun: [112, 70, 44] }) +
    // Tower and hall.
    shape(`M300 ${ground}l6-78h18l6 78z`, paper) +
    shape(`M300 ${ground}l6-78h5l-3 78z`, c.near) +
    shape("M292 42h46l-6 20h-34z", c.dark) +
    panes(299, 46, 4, 1, 9, 9, 7, 10, lamp) +
    box(290, 38, 50, 5, c.pop) +
    line("M315 38V20", c.dark, 2) +
    disc(315, 19, 2.5, c.pop) +
    shape(`M334 ${ground}v-30q60-22 190 0v30z`, c.near) +
    panes(346, ground - 24, 16, 1, 11, 9, 7, 14, lamp, some(2)) +
    shape(`M-330 ${ground}v-34q130-24 270 4v30z`, c.near) +
    panes(-320, ground - 24, 22, 1, 11, 9, 7, 14, lamp, some(1)) +
    // The plane, close enough to touch.
    shape("M40 92h166q44 2 58 19q-2 11-24 12H70Q44 120 26 100z", paper) +
    shape("M26 100q18 20 44 23h170q22-1 24-12-30 5-70 5-120 0-168-16z", "#cdbfe6") +
    shape("M62 93L30 44h26l40 49z", c.pop) +
    shape("M62 93L46 68h30l20 25z", "#d94c58") +
    shape("M152 112l-52 26h26l70-26z", c.near) +
    shape("M44 102L14 96h-8l18 10z", c.near) +
    panes(96, 99, 10, 1, 12, 9, 6, 7, c.near, (a) => a !== 4) +
    panes(144, 99, 1, 1, 12, 9, 6, 7, lamp) +
    shape("M226 98q16 2 24 8h-24z", c.dark) +
    rounded(118, 118, 30, 11, 5, c.dark) +
    line("M214 122v10M110 122v10", c.dark, 3) +
    disc(214, 134, 4, c.dark) +
    disc(110, 134, 4, c.dark) +
    person(276, 28, c.pop, c.dark, { facing: -1 }) +
    shape(`M284 ${ground - 12}h9v12h-9z`, lamp) +
    street(c) +
    panes(left, 143, 40, 1, 26, 9, 12, 2, lamp) +
    cat(384, ground - 38, c.dark, -1)
  );
}
