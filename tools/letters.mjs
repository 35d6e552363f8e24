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

const rules = await readFile(source, "utf8");
await mkdir(join(styles, "letters"), { recursive: true });
for (const [, file = "", ranges = ""] of rules.matchAll(
  /url\((.*?)\)[^}]*unicode-range: (.*?);/g,
)) {
  const face = await readFile(join(dirname(source), file));
  const letters = await subsetFont(face, charactersOf(ranges).join(""), {
    targetFormat: "woff2",
    variationAxes: { wght: weights },
  });
  await writeFile(join(styles, file.replace("./files", "letters")), letters);
}
await writeFile(
  join(styles, "letters.css"),
  `/* Cut by tools/letters.mjs. */\n${rules
    .replaceAll("./files/", "./letters/")
    .replaceAll("font-weight: 1 1000", `font-weight: ${weights.min} ${weights.max}`)}`,
);
