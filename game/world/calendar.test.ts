/*
 * Checks, with a clock moved by hand, that due events run by time and that a failing one doesn't
 * stop the rest.
 */
import { expect, it, onTestFinished, vi } from "vitest";
import { Calendar } from "./calendar";

it("lets everything happen in its order once it is due, though it was planned meanwhile", () => {
  let time = 0;
  const calendar = new Calendar(() => time);
  const happened: string[] = [];
  const happens = (what: string) => () => void happened.push(what);
  calendar.every(10, happens("wages"));
  calendar.at(25, happens("election"));
  // Planned while catching up: 15 has passed at 30 too, so it runs in the same call, before the
  // election.
  calendar.at(5, () => calendar.at(15, happens("result")));
  const cancel = calendar.at(7, happens("cancelled"));
  cancel();
  calendar.catchUp();
  expect(happened).toEqual([]);
  time = 30;
  calendar.catchUp();
  // Wages come at 10, 20 and 30, as an event due exactly now counts.
  expect(happened).toEqual(["wages", "result", "wages", "election", "wages"]);
});

it("goes on after an event that goes wrong", () => {
  const told = vi.spyOn(console, "error").mockImplementation(() => {});
  onTestFinished(() => told.mockRestore());
  let time = 0;
  const calendar = new Calendar(() => time);
  const happened: string[] = [];
  calendar.at(5, () => {
    throw new Error("Nobody can pay this");
  });
  calendar.at(7, () => void happened.push("wages"));
  time = 10;
  calendar.catchUp();
  expect([happened, told.mock.calls.length]).toEqual([["wages"], 1]);
});
