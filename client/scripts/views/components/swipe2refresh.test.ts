/*
 * Pins the limits of the pull at a window height of 800, where one percent is 8 pixels.
 */
import { expect, it } from "vitest";
import { reloads, signOf, startsPull } from "./swipe2refresh";

const height = 800;

it("starts in the top fifth of the window", () => {
  // 156 is 19.5 percent, which rounds to 20 and so falls outside.
  expect([150, 156].map((y) => startsPull(y, height))).toEqual([true, false]);
});

it("loads the screen anew from a quarter of the window on", () => {
  // 203 rounds to 25 percent, which is not yet enough; 204 rounds to 26.
  expect([203, 204].map((pull) => reloads(pull, height))).toEqual([false, true]);
});

// The first 16 pixels don't count: a pull of 100 leaves 84, so the scale stops at 1 and y is (84 -
// 64) / 2 = 10.
it.each([
  ["is hidden at first", 19, undefined],
  ["grows with the finger", 48, { scale: 0.5, y: 0 }],
  ["then follows it down", 100, { scale: 1, y: 10 }],
  ["and stays there", 500, { scale: 1, y: 30 }],
])("the sign %s", (_name, pull, sign) => {
  expect(signOf(pull, height)).toEqual(sign);
});
