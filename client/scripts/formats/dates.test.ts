/*
 * Checks how times turn into text, with the system clock held still so that ages come out the same
 * on each run. The language cases swap the getter of the shared `translations`, so it has to be
 * put back after each test.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { translations } from "../texts";
import { dateAndClock, dateline, dayAndTime, timeAgo } from "./dates";

const now = 1_700_000_000;

beforeEach(() => {
  // The extra 900 ms would turn 59 seconds into a minute if the clock rounded up.
  vi.useFakeTimers({ now: now * 1000 + 900 });
  // Vitest runs the returned function after each test.
  return () => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  };
});

// Ages are cut, not rounded: 47 hours are 1 day. A time ahead of the clock counts as 1 second ago.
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
  ["en", "5 March 2024, 2:05", "14:05 5, Mar 24", "Mar 5, 2024, 2:05 PM", "21 hours ago"],
  ["de", "5 März 2024, 2:05", "14:05 5, März 24", "05.03.2024, 14:05", "vor 21 Stunden"],
  ["pl", "5 marca 2024, 2:05", "14:05 5, mar 24", "5 mar 2024, 14:05", "21 godzin temu"],
  ["uk", "5 березня 2024, 2:05", "14:05 5, бер. 24", "5 бер. 2024 р., 14:05", "21 годину тому"],
])("writes dates in %s", (language, ...said) => {
  vi.spyOn(translations, "language", "get").mockReturnValue(language);
  // Built from local parts (month 2 is March), so the texts hold in any time zone.
  const time = new Date(2024, 2, 5, 14, 5).getTime() / 1000;
  expect([dateAndClock(time), dateline(time), dayAndTime(time), timeAgo(now - 21 * 3600)]).toEqual(
    said,
  );
});
