/*
 * Checks clocks that count down to a time and lengths of time that stand alone. The first kind
 * reads the current time, so the system clock is held still and given back after each test.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { countdown, hoursAndMinutes, lasting, longCountdown } from "./durations";

const now = 1_700_000_000;

beforeEach(() => {
  vi.useFakeTimers({ now: now * 1000 + 900 });
  return () => void vi.useRealTimers();
});

// 93784 is 86400 + 2 * 3600 + 3 * 60 + 4.
it.each([
  [0, undefined],
  [59, "00:00:59"],
  [86400, "01 00:00:00"],
  [93784, "01 02:03:04"],
  [123 * 86400, "123 00:00:00"],
])("counts down %d seconds", (left, text) => {
  expect(countdown(now + left)).toBe(text);
});

it.each([
  [-5, "00 00:00:00"],
  [59, "00 00:00:59"],
  [93784, "01 02:03:04"],
])("names the days of %d seconds in any case", (left, text) => {
  expect(longCountdown(now + left)).toBe(text);
});

it("counts hours beyond a day", () => {
  expect(hoursAndMinutes(25 * 3600 + 59)).toBe("25:00");
});

// A begun minute counts, so 61 seconds give 2 minutes. Beyond 23 hours the hours come from the
// seconds: 86399 would otherwise round up to 24:00.
it.each([
  [61, "00:02"],
  [3599, "01:00"],
  [82_800, "23:00"],
  [86_399, "23:00"],
  [90_000, "25:00"],
])("tells how long %d seconds of an effect are", (seconds, text) => {
  expect(lasting(seconds)).toBe(text);
});
