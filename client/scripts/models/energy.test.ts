import { expect, it } from "vitest";
import { mostFor } from "./energy";

it.each([
  [0, 0],
  [9, 0],
  [10, 10],
  [49, 10],
  [50, 50],
  [99, 50],
  [250, 100],
])("puts %d energy to use as %d", (energy, most) => {
  expect(mostFor(energy)).toBe(most);
});
