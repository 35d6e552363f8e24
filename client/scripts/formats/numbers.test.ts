/*
 * Checks rounding by decimal digits, the grouping of thousands and amounts with named groups.
 */
import { expect, it } from "vitest";
import { floor, formatNumber, numberFormat, round } from "./numbers";

// 1.005 * 100 falls just below 100.5, so the point is moved in the text instead. Halves go
// upwards, which takes -1.005 to -1.
it.each([
  [1.005, 1.01, 1],
  [2.345, 2.35, 2.34],
  [-1.005, -1, -1.01],
  [-1.231, -1.23, -1.24],
  [1e-7, 0, 0],
  [1e21, 1e21, 1e21],
])("rounds %d by its decimal digits", (value, rounded, floored) => {
  expect(round(value)).toBe(rounded);
  expect(floor(value)).toBe(floored);
});

it("groups the thousands", () => {
  expect(formatNumber(1234567.891)).toBe("1 234 567.89");
  expect(formatNumber(-1234.5)).toBe("-1 234.50");
  expect(formatNumber(1000, 0)).toBe("1 000");
  expect(formatNumber(1234567.891, 2, ",", ".")).toBe("1.234.567,89");
  expect(formatNumber(Number.NaN) + formatNumber(null)).toBe("");
});

// 1234.5 is 123450 cents: one K of 100000 leaves 23450, shown as 234.50. Groups that are zero are
// left out.
it.each([
  [999, "999"],
  [-5000, "-5000"],
  [1000, "1K"],
  ["1234.5", "1K 234.50"],
  [12345.678, "12K 345.68"],
  [999999, "999K 999"],
  [1000000, "1M"],
  [1000000.1, "1M 0.10"],
  [1000500, "1M 500"],
  [1234567890123, "1T 234G 567M 890K 123"],
])("names the thousands of %s", (amount, text) => {
  expect(numberFormat(amount)).toBe(text);
});
