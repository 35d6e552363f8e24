// @ts-check
import { backdrop } from "../backdrop.mjs";
import {
  box,
  cat,
  disc,
  ground,
  lantern,
  line,
  person,
  shape,
  street,
  striped,
} from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default function draw(c) {
  /** @type {(x: number, w: number, h: number, fill: string, band: string) => string} */
  const gift = (x, w, h, fill, band) =>
    box(x, ground - 8 - h, w, h, fill) +
    box(x, ground - 8 - h, w * 0.2, h, c.dark, 'fill-opacity=".18"') +
    box(x + w / 2 - 3, ground - 8 - h, 6, h, band) +
    box(x - 2, ground - 11 - h, w + 4, 6, fill) +
    shape(`M${x + w / 2} ${ground - 11 - h}q-15-14-13-3t13 3q15-14 13-3t-13 3z`, band);
  /** @type {(x: number, w: number) => string} */
  const front = (x, w) =>
    box(x, 30, w, ground - 30, c.near) +
    box(x + 8, 62, w - 16, 70, "#ffeeb0") +
    shape(`M${x + 8} 62h${w * 0.3}L${x + 8} 116z`, paper) +
    striped(x - 4, 42, w + 8, 15, c.pop, paper, Math.round(w / 22)) +
    box(x - 6, 34, w + 12, 10, c.dark);
  /** @type {(x: number, y: number, s: number, fill: string) => string} */
  const star = (x, y, s, fill) =>
    shape(
      `M${x} ${y - 10 * s}l${3 * s} ${6.5 * s} ${7 * s} ${s}-${5 * s} ${5 * s} ${1.2 * s} ${7 * s}-${6.2 * s}-${3.5 * s}-${6.2 * s} ${3.5 * s} ${1.2 * s}-${7 * s}-${5 * s}-${5 * s} ${7 * s}-${s}z`,
      fill,
    );
  // Gifts come after the fronts so that they lie in the windows, and they have to fit between x +
  // 8 and x + w - 8: the first window runs from 56 to 268, its gifts from 66 to 254 with their
  // lids. The small gift at 166 is painted after the one at 156 and stands centred before it. The
  // sign hangs at 162, the middle of the first front (48 + 228 / 2). Its star needs a positive
  // size, because the path has minus signs written before the numbers and a negative one would
  // double them. The cat sits on the cornice, whose top is 34.
  return (
    backdrop(c, { from: 90, sun: [340, 62, 38] }) +
    front(48, 228) +
    front(-260, 200) +
    front(430, 220) +
    disc(162, 30, 17, c.dark) +
    disc(162, 30, 14, c.pop) +
    star(162, 31, 1, paper) +
    gift(68, 40, 34, "#35b7c8", lamp) +
    gift(116, 30, 50, c.pop, paper) +
    gift(156, 46, 28, "#7a4fc0", lamp) +
    gift(166, 26, 18, lamp, c.pop) +
    gift(212, 40, 42, "#35b95e", paper) +
    gift(-236, 44, 36, c.pop, paper) +
    gift(-180, 34, 48, "#35b7c8", lamp) +
    gift(-130, 44, 30, "#7a4fc0", lamp) +
    gift(456, 44, 36, "#35b7c8", lamp) +
    gift(512, 34, 48, c.pop, paper) +
    gift(562, 44, 30, "#35b95e", paper) +
    person(308, 42, "#35b7c8", c.dark, { skin: "#8f5a3c" }) +
    shape(`M318 ${ground - 20}h17l2 20h-21z`, c.pop) +
    line(`M322 ${ground - 20}q4-9 9 0`, c.dark, 1.8) +
    lantern(366, 66, c.dark) +
    street(c) +
    cat(262, 34, c.dark, -1)
  );
}
