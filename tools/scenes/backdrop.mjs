// @ts-check
import { box, disc, ground, left, n, right } from "./brush.mjs";
import * as skyline from "./skyline.mjs";

const fewLights = skyline.lights
  .split("M")
  .filter((_, index) => index % 2 === 0 && index > 0)
  .map((light) => `M${light}`)
  .join("");

/**
 * Halftone: dots that grow towards the horizon, as a screen print shades its sky.
 * @param {string} fill
 */
function dots(fill) {
  const rows = Array.from({ length: 16 }, (_, row) =>
    disc(row % 2 ? 2 : 6, row * 5 + 3, Math.min(0.2 + row * 0.13, 1.95), fill),
  );
  return `<pattern id="dots" width="8" height="80" patternUnits="userSpaceOnUse" y="16">${rows.join("")}</pattern>`;
}

/**
 * Sky, sun and the city behind it all; `from` moves the city, so that no two places show the same of it.
 * @param {import("./inks.mjs").Inks} inks
 * @param {{ from: number, sun: readonly [x: number, y: number, radius: number], near?: boolean, base?: number, scale?: number }} how
 */
export function backdrop(inks, { from, sun, near = true, base = ground, scale = 0.4 }) {
  const width = 960 * scale;
  const place = `transform="translate(0 ${n(base - 300 * scale)}) scale(${scale})"`;
  const copies = (/** @type {string} */ id) =>
    [-1, 0, 1, 2].map((index) => `<use href="#${id}" x="${n(index * width - from)}"/>`).join("");
  return `
    <defs>
      ${dots(inks.sun)}
      <g id="far"><path ${place} fill="${inks.far}" d="${skyline.far}"/></g>
      ${
        near
          ? `<g id="near"><g ${place}>
              <path fill="${inks.near}" fill-opacity=".55" d="${skyline.near}"/>
              <path fill="${inks.sun}" d="${fewLights}"/>
            </g></g>`
          : ""
      }
    </defs>
    ${box(left, -60, right - left, 212, inks.sky)}
    ${disc(...sun, inks.sun)}
    ${box(left, 16, right - left, 80, "url(#dots)", 'fill-opacity=".7"')}
    ${copies("far")}
    ${near ? copies("near") : ""}`;
}
