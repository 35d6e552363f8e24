/*
 * Checks the digest against fixed values, with letters beyond ASCII in the second row to pin the
 * encoding as UTF-8.
 */
import { expect, it } from "vitest";
import { registrationHash } from "./registration-hash";

// What md5sum says of the joined texts.
it.each([
  ["Anna", "Ann@Town.example", "SunRise", "b0fa7ad323b108be12df656f75ed05f2"],
  ["Жанна", "Żann@town.example", "Sünrise", "e50937eea29d5a30188fe5211af3b728"],
])("digests the sign-up of %s, %s", (username, email, passwd, digest) => {
  // Its capitals count: only the typed fields are put in lower case.
  const salt = "salt of the LOCAL game.";
  expect(registrationHash({ username, email, passwd }, salt)).toBe(digest);
});
