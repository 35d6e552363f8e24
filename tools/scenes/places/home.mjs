// @ts-check
import { backdrop } from "../backdrop.mjs";
import {
  box,
  cat,
  ground,
  house,
  lantern,
  line,
  panes,
  person,
  shape,
  some,
  street,
  tree,
} from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default function draw(c) {
  /**
   * Houses side by side.
   * @type {(x: number, list: [width: number, height: number, wall: string, shade: string, roof: string][]) => string}
   */
  const row = (x, list) => {
    // Running left edge of the next house, so a list gives widths only and its order is the order
    // in the street.
    let at = x;
    return list
      .map(([w, h, fill, shade, roof], i) => {
        // Top of the wall: a height of 60 gives 78.
        const y = ground - h;
        // A gable, a stepped front and a curved one, all returning to the wall top. The steps
        // climb 6 + 7 + 6 = 19 and come down the same; their last tread is `w / 4 - 4`, so a house
        // must be wider than 16.
        const roofs = [
          `M${at - 2} ${y}L${at + w / 2} ${y - w * 0.5}L${at + w + 2} ${y}z`,
          `M${at} ${y}v-6h${w / 4}v-7h${w / 4}v-6h4v6h${w / 4}v7h${w / 4 - 4}v6z`,
          `M${at} ${y}q0-${w / 2} ${w / 2}-${w / 2 + 2}q${w / 2} 2 ${w / 2} ${w / 2 + 2}z`,
        ];
        // The remainder cycles through the three roofs, and a row that starts right of zero begins
        // with the second. Rows of windows follow the height: 60 gives 2, 78 gives 3, and below 39
        // there are none.
        const drawn =
          house(at, y, w, fill, shade, 0.22) +
          shape(roofs[(i + (x > 0 ? 1 : 0)) % 3] ?? "", roof) +
          panes(
            at + w * 0.32,
            y + 9,
            2,
            Math.floor((h - 24) / 15),
            w * 0.32,
            15,
            6,
            9,
            i % 2 ? lamp : c.dark,
            some(i),
          ) +
          box(at + w * 0.45, ground - 13, 8, 13, c.dark);
        // Moved on only after wall, roof, windows and door have used it; any earlier and they
        // would shift by a width.
        at += w;
        return drawn;
      })
      .join("");
  };
  // The widths of the first row add up to 320, so it ends at 0, where the second begins. That one
  // ends at 146 and the third starts at 304, which leaves the square between them. The cat's feet
  // are at the rim of the basin, `ground - 9`.
  return (
    backdrop(c, { from: 40, sun: [262, 68, 46] }) +
    row(-320, [
      [40, 60, paper, "#f1c9a6", c.pop],
      [36, 48, c.pop, "#1e8f8b", c.dark],
      [42, 70, c.sun, "#f2b06a", c.near],
      [38, 54, paper, "#f1c9a6", c.near],
      [40, 62, c.far, c.near, c.dark],
      [36, 50, c.sun, "#f2b06a", c.pop],
      [44, 66, paper, "#f1c9a6", c.near],
      [44, 44, c.pop, "#1e8f8b", c.dark],
    ]) +
    row(0, [
      [38, 62, c.sun, "#f2b06a", c.near],
      [34, 78, paper, "#f1c9a6", c.pop],
      [40, 54, c.pop, "#1e8f8b", c.dark],
      [34, 70, c.near, "#7c2758", c.dark],
    ]) +
    tree(164, 30, c.near, c.far, c.dark) +
    row(304, [
      [40, 66, paper, "#f1c9a6", c.near],
      [46, 50, c.pop, "#1e8f8b", c.dark],
      [40, 72, c.sun, "#f2b06a", c.near],
      [38, 52, paper, "#f1c9a6", c.pop],
      [42, 68, c.near, "#7c2758", c.dark],
      [40, 56, c.sun, "#f2b06a", c.pop],
      [40, 74, paper, "#f1c9a6", c.near],
      [44, 60, c.pop, "#1e8f8b", c.dark],
      [60, 66, c.sun, "#f2b06a", c.near],
    ]) +
    // The square: a fountain, lanterns, people.
    tree(292, 26, c.near, c.far, c.dark) +
    lantern(192, 44, c.dark) +
    shape(`M216 ${ground}h52l-5-9h-42zM238 ${ground - 8}h8v-16h-8z`, c.near) +
    shape(`M228 ${ground - 24}h28l-5 6h-18z`, c.near) +
    line(
      `M242 ${ground - 26}v-8M242 ${ground - 33}q-10-4-13 8M242 ${ground - 33}q10-4 13 8`,
      paper,
      1.6,
    ) +
    person(208, 25, c.pop, c.dark) +
    person(278, 24, paper, c.dark, { facing: -1 }) +
    street(c) +
    cat(226, ground - 9, c.dark, -1)
  );
}
