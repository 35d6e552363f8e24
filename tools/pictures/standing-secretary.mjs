// @ts-check
// The guide of the first steps, from head to toe. Only her head is that of her portrait: it leaves her room for
// a face in a small picture.
import { secretary } from "../picture-list.mjs";
import { line, shape } from "../scenes/brush.mjs";
import { inks, paper } from "../scenes/inks.mjs";
import { looksOf, portrait } from "./faces.mjs";

const [ink, skin, shirt] = ["#000", "#ffdbb4", `#${secretary.colour}`];

/** @type {(d: string, fill: string) => string} */
const part = (d, fill) =>
  shape(d, fill, `stroke="${ink}" stroke-width="11" stroke-linejoin="round"`);

/** @type {(d: string) => string} */
const arm = (d) => line(d, ink, 42) + line(d, skin, 20);

const head = portrait({
  ...looksOf(secretary),
  skinColor: [skin.slice(1)],
  scale: 55,
  translateY: -18,
}).replace(
  'viewBox="0 0 704 704"',
  'x="226" y="20" width="276" height="329" viewBox="226 20 276 329"',
);

const figure =
  arm("M300 430q-18 50-12 96") +
  arm("M462 452l52-36 10-40") +
  part("M318 520l-8 148h52l12-104 14 104h52l-14-148z", inks.home.pop) +
  part("M300 692v-14q2-18 24-18h40v32zM386 692v-32h42q26 2 30 20v12z", inks.work.pop) +
  shape("M332 346h92v44h-92z", skin) +
  part(
    "M326 352q-32 6-42 36l-18 70 44 12 4-20-2 86h122l-4-96 30 20 36-46-46-36q-14-20-34-24-18 28-46 28t-44-30z",
    shirt,
  ) +
  head;

/** A seam of paper sets her off from whatever she stands before. */
export const standingSecretary = `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="216 14 344 696">
    <filter id="seam" filterUnits="userSpaceOnUse" x="200" y="0" width="360" height="720">
      <feMorphology in="SourceAlpha" operator="dilate" radius="15" result="edge"/>
      <feFlood flood-color="${paper}"/>
      <feComposite in2="edge" operator="in"/>
      <feComposite in="SourceGraphic"/>
    </filter>
    <g filter="url(#seam)">${figure}</g>
  </svg>`;
