// @ts-check
import { backdrop } from "../backdrop.mjs";
import { box, cat, disc, ground, line, n, panes, person, shape, some, street } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default function draw(c) {
  /** @type {(x: number, y: number, r: number, fill: string) => string} */
  const roll = (x, y, r, fill) =>
    disc(x, y, r, c.dark) +
    disc(x, y, r - 4, fill) +
    disc(x, y, r * 0.35, c.dark) +
    line(
      `M${n(x + r * 0.5)} ${n(y - r * 0.5)}a${n(r * 0.7)} ${n(r * 0.7)} 0 0 1 ${n(r * 0.2)} ${n(r * 0.5)}`,
      paper,
      2.5,
    );
  /** @type {(x: number, y: number, tilt?: number) => string} */
  const print = (x, y, tilt = 0) =>
    `<g transform="translate(${x} ${y}) rotate(${tilt})">${box(0, 0, 30, 4.5, paper)}${box(0, 3.5, 30, 1, c.near)}</g>`;
  // The band of paper is 15 wide and its path is fitted to the rollers: it passes over the one at
  // 112, where its lower edge at 53.5 meets the roller's top at 54, then under the one at 176 and
  // over the one at 244. The two dashed lines repeat the same curve, one shifted up by 2 and one
  // written 4 lower, so a change to the curve has to be made in all three. Stacked prints are 4.5
  // high and 5 apart. The fifth of the first stack lies at 112, which is where the cat sits.
  return (
    backdrop(c, { from: 220, sun: [262, 58, 38], near: false }) +
    // Paper runs over the rollers and out of the machine.
    line("M-340 84H44Q66 84 78 66T112 46t34 26 30 26 34-22 36-22 30 24 30 34H730", paper, 15) +
    line(
      "M-340 84H44Q66 84 78 66T112 46t34 26 30 26 34-22 36-22 30 24 30 34H730",
      c.far,
      2,
      'stroke-dasharray="13 4 6 5 20 5" transform="translate(0 -2)" ',
    ) +
    line(
      "M-340 88H44Q66 88 78 70T112 50t34 26 30 26 34-22 36-22 30 24 30 34H730",
      c.near,
      2,
      'stroke-dasharray="9 5 16 4" ',
    ) +
    roll(112, 78, 24, c.pop) +
    roll(176, 70, 20, c.near) +
    roll(244, 84, 22, c.pop) +
    roll(40, 112, 20, c.near) +
    roll(-70, 112, 22, c.pop) +
    roll(480, 84, 20, c.near) +
    shape(`M70 ${ground}v-34h24v10h38v-10h92v10h40v-10h22v34z`, c.dark) +
    panes(84, 116, 10, 1, 18, 9, 9, 5, lamp, some(1)) +
    [0, 1, 2, 3, 4].map((i) => print(318 + (i % 2) * 2, 132 - i * 5)).join("") +
    [0, 1, 2].map((i) => print(352 - (i % 2) * 2, 132 - i * 5)).join("") +
    person(300, 33, c.pop, c.dark, { arm: [12, 25] }) +
    box(308, 104, 13, 9, paper) +
    street(c) +
    cat(334, 112, c.dark)
  );
}
