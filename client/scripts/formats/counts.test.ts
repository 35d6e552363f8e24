/*
 * Checks that a count gets the right plural form, first for given languages and then for the
 * dictionaries themselves. The first tests replace the language, and where needed the translation,
 * by spies. The last one compares the forms in each dictionary with those that Intl.PluralRules
 * asks for.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { type Dictionary, languageOf } from "../models/translation";
import { translations } from "../texts";
import { counted, declOfNum, inWords } from "./counts";

// The returned function is what Vitest runs after each test; it takes the spies away again.
beforeEach(() => () => vi.restoreAllMocks());

const speak = (language: string) =>
  vi.spyOn(translations, "language", "get").mockReturnValue(language);

// The last digit alone does not decide: in Russian 21 goes with 1, but 11 goes with 5. Languages
// with two forms here take the first and the last of the three.
it.each([
  ["ru", "one", [1, 21, 101, 1021]],
  ["ru", "few", [2, 3, 4, 22, 104]],
  ["ru", "many", [0, 5, 11, 12, 14, 19, 20, 25, 111, 114]],
  ["uk", "one", [1, 21]],
  ["pl", "one", [1]],
  ["pl", "few", [2, 22]],
  ["pl", "many", [0, 5, 12, 21]],
  ["ro", "few", [0, 2, 19]],
  ["ro", "many", [20, 21]],
  ["en", "one", [1]],
  ["en", "many", [0, 2, 21]],
  ["de", "many", [0, 2, 21]],
  ["fr", "one", [0, 1]],
  ["fr", "many", [2, 21]],
])("takes in %s the form for %s", (language, form, counts) => {
  speak(language);
  for (const count of counts) expect(declOfNum(count, ["one", "few", "many"])).toBe(form);
});

// Polish brings a fourth form that these whole numbers leave unused; 5 takes the third.
it.each([
  ["en", "{count} lot | {count} lots", "1 lot, 2 lots, 5 lots"],
  ["tr", "{count} teklif", "1 teklif, 2 teklif, 5 teklif"],
  ["ru", "{count} лот | {count} лота | {count} лотов", "1 лот, 2 лота, 5 лотов"],
  ["pl", "{count} los | {count} losy | {count} losów | {count} losu", "1 los, 2 losy, 5 losów"],
])("fits a text in %s to its count", (language, text, said) => {
  speak(language);
  vi.spyOn(translations, "tr").mockReturnValue(text);
  expect([1, 2, 5].map((count) => counted(count, "{count} lots")).join(", ")).toBe(said);
});

it("tells lengths of time in the player's language", () => {
  speak("uk");
  expect([inWords(2, "day"), inWords(21, "hour")]).toEqual(["2 дні", "21 година"]);
});

const dictionaries = import.meta.glob<Dictionary>("../translations/*.json", {
  import: "default",
  eager: true,
});

it.each(Object.entries(dictionaries))("%s has each form that a count may take", (file, texts) => {
  const rules = new Intl.PluralRules(languageOf(file.replace(/.*\/|\.json$/g, "")));
  // Whole numbers from 0 to 199 show which forms are needed. Polish yields three, so its form for
  // fractions is not demanded.
  const forms = new Set(Array.from({ length: 200 }, (_, count) => rules.select(count)));
  const counts = texts.translations.filter(({ variable }) => variable.startsWith("{count} "));
  // Two forms where three are needed is a mistake; more than needed is none.
  const short = counts.filter(({ translation }) => {
    const said = translation.split(" | ").length;
    // One for all, as in Turkish, is no mistake.
    return said > 1 && said < forms.size;
  });
  expect(short).toEqual([]);
});
