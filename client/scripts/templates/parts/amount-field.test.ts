/*
 * Tests the amount field by real events in a document, with fake timers for long presses. The
 * listener plays the part of a screen: it keeps what each "input" event brings in `amount` and
 * draws the field again. The element and the amount are shared by all tests, so each starts from a
 * fresh 3 between 1 and 12.
 */
import { render } from "lit-html";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { amountField } from "./amount-field";

const place = document.createElement("div");
let amount = "";

/**
 * Without steps the field falls back to whole steps of 1.
 */
function draw(steps?: { readonly step: number; readonly tapStep: number }) {
  const field = { label: "", name: "n", hook: "", value: amount, min: 1, max: 12, ...steps };
  render(amountField(field), place);
}

// The events bubble up to here, so one listener outlives every redraw. It draws without steps,
// which a test that needs them has to make up for.
place.addEventListener("input", ({ target }) => {
  amount = (target as HTMLInputElement).value;
  draw();
});

// The element must be in the document, as a held button stops stepping once it is not connected.
// Appending it again just moves it, so no copies pile up.
beforeEach(() => {
  vi.useFakeTimers();
  document.body.append(place);
  amount = "3";
  draw();
});
afterEach(() => {
  vi.useRealTimers();
});

const button = (index: number) => place.querySelectorAll("button")[index] as HTMLButtonElement;
const less = () => button(0);
const more = () => button(1);
const all = () => button(2);

/**
 * Sends what a browser sends for a press, with a click of detail 1 at the end; that is how the
 * field tells it from a click by keyboard or script. The 5 seconds afterwards would reveal a timer
 * that went on after the finger was lifted.
 */
const press = (pressed: HTMLButtonElement, ms: number) => {
  pressed.dispatchEvent(new Event("pointerdown"));
  vi.advanceTimersByTime(ms);
  pressed.dispatchEvent(new Event("pointerup"));
  pressed.dispatchEvent(new MouseEvent("click", { detail: 1 }));
  vi.advanceTimersByTime(5000);
};

it("changes by one for a tap, on and on for a press, and stops at the ends", () => {
  // Lifted before the 400 ms are over, so only the click counts: 3 becomes 4.
  press(more(), 100);
  expect(amount).toBe("4");
  // Steps at 400 ms and again at 480 ms, from 4 to 2. The click that follows must not count, or it
  // would be 1.
  press(less(), 400 + 80);
  expect(amount).toBe("2");
  // Ten steps lead from 2 to 12, the last at 400 + 9 × 80 = 1120 ms; the rest of the press must
  // change nothing.
  press(more(), 5000);
  expect(amount).toBe("12");
  expect(more().disabled).toBe(true);
});

it("fills in all there is", () => {
  all().click();
  expect(amount).toBe("12");
});

it("lets a sum have a comma, and steps on from it", () => {
  amount = "10,75";
  // One tap is worth 0.5 / 0.01 = 50 of the smallest steps.
  const steps = { step: 0.01, tapStep: 0.5 };
  draw(steps);
  expect(place.querySelector("input")?.value).toBe("10,75");
  // A click by script has detail 0 and steps at once: 10.75 + 0.5 gives 11.25, now with a point.
  more().click();
  expect(amount).toBe("11.25");
  // The step before has redrawn the field in whole steps, so these have to be set again before
  // each click. Then 11.25 goes to 11.75, and 12.25 is cut to the maximum of 12.
  draw(steps);
  more().click();
  draw(steps);
  more().click();
  expect(amount).toBe("12");
});
