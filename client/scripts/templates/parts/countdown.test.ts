/*
 * Runs the countdown on fake timers in one shared element, whose "change" events a bubbling
 * listener counts. Drawing, ticking and telling are checked by moving the clock.
 */
import { render } from "lit-html";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { countdownTo } from "./countdown";

const now = 1_700_000_000;
const place = document.createElement("div");
const time = () => place.querySelector("time");
const over = vi.fn();
place.addEventListener("change", over);

const draw = (until: number) =>
  render(countdownTo({ until, form: () => String(until - Date.now() / 1000) }), place);

beforeEach(() => {
  vi.useFakeTimers({ now: now * 1000 });
  // The directive stops ticking once its element is out of the document, so the place must be
  // attached again before each test.
  document.body.append(place);
  over.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
});

it("tells once when the time has come, however often it is drawn", () => {
  draw(now + 61);
  expect(time()?.hasAttribute("data-ends")).toBe(false);
  vi.advanceTimersByTime(2000);
  expect(time()?.textContent).toBe("59");
  expect(time()?.hasAttribute("data-ends")).toBe(true);
  // 62 seconds in, the time is up, but the event waits two seconds more and comes at 63.
  vi.advanceTimersByTime(60_000);
  draw(now + 61);
  expect(over).not.toHaveBeenCalled();
  vi.advanceTimersByTime(9000);
  draw(now + 61);
  vi.advanceTimersByTime(9000);
  expect(over).toHaveBeenCalledTimes(1);
});

it("says nothing of what was over before, and stops with its screen", () => {
  // What other tests have left behind may still ask for time.
  vi.clearAllTimers();
  // Already past at its first drawing, so it never counts as running.
  draw(now - 1);
  vi.advanceTimersByTime(5000);
  place.remove();
  vi.advanceTimersByTime(5000);
  expect(over).not.toHaveBeenCalled();
  expect(vi.getTimerCount()).toBe(0);
});
