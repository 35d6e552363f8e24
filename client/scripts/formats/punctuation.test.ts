/*
 * Checks that the percent sign stands where the language's pattern puts it, while a plus or minus
 * stays ahead of both.
 */
import { expect, it, vi } from "vitest";
import { translations } from "../texts";
import { percent } from "./punctuation";

it.each([
  ["{text}%", ["5%", "-4%", "+0,05%"]],
  ["%{text}", ["%5", "-%4", "+%0,05"]],
])("writes shares as %s, with plus and minus ahead", (pattern, written) => {
  const tr = vi.spyOn(translations, "tr").mockReturnValue(pattern);
  expect([5, -4, "+0,05"].map(percent)).toEqual(written);
  tr.mockRestore();
});
