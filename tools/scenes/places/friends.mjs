// @ts-check
import { backdrop } from "../backdrop.mjs";
import {
  box,
  cat,
  disc,
  ground,
  house,
  line,
  panes,
  person,
  rounded,
  shape,
  some,
  street,
  tree,
} from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default function draw(c) {
  /** @type {(x: number, y: number, w: number, h: number, fill: string, side: number) => string} */
  const bubble = (x, y, w, h, fill, side) =>
    rounded(x, y, w, h, 8, fill) +
    shape(
      side > 0 ? `M${x + w - 16} ${y + h - 2}h12l2 10z` : `M${x + 16} ${y + h - 2}h-12l-2 10z`,
      fill,
    );
  /** @type {(x: number, y: number, who: string, skin: string) => string} */
  const open = (x, y, who, skin) =>
    box(x, y, 28, 30, lamp) +
    disc(x + 14, y + 15, 6, skin) +
    shape(`M${x + 7.5} ${y + 14}a6.5 6.5 0 0 1 13 0l-5-2.5z`, c.dark) +
    shape(`M${x + 3} ${y + 30}q1-9 11-9t11 9z`, who) +
    box(x - 8, y, 7, 30, c.pop) +
    box(x + 29, y, 7, 30, c.pop) +
    box(x - 3, y + 30, 34, 4, paper);
  // Each open window takes more room than its 28 units, as the shutters reach from x - 8 to x + 36
  // and the sill ends at y + 34; the plain panes are placed around that, so the left one fills 42
  // to 86 and its neighbours stop at 31. The string runs from 98, 82 to 302, 88, where the facing
  // sides of the two tilted tins are, so moving a tin means moving an end of the string. A
  // bubble's tail starts 2 units inside its body, which leaves no gap between them. The three dots
  // centre on 135, 52.5, the middle of their bubble.
  return (
    backdrop(c, { from: 360, sun: [195, 70, 44] }) +
    house(-60, 40, 158, paper, "#cfe3d6", 0.1) +
    shape("M-66 40h170l-12-12H-54z", c.near) +
    open(50, 56, c.pop, "#e9a877") +
    panes(-8, 58, 2, 3, 26, 26, 13, 16, c.near) +
    panes(52, 110, 2, 1, 24, 20, 12, 16, c.near) +
    house(292, 34, 170, "#ffcf9e", "#f0a883", 0.14) +
    shape("M286 34h182l-12-12H298z", c.near) +
    open(322, 62, "#2b7b8d", "#8f5a3c") +
    panes(384, 54, 3, 3, 24, 27, 13, 16, c.near) +
    panes(322, 112, 2, 1, 26, 20, 12, 14, c.near) +
    house(-240, 62, 130, "#ffcf9e", "#f0a883", 0.1) +
    panes(-214, 76, 4, 2, 26, 28, 13, 16, c.near, some(1)) +
    house(510, 58, 130, paper, "#cfe3d6", 0.1) +
    panes(536, 74, 4, 2, 26, 28, 13, 16, c.near, some(2)) +
    // Two tins and a string.
    line("M98 82q98 34 204 6", c.dark, 1.6) +
    `<g transform="rotate(14 92 80)">${box(86, 75, 12, 10, c.pop)}</g><g transform="rotate(-12 306 86)">${box(301, 81, 12, 10, c.pop)}</g>` +
    bubble(108, 40, 54, 25, paper, -1) +
    disc(123, 52.5, 3.2, c.near) +
    disc(135, 52.5, 3.2, c.near) +
    disc(147, 52.5, 3.2, c.near) +
    bubble(226, 50, 48, 25, c.pop, 1) +
    shape("M250 69q-12-7-9-12 4-4 9 1 5-5 9-1 3 5-9 12z", paper) +
    person(168, 27, c.pop, c.dark) +
    person(186, 25, lamp, c.dark, { facing: -1, skin: "#8f5a3c" }) +
    tree(236, 22, c.near, c.far, c.dark) +
    street(c) +
    cat(120, ground, c.dark)
  );
}
