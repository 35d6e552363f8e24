// @ts-check
// Draws the pictures that the client ships from free sets. To add one, add its line to
// picture-list.mjs or, for a sign inside texts and buttons, to client/styles/icons.json; then run
//   node tools/pictures.mjs
import { mkdir, readFile, writeFile } from "node:fs/promises";
import { dirname, join } from "node:path";
import { openPeeps } from "@dicebear/collection";
import { createAvatar } from "@dicebear/core";
import sharp from "sharp";
import {
  cups,
  emblems,
  gangs,
  logos,
  medals,
  newcomers,
  partyLogos,
  players,
  questGivers,
  ranks,
  signs,
  technologies,
  things,
  titles,
} from "./picture-list.mjs";
import { inks, paper } from "./scenes/inks.mjs";

const client = join(import.meta.dirname, "../client");

/** @param {string} place */
const json = async (place) =>
  JSON.parse(await readFile(join(import.meta.dirname, "..", place), "utf8"));

/** @type {Record<string, { width?: number, height?: number, icons: Record<string, { body: string, width?: number, height?: number }> }>} */
const sets = {};
for (const name of ["game-icons", "ph", "fa6-brands"])
  sets[name] = await json(`node_modules/@iconify-json/${name}/icons.json`);

/** @param {string} name "set:symbol", or a symbol of game-icons */
function symbol(name) {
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
function sign(name, place) {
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
const thing = (name, colour) => `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 128">
    <clipPath id="shade"><path d="M0 0h75L52 128H0z"/></clipPath>
    ${placed(name, { at: 0, size: 128, colour })}
    <g clip-path="url(#shade)" opacity=".32">${placed(name, { at: 0, size: 128, colour: "#1b1030" })}</g>
  </svg>`;

/**
 * @param {string} name
 * @param {string} colour
 */
const insignia = (name, colour) => `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 128">
    ${placed(name, { at: 4, size: 120, colour })}
  </svg>`;

/**
 * On its ribbon, lit from the right.
 * @param {string} name
 * @param {string} colour
 */
const medal = (name, colour) => `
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
const pennant = (name, colour) => `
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
const cup = (name, colour) => `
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

const nothing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1"/>`;

const skins = ["ffdbb4", "edb98a", "d08b5b", "ae5d29", "8f5d40"];
const posters = ["d9694a", "4fa3a5", "e0a13c", "7a8fd0", "6aa56f", "b58ac4"];

/** @param {object} options */
const portrait = (options) =>
  createAvatar(openPeeps, {
    maskProbability: 0,
    skinColor: skins,
    scale: 92,
    ...options,
  }).toString();

/**
 * @param {string} head
 * @param {number} index
 */
const player = (head, index) =>
  portrait({
    seed: head,
    head: [head],
    face: ["calm", "cheeky", "cute", "driven", "serious", "smile"],
    facialHairProbability: head.startsWith("short") || head.startsWith("shaved") ? 50 : 0,
    backgroundColor: [posters[index % posters.length]],
  });

/**
 * @param {(typeof questGivers)[string]} looks
 * @param {number} index
 */
const questGiver = ({ head, face, facialHair, accessories, colour }, index) =>
  portrait({
    seed: head,
    head: [head],
    face: [face],
    clothingColor: [colour],
    facialHair: [facialHair],
    facialHairProbability: facialHair ? 100 : 0,
    accessories: [accessories],
    accessoriesProbability: accessories ? 100 : 0,
    backgroundColor: [posters[index % posters.length]],
  });

/** Faces side by side, with a seam of paper round each. */
const newcomersStrip = () => {
  const faces = newcomers.map((id, index) => {
    const face = player(players[id - 1] ?? "", id - 1).replace(
      "<svg ",
      '<svg width="60" height="60" ',
    );
    const frame = '<rect x="2" y="2" width="56" height="56" rx="16"';
    return `
      <g transform="translate(${index * 68.5})">
        <clipPath id="face${index}">${frame}/></clipPath>
        <g clip-path="url(#face${index})">${face.replaceAll("viewboxMask", `mask${index}`)}</g>
        ${frame} fill="none" stroke="${paper}" stroke-width="4"/>
      </g>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 334 60">${faces.join("")}</svg>`;
};

/**
 * @param {string} place below client/, without its ending
 * @param {string} svg
 * @param {number} width in pixels of the screen, of which phones put two on each of a page
 */
async function draw(place, svg, width) {
  const file = join(client, `${place}.png`);
  await mkdir(dirname(file), { recursive: true });
  await sharp(Buffer.from(svg), { density: 288 })
    .resize(width)
    .png({ palette: true, effort: 10 })
    .toFile(file);
}

/** A note, a coin, a combat token, and a day's pay: notes held like cards. */
async function drawMoney() {
  const [note, coin, token] = await Promise.all(
    ["zdollar", "zgold", "badge"].map((name) =>
      readFile(join(client, `styles/${name}.svg`), "utf8"),
    ),
  );
  const held = [-16, 16, 0].map(
    (turn) => `<g transform="rotate(${turn} 128 260) translate(48 36)">
      ${note?.replace("<svg ", '<svg width="160" height="160" ')}</g>`,
  );
  const pay = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 256 256">${held.join("")}</svg>`;
  await draw("images/icons/action/money", note ?? "", 128);
  await draw("images/icons/action/zgold", coin ?? "", 128);
  await draw("images/icons/action/token", token ?? "", 128);
  await draw("images/icons/action/pay", pay, 256);
}

/** The signs inside texts and buttons take the colour of the text: they are masks. */
async function drawIcons() {
  /** @type {Record<string, string>} */
  const icons = await json("client/styles/icons.json");
  const rules = Object.entries(icons).map(([name, from]) => {
    const { body, width, height } = symbol(from.includes(":") ? from : `ph:${from}`);
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${body}</svg>`;
    const address = encodeURIComponent(svg).replaceAll("%20", " ").replaceAll("%3D", "=");
    return `.o-icon--${name} {\n  --icon: url("data:image/svg+xml,${address}");\n}\n`;
  });
  const source = "/* Drawn by tools/pictures.mjs from icons.json. */\n";
  await writeFile(join(client, "styles/icons.css"), source + rules.join(""));
}

await drawIcons();
await draw(
  "images/login/sing-in-logo",
  await readFile(join(import.meta.dirname, "logo.svg"), "utf8"),
  516,
);
for (const name of ["transparent", "1px-transparent"])
  await draw(`images/library/icons/${name}`, nothing, 1);
await draw("images/login/newcomers", newcomersStrip(), 668);
for (const [place, [name, ground, width = 128]] of Object.entries(signs))
  await draw(place, sign(name, ground), width);
for (const [item, [name, colour]] of Object.entries(things))
  await draw(`../game/images/items/${item}`, thing(name, colour), 128);
for (const [name, [picture, colour]] of Object.entries(technologies))
  await draw(`../game/images/evolutions/${name}`, thing(picture, colour), 128);
for (const [name, [sign, colour]] of Object.entries(medals))
  await draw(`../game/images/medals/${name}`, medal(sign, colour), 240);
for (const [name, [sign, colour]] of Object.entries(titles))
  await draw(`../game/images/titles/${name}`, pennant(sign, colour), 114);
for (const [name, [sign, colour]] of Object.entries(cups))
  await draw(`../game/images/cups/${name}`, cup(sign, colour), 216);
for (const [name, [picture, place]] of Object.entries(logos))
  await draw(`../game/images/corporations/${name}`, sign(picture, place), 176);
for (const [city, [picture, place]] of Object.entries(emblems))
  await draw(`../game/images/cities/${city}`, sign(picture, place), 176);
for (const [name, [picture, place]] of Object.entries(partyLogos))
  await draw(`../game/images/parties/${name}`, sign(picture, place), 176);
await draw("images/icons/action/drink", thing("soda-can", "#1d8f9a"), 128);
for (const [name, [symbol, colour]] of Object.entries(gangs))
  await draw(`../game/images/bands/${name}`, sign(symbol, colour), 184);
await draw("images/port/catch", thing("salmon", "#2f6f9f"), 256);
await drawMoney();
for (const [index, [name, colour]] of ranks.entries())
  await draw(`images/ranks/${index + 1}`, insignia(name, colour), 64);
for (const [index, head] of players.entries()) {
  await draw(`images/avatars/${index + 1}`, player(head, index), 360);
  await draw(`images/avatars/${index + 1}_avatar`, player(head, index), 120);
}
for (const [index, [name, looks]] of Object.entries(questGivers).entries()) {
  await draw(`images/quests/${name}`, questGiver(looks, index), 240);
  await draw(`images/quests/menu/${name}`, questGiver(looks, index), 120);
}
