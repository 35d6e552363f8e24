// @ts-check
import { backdrop } from "../backdrop.mjs";
import {
  box,
  cat,
  disc,
  flag,
  ground,
  left,
  line,
  n,
  person,
  rounded,
  shape,
  street,
} from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default function draw(c) {
  // Five colours, because the crowd loop steps through them by 3 modulo 5.
  const fan = [c.pop, lamp, paper, c.near, "#ff5c4d"];
  let crowd = "";
  for (let i = 0; i < 54; i++) {
    // The remainder runs 0, 2, 4, 1, 3 and breaks up the even spacing without a random source, so
    // the drawing stays the same from run to run.
    const x = left + i * 19.6 + ((i * 7) % 5);
    const tall = 28 + ((i * 13) % 11);
    // A body reaches 9 to either side of x, so a kept figure ends by 159 or starts from 223, which
    // clears the crate at 160 to 222.
    if (x > 150 && x < 232) continue;
    // Shoulders peak 5 below the head's centre and are painted after it, so they cover the chin of
    // a head with radius 6.
    crowd +=
      disc(x, ground - tall, 6, ["#e9a877", "#8f5a3c", "#f2c49b"][i % 3]) +
      shape(`M${n(x - 9)} ${ground}v-${tall - 13}q1-8 9-8t9 8V${ground}z`, fan[(i * 3) % 5]) +
      shape(`M${n(x - 6.2)} ${ground - tall}a6.2 6.2 0 0 1 12.4 0l-5-2z`, c.dark);
  }
  /** @type {(x: number, y: number, fill: string, tilt: number) => string} */
  const banner = (x, y, fill, tilt) =>
    `<g transform="rotate(${tilt} ${x} ${ground})">${line(`M${x} ${ground}V${y}`, c.dark, 2)}${rounded(x - 17, y - 6, 34, 23, 2, fill)}${line(`M${x - 9} ${y + 2}h18M${x - 9} ${y + 8}h11`, c.dark, 2.4)}</g>`;
  // Later strings paint over earlier ones. The speaker's base of 116 is the top edge of the crate,
  // and the cat shares it.
  return (
    backdrop(c, { from: 180, sun: [191, 66, 52], near: false }) +
    flag(36, 138, 104, c.pop, c.dark, 1.5) +
    flag(318, 138, 108, lamp, c.dark, 1.5) +
    flag(-120, 138, 100, lamp, c.dark, 1.4) +
    flag(470, 138, 100, c.pop, c.dark, 1.4) +
    banner(112, 62, paper, -6) +
    banner(268, 58, c.pop, 5) +
    banner(-50, 62, c.pop, 4) +
    banner(420, 60, paper, -5) +
    // Somebody has climbed a crate, and has a megaphone.
    person(190, 48, c.near, c.dark, { base: 116, skin: "#8f5a3c" }) +
    shape("M200 73l24-14v30l-24-9z", paper) +
    shape("M200 73l24-14v8l-24 9z", c.pop) +
    line("M231 63l8-5M233 74h10M231 85l8 5", c.dark, 2.4) +
    box(160, 116, 62, 22, c.dark) +
    line("M166 123h50M166 131h50", c.near, 2) +
    crowd +
    street(c) +
    cat(168, 116, c.dark, -1)
  );
}
