// @ts-check
// Cuts the letters that the client ships from the type face's package: the thin weights, which nothing here
// uses, are nearly half of it. After an update of the package run
//   node tools/letters.mjs && npm run format
import { mkdir, readFile, writeFile } from "node:fs/promises";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import subsetFont from "subset-font";

const styles = join(import.meta.dirname, "../client/styles");
const source = fileURLToPath(
  import.meta.resolve("@fontsource-variable/sofia-sans-semi-condensed/wght.css"),
);
const weights = { min: 400, max: 900 };

/** @param {string} ranges "U+0000-00FF,U+0131" */
const charactersOf = (ranges) =>
  ranges.split(",").flatMap((range) => {
    const [first = 0, last = first] = range
      .replace("U+", "")
      .split("-")
      .map((code) => Number.parseInt(code, 16));
    return Array.from({ length: last - first + 1 }, (_, place) =>
      String.fromCodePoint(first + place),
    );
  });

/**
 * Where the record with this tag lies, in one of the face's lists.
 * @param {Buffer} face
 * @param {string} tag
 * @param {{ first: number, count: number, size?: number }} list
 */
function recordOf(face, tag, { first, count, size = 6 }) {
  const records = Array.from({ length: count }, (_, place) => first + place * size);
  const found = records.find((record) => face.toString("latin1", record, record + 4) === tag);
  if (found === undefined) throw new Error(`The face has no ${tag}`);
  return found;
}

/**
 * Unless a page is in Russian, the face gives Cyrillic letters their Bulgarian shapes. Players write in
 * Cyrillic on pages of any language, so the Russian shapes, which Ukrainian shares, become the default.
 * @param {Buffer} face
 */
function preferRussianShapes(face) {
  const tables = { first: 12, count: face.readUInt16BE(4), size: 16 };
  const shapes = face.readUInt32BE(recordOf(face, "GSUB", tables) + 8);
  const scripts = shapes + face.readUInt16BE(shapes + 4);
  const scriptList = { first: scripts + 2, count: face.readUInt16BE(scripts) };
  const cyrillic = scripts + face.readUInt16BE(recordOf(face, "cyrl", scriptList) + 4);
  const languages = { first: cyrillic + 4, count: face.readUInt16BE(cyrillic + 2) };
  const russian = face.readUInt16BE(recordOf(face, "RUS ", languages) + 4);
  face.writeUInt16BE(russian, cyrillic);
}

const rules = await readFile(source, "utf8");
await mkdir(join(styles, "letters"), { recursive: true });
for (const [, file = "", ranges = ""] of rules.matchAll(
  /url\((.*?)\)[^}]*unicode-range: (.*?);/g,
)) {
  const characters = charactersOf(ranges).join("");
  const face = await subsetFont(await readFile(join(dirname(source), file)), characters, {
    targetFormat: "truetype",
    variationAxes: { wght: weights },
  });
  if (file.includes("cyrillic")) preferRussianShapes(face);
  const letters = await subsetFont(face, characters, { targetFormat: "woff2" });
  await writeFile(join(styles, file.replace("./files", "letters")), letters);
}
await writeFile(
  join(styles, "letters.css"),
  `/* Cut by tools/letters.mjs. */\n${rules
    .replaceAll("./files/", "./letters/")
    .replaceAll("font-weight: 1 1000", `font-weight: ${weights.min} ${weights.max}`)}`,
);
