// @ts-check
// Shapes of a scene, as SVG. It is composed for 390 x 150 and drawn wider: a wide window shows more of the street.
import { lamp } from "./inks.mjs";

export const [left, right, ground] = /** @type {const} */ ([-330, 720, 138]);

/** @typedef {string | undefined} Ink */

export const n = (/** @type {number} */ value) => String(Math.round(value * 10) / 10);

/** @type {(x: number, y: number, width: number, height: number, fill: Ink, more?: string) => string} */
export const box = (x, y, width, height, fill, more = "") =>
  `<path fill="${fill}" ${more} d="M${n(x)} ${n(y)}h${n(width)}v${n(height)}h${n(-width)}z"/>`;

/** @type {(d: string, fill: Ink, more?: string) => string} */
export const shape = (d, fill, more = "") => `<path fill="${fill}" ${more} d="${d}"/>`;

/** @type {(d: string, ink: Ink, width?: number, more?: string) => string} */
export const line = (d, ink, width = 2, more = "") =>
  `<path fill="none" stroke="${ink}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more} d="${d}"/>`;

/** @type {(x: number, y: number, radius: number, fill: Ink, more?: string) => string} */
export const disc = (x, y, radius, fill, more = "") =>
  `<circle cx="${n(x)}" cy="${n(y)}" r="${n(radius)}" fill="${fill}" ${more}/>`;

/** @type {(x: number, y: number, width: number, height: number, radius: number, fill: Ink) => string} */
export const rounded = (x, y, width, height, radius, fill) =>
  `<rect x="${n(x)}" y="${n(y)}" width="${n(width)}" height="${n(height)}" rx="${radius}" fill="${fill}"/>`;

/** @typedef {(column: number, row: number) => boolean} Lit */

/**
 * Windows in rows; `lit` says which of them are drawn.
 * @type {(x: number, y: number, columns: number, rows: number, dx: number, dy: number, width: number, height: number, fill: Ink, lit?: Lit) => string}
 */
export function panes(x, y, columns, rows, dx, dy, width, height, fill, lit = () => true) {
  let d = "";
  for (let row = 0; row < rows; row++)
    for (let column = 0; column < columns; column++)
      if (lit(column, row))
        d += `M${n(x + column * dx)} ${n(y + row * dy)}h${width}v${height}h-${width}z`;
  return shape(d, fill);
}

/** Three of four, in another order for each seed. */
export const some =
  (/** @type {number} */ seed) =>
  /** @type {Lit} */
  (column, row) =>
    (column * 7 + row * 5 + seed * 3) % 4 !== 0;

/**
 * Light comes low from the right: the left side of a house lies in shade.
 * @type {(x: number, y: number, width: number, fill: Ink, shade: Ink, part?: number) => string}
 */
export const house = (x, y, width, fill, shade, part = 0.3) =>
  box(x, y, width, ground - y, fill) + box(x, y, width * part, ground - y, shade);

/** @type {(x: number, size: number, fill: Ink, light: Ink, trunk: Ink) => string} */
export const tree = (x, size, fill, light, trunk) =>
  box(x - 1.2, ground - size * 0.9, 2.4, size * 0.9, trunk) +
  disc(x, ground - size * 1.15, size * 0.52, fill) +
  disc(x + size * 0.14, ground - size * 1.24, size * 0.32, light);

/** @type {(x: number, height: number, ink: Ink) => string} */
export const lantern = (x, height, ink) =>
  disc(x, ground - height - 1, 9, lamp, 'fill-opacity=".35"') +
  line(`M${x} ${ground}v${-height + 4}`, ink, 2) +
  disc(x, ground - height - 1, 4, lamp) +
  shape(`M${x - 5} ${ground - height - 4}h10l-3-4h-4z`, ink);

/**
 * Somebody on their way.
 * @param {number} x
 * @param {number} height
 * @param {Ink} coat
 * @param {Ink} legs
 * @param {{ skin?: string, base?: number, arm?: readonly [number, number], facing?: 1 | -1 }} [how]
 */
export function person(x, height, coat, legs, how = {}) {
  const { skin = "#e9a877", base = ground, arm, facing = 1 } = how;
  const unit = height / 30;
  /** @type {(a: number, b: number) => string} */
  const at = (a, b) => `${n(x + a * unit * facing)} ${n(base - b * unit)}`;
  const hair = n(3.9 * unit);
  return (
    line(`M${at(-1.5, 12)}L${at(-3.5, 0)}M${at(1.5, 12)}L${at(4, 0)}`, legs, 3 * unit) +
    shape(`M${at(-5, 10)}Q${at(-6, 22)} ${at(0, 23)}Q${at(6, 22)} ${at(5, 10)}z`, coat) +
    (arm ? line(`M${at(3, 19)}L${at(...arm)}`, coat, 3 * unit) : "") +
    disc(x + 0.5 * unit * facing, base - 26.5 * unit, 3.6 * unit, skin) +
    shape(
      `M${at(-3.6, 26)}A${hair} ${hair} 0 0 ${facing > 0 ? 1 : 0} ${at(4, 28)}L${at(0, 27.5)}z`,
      legs,
    )
  );
}

/**
 * The same cat sits somewhere in every scene.
 * @type {(x: number, y: number, fill: Ink, facing?: 1 | -1) => string}
 */
export const cat = (x, y, fill, facing = 1) =>
  `<g fill="${fill}" transform="translate(${x} ${y}) scale(${facing} 1)">
    <path d="M-4 0Q-5-8 0-9Q4-7 4 0zM-1-15l2 2h3l2-2v5q-1 3-3.5 3T-1-10z"/>
    <path fill="none" stroke="${fill}" stroke-width="1.8" stroke-linecap="round" d="M-3-1q-6 0-6-4t-3-4"/>
  </g>`;

/**
 * The hem of an awning.
 * @type {(x: number, y: number, width: number, height: number, one: Ink, two: Ink, stripes?: number) => string}
 */
export function striped(x, y, width, height, one, two, stripes = 6) {
  const step = width / stripes;
  const d = ["", ""];
  for (let i = 0; i < stripes; i++)
    d[i % 2] +=
      `M${n(x + i * step)} ${n(y)}h${n(step)}v${n(height)}a${n(step / 2)} ${n(step / 2)} 0 0 1 ${n(-step)} 0z`;
  return shape(d[0] ?? "", one) + shape(d[1] ?? "", two);
}

/** @type {(x: number, y: number, height: number, fill: Ink, pole: Ink, size?: number) => string} */
export function flag(x, y, height, fill, pole, size = 1) {
  const [wave, wide] = [n(7 * size), n(13 * size)];
  const rise = n(4 * size);
  return (
    line(`M${x} ${y}v${-height}`, pole, 1.6) +
    shape(
      `M${x} ${n(y - height)}q${wave}-${rise} ${wide} 0t${wide} 0v${wide}q-${wave} ${rise}-${wide} 0t-${wide} 0z`,
      fill,
    )
  );
}

/** @type {(x: number, y: number, fill: Ink, size?: number) => string} */
export const puff = (x, y, fill, size = 1) =>
  disc(x, y, 5 * size, fill) +
  disc(x + 8 * size, y - 7 * size, 7 * size, fill) +
  disc(x + 20 * size, y - 13 * size, 9 * size, fill) +
  disc(x + 34 * size, y - 15 * size, 6 * size, fill);

/** @param {import("./inks.mjs").Inks} inks */
export const street = ({ dark }) => box(left, ground, right - left, 14, dark);
