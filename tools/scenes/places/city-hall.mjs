// @ts-check
import { backdrop } from "../backdrop.mjs";
import {
  box,
  cat,
  disc,
  flag,
  house,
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
  /** @type {(x: number, y: number, h: number) => string} */
  const column = (x, y, h) =>
    box(x, y, 9, h, paper) +
    box(x, y, 3, h, "#cdb2e2") +
    box(x - 2, y - 3, 13, 4, paper) +
    box(x - 2, y + h - 2, 13, 4, paper);
  // On the left wing the same grid is drawn twice, once with `some(1)` and once with its negation,
  // so each window gets exactly one ink: the lamp falls on column 3 of the upper row and column 0
  // of the lower. Both calls must keep the same numbers and seed. The dark recess and the lit door
  // come before the columns, which stand in front of them. The three steps widen downwards, 142,
  // 158 and 174, each covering the foot of what is above, and the last reaches 139, so `street`
  // trims it at 138. The cat sits on the ledge, whose top is 88.
  return (
    backdrop(c, { from: 280, sun: [195, 62, 58], near: false }) +
    house(46, 92, 298, "#e6cff2", "#b594d6", 0.04) +
    panes(58, 101, 4, 2, 15, 17, 7, 10, c.near, some(1)) +
    panes(277, 101, 4, 2, 15, 17, 7, 10, c.near, some(2)) +
    panes(58, 101, 4, 2, 15, 17, 7, 10, lamp, (a, b) => !some(1)(a, b)) +
    box(42, 88, 306, 5, paper) +
    // The dome, gold on its sunny side.
    shape("M163 62a32 32 0 0 1 64 0z", c.pop) +
    shape("M163 62a32 32 0 0 1 32-32q-17 10-17 32z", "#b97412") +
    box(190, 22, 10, 10, paper) +
    shape("M188 23l7-8 7 8z", c.pop) +
    box(158, 61, 74, 6, paper) +
    box(164, 67, 62, 8, "#cdb2e2") +
    shape("M128 90l67-22 67 22z", paper) +
    shape("M146 87l49-16 49 16z", c.near) +
    disc(195, 81, 4.5, c.pop) +
    box(128, 90, 134, 40, c.dark) +
    box(186, 100, 18, 30, lamp) +
    [134, 155, 176, 206, 227, 248].map((x) => column(x - 2, 95, 34)).join("") +
    box(124, 128, 142, 4, paper) +
    box(116, 132, 158, 3.5, "#e6cff2") +
    box(108, 135, 174, 4, "#cdb2e2") +
    flag(92, 92, 40, c.pop, c.dark, 0.8) +
    flag(290, 92, 40, c.pop, c.dark, 0.8) +
    tree(22, 34, c.near, c.far, c.dark) +
    tree(366, 34, c.near, c.far, c.dark) +
    tree(-20, 26, c.near, c.far, c.dark) +
    tree(410, 26, c.near, c.far, c.dark) +
    house(-230, 84, 170, "#e6cff2", "#b594d6", 0.1) +
    panes(-206, 96, 8, 2, 17, 19, 8, 11, c.near, some(3)) +
    house(450, 84, 170, "#e6cff2", "#b594d6", 0.1) +
    panes(474, 96, 8, 2, 17, 19, 8, 11, c.near, some(1)) +
    person(94, 23, c.pop, c.dark) +
    person(300, 24, "#ff7fb2", c.dark, { facing: -1 }) +
    street(c) +
    cat(332, 88, c.dark, -1)
  );
}
