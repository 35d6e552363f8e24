// @ts-check
import { backdrop } from "../backdrop.mjs";
import { box, cat, disc, ground, left, line, panes, right, shape } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default function draw(c) {
  /** @type {(x: number, y: number) => string} */
  const mast = (x, y) =>
    line(`M${x} ${ground}V${y}`, c.dark, 3) +
    shape(`M${x - 17} ${y - 15}h34l-3 16h-28z`, c.dark) +
    panes(x - 13, y - 12, 4, 2, 7, 6, 5, 4, paper) +
    shape(`M${x - 14} ${y + 2}h28L${x + 80} ${ground}H${x - 80}z`, paper, 'fill-opacity=".16"');
  // The masts come first, so the stands cover their feet and the lower part of their light. The
  // curves run from -330 to 720 with the control point at 195, halfway, which keeps them
  // symmetrical. Spectators are dashes of length 0 with round caps, which show as dots 4.6 across;
  // the gaps of 9, 13 and 11 differ so that the heads do not line up in columns. The runner's
  // shirt is the last stroke of its group and covers the ends of arms and shorts. The cat stands
  // on the dark strip at 144.
  return (
    backdrop(c, { from: 70, sun: [300, 60, 40] }) +
    mast(74, 42) +
    mast(322, 42) +
    mast(-190, 42) +
    mast(580, 42) +
    // Stands, full of people.
    shape(`M-330 96Q195 44 720 96V${ground}H-330z`, c.near) +
    shape("M-330 96Q195 44 720 96v-7Q195 36-330 89z", c.dark) +
    [0, 1, 2]
      .map(
        (r) =>
          `<path fill="none" stroke="${[paper, c.pop, lamp][r]}" stroke-width="4.6" stroke-linecap="round" stroke-dasharray="0 ${[9, 13, 11][r]}" d="M-330 ${105 + r * 8}Q195 ${55 + r * 8} 720 ${105 + r * 8}"/>`,
      )
      .join("") +
    shape(`M-330 128Q195 80 720 128V${ground + 14}H-330z`, c.pop) +
    [0, 1]
      .map((r) => line(`M-330 ${134 + r * 8}Q195 ${88 + r * 9} 720 ${134 + r * 8}`, paper, 1.5))
      .join("") +
    // The runner comes out of the bend.
    `<g stroke-linecap="round" stroke-linejoin="round" fill="none"><path stroke="#8f5a3c" stroke-width="7" d="M190 103l15 11-9 19M187 104l-12 13-17-2"/><path stroke="${c.dark}" stroke-width="8" d="M189 102l9 8M187 103l-7 8"/><path stroke="#8f5a3c" stroke-width="5.5" d="M199 78l13 9 10-9M194 79l-13 6-3 12"/><path stroke="${paper}" stroke-width="14" d="M196 81l-6 18"/></g>` +
    disc(204, 63, 8, "#8f5a3c") +
    shape("M196 64a8.5 8.5 0 0 1 15-6l-6 2-3 5z", c.dark) +
    line("M197 62l-9 2M197 63l-8 6", c.pop, 2) +
    box(left, 144, right - left, 8, c.dark) +
    cat(320, 144, c.dark, -1)
  );
}
