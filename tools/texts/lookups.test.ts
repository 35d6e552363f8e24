/*
 * Holds the keys found in the client's code, and those listed by hand for the server, against the
 * English dictionary.
 */
import { afterAll, expect, it } from "vitest";
import { close } from "./code.ts";
import { english } from "./english.ts";
import { readLookups } from "./lookups.ts";
import { sentKeys } from "./sent-keys.ts";

afterAll(close);

const { keys, unnamed } = readLookups();
const hasText = new Set(english.map(({ variable }) => variable));

it("finds an entry in the English dictionary for every key that the client looks up", () => {
  const missing = [...keys].flatMap(([key, uses]) =>
    hasText.has(key) ? [] : uses.map(({ file, line }) => `${key} (${file}:${line})`),
  );
  expect([...new Set(missing)]).toEqual([]);
});

it("knows what the game server sends to lookups whose keys no code names", () => {
  // Compares order as well: the entries of sentKeys must stay sorted, and a lookup written twice
  // in one file would appear twice here.
  expect(unnamed.toSorted()).toEqual(Object.keys(sentKeys));
  const sent = Object.values(sentKeys).flat();
  expect(sent.filter((key) => !hasText.has(key))).toEqual([]);
});
