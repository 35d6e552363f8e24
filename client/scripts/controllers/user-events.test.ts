/*
 * Drives the long poll with a scripted fetch and fake timers, and counts how often it asks. An
 * answer from the list ends a poll; once the list is empty the next poll hangs, so the count
 * stands still and shows exactly what the answers led to. Tests set the answers before they start
 * the channel, as it takes the first one as soon as the clock is advanced.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import type { App } from "../app";
import { UserEventsController } from "./user-events";
// At hand from the start: the clock of a test waits for no file.
import "./live-events";

/** How each poll ends, in turn; those after them wait for an event that does not come. */
let answers: (() => Response)[];
const poll = vi.fn(
  async (_address: string, _options: { readonly signal: AbortSignal }) =>
    answers.shift()?.() ?? new Promise<Response>(() => {}),
);
let channel: UserEventsController;

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal("fetch", poll);
  // This forgets the calls but keeps the implementation, which the tests share.
  poll.mockClear();
  channel = new UserEventsController({} as App);
});

afterEach(() => {
  // Comes while the fake clock still runs, so that no loop or pause outlives its test.
  channel.nodeDisconnect();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const lose = () => {
  throw new TypeError("Failed to fetch");
};

// The number is the pause before the next question: 0 for none, undefined for no further question.
// At 9999 ms a pause of 10,000 still holds, so one poll is counted; a minute later there are two,
// the second of them hanging.
it.each<[string, () => Response, number | undefined]>([
  ["an event", () => Response.json({ data: { type: "of another time" } }), 0],
  ["no event at once", () => new Response(null, { status: 204 }), 10_000],
  ["a page", () => new Response("<p>Hotel Wi-Fi"), 10_000],
  ["JSON that is no message", () => Response.json("soon"), 10_000],
  ["a message without an event", () => Response.json({}), 10_000],
  ["a failure", () => new Response("", { status: 500 }), 10_000],
  ["no connection", lose, 10_000],
  ["the end of the session", () => new Response("", { status: 403 }), undefined],
])("asks again in time after %s", async (_, answer, pause) => {
  answers = [answer];
  channel.startNodeConnect();
  await vi.advanceTimersByTimeAsync(9999);
  expect(poll).toHaveBeenCalledTimes(pause === 0 ? 2 : 1);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(poll).toHaveBeenCalledTimes(pause === undefined ? 1 : 2);
});

// The same answers bring a pause in the table above when they come at once. After 30 seconds they
// have outlasted shortestWait, so they count as a normal end of a poll.
it.each([
  ["an empty answer", new Response(null, { status: 204 })],
  ["a message without an event", Response.json({})],
])("asks again at once when %s came after a long wait", async (_, answer) => {
  poll.mockImplementationOnce(
    () => new Promise((resolve) => setTimeout(() => resolve(answer), 30_000)),
  );
  channel.startNodeConnect();
  await vi.advanceTimersByTimeAsync(30_000);
  expect(poll).toHaveBeenCalledTimes(2);
});

// An error that got out of hear would make #poll return "failed", and the second question would
// come 10 seconds later instead of at once.
it("goes on after an event that it cannot deal with", async () => {
  const errors = vi.spyOn(console, "error").mockImplementation(() => {});
  answers = [() => Response.json({ data: { type: "levelup_notify" } })];
  channel.startNodeConnect();
  await vi.advanceTimersByTimeAsync(0);
  expect(errors).toHaveBeenCalledOnce();
  expect(poll).toHaveBeenCalledTimes(2);
  errors.mockRestore();
});

// Ids come as a record with gaps or as a list, as texts or numbers; "3" must reach the screen as
// 3. The empty list opens no result.
it("opens the result of every round, in whatever shape their ids come", async () => {
  const rounds = { type: "areas_takeovers_rounds_notify", fight_points: "2" };
  answers = [
    () => Response.json({ data: { ...rounds, roundsIds: { 0: "3", 2: 4 } } }),
    () => Response.json({ data: { ...rounds, roundsIds: [], fight_points: "0" } }),
  ];
  const modal = vi.fn();
  channel = new UserEventsController({ screens: { modal: modal as unknown } } as App);
  channel.startNodeConnect();
  await vi.advanceTimersByTimeAsync(0);
  expect(modal.mock.calls).toEqual([
    ["military-base/at-round-result-popup", { roundId: 3 }],
    ["military-base/at-round-result-popup", { roundId: 4 }],
    ["military-base/combat-skills-popup"],
  ]);
});

// The first poll fails and leaves its loop in a pause. Both restarts still reach fetch, as the
// first of them is aborted while it awaits its import, which makes 3 calls but one signal that is
// not aborted.
it("starts anew at once for a new session, also from a pause, with one poll at a time", async () => {
  answers = [lose];
  channel.startNodeConnect();
  await vi.advanceTimersByTimeAsync(100);
  channel.startNodeConnect();
  channel.startNodeConnect();
  await vi.advanceTimersByTimeAsync(60_000);
  const open = poll.mock.calls.filter(([, { signal }]) => !signal.aborted);
  expect(open).toHaveLength(1);
  expect(poll).toHaveBeenCalledTimes(3);
});

// An empty list is still data, so it counts as a quick answer. The 51st in a row exceeds
// mostInARow and brings a pause of 10 seconds, beyond the 9 that pass here.
it("does not ask on and on where the same comes at once each time", async () => {
  poll.mockImplementation(async () => Response.json({ data: [] }));
  channel.startNodeConnect();
  await vi.advanceTimersByTimeAsync(9_000);
  expect(poll.mock.calls.length).toBeLessThan(60);
});
