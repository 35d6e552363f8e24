// @ts-check
import { backdrop } from "../backdrop.mjs";
import { box, cat, disc, ground, house, n, panes, rounded, shape, street } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default function draw(c) {
  /** @type {(x: number, w: number, h: number, neck: number, fill: string, level: number) => string} */
  const flask = (x, w, h, neck, fill, level) => {
    // Top of the neck; the flask stands on the ground.
    const y = ground - h;
    // How far the body spreads beyond the neck on either side: (78 - 20) / 2 = 29.
    const side = (w - neck) / 2;
    const body = h * 0.62;
    const at = h - body;
    const inset = side * (1 - level);
    // The slanted wall stops 6 above the ground and the rounded corner takes up the rest, so
    // `body` must stay above 6, or the minus written before it would double. The liquid ends 3
    // above the ground, which leaves a rim of glass below. Both bubbles sit at a share of the
    // liquid's depth, 0.5 and 0.72, and so stay under its surface at any level.
    return (
      shape(
        `M${x + side} ${y}h${neck}v${n(at)}l${n(side)} ${n(body - 6)}q2 6-5 6h${n(-w + 10)}q-7 0-5-6l${n(side)}-${n(body - 6)}z`,
        paper,
        'fill-opacity=".8"',
      ) +
      shape(
        `M${n(x + inset + 2)} ${n(ground - body * level)}h${n(w - 2 * inset - 4)}l${n(inset)} ${n(body * level - 8)}q2 5-5 5h${n(-w + 14)}q-7 0-5-5z`,
        fill,
      ) +
      rounded(x + side - 3, y - 3, neck + 6, 5, 2, c.dark) +
      disc(x + w * 0.42, ground - body * level * 0.5, 4, paper, 'fill-opacity=".7"') +
      disc(x + w * 0.6, ground - body * level * 0.72, 2.5, paper, 'fill-opacity=".7"')
    );
  };
  // In the tubes, `(i * 11) % 23` gives 0, 11, 22 and 10, a varied but fixed set of levels. It is
  // added to the top and taken from the height, so the liquid always ends at 128 like the glass:
  // 99 + 29 for the second tube. The rack follows the tubes to pass in front of them.
  return (
    backdrop(c, { from: 320, sun: [270, 64, 44] }) +
    // The observatory on its hill.
    shape(`M-330 ${ground}q120-30 260-14t170-20q110-26 240 8t380 26z`, c.near) +
    house(206, 84, 66, paper, "#cfe0b4", 0.25) +
    shape("M203 85a36 36 0 0 1 72 0z", c.near) +
    shape("M203 85a36 36 0 0 1 36-36q-20 12-20 36z", c.dark, 'fill-opacity=".35"') +
    shape("M244 52l26-22 7 8-22 24z", c.pop) +
    panes(227, 96, 3, 2, 14, 17, 8, 10, c.near) +
    panes(241, 96, 1, 1, 14, 17, 8, 10, lamp) +
    flask(16, 78, 106, 20, c.pop, 0.62) +
    flask(104, 46, 66, 13, "#33b7c9", 0.5) +
    // Test tubes in a rack.
    [0, 1, 2, 3]
      .map(
        (i) =>
          rounded(302 + i * 18, 72, 11, 56, 5.5, paper) +
          rounded(
            302 + i * 18,
            88 + ((i * 11) % 23),
            11,
            40 - ((i * 11) % 23),
            5.5,
            [c.pop, "#33b7c9", lamp, c.near][i],
          ),
      )
      .join("") +
    box(294, 100, 78, 6, c.dark) +
    box(294, 128, 78, 10, c.dark) +
    box(296, 100, 4, 38, c.dark) +
    box(366, 100, 4, 38, c.dark) +
    flask(-110, 70, 90, 18, "#33b7c9", 0.55) +
    flask(-200, 54, 70, 14, lamp, 0.6) +
    flask(430, 76, 98, 20, c.pop, 0.6) +
    flask(524, 48, 62, 13, lamp, 0.5) +
    street(c) +
    cat(170, ground, c.dark)
  );
}
