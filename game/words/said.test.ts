/*
 * Checks how the game's messages become words, and that the words exist. The first tests translate
 * single messages and compare the result; the later ones run through the world's lists and the
 * game's own source code, looking for keys that the English dictionary lacks.
 */
import { expect, it } from "vitest";
import { features } from "../world/features";
import { categories } from "../world/item-types";
import { materialCategories } from "../world/materials";
import { companyTypes, professions } from "../world/trades";
import { dictionary } from "./dictionary";
import { labelled, named, type Said, said, translated, withFacts } from "./said";

it.each<[Said, string]>([
  ["It fits none of the doors", "It fits none of the doors"],
  [
    said("PERSONAL_YOU_AND_{{user}}_NOW_FRIENDS", { user: "Rosa" }),
    "You and user Rosa became friends",
  ],
  [said("Available from level {level}", { level: 8 }), "It will be available from level 8"],
  [said("FIGHT_LOG_HIT_2", "Rosa", "Rat", 5), "Rosa hit Rat for 5 hit-points"],
  [
    said("FIGHT_LOG_HIT_2", said("Partisan {number}", { number: 3 }), "Rat", 5),
    "Partisan 3 hit Rat for 5 hit-points",
  ],
  [said("FIGHT_LOG_MEDICATION_1", "Rosa", 20), "Rosa used a first-aid kit and got +20% of health"],
  [said("FIGHT_LOG_ATTACK_WITH_WEAPON", { enemy: "Rat", clone: "Rosa" }), "Rosa attacked Rat"],
  [labelled(said("WINNER"), ["Rosa"]), "Winner: Rosa"],
  [
    withFacts(said("COMPANIES_NO_MATERIALS"), "Flour", said("FIGHTS_TYPE_WITHOUT_WEAPON")),
    "The company has no raw materials (Flour, without weapons)",
  ],
])("says %j as %j", (what, words) => {
  expect(translated(what)).toBe(words);
  // Nobody has translated the game into this language.
  expect(translated(what, "xyz")).toBe(words);
});

it("addresses players in one of the forms that a language has", () => {
  expect(translated(said("QUESTS_DEAR"), "rus")).toBe("Уважаемый");
});

// `labelled` makes a row that `translated` walks in French as well. The space before each colon is
// a no-break one, but the one between colon and 5 is the plain space that `labelled` puts there.
it("says what stands in a gap in the same language as the text around it, and keeps signs on its line", () => {
  const purchase = labelled(said("Shares"), 5);
  const news = said("CITY_{{city}}_BILL_REJECTED_{{bill}}", { city: "Lindholm", bill: purchase });
  expect(translated(news, "fr")).toBe(
    "Lindholm\u00a0: le projet de loi «\u00a0Actions\u00a0: 5\u00a0» est rejeté",
  );
});

// The first key is in no dictionary; the second text has three gaps and gets two values. Both
// errors name the key, which `toThrow` looks for in the message.
it.each([said("NO_SUCH_TEXT"), said("FIGHT_LOG_HIT_2", "Rosa", "Rat")])("can't say %j", (what) => {
  expect(() => translated(what)).toThrow(what.key);
});

it.each(features)("has words for $action, which opens with a level", ({ title, description }) => {
  expect(() => translated([title, description])).not.toThrow();
});

it.each(Object.values({ ...categories, ...materialCategories }))(
  "has a word for $name",
  ({ name }) => {
    expect(() => named(name, "eng")).not.toThrow();
  },
);

it.each([...professions, ...companyTypes])("has a word for %s", (name) => {
  expect(() => named(name, "eng")).not.toThrow();
});

it("finds all that the game says in the dictionaries", () => {
  // Tests are left out because they use missing keys on purpose.
  const sources = import.meta.glob<string>(["../**/*.ts", "!../**/*.test.ts"], {
    query: "?raw",
    import: "default",
    eager: true,
  });
  // Stops at the first comma or bracket outside quotes and simple parentheses: `said(isNew ? "A" :
  // "B", x)` yields both A and B, but nothing of x.
  const firstArgument = /\b(?:said|named)\((?:"[^"]*"|\([^()]*\)|[^"(),])+/g;
  const calls = Object.values(sources).flatMap((code) => code.match(firstArgument) ?? []);
  const keys = calls.flatMap((call) => [...call.matchAll(/"([^"]+)"/g)]);
  const english = dictionary("eng");
  // Should the pattern or the paths stop matching, the list below would be empty and prove
  // nothing.
  expect(keys.length).toBeGreaterThan(100);
  expect(keys.map(([, key = ""]) => key).filter((key) => !english.has(key))).toEqual([]);
});
