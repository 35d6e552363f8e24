// @ts-check
// What symbols of free sets become: signs, things, medals and their like, as SVG.
import { readFile } from "node:fs/promises";
import { inks, paper } from "../scenes/inks.mjs";
import { own } from "./symbols.mjs";

/** @type {Record<string, { width?: number, height?: number, icons: Record<string, { body: string, width?: number, height?: number }> }>} */
const sets = { own };
for (const name of ["game-icons", "ph", "fa6-brands"])
  sets[name] = JSON.parse(
    await readFile(new URL(import.meta.resolve(`@iconify-json/${name}/icons.json`)), "utf8"),
  );

/** @param {string} name "set:symbol", or a symbol of game-icons */
export function symbol(name) {
  const [set = "", icon = ""] = name.includes(":") ? name.split(":") : ["game-icons", name];
  const found = sets[set]?.icons[icon];
  if (!found) throw new Error(`There is no symbol ${name}`);
  const width = found.width ?? sets[set]?.width ?? 16;
  const height = found.height ?? sets[set]?.height ?? 16;
  return { body: found.body, width, height };
}

/**
 * A symbol as an element of a drawing, in the middle of a square.
 * @param {string} name
 * @param {{ at: number, size: number, colour: string }} place
 */
function placed(name, { at, size, colour }) {
  const { body, width, height } = symbol(name);
  return `<svg x="${at}" y="${at}" width="${size}" height="${size}" viewBox="0 0 ${width} ${height}" color="${colour}">${body}</svg>`;
}

/** @param {string} drawing */
const tile = (drawing) => `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 128">
    <clipPath id="tile"><rect width="128" height="128" rx="32"/></clipPath>
    <g clip-path="url(#tile)">${drawing}</g>
  </svg>`;

/**
 * What leads to a place of the city wears its sky, its sun and its ink; all else is paper on one ink.
 * @param {string} name
 * @param {string} place
 */
export function sign(name, place) {
  const { sky, sun, dark } = Object.entries(inks).find(([key]) => key === place)?.[1] ?? {};
  return sky
    ? tile(`
        <path fill="${sky}" d="M0 0h128v128H0z"/><circle cx="90" cy="40" r="42" fill="${sun}"/>
        ${placed(name, { at: 18, size: 92, colour: dark ?? "" })}`)
    : tile(`
        <path fill="${place}" d="M0 0h128v128H0z"/><path fill-opacity=".16" d="M0 0h76L52 128H0z"/>
        ${placed(name, { at: 20, size: 88, colour: paper })}`);
}

/**
 * A thing in one colour, lit from the right.
 * @param {string} name
 * @param {string} colour
 */
export const thing = (name, colour) => `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 128">
    <clipPath id="shade"><path d="M0 0h75L52 128H0z"/></clipPath>
    ${placed(name, { at: 0, size: 128, colour })}
    <g clip-path="url(#shade)" opacity=".32">${placed(name, { at: 0, size: 128, colour: "#1b1030" })}</g>
  </svg>`;

/**
 * A thing on its tile of sand.
 * @param {string} name
 * @param {string} colour
 */
export const thingOnSand = (name, colour) =>
  tile(`
    <path fill="#ecd09a" d="M0 0h128v128H0z"/><path fill-opacity=".1" d="M0 118h128v10H0z"/>
    <svg x="17" y="13" width="94" height="94">${thing(name, colour)}</svg>`);

/**
 * @param {string} name
 * @param {string} colour
 */
export const insignia = (name, colour) => `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 128">
    ${placed(name, { at: 4, size: 120, colour })}
  </svg>`;

/**
 * On its ribbon, lit from the right.
 * @param {string} name
 * @param {string} colour
 */
export const medal = (name, colour) => `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 128">
    <clipPath id="shade"><path d="M0 0h75L52 128H0z"/></clipPath>
    <path fill="#b8291f" d="M28 0h28l24 48H48z"/><path fill="#e64a34" d="M100 0H72L48 48h32z"/>
    <circle cx="64" cy="82" r="45" fill="${colour}"/>
    <circle cx="64" cy="82" r="45" fill="#1b1030" opacity=".16" clip-path="url(#shade)"/>
    <circle cx="64" cy="82" r="37" fill="none" stroke="${paper}" stroke-width="3"/>
    <g transform="translate(0 18)">${placed(name, { at: 39, size: 50, colour: "#2b1a3c" })}</g>
  </svg>`;

/**
 * What a city is honoured with: a pennant on its rod.
 * @param {string} name
 * @param {string} colour
 */
export const pennant = (name, colour) => `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 57 66">
    <path fill="${colour}" d="M6 6h45v58L28.5 53 6 64z"/>
    <path fill="#1b1030" opacity=".2" d="M6 6h24L19 58 6 64z"/>
    <path fill="none" stroke="#ffd84f" stroke-width="2.5" d="m6 57 22.5-11L51 57"/>
    <path fill="none" stroke="#2b1a3c" stroke-width="5" stroke-linecap="round" d="M3.5 6h50"/>
    <g transform="translate(13.5 13)">${placed(name, { at: 0, size: 30, colour: paper })}</g>
  </svg>`;

/**
 * A cup on its plinth, lit from the right.
 * @param {string} name
 * @param {string} colour
 */
export const cup = (name, colour) => `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 108 146">
    <clipPath id="shade"><path d="M0 0h62L42 146H0z"/></clipPath>
    <g id="cup" fill="${colour}">
      <path fill="none" stroke="${colour}" stroke-width="8" d="M26 26H9c0 26 10 38 27 40M82 26h17c0 26-10 38-27 40"/>
      <path d="M22 8h64v38c0 26-12 40-32 44-20-4-32-18-32-44z"/>
      <rect x="15" y="4" width="78" height="11" rx="5"/>
      <path d="M48 86h12l4 26H44z"/><rect x="32" y="104" width="44" height="10" rx="4"/>
    </g>
    <use href="#cup" clip-path="url(#shade)" style="filter: brightness(0)" opacity=".16"/>
    <path fill="#2b1a3c" d="M26 112h56l6 30H20z"/>
    <rect x="38" y="121" width="32" height="11" rx="2" fill="${colour}"/>
    <g transform="translate(33 26)">${placed(name, { at: 0, size: 42, colour: "#2b1a3c" })}</g>
  </svg>`;
