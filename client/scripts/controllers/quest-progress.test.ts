/*
 * Checks what text the quest popup shows over time, on fake timers and a bare element. The helper
 * steps the clock until the popup loses its shown class and collects the distinct texts in the
 * order they first appear. The tests call `show` several times in one go, then compare those texts
 * with the expected sequence.
 */
import { afterEach, expect, it, vi } from "vitest";
import { QuestProgressPopup } from "./quest-progress";

afterEach(() => vi.useRealTimers());

const see = async (element: HTMLElement) => {
  const seen = new Set<string>();
  while (element.classList.contains("q-popup--shown")) {
    seen.add(element.textContent?.replace(/\s+/g, " ").trim() ?? "");
    await vi.advanceTimersByTimeAsync(500);
  }
  return [...seen];
};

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
  // Without `prev_value` the count starts at 0, and with a need of 0 no total follows the value.
  const told = ["Job Work 0 / 1", "Job Work 1 / 1", "Chat <b> 3", "Chat <b> 5"];
  expect(await see(element)).toEqual(told);
});

it("tells of one goal once, however often it gets further meanwhile", async () => {
  vi.useFakeTimers();
  const element = document.createElement("div");
  const popup = new QuestProgressPopup(element);
  const step = (title: string, value: number) =>
    popup.show({
      title,
      subcondition: "Work",
      prev_value: value - 1,
      current_value: value,
      need_value: 3,
    });
  step("Job", 1);
  step("Day", 1);
  step("Day", 2);
  // By now the bar for Job stands at 1, so its 0 / 3 goes unseen below. The two Day steps have
  // merged into one from 0 to 2.
  await vi.advanceTimersByTimeAsync(1500);
  step("Job", 2);
  const told = ["Job Work 1 / 3", "Job Work 2 / 3", "Day Work 0 / 3", "Day Work 2 / 3"];
  expect(await see(element)).toEqual(told);
});
