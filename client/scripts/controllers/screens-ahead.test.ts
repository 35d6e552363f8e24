/*
 * Checks when the code of further screens is fetched, with the fetching itself replaced by a spy.
 * A player is brought to the quests screen while one request stays open, and the fake clock runs
 * on. Answering that request is what should set the fetching off, unless the browser reports that
 * data is to be saved.
 */
import { expect, it, onTestFinished, vi } from "vitest";
import { everythingOpened, startApp } from "../test-app";
import { ScreenClasses } from "./screen-classes";
import { fine, later } from "./test-server";

/** A player at home, whose status header waits for its data. */
async function startAtHome() {
  const fetchAhead = vi.spyOn(ScreenClasses.prototype, "fetchAhead").mockResolvedValue();
  vi.useFakeTimers({ toFake: ["setTimeout"] });
  onTestFinished(() => {
    vi.useRealTimers();
    fetchAhead.mockRestore();
  });
  const header = later<"user.info.short">();
  const { app } = await startApp({
    quests: [fine],
    "user.payments_count": [fine],
    "user.info.short": [header.said],
  });
  app.session.setUserId(7);
  app.shortInfo.init();
  app.screens.main("quests");
  await everythingOpened();
  // Long enough for many looks 300 ms apart, all of which find the header's request still open.
  await vi.advanceTimersByTimeAsync(5000);
  return { fetchAhead, header };
}

it("fetches the code of the next screens once nobody waits for an answer", async () => {
  const { fetchAhead, header } = await startAtHome();
  expect(fetchAhead).not.toHaveBeenCalled();
  header.say(fine);
  await vi.advanceTimersByTimeAsync(5000);
  expect(fetchAhead).toHaveBeenCalledWith("quests/quest");
});

it("fetches nothing ahead for players who save data", async () => {
  // It must be configurable, or the cleanup below could not delete it again.
  Object.defineProperty(navigator, "connection", {
    value: { saveData: true },
    configurable: true,
  });
  onTestFinished(() => void Reflect.deleteProperty(navigator, "connection"));
  const { fetchAhead, header } = await startAtHome();
  header.say(fine);
  await vi.advanceTimersByTimeAsync(5000);
  expect(fetchAhead).not.toHaveBeenCalled();
});
