import { expect, it } from "vitest";
import type { Dictionary } from "./models/translation";

const dictionaries = import.meta.glob<string>("./translations/*.json", {
  query: "?raw",
  import: "default",
  eager: true,
});
const code = import.meta.glob<string>(["./**/*.ts", "!./**/*.test.ts"], {
  query: "?raw",
  import: "default",
  eager: true,
});

const textsOf = (file: string): Dictionary => JSON.parse(dictionaries[file] ?? "");

it.each(Object.keys(dictionaries))("%s has one text a line, each with a key of its own", (file) => {
  const { translationsLastUpdate, translations } = textsOf(file);
  const locale = file.replace(/.*\/|\.json$/g, "");
  const records = translations.map(({ id, variable, translation }) =>
    JSON.stringify({ id, locale, variable, translation }).replaceAll("/", "\\/"),
  );
  expect(dictionaries[file]?.split("\n")).toEqual([
    `{"translationsLastUpdate":${translationsLastUpdate},"translations":[`,
    ...records.join(",\n").split("\n"),
    "]}",
    "",
  ]);
  expect(new Set(translations.map(({ variable }) => variable)).size).toBe(translations.length);
  expect(new Set(translations.map(({ id }) => id)).size).toBe(translations.length);
  // The game server numbers its own texts from 1 and replaces texts by their number.
  expect(Math.min(...translations.map(({ id }) => id))).toBeGreaterThan(10_000);
});

it("has an English text for every code that screens look up", () => {
  const keys = new Set(
    textsOf("./translations/eng.json").translations.map((text) => text.variable),
  );
  const codes = Object.values(code).flatMap((source) =>
    [...source.matchAll(/\btr\(\s*"([A-Z0-9]+_[A-Z0-9_]+)"/g)].map(([, key = ""]) => key),
  );
  expect(codes.filter((key) => !keys.has(key))).toEqual([]);
});
