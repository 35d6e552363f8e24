// @ts-check
import { backdrop } from "../backdrop.mjs";
import { box, cat, disc, ground, line, person, shape, street, striped } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default function draw(c) {
  /** @type {(x: number, w: number, one: string, fruits: string[]) => string} */
  const stall = (x, w, one, fruits) =>
    box(x + 3, ground - 50, 3, 50, c.dark) +
    box(x + w - 6, ground - 50, 3, 50, c.dark) +
    box(x + 6, ground - 42, w - 12, 24, c.dark, 'fill-opacity=".75"') +
    box(x, ground - 22, w, 22, c.near) +
    box(x, ground - 22, w * 0.28, 22, c.dark, 'fill-opacity=".4"') +
    fruits
      .map((fill, i) =>
        [0, 1, 2]
          .map((k) =>
            disc(
              x + 9 + (i * (w - 10)) / fruits.length + k * 6.5,
              ground - 24 - (k === 1 ? 4 : 0),
              4,
              fill,
            ),
          )
          .join(""),
      )
      .join("") +
    shape(`M${x + 5} ${ground - 66}h${w - 10}l9 14h${-w - 8}z`, one) +
    striped(x - 4, ground - 53, w + 8, 7, one, paper, 8);
  /** @type {(x: number, w: number, y: number) => string} */
  const bulbs = (x, w, y) =>
    line(`M${x} ${y}q${w / 2} 22 ${w} 0`, c.dark, 1) +
    [0.12, 0.3, 0.5, 0.7, 0.88]
      .map((t) => disc(x + w * t, y + 44 * t * (1 - t) + 2.5, 2.6, lamp))
      .join("");
  // Only the apple takes the ink of the place; the other fruits keep their colours whatever inks
  // are passed.
  const [apple, lemon, plum, leaf] = [c.pop, "#ffd84a", "#a84a9c", "#b8e05a"];
  // The strings of bulbs join end to end at 10, 190 and 380, and come first so that the stalls
  // stand before them. A bulb's 44 * t * (1 - t) is the sag of its own curve, so with the extra
  // 2.5 it hangs just under the string. A pile of fruit is 21 wide and gets `(w - 10) /
  // fruits.length`: four in a stall of 104 have 23.5 each, so a narrower stall needs fewer. The
  // cat sits on an awning, whose top is `ground - 66`.
  return (
    backdrop(c, { from: 150, sun: [196, 66, 46] }) +
    bulbs(-160, 170, 40) +
    bulbs(10, 180, 40) +
    bulbs(190, 190, 40) +
    bulbs(380, 170, 40) +
    stall(-280, 86, "#7a55c8", [leaf, apple, lemon]) +
    stall(-180, 96, c.pop, [lemon, plum, apple]) +
    stall(-76, 70, "#ffb02e", [apple, leaf]) +
    stall(8, 104, c.pop, [lemon, apple, leaf, plum]) +
    stall(146, 92, "#ffb02e", [apple, leaf, lemon]) +
    stall(276, 104, "#7a55c8", [leaf, lemon, apple, plum]) +
    stall(410, 92, c.pop, [apple, lemon, leaf]) +
    stall(530, 100, "#ffb02e", [plum, leaf, apple]) +
    person(128, 37, paper, c.dark) +
    person(256, 34, c.pop, c.dark, { facing: -1, skin: "#8f5a3c" }) +
    person(392, 35, lamp, c.dark) +
    person(-96, 35, paper, c.dark) +
    shape(`M250 ${ground - 13}h-9l1 9h7z`, lamp) +
    street(c) +
    cat(205, ground - 66, c.dark)
  );
}
