// @ts-check
import { backdrop } from "../backdrop.mjs";
import { box, cat, left, line, panes, right, shape, some, street } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default function draw(c) {
  // The washing line sags from 62 at the left pole to about 74 in the middle and ends at 66, and
  // the clothes take their top edges from that curve, such as the trousers at 74. The ledge from
  // 116 to 121 is painted after the poles and the tank's legs, so it hides where they end.
  return (
    backdrop(c, { from: 130, sun: [110, 72, 48] }) +
    // Over the roofs: a water tank, washing on the line, the best view in town.
    line("M312 122l6-34M356 122l-6-34M313 112l40-20M355 112l-40-20", c.dark, 3) +
    shape("M306 50h56v40h-56z", c.near) +
    box(306, 50, 15, 40, "#7a3c5c") +
    shape("M300 51l34-20 34 20z", c.dark) +
    line("M306 62h56M306 78h56", c.dark, 1.6) +
    line("M16 118V58M216 118V64M16 62q100 22 200 4", c.dark, 2) +
    shape("M40 67l24 3-1 28-24-2z", c.pop) +
    shape("M74 71l10 1 3 4 4-3 10 1-1 8-5 0-1 20H79l0-20-5-1z", paper) +
    shape("M112 74h20l1 32h-8l-3-20-3 20h-8z", c.near) +
    shape("M142 74h26v22h-26z", lamp) +
    shape("M178 71l16-2 3 24-16 2z", c.sun) +
    line("M262 118V56M250 62h24M254 70h16", c.dark, 2) +
    box(left, 118, right - left, 34, c.near) +
    box(left, 116, right - left, 5, paper) +
    panes(left, 126, 60, 1, 18, 9, 9, 4, c.dark, some(1)) +
    street(c) +
    cat(238, 117, c.dark)
  );
}
