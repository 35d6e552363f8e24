/*
 * Checks the cost of training as multiples of one lesson's price.
 */
import { expect, it } from "vitest";
import { trainingCost } from "./rebel-training";

// From 1 by 3 reaches 4: 2 ** 2 is 4, and the beginner's lesson makes 5.
it.each([
  [0, 1, 0],
  [0, 2, 1],
  [1, 0, 0],
  [1, 1, 1],
  [1, 2, 3],
  [1, 3, 5],
  [2, 1, 2],
  [2, 3, 8],
  [3, 1, 4],
])("costs partisans of level %i for %i more %i times the first lesson", (level, raises, times) => {
  expect(trainingCost(level, raises, 50)).toBe(50 * times);
});
