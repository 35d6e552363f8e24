/*
 * Checks how typed sums are read: which commas count as decimal points, when a text is no number,
 * and which problem is named before money is moved.
 */
import { expect, it } from "vitest";
import { problemWith, sumAtStart, sumIn, whyNoSum, withPoint } from "./amount";

it.each([
  ["1,5", "1.5", 1.5],
  ["0,05", "0.05", 0.05],
  [",5", ".5", 0.5],
  ["-1,5", "-1.5", -1.5],
  // What is not typed to its end yet.
  ["1,", "1.", 1],
  ["1.500", "1.500", 1.5],
  ["1,500", "1,500", Number.NaN],
  ["1,5,5", "1,5,5", Number.NaN],
  ["1.000,5", "1.000,5", Number.NaN],
])("reads %j as %s", (typed, text, sum) => {
  // `toEqual` takes NaN as equal to NaN, so refused texts fit into the same table.
  expect([withPoint(typed), sumIn(typed), sumAtStart(typed)]).toEqual([text, sum, sum]);
});

it.each([
  ["1,5", undefined],
  ["1,500", "The amount can only consist of digits"],
])("lets only a clear sum be moved: %j", (typed, problem) => {
  expect(problemWith(typed)).toBe(problem);
});

it("knows 0 for a sum, though not for one that can be moved", () => {
  expect([whyNoSum("0"), problemWith("0")]).toEqual([
    undefined,
    "The amount must be greater than zero",
  ]);
});
