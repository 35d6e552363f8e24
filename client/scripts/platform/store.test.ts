import { afterEach, expect, it, vi } from "vitest";
import { store } from "./store";

/** A browser's store that holds one text. */
const holding = (stored: string | null) => vi.stubGlobal("localStorage", { getItem: () => stored });

afterEach(() => vi.unstubAllGlobals());

// The cut-off JSON makes JSON.parse throw, "null" parses but is no object, and "seven" becomes
// NaN: each ends as undefined by its own path.
it.each([
  ["scrollPositionTabs", '{"ratings":120}', { ratings: 120 }],
  ["scrollPositionTabs", '{"ratings":', undefined],
  ["scrollPositionTabs", "null", undefined],
  ["user_level", "7", 7],
  ["user_level", "seven", undefined],
  ["recent_locale", "eng", "eng"],
  ["recent_locale", null, undefined],
] as const)("reads %s from %j as %j", (key, stored, value) => {
  holding(stored);
  expect(store.get(key)).toEqual(value);
});

it("gives back what it was given", () => {
  const texts = new Map<string, string>();
  vi.stubGlobal("localStorage", {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, text: string) => texts.set(key, text),
    removeItem: (key: string) => texts.delete(key),
  });
  store.set("trainers_sort", { sortField: "price", order: "desc" });
  // A text is stored as it is, while the record above goes through JSON.
  store.set("tutorial_skipped", "1");
  store.remove("tutorial_skipped");
  expect(store.get("trainers_sort")).toEqual({ sortField: "price", order: "desc" });
  expect(store.get("tutorial_skipped")).toBeUndefined();
});

it("goes on without a store that refuses", () => {
  // Touching the store can throw in a browser that denies it, on writing and removing as well as
  // on reading.
  const refuse = () => {
    throw new DOMException("denied", "SecurityError");
  };
  vi.stubGlobal("localStorage", { getItem: refuse, setItem: refuse, removeItem: refuse });
  store.set("user_level", 3);
  store.remove("user_level");
  expect(store.get("user_level")).toBeUndefined();
});
