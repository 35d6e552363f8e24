/*
 * Draws rows over one another and checks that nothing of a former row is left. `shown` renders its
 * lines in turn into the shared `place` and reads back what the last one left there. Each test
 * starts with an empty `place`.
 */
import { html, render } from "lit-html";
import { beforeEach, expect, it } from "vitest";
import { icon } from "./icon";
import { row } from "./row";

let place: HTMLElement;
beforeEach(() => {
  place = document.createElement("div");
});

type Line = Parameters<typeof row>[0];

/** What a row has to show, whatever it showed before. */
function shown(...lines: readonly Line[]) {
  for (const line of lines) render(row(line), place);
  const button = place.firstElementChild;
  return {
    text: place.textContent?.replace(/\s+/g, " ").trim(),
    element: button?.localName,
    hook: button?.className,
    data: { ...(button instanceof HTMLElement && button.dataset) },
    icons: [...place.querySelectorAll("i")].map((one) =>
      one.className.replace("o-icon o-icon--", ""),
    ),
  };
}

const plain: Line = { title: "Bakery", text: "Baker", value: "12", hook: "js-a", data: { id: 7 } };
/**
 * The 0 is no string, so it is rendered like a template, and must still show.
 */
const bold: Line = { ...plain, title: html`<b>Pharmacy</b>`, text: html`<b>Nurse</b>`, value: 0 };
/**
 * Without a hook the row is a `div`, so changing to or from it replaces the element.
 */
const bare: Line = { title: "Harbour" };
const signed: Line = {
  ...plain,
  sign: icon("check-green"),
  picture: icon("shield"),
  data: { no: 1 },
};

it.each([plain, bold, bare, signed])("shows the same whatever it has shown before", (line) => {
  const alone = shown(line);
  for (const other of [plain, bold, bare, signed]) {
    place = document.createElement("div");
    expect(shown(other, line)).toEqual(alone);
    // Goes on in the same place, so `other` is first drawn over `line`.
    expect(shown(other, other, line, line)).toEqual(alone);
  }
});

it("stays the same element while only its words change", () => {
  render(row(plain), place);
  const before = place.firstElementChild;
  expect(shown({ ...bold, picture: icon("shield") })).toEqual({
    text: "Pharmacy Nurse 0",
    element: "button",
    hook: "c-panel js-a",
    data: { id: "7" },
    icons: ["shield", "right-arrow"],
  });
  // Both have a hook and no sign; another kind would bring a new element.
  expect(place.firstElementChild).toBe(before);
});
