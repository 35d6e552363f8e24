/*
 * Measures the pauses between attempts on fake timers, with TestSocket in place of the browser's
 * socket. Each pauseAfterBreak call breaks the latest socket and lets the retry timer make the
 * next. The calls build on each other, since every break raises the attempt count that sets the
 * following pause.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { Connection } from "./connection";
import { TestSocket } from "./test-socket";

const second = 1000;

let connection: Connection;

beforeEach(() => {
  vi.useFakeTimers();
  TestSocket.replaceReal();
  connection = new Connection("wss://chat.test/ws");
  connection.open();
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** How long after its socket broke the next one is made. */
function pauseAfterBreak(): number {
  const [made, broke] = [TestSocket.all.length, Date.now()];
  TestSocket.latest.breaks();
  expect(TestSocket.all).toHaveLength(made);
  vi.advanceTimersToNextTimer();
  expect(TestSocket.all).toHaveLength(made + 1);
  expect(vi.getTimerCount()).toBe(0);
  return Date.now() - broke;
}

it("tries again at once, then ever more seldom while the server is away", () => {
  expect(pauseAfterBreak()).toBe(0);
  for (const seconds of [1, 2, 4, 8, 16, 30, 30]) {
    const pause = pauseAfterBreak();
    expect(pause).toBeLessThanOrEqual(seconds * second);
    // Jitter takes away at most a quarter: the sixth pause, 32 s capped to 30 s, lasts between
    // 22.5 s and 30 s.
    expect(pause).toBeGreaterThan(0.7 * seconds * second);
  }
});

it("tries at once again only after a connection that has held", () => {
  pauseAfterBreak();
  TestSocket.latest.opens();
  vi.advanceTimersByTime(second);
  // One second is less than the 10 s that reset the attempt count; the 60 s below are enough.
  expect(pauseAfterBreak()).toBeGreaterThan(0);

  TestSocket.latest.opens();
  vi.advanceTimersByTime(60 * second);
  expect(pauseAfterBreak()).toBe(0);
});

it("replaces the socket and hears nothing more of the former one", () => {
  const heard = vi.fn();
  connection.on("heard", heard);
  const former = TestSocket.latest;
  former.opens();
  connection.open();
  expect(former.readyState).toBe(3);
  former.brings("late");
  former.breaks();
  vi.runAllTimers();
  expect(TestSocket.all).toHaveLength(2);
  expect(heard).not.toHaveBeenCalled();
});

it("stays closed once it was closed, also between two attempts", () => {
  TestSocket.latest.breaks();
  connection.close();
  vi.runAllTimers();
  expect(TestSocket.all).toHaveLength(1);
});
