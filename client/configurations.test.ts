/*
 * Checks how deployment() refuses an incomplete or forbidden environment, and what it leaves
 * switched off when optional settings are absent.
 */
import { expect, it } from "vitest";
import { deployment } from "./configurations";

const settings = { SERVER_HOST: "game.test", REGISTRATION_SALT: "salt", CLIENT_TOKEN: "TOKEN" };

it("names every setting that a deployment lacks", () => {
  // toThrow looks for a substring, so the names must come in the order in which settings() checks
  // them.
  expect(() => deployment("web", { SERVER_HOST: "game.test" })).toThrow(
    "REGISTRATION_SALT, CLIENT_TOKEN",
  );
  expect(() => deployment("wap", settings)).toThrow("one of phone-release");
});

it("lets no release carry the key for purchases made for trial", () => {
  const withKey = { ...settings, PAYMENTS_TEST_KEY: "key" };
  expect(() => deployment("phone-release", withKey)).toThrow("PAYMENTS_TEST_KEY");
  // The same environment passes here because phone-debug sets debug and phone-release does not.
  expect(deployment("phone-debug", withKey)).toMatchObject({ paymentsTestKey: "key" });
});

it("switches off what has no settings", () => {
  expect(deployment("web", settings)).toMatchObject({
    serverURL: "game.test",
    googleAnalyticsEnabled: false,
    adjustEnabled: false,
    social: {},
  });
});
