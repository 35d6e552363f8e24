/*
 * Checks that a device's own platform name wins over the user agent, which getDeviceOs never looks
 * at. An undefined device falls back to the bridge's, so those rows need a bridge without one.
 */
import { expect, it } from "vitest";
import { detectPlatform, getDeviceOs } from "./device";

it.each([
  [{ platform: "Amazon-FireOS" }, "Android 5", "amazon-fireos", "amazon-fireos"],
  [undefined, "Mozilla/5.0 (Linux; android 14)", "android", "unknown"],
  [undefined, "Mozilla/5.0 (Windows Phone 10.0)", "windows phone", "unknown"],
  [undefined, "Mozilla/5.0 (iPad; CPU OS 17_0)", "ios", "unknown"],
  [undefined, "Mozilla/5.0 (X11; Linux x86_64)", "browser", "unknown"],
])("takes %j in %s for %s", (device, userAgent, platform, os) => {
  expect(detectPlatform(device, userAgent)).toBe(platform);
  expect(getDeviceOs(device)).toBe(os);
});
