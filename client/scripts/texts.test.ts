/*
 * Checks the packaged dictionaries against their required layout and against English. They are
 * loaded as raw text, because the first test compares their very lines, and `textsOf` parses them
 * where only the content matters. `english` maps keys to texts and is the yardstick for the ids,
 * keys and placeholders of the other languages. The texts of the local game join in the last test
 * alone.
 */
import { expect, it } from "vitest";
import type { Dictionary, Translation } from "./models/translation";
import { packagedAt } from "./texts";

const dictionaries = import.meta.glob<string>("./translations/*.json", {
  query: "?raw",
  import: "default",
  eager: true,
});

/** What the local game knows of more languages. */
const ofGame = import.meta.glob<readonly Translation[]>("../../game/texts/*.json", {
  import: "default",
  eager: true,
});

const textsOf = (file: string): Dictionary => JSON.parse(dictionaries[file] ?? "");

const english = new Map(
  textsOf("./translations/eng.json").translations.map((text) => [text.variable, text]),
);

it.each(Object.keys(dictionaries))("%s has one text a line, each with a key of its own", (file) => {
  const { translations } = textsOf(file);
  const locale = file.replace(/.*\/|\.json$/g, "");
  // `JSON.stringify` keeps the order of the keys written here and leaves slashes bare, while the
  // files escape them: "a/b" has to stand there as "a\/b".
  const records = translations.map(({ id, variable, translation }) =>
    JSON.stringify({ id, locale, variable, translation }).replaceAll("/", "\\/"),
  );
  // Joining and splitting again puts a comma after each record but the last. The empty string at
  // the end asks for a line break after the closing bracket.
  expect(dictionaries[file]?.split("\n")).toEqual([
    `{"translationsLastUpdate":${packagedAt},"translations":[`,
    ...records.join(",\n").split("\n"),
    "]}",
    "",
  ]);
  expect(new Set(translations.map(({ variable }) => variable)).size).toBe(translations.length);
  expect(new Set(translations.map(({ id }) => id)).size).toBe(translations.length);
  // The game server numbers its own texts from 1 and replaces texts by their number.
  expect(Math.min(...translations.map(({ id }) => id))).toBeGreaterThan(10_000);
});

it.each(Object.keys(dictionaries))("%s has a text for every key that English has", (file) => {
  const keys = new Set(textsOf(file).translations.map(({ variable }) => variable));
  expect([...english.keys()].filter((key) => !keys.has(key))).toEqual([]);
});

/** {name}, {{name}}, :name:, %name%, %s and %%; forms for several counts repeat them. */
const placeholdersOf = (text = "") =>
  [...new Set(text.match(/\{\{?\w+\}?\}|:\w+:|%\w+%|%[sd%]/g))].toSorted();

it.each([
  ...Object.keys(dictionaries).map((file) => [file, textsOf(file).translations] as const),
  ...Object.entries(ofGame),
])("%s numbers its texts as English does, with the same placeholders", (_, translations) => {
  const outline = (id: number | undefined, variable: string, text: string | undefined) =>
    [id, variable, ...placeholdersOf(text)].join(" ");
  expect(translations.map((one) => outline(one.id, one.variable, one.translation))).toEqual(
    translations.map(({ variable }) => {
      // A key that English lacks gives an outline without an id, so a surplus text fails here,
      // where the test before looks only for missing ones.
      const same = english.get(variable);
      return outline(same?.id, variable, same?.translation);
    }),
  );
});
