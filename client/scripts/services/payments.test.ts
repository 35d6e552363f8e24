/*
 * Checks which platform a device counts as, and which ways to pay are then offered there. A way
 * needs its device list to hold the platform, and its provider must be able to sell: the store has
 * to exist, and the page has to have an address.
 */
import { expect, it, vi } from "vitest";
import { FakeStore } from "../../../tests/fake-store";
import { local } from "../../configurations";
import { PaymentsService, sellingPlatform } from "./payments";

const android = "Mozilla/5.0 (Linux; Android 14)";
const iPhone = "Mozilla/5.0 (iPhone; like Mac OS X)";
/**
 * This text names Android too, but outside the app the Android test is skipped, so the Windows
 * check decides.
 */
const windows = "Mozilla/5.0 (Windows Phone 10.0; Android 6.0.1)";

it.each([
  ["a phone's own name", "iOS", true, android, "ios"],
  ["an app on Android", undefined, true, android, "android"],
  ["an app on an iPhone", undefined, true, iPhone, "ios"],
  ["a phone's browser", undefined, false, android, "browser"],
  ["a Windows phone's browser", undefined, false, windows, "windows phone"],
])("knows %s", (_, platform, isPhoneShell, userAgent, expected) => {
  const phone = platform ? { device: { platform } } : {};
  expect(sellingPlatform({ isPhoneShell, phone }, userAgent)).toBe(expected);
});

const both = {
  ...local,
  payments: { platform: { devices: ["android"] }, xsolla: { devices: ["android", "browser"] } },
};
const store = new FakeStore({ getItem: () => null, setItem: () => {} });

it.each([
  ["both ways, the store first", both, { store }, ["platform", "xsolla"]],
  ["the page where the phone has no store", both, {}, ["xsolla"]],
  ["the store where a build names no page", { ...both, paymentPage: "" }, { store }, ["platform"]],
  ["nothing in a build without payments", { ...both, payments: {} }, { store }, []],
])("offers %s", (_, settings, more, expected) => {
  // The lists hold lowercase names; "Android" matches them because sellingPlatform lowercases it.
  const phone = { device: { platform: "Android" }, ...more };
  const bridge = { isPhoneShell: true, openPage: () => undefined, phone };
  // The user agent is read as a default argument even though the device's platform decides here.
  vi.stubGlobal("navigator", { userAgent: android });
  const service = new PaymentsService(settings, { bridge, player: () => 1, changed: () => {} });
  expect(service.getEnabledProviders()).toEqual(expected);
});
