/*
 * Checks the dictionaries in all folders for their layout, their numbers, their placeholders and
 * their language. The folders are listed once, as the module loads, and `it.each` then makes tests
 * for each file or language, which read from disk as they run. A file's name gives its locale, and
 * the `eng.json` beside it is the measure for its ids, keys, placeholders and untranslated texts.
 */
import { readdirSync, readFileSync } from "node:fs";
import { basename, join } from "node:path";
import { expect, it } from "vitest";
import type { Dictionary, Translation } from "../client/scripts/models/translation.ts";
import { packagedAt } from "../client/scripts/texts.ts";
import agreedTexts from "./agreed-texts.json";
import { completeDictionaries, fileOf, folders } from "./server-dictionaries.ts";

const root = join(import.meta.dirname, "..");

/**
 * Nothing is filtered out here, so a folder may hold dictionaries only: the tests parse whatever
 * lies in it. The order of `folders` carries over to the merged files below.
 */
const files = folders.flatMap((folder) =>
  readdirSync(join(root, folder)).map((name) => join(folder, name)),
);

const read = (file: string) => readFileSync(join(root, file), "utf8");
const textsOf = (file: string): readonly Translation[] => {
  const { translations }: Dictionary = JSON.parse(read(file));
  return translations;
};
const localeOf = (file: string) => basename(file, ".json");

it.each(files)("%s has one text a line, as the game server writes them", (file) => {
  const locale = localeOf(file);
  // Built anew from four fields, with the locale of the file's name: an entry with another locale
  // or a further field differs from what is written here.
  const translations = textsOf(file).map(({ id, variable, translation }) => ({
    id,
    locale,
    variable,
    translation,
  }));
  const written = fileOf({ translationsLastUpdate: packagedAt, translations });
  expect(read(file).split("\n")).toEqual(written.split("\n"));
});

it("hands the game server all texts of a language in one file, as they stand", async () => {
  // Keeps the lines of the texts alone. The comma goes because the last text of a source has none,
  // but gets one when another source follows it.
  const linesOf = (file: string) =>
    file
      .split("\n")
      .slice(1, -2)
      .map((line) => line.replace(/,$/, ""));
  const complete = await completeDictionaries();
  expect([...complete.keys()].toSorted()).toEqual(
    [...new Set(files.map((f) => basename(f)))].toSorted(),
  );
  for (const [name, written] of complete) {
    // The same name can lie in several folders; their texts must follow each other in the order of
    // `folders`.
    const sources = files.filter((file) => basename(file) === name);
    expect(linesOf(written)).toEqual(sources.flatMap((file) => linesOf(read(file))));
    expect(JSON.parse(written)).toMatchObject({ translationsLastUpdate: packagedAt });
  }
});

it("gives each key one number, and none that the game server has given", () => {
  const english = files.filter((file) => localeOf(file) === "eng").flatMap(textsOf);
  expect(new Set(english.map(({ variable }) => variable)).size).toBe(english.length);
  expect(new Set(english.map(({ id }) => id)).size).toBe(english.length);
  // The game server numbers its own texts from 1 and replaces texts by their number.
  expect(Math.min(...english.map(({ id }) => id))).toBeGreaterThan(10_000);
});

/** {name}, {{name}}, :name:, %name%, [..] and <%= name %>; forms for several counts repeat them. */
const names = /\{\{?\s*\w+\s*\}?\}|:\w+:|%\w{2,}%|<%=.+?%>|\[\.\.\]/g;

/** These are filled one after the other: `%s hits %s`. The sign for a percentage stands anywhere. */
const marks = /%[sd%]/g;
const percent = "%%";

/**
 * Makes texts comparable whose words stand in another order. Named placeholders are sorted and
 * count once, `%s` and `%d` keep their order and number, and `%%` goes last: "%d%% for {{ name }}"
 * gives "{{name}} %d %%".
 */
function placeholdersOf(text: string): string {
  const named = text.match(names)?.map((name) => name.replaceAll(/\s/g, "")) ?? [];
  const inOrder = text.match(marks) ?? [];
  const filled = inOrder.filter((mark) => mark !== percent);
  const percents = inOrder.filter((mark) => mark === percent);
  return [...new Set(named.toSorted()), ...filled, ...percents].join(" ");
}

/** Lines of a fight's log have many wordings, and each may leave out the last of its values. */
const fightLogLine = /^FIGHT_LOG_[A-Z]+\d?_\d+$/;

it.each(files)(
  "%s has the keys, numbers and placeholders of English, but may lack the newest",
  (file) => {
    const english = textsOf(file.replace(/\w+\.json$/, "eng.json"));
    const full = new Map(english.map(({ id, translation }) => [id, placeholdersOf(translation)]));
    const outline = ({ id, variable, translation }: Translation) => {
      const own = placeholdersOf(translation);
      // A log line whose placeholders are the beginning of the English ones passes as if it had
      // them all: "%s" does for "%s %d", but "%d" does not.
      const isShortened = fightLogLine.test(variable) && full.get(id)?.startsWith(own);
      return `${id} ${variable}: ${isShortened ? full.get(id) : own}`;
    };
    const own = textsOf(file).map(outline);
    // Only the end may be missing. Three texts are compared with the first three of English, so a
    // gap or another order before the end fails.
    expect(own).toEqual(english.map(outline).slice(0, own.length));
  },
);

/** The letters of each language beyond those that names from anywhere are written in. */
const alphabets: Readonly<Record<string, string>> = {
  deu: "äöüß",
  eng: "",
  fr: "àâæçéèêëîïôœùûüÿ",
  pol: "ąćęłńóśźż",
  ro: "ăâîșț",
  rus: "абвгдеёжзийклмнопрстуфхцчшщъыьэюя",
  tur: "çğıiöşüâîû",
  ua: "абвгґдеєжзиіїйклмнопрстуфхцчшщьюя",
};

it.each(files)("%s is written in its own language", (file) => {
  const locale = localeOf(file);
  const own = alphabets[locale] ?? "";
  const english = new Map(
    textsOf(file.replace(/\w+\.json$/, "eng.json")).map((text) => [text.id, text.translation]),
  );
  // Gathers the faults of the whole file, so that one failure lists them all. Placeholders and
  // tags become spaces first, as their Latin letters and underscores are no part of the language.
  const wrong = textsOf(file).flatMap(({ id, translation }) => {
    const said = translation
      .replaceAll(names, " ")
      .replaceAll(marks, " ")
      .replaceAll(/<.*?>/g, " ");
    // With English rules the Turkish "İ" becomes "i" and a combining dot, which is no letter, and
    // "I" becomes a plain "i".
    const letters = said.toLocaleLowerCase("en").match(/\p{L}/gu) ?? [];
    const words = said.match(/\p{L}{2,}/gu) ?? [];
    const faults = {
      "has foreign letters": letters.some((one) => !/[a-z]/.test(one) && !own.includes(one)),
      "mixes alphabets in a word": words.some(
        (one) => /[a-z]/i.test(one) && /[а-яіїєґ]/i.test(one),
      ),
      "shows a code": /\w_|_\w/.test(said),
      "is still English":
        locale !== "eng" && words.length > 1 && said.trim() === english.get(id)?.trim(),
    };
    return Object.entries(faults).flatMap(([fault, isSo]) =>
      isSo ? [`${id} ${fault}: ${translation.slice(0, 80)}`] : [],
    );
  });
  expect(wrong).toEqual([]);
});

// A key that no folder has in this language yields undefined and fails. Texts are trimmed before
// the comparison, the agreed ones are not.
it.each(Object.entries(agreedTexts))("keeps the agreed texts of %s", (locale, agreed) => {
  const texts = new Map(
    files
      .filter((file) => localeOf(file) === locale)
      .flatMap(textsOf)
      .map(({ variable, translation }) => [variable, translation.trim()]),
  );
  const keys = Object.keys(agreed);
  expect(Object.fromEntries(keys.map((key) => [key, texts.get(key)]))).toEqual(agreed);
});
