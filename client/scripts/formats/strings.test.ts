/*
 * Checks the shortening of texts and the literal filling of placeholders.
 */
import { expect, it } from "vitest";
import { replace, stringReplace, truncate } from "./strings";

// Cutting at 4 units would split the emoji's surrogate pair, so its first half goes too.
it.each([
  ["12345", 5, "12345"],
  ["123456", 5, "1234…"],
  ["123456", 1, "…"],
  ["123456", 0, "…"],
  ["Hi 👋 you", 5, "Hi …"],
])("truncates %j to %i characters", (text, length, short) => {
  expect(truncate(text, length)).toBe(short);
});

it("fills placeholders one after the other, and literally", () => {
  // The first value brings in another placeholder, which the second one then fills.
  expect(replace({ "{{a}}": "{{b}}", "{{b}}": "x" }, "{{a}} {{b}} {{c}}")).toBe("x x {{c}}");
  expect(replace({ ":amount:": "$&", ":icon:": "zg" }, ":amount: :icon:")).toBe("$& zg");
  expect(stringReplace("", "-", "abc")).toBe("a-b-c");
});
