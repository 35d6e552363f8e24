/*
 * Checks how a value and its maximum become a percentage for the bar.
 */
import { expect, it } from "vitest";
import { share } from "./progress-bar";

// Numeric strings count as numbers, 150 of 100 stops at 100, and a maximum of 0 gives 0, not
// Infinity or NaN.
it.each([
  { value: 30, max: 120, percent: 25 },
  { value: "30", max: "120", percent: 25 },
  { value: 150, max: 100, percent: 100 },
  { value: -5, max: 100, percent: 0 },
  { value: 5, max: 0, percent: 0 },
  { value: 0, max: 0, percent: 0 },
  { value: "", max: 100, percent: 0 },
  { value: Number.NaN, max: 100, percent: 0 },
])("fills $percent % of the bar for $value of $max", ({ percent, ...progress }) => {
  expect(share(progress)).toBe(percent);
});
