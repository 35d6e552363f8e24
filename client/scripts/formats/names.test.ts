/*
 * Checks that cleaning drops signs and foreign letters but keeps dots and inner spaces, even
 * doubled ones.
 */
import { expect, it } from "vitest";
import { filterUsername } from "./names";

it.each([
  ["  Jan_Kowalski-2  ", "JanKowalski2"],
  ["Żółć Ёлка", "Żółć Ёлка"],
  ["O'Neil (ї) v1.5", "ONeil  v1.5"],
])("cleans the typed name %j", (typed, name) => {
  expect(filterUsername(typed)).toBe(name);
});
