/*
 * Checks when the amount on display lags behind the real one, read from `data-counting`. Each test
 * starts from a settled 100.
 */
import { html, render } from "lit-html";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { counting } from "./counting";

const place = document.createElement("div");
const draw = (amount: number, waits = false) =>
  render(html`<p ${counting(amount, waits)}></p>`, place);
/** What shows in the place of the amount; nothing once it has caught up. */
const shown = () => place.querySelector("p")?.dataset.counting;

beforeEach(() => {
  vi.useFakeTimers();
  // Removing the paragraph drops its directive, so the next drawing starts with nothing seen and
  // shows 100 at once.
  render(null, place);
  draw(100);
});
afterEach(() => {
  vi.useRealTimers();
});

it("shows what was spent at once", () => {
  draw(40);
  expect(shown()).toBeUndefined();
});

it("counts up to what was won, after a while or once it has arrived", () => {
  draw(200);
  expect(shown()).toBe("100");
  // 600 ms of patience, then part of the 500 ms count.
  vi.advanceTimersByTime(900);
  expect(Number(shown())).toBeGreaterThan(100);
  vi.advanceTimersByTime(900);
  expect(shown()).toBeUndefined();

  draw(300);
  // Waiting cancels the start that the drawing before had planned; releasing it counts at once, so
  // 600 ms are enough.
  draw(300, true);
  vi.advanceTimersByTime(9000);
  expect(shown()).toBe("200");
  draw(300);
  vi.advanceTimersByTime(600);
  expect(shown()).toBeUndefined();
});

it("never shows less than before, though a frame has begun before the counting", () => {
  // Hands the step a time 16 ms before its request; measured from the request, the share would be
  // negative and show 96.8.
  const frame = vi.spyOn(globalThis, "requestAnimationFrame").mockImplementation((step) => {
    const begun = performance.now();
    return Number(setTimeout(() => step(begun - 16), 16));
  });
  draw(200, true);
  draw(200);
  vi.advanceTimersByTime(16);
  expect(shown()).toBe("100");
  frame.mockRestore();
});
