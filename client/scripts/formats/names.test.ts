import { expect, it } from "vitest";
import { filterUsername, matchName } from "./names";

it.each([
  ["Dmitry", "dmi", 0, true],
  ["Dmitry", "dmx", 0, false],
  ["Aleks", "alex", 1, true],
  ["Żółw", "żół", 0, true],
  ["Bob", "Bobb", 1, true],
  ["Bob", "bx", 1, false],
  ["Bob", "", 1, false],
])("compares the name %s with the typed %j", (name, typed, maxDiff, matches) => {
  expect(matchName(name, typed, maxDiff)).toBe(matches);
});

it.each([
  ["  Jan_Kowalski-2  ", "JanKowalski2"],
  ["Żółć Ёлка", "Żółć Ёлка"],
  ["O'Neil (ї) v1.5", "ONeil  v1.5"],
])("cleans the typed name %j", (typed, name) => {
  expect(filterUsername(typed)).toBe(name);
});
