// @ts-check
// Draws the pictures that the client ships from free sets. To add one, add its line to
// picture-list.mjs or, for a sign inside texts and buttons, to client/styles/icons.json; then run
//   node tools/pictures.mjs
import { mkdir, readFile, writeFile } from "node:fs/promises";
import { dirname, join } from "node:path";
import sharp from "sharp";
import {
  cups,
  emblems,
  gangs,
  goods,
  logos,
  medals,
  partyLogos,
  players,
  questGivers,
  ranks,
  signs,
  technologies,
  things,
  titles,
} from "./picture-list.mjs";
import { newcomersStrip, player, questGiver } from "./pictures/faces.mjs";
import {
  cup,
  insignia,
  medal,
  pennant,
  sign,
  symbol,
  thing,
  thingOnSand,
} from "./pictures/shapes.mjs";
import { standingSecretary } from "./pictures/standing-secretary.mjs";

const client = join(import.meta.dirname, "../client");

/**
 * @param {string} place below client/, without its ending
 * @param {string} svg
 * @param {number} width in pixels of the screen, of which phones put two on each of a page
 * @param {import("sharp").PngOptions} [thrift] for what every visitor waits for
 */
async function draw(place, svg, width, thrift) {
  const file = join(client, `${place}.png`);
  await mkdir(dirname(file), { recursive: true });
  await sharp(Buffer.from(svg), { density: 288 })
    .resize(width)
    .png({ palette: true, effort: 10, ...thrift })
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
  const icons = JSON.parse(await readFile(join(client, "styles/icons.json"), "utf8"));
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
  // It is in one ink.
  { colours: 16 },
);
await draw("images/login/newcomers", newcomersStrip(), 668, { quality: 60 });
for (const [place, [name, ground, width = 128]] of Object.entries(signs))
  await draw(place, sign(name, ground), width);
for (const [category, [name, colour]] of Object.entries(goods))
  await draw(`images/market/${category}`, thingOnSand(name, colour), 128);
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
await draw("images/quests/secretary-standing", standingSecretary, 172);
