/*
 * Checks that the sentence about a city's language comes out the same with or without closing
 * punctuation.
 */
import { expect, it } from "vitest";
import { spokenIn } from "./home-city";

// The last case also has a space after the full stop, which must go along with it.
it.each(["Russian", "Russian,", "Russian. "])("names a city's language written as '%s'", (text) => {
  const city = { id: 3, title: "Greystone", localization: text };
  expect(spokenIn(city)).toBe("The city mainly speaks Russian, keep this in mind when choosing");
});
