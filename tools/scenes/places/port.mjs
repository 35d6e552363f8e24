// @ts-check
import { backdrop } from "../backdrop.mjs";
import { box, cat, ground, left, line, panes, puff, right, shape, street } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default function draw(c) {
  /** @type {(x: number, y: number, fill: string | undefined) => string} */
  const container = (x, y, fill) =>
    box(x, y, 21, 10, fill) +
    line(
      `M${x + 5} ${y + 2}v6M${x + 10} ${y + 2}v6M${x + 15} ${y + 2}v6`,
      c.dark,
      1,
      'stroke-opacity=".3"',
    );
  // The lower row on the freighter takes these in order. The upper row, in columns 1 to 3, looks
  // two further on and wraps round, which gives entries 3, 4 and 0, so no container there lies on
  // one of its own colour.
  const load = [c.pop, lamp, "#3fc9a8", paper, c.near];
  /** @type {(x: number) => string} */
  const crane = (x) =>
    line(
      `M${x} ${ground - 4}V40M${x + 26} ${ground - 4}V40M${x} 100l26-30M${x + 26} 100L${x} 70`,
      c.dark,
      3,
    ) +
    box(x - 52, 36, 104, 6, c.dark) +
    shape(`M${x + 4} 36l9-20 9 20z`, c.dark) +
    line(`M${x + 13} 16L${x - 50} 37M${x + 13} 16l38 21`, c.dark, 1.5) +
    line(`M${x - 36} 42v20`, c.dark, 1.2) +
    container(x - 46, 62, c.pop);
  // The tiers start at 92, 82 and 72 because a container is 10 high, and the lowest ends at 102,
  // the freighter's deck. Columns are 22 apart for a width of 21, which leaves a gap of 1. The
  // cranes come after the ship so that their loads hang in front of it. The lighthouse beam leaves
  // the lamp between 38 and 44, inside its glass from 36 to 46. The wave line follows both hulls
  // and crosses them, which sets them in the water. The street gets a shallow copy, so replacing a
  // colour on it would not change c.
  return (
    backdrop(c, { from: 20, sun: [186, 50, 36], near: false, base: 112 }) +
    box(left, 112, right - left, 40, c.near) +
    shape("M96 115h44l-5 3h-34zM92 122h36l-4 3h-26z", c.sun) +
    // The freighter.
    shape("M124 102h196l-16 34H146z", c.dark) +
    shape("M131 113h183l-4 9H136z", c.pop) +
    [0, 1, 2, 3, 4].map((i) => container(150 + i * 22, 92, load[i])).join("") +
    [1, 2, 3].map((i) => container(150 + i * 22, 82, load[(i + 2) % 5])).join("") +
    container(194, 72, c.pop) +
    box(268, 66, 30, 36, paper) +
    box(268, 66, 8, 36, "#c5cfdc") +
    panes(279, 71, 2, 3, 9, 9, 6, 4, c.near) +
    box(264, 62, 38, 5, c.dark) +
    box(280, 48, 11, 14, c.pop) +
    puff(288, 42, paper, 0.55) +
    crane(338) +
    crane(520) +
    // The lighthouse on its rock.
    shape("M0 138q14-22 44-20t34 20z", c.dark) +
    shape("M22 120l4-70h14l4 70z", paper) +
    shape("M24 106l1-16h17l1 16zM26 74l1-14h13l1 14z", c.pop) +
    box(23, 46, 20, 5, c.dark) +
    box(27, 36, 12, 10, lamp) +
    shape("M25 36l8-9 8 9z", c.dark) +
    shape("M27 38L-120 22v34l147-12z", lamp, 'fill-opacity=".4"') +
    shape("M-260 112h130l-14 24h-100z", c.dark) +
    box(-180, 86, 26, 26, paper) +
    container(-236, 102, lamp) +
    container(-212, 102, c.pop) +
    line(
      `M-330 130q14-5 28 0t28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0`,
      c.sky,
      1.8,
    ) +
    line("M166 40q5-5 8 0q3-5 8 0M190 28q4-4 6.5 0q2.5-4 6.5 0", paper, 2) +
    street({ ...c }) +
    cat(64, 122, c.dark)
  );
}
