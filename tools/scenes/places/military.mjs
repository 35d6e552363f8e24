// @ts-check
import { backdrop } from "../backdrop.mjs";
import {
  box,
  cat,
  disc,
  flag,
  ground,
  left,
  line,
  person,
  rounded,
  shape,
  street,
} from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default function draw(c) {
  /** @type {(x: number) => string} */
  const tower = (x) =>
    line(
      `M${x} ${ground}l7-66M${x + 36} ${ground}l-7-66M${x + 3} 112l27-22M${x + 33} 112L${x + 6} 90`,
      c.dark,
      3,
    ) +
    box(x + 1, 50, 34, 20, c.near) +
    box(x + 1, 50, 9, 20, c.dark) +
    box(x + 14, 54, 16, 8, lamp) +
    shape(`M${x - 5} 50l23-14 23 14z`, c.dark);
  // The two pale beams come before the towers, which then cover their points. The arch is no hole
  // but a shape in the sky ink laid over the dark wall, so the gate must be drawn first and the
  // bars last; their lengths, 38, 46, 48, 46 and 38, follow the curve and stay under it. The guard
  // wears light legs because he stands against that dark wall. The cat sits on the battlement from
  // 120 to 132, whose top is 82 - 7 = 75.
  return (
    backdrop(c, { from: 300, sun: [196, 74, 56], near: false }) +
    shape("M60 52L-90-60h70zM338 52L430-60h60z", paper, 'fill-opacity=".45"') +
    shape(`M-330 ${ground}v-30q90-20 190-6t150 2 190-2 170 0 350 4v32z`, c.near) +
    tower(36) +
    tower(318) +
    tower(-200) +
    tower(560) +
    // The gate.
    shape(`M108 ${ground}V82h12v-7h12v7h12v-7h12v7h78v-7h12v7h12v-7h12v7h12v56z`, c.dark) +
    shape(`M166 ${ground}v-24a29 26 0 0 1 58 0v24z`, c.sky) +
    line(
      `M176 ${ground}v-38M186 ${ground}v-46M196 ${ground}v-48M206 ${ground}v-46M216 ${ground}v-38M166 118h58`,
      c.dark,
      2,
    ) +
    shape("M195 84l4 9h9l-7 6 3 9-9-6-9 6 3-9-7-6h9z", lamp) +
    flag(195, 76, 50, paper, c.dark, 1.1) +
    // A tank and its guard.
    shape(`M262 ${ground - 8}l8-13h56l10 13z`, "#8a8148") +
    shape(`M280 ${ground - 21}l4-11h26l6 11z`, "#8a8148") +
    line(`M284 ${ground - 28}h-36`, "#8a8148", 3.5) +
    rounded(258, ground - 11, 82, 11, 5.5, c.dark) +
    [0, 1, 2, 3, 4].map((i) => disc(266 + i * 16.5, ground - 5.5, 3.5, c.near)).join("") +
    person(146, 28, c.pop, paper) +
    box(left, 88, 0, 0, c.dark) +
    street(c) +
    cat(128, 75, c.dark)
  );
}
