/*
 * Checks that amounts are shortened by cutting, both as numbers and as digit strings too long for
 * a number, and that the full form keeps its cents.
 */
import { expect, it } from "vitest";
import { formatCurrency, fullAmount } from "./money";

it.each([
  [null, ""],
  ["", ""],
  [Number.NaN, ""],
  [0, "0"],
  [-0.5, "0"],
  [9999.99, "9999"],
  [10000, "10K"],
  [" 12345 ", "12K"],
  [-15999, "-15K"],
  [999999, "999K"],
  [1000000, "1M"],
  [1e15, "1000T"],
])("shortens %j", (amount, text) => {
  expect(formatCurrency(amount)).toBe(text);
});

// In binary, 4.35 * 100 is 434.99999999999994, so plain cutting would lose a cent.
it.each([
  [0, "0.00"],
  [15999, "15.99K"],
  [2529870, "2.52M"],
  // Multiplied by a hundred, these lie just below their cents.
  [4.35, "4.35"],
  [1150000, "1.15M"],
])("keeps the decimals of %d to the cent", (amount, text) => {
  expect(formatCurrency(amount, 2)).toBe(text);
});

it.each([
  [0, "0"],
  [30.75, "30.75"],
  [12.5, "12.50"],
  [12345, "12 345"],
])("tells all of %d", (amount, text) => {
  expect(fullAmount(amount)).toBe(text);
});

// 5 digits lose one group of three: "12K". The suffixes end at the 17th, "$", so 55 digits lose 51
// and keep 4.
it.each([
  [0, ""],
  [4, "1234"],
  [5, "12K"],
  [9, "123M"],
  [16, "1q"],
  [28, "1O"],
  [30, "123O"],
  [51, "123#"],
  [52, "1$"],
  [55, "1234$"],
])("shortens %i digits behind a colon by their count", (count, text) => {
  expect(formatCurrency(`zd:${"1234567890".repeat(6).slice(0, count)}`)).toBe(text);
});
