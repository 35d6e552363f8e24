import { beforeEach, expect, it, vi } from "vitest";
import { translations } from "../texts";
import {
  countdown,
  dateAndClock,
  dateline,
  dayAndTime,
  hoursAndMinutes,
  lasting,
  longCountdown,
  timeAgo,
} from "./dates";

const now = 1_700_000_000;

beforeEach(() => {
  vi.useFakeTimers({ now: now * 1000 + 900 });
  return () => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  };
});

it.each([
  [-30, "1 second ago"],
  [59, "59 seconds ago"],
  [3600, "1 hour ago"],
  [47 * 3600, "1 day ago"],
  [400 * 24 * 3600, "1 year ago"],
])("tells what happened %d seconds ago", (age, text) => {
  expect(timeAgo(now - age)).toBe(text);
});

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

it.each([
  [61, "00:02"],
  [3599, "01:00"],
  [82_800, "23:00"],
  [86_399, "23:00"],
  [90_000, "25:00"],
])("tells how long %d seconds of an effect are", (seconds, text) => {
  expect(lasting(seconds)).toBe(text);
});

it.each([
  ["en", "5 March 2024, 2:05", "14:5 5, Mar 24", "Mar 5, 2024, 2:05 PM", "21 hours ago"],
  ["de", "5 März 2024, 2:05", "14:5 5, März 24", "05.03.2024, 14:05", "vor 21 Stunden"],
  ["pl", "5 marca 2024, 2:05", "14:5 5, mar 24", "5 mar 2024, 14:05", "21 godzin temu"],
  ["uk", "5 березня 2024, 2:05", "14:5 5, бер. 24", "5 бер. 2024 р., 14:05", "21 годину тому"],
])("writes dates in %s", (language, ...said) => {
  vi.spyOn(translations, "language", "get").mockReturnValue(language);
  const time = new Date(2024, 2, 5, 14, 5).getTime() / 1000;
  expect([dateAndClock(time), dateline(time), dayAndTime(time), timeAgo(now - 21 * 3600)]).toEqual(
    said,
  );
});
