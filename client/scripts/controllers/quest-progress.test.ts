// @vitest-environment happy-dom
import { afterEach, expect, it, vi } from "vitest";
import { QuestProgressPopup } from "./quest-progress";

afterEach(() => vi.useRealTimers());

it("tells one step after the other, each from where it was to where it is, and leaves", async () => {
  vi.useFakeTimers();
  const element = document.createElement("div");
  const popup = new QuestProgressPopup(element);
  popup.show({ title: "Job", subcondition: "Work", current_value: 1, need_value: 1 });
  popup.show({
    title: "Chat",
    subcondition: "<b>",
    prev_value: 3,
    current_value: 5,
    need_value: 0,
  });
  const seen = new Set<string>();
  while (element.classList.contains("q-popup--shown")) {
    seen.add(element.textContent?.replace(/\s+/g, " ").trim() ?? "");
    await vi.advanceTimersByTimeAsync(500);
  }
  expect([...seen]).toEqual(["Job Work 0 / 1", "Job Work 1 / 1", "Chat <b> 3", "Chat <b> 5"]);
});
