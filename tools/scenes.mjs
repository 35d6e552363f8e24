// @ts-check
// Draws the scenes: one for each place of the city, in few flat inks, like posters of one series. Writes
// the style sheet with these inks, too.
//   node tools/scenes.mjs
import { mkdir, rm, writeFile } from "node:fs/promises";
import { join } from "node:path";
import { optimize } from "svgo";
import { inks } from "./scenes/inks.mjs";
import { small } from "./scenes/small.mjs";
import { standIns } from "./scenes/stand-ins.mjs";
import { trades, yard } from "./scenes/yard.mjs";

const styles = join(import.meta.dirname, "../client/styles");

/**
 * @param {string} file
 * @param {string} drawing
 * @param {[width: number, height: number, top?: number]} size
 */
async function print(file, drawing, [width, height, top = 0] = [390, 150]) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 ${top} ${width} ${height}" preserveAspectRatio="xMidYMax">${drawing}</svg>`;
  const { data } = optimize(svg, { multipass: true, floatPrecision: 1 });
  await writeFile(join(styles, file), `${data}\n`);
}

for (const folder of ["scenes", "drawings", "stand-ins"]) {
  await rm(join(styles, folder), { recursive: true, force: true });
  await mkdir(join(styles, folder));
}
for (const [name, [width, height, drawing, top]] of Object.entries(small))
  await print(`drawings/${name}.svg`, drawing, [width, height, top]);
for (const [name, drawing] of Object.entries(standIns))
  await print(`stand-ins/${name}.svg`, drawing, [180, 112]);
for (const trade of /** @type {(keyof typeof trades)[]} */ (Object.keys(trades)))
  await print(`scenes/work-${trade}.svg`, yard(trade));
for (const [place, colours] of Object.entries(inks)) {
  if (place === "work") continue;
  const { default: draw } = await import(`./scenes/places/${place}.mjs`);
  await print(`scenes/${place}.svg`, draw(colours));
}

const placeRules = Object.entries(inks).map(
  ([place, { sky, sun, near, dark, pop }]) => `
[data-place="${place}"] {
  --sky: ${sky};
  --sun: ${sun};
  --wall-of-place: ${near};
  --ground: ${dark};
  --pop: ${pop};
  --scene: url("./scenes/${place === "work" ? "work-bakery" : place}.svg");
}
`,
);
const tradeRules = Object.keys(trades).map(
  (trade) => `
[data-trade="${trade}"] {
  --scene: url("./scenes/work-${trade}.svg");
}
`,
);
await writeFile(
  join(styles, "places.css"),
  `/* Written by tools/scenes.mjs. */\n${[...placeRules, ...tradeRules].join("").trimStart()}`,
);
