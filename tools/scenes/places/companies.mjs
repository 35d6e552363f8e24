// @ts-check
import { backdrop } from "../backdrop.mjs";
import {
  box,
  cat,
  disc,
  ground,
  house,
  line,
  n,
  panes,
  person,
  puff,
  rounded,
  shape,
  some,
  street,
} from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default function draw(c) {
  /** @type {(x: number, y: number, w: number, count: number, fill: string, glass: string) => string} */
  const saw = (x, y, w, count, fill, glass) =>
    [...Array(count)]
      .map((_, i) => {
        // Left edge of this tooth: the width is shared equally, so a works 176 wide with 5 teeth
        // sets them 35.2 apart, at -10, 25.2, 60.4 and so on.
        const at = x + (i * w) / count;
        // Each tooth rises 20 straight up on its left and slopes down to the start of the next.
        // The glass is half as wide and 10 high, set 3 in and 2 up, so a rim of roof stays around
        // it.
        return (
          shape(`M${n(at)} ${y}v-20l${n(w / count)} 20z`, fill) +
          shape(`M${n(at + 3)} ${y - 2}v-10l${n(w / count / 2)} 10z`, glass)
        );
      })
      .join("");
  /** @type {(x: number, h: number, w?: number) => string} */
  const chimney = (x, h, w = 13) =>
    shape(`M${x} ${ground}l2-${h}h${w - 4}l2 ${h}z`, c.pop) +
    shape(`M${x} ${ground}l2-${h}h3l-1 ${h}z`, c.dark, 'fill-opacity=".35"') +
    box(x + 1.5, ground - h + 7, w - 3, 6, paper);
  /** @type {(x: number, w: number, count: number) => string} */
  const works = (x, w, count) =>
    house(x, ground - 38, w, c.near, "#2b4c6d", 0.16) +
    saw(x, ground - 38, w, count, c.dark, lamp) +
    panes(x + w * 0.2, ground - 28, Math.floor(w / 20), 1, 17, 9, 11, 13, lamp, some(x));
  // Order decides depth: the chimneys at 78, 106 and -150 come before their works, which hide
  // their feet, while the one at 470 comes after and stands in front. A works passes its own x as
  // the seed for `some`, and a negative one is fine, since only a remainder of zero matters: at
  // -10, columns 2 and 6 of 8 stay blank. The cat rides on the lorry, whose top is also `ground -
  // 27`.
  return (
    backdrop(c, { from: 250, sun: [236, 66, 44] }) +
    puff(89, 38, paper, 0.9) +
    puff(116, 52, paper, 0.7) +
    chimney(78, 94) +
    chimney(106, 78, 12) +
    works(-10, 176, 5) +
    chimney(-150, 84) +
    puff(-138, 48, paper, 0.8) +
    works(-300, 190, 6) +
    // The head office, with its sign.
    house(262, 38, 60, paper, "#c9bfae", 0.24) +
    panes(282, 48, 3, 6, 12.5, 13, 7, 8, c.near, some(2)) +
    panes(282, 48, 3, 6, 12.5, 13, 7, 8, lamp, (a, b) => !some(2)(a, b)) +
    line("M276 38v-11M308 38v-11", c.dark, 2) +
    rounded(270, 12, 44, 17, 3, c.pop) +
    line("M284 16h7l-7 9h7M296 20.5h10", paper, 2.4) +
    works(344, 190, 6) +
    chimney(470, 86) +
    puff(482, 44, paper, 0.8) +
    works(560, 190, 5) +
    // A lorry leaves.
    box(184, ground - 27, 42, 22, c.pop) +
    box(184, ground - 27, 12, 22, c.dark, 'fill-opacity=".25"') +
    shape(`M228 ${ground - 21}h11l7 9v7h-18z`, paper) +
    shape(`M231 ${ground - 18}h7l4 6h-11z`, c.near) +
    disc(195, ground - 3, 5, c.dark) +
    disc(236, ground - 3, 5, c.dark) +
    person(334, 27, c.pop, c.dark) +
    street(c) +
    cat(204, ground - 27, c.dark)
  );
}
