// @ts-check
import { backdrop } from "../backdrop.mjs";
import { box, cat, disc, flag, ground, left, line, n, right, shape, street } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default function draw(c) {
  /** @type {(x: number, y: number, fill: string) => string} */
  const post = (x, y, fill) =>
    disc(x, y, 12, c.dark) + disc(x, y, 9, fill) + flag(x, y, 30, fill, c.dark, 0.7);
  /** @type {(x: number, y: number, w: number, h: number) => string} */
  const contour = (x, y, w, h) =>
    [1, 0.74, 0.5, 0.27]
      .map(
        (k, i) =>
          `<ellipse cx="${x + i * 4}" cy="${y - i * 7}" rx="${n(w * k)}" ry="${n(h * k)}" fill="${[c.far, "#b4ba72", c.sky, c.sun][i]}"/>`,
      )
      .join("");
  // Hills are painted before the river and the route, and the posts come last to cover the ends
  // and the bend of the dotted line. The line repeats the posts' coordinates, so a post and its
  // point have to move together. A hill's rings shrink while they shift 4 right and 7 up: the
  // first goes from a centre of 60, 112 to 72, 91, near its post at 66, 92.
  return (
    backdrop(c, { from: 60, sun: [256, 42, 26], near: false, base: 74, scale: 0.2 }) +
    box(left, 72, right - left, 80, c.near) +
    contour(60, 112, 96, 34) +
    contour(322, 108, 84, 30) +
    contour(-170, 112, 100, 34) +
    contour(560, 112, 100, 34) +
    shape("M150 72q40 20 20 40t40 40h44q-50-20-30-42T196 72z", "#6fb7d8") +
    line("M66 92L190 118 318 88", paper, 3.5, 'stroke-dasharray="1 8" ') +
    post(66, 92, "#3f8fe0") +
    post(190, 118, lamp) +
    post(318, 88, c.pop) +
    street(c) +
    cat(250, ground, c.dark)
  );
}
