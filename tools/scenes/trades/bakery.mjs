// @ts-check
import { box, cat, disc, house, line, person, puff, rounded, shape, striped } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default (c) =>
  puff(276, 34, paper, 0.7) +
  box(262, 36, 18, 40, c.near) +
  box(259, 34, 24, 6, c.dark) +
  house(92, 62, 206, paper, "#f4d3a0", 0.05) +
  shape("M84 64l20-22h182l20 22z", c.near) +
  shape("M84 64l20-22h30l-16 22z", c.dark, 'fill-opacity=".3"') +
  box(106, 84, 122, 40, c.dark) +
  box(109, 87, 116, 34, lamp) +
  box(109, 103, 116, 3, c.near) +
  [0, 1, 2, 3, 4]
    .map(
      (i) =>
        shape(`M${114 + i * 22} 103q0-11 9-11t9 11z`, ["#d9772b", "#b85a1e"][i % 2]) +
        line(`M${119 + i * 22} 96l3 4M${124 + i * 22} 95l3 4`, lamp, 1.2),
    )
    .join("") +
  [0, 1, 2]
    .map((i) => rounded(114 + i * 37, 110, 31, 10, 5, ["#b85a1e", "#d9772b"][i % 2]))
    .join("") +
  striped(100, 73, 134, 9, c.pop, paper, 10) +
  box(246, 88, 32, 50, c.pop) +
  box(250, 93, 24, 24, lamp) +
  disc(272, 121, 2, paper) +
  // The golden pretzel over the street.
  line("M92 76H58M62 76v6", c.dark, 2.5) +
  line(
    "M62 106q-18-2-18-14t12-8 12 12q-2 8-9 13M62 106q18-2 18-14t-12-8-12 12q2 8 9 13",
    "#b85a1e",
    5,
  ) +
  person(312, 36, paper, c.dark) +
  box(305, 96, 13, 8, paper) +
  cat(236, 42, c.dark);
