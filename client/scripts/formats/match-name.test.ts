/*
 * Checks that typed beginnings match names regardless of case, within the allowed number of wrong
 * letters.
 */
import { expect, it } from "vitest";
import { matchName } from "./match-name";

// "bx" fails despite its single error: 2 letters are not more than twice 1.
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
