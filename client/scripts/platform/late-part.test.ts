/*
 * Lets a part fail for a minute of fake time, then come, and checks that partComes kept asking
 * without a reload.
 */
import { expect, it, onTestFinished, vi } from "vitest";
import { partComes } from "./late-part";

it("asks for what nobody has tapped for until it comes, and never starts the client anew for it", async () => {
  vi.useFakeTimers();
  vi.spyOn(console, "warn").mockImplementation(() => {});
  // The page itself could be loaded.
  vi.stubGlobal("fetch", async () => new Response());
  const restart = vi.fn();
  vi.stubGlobal("location", { href: "https://game.test/", reload: restart });
  onTestFinished(() => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
  });
  const load = vi.fn().mockRejectedValue(new Error("Blocked"));
  const part = partComes(load);
  // Each failure is followed by a pause of 5000 ms, so a minute holds about a dozen attempts.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(load.mock.calls.length).toBeGreaterThan(5);
  expect(restart).not.toHaveBeenCalled();
  load.mockResolvedValue("here");
  // One more pause is enough to reach the next attempt.
  await vi.advanceTimersByTimeAsync(5000);
  expect(await part).toBe("here");
});
