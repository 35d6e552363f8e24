/*
 * Drives the quests controller with scripted server answers, a real event bus and a mocked popup
 * opener. One half triggers quest events and checks when promises for a quest's state resolve. The
 * other asks whether a quest is completed, and counts requests, action calls and popups to tell a
 * remembered answer from a new question. Both halves check that `forget` cuts off what was known
 * of the player before.
 */
import { describe, expect, it, vi } from "vitest";
import type { AppEvents } from "../app";
import { Events } from "../platform/events";
import { QuestsController } from "./quests";
import { type Answer, later, refusal, settled, startServer } from "./test-server";

const passport = "social_passport";

/**
 * Each answer serves one request for a completed quest, in the order given; `sent` records the
 * requests.
 */
function start(...answers: Answer<"quests.check_completed">[]) {
  const { server, sent } = startServer({ "quests.check_completed": answers });
  const vent = new Events<AppEvents>();
  const screens = { modal: vi.fn() };
  return { quests: new QuestsController({ server, vent, screens }), vent, screens, sent };
}

describe("waiting for a quest", () => {
  const first = { id: 1, cid: "tutorial_job", title: "A job", npc_id: 0 };

  /** What a promise has come to by now. */
  const now = (promise: Promise<unknown>) => Promise.race([promise, settled().then(() => "open")]);

  // The two rows also cover both shapes of news: the quest itself, and the quest under `data`.
  it.each([
    ["finished", "quests:quest_finished", first],
    ["taken", "quests:quest_taken", { data: first }],
  ] as const)("ends once it is %s, also for those who ask later", async (state, event, news) => {
    const { quests, vent } = start();
    const early = quests.whenQuestState(state, "tutorial_job");
    // Neither of these may end the wait, as arrivals are kept by state and code together: the
    // first differs in its code, the second in its state.
    vent.trigger(event, { ...first, cid: "another" });
    vent.trigger("quests:quest_available", first);
    expect(await now(early)).toBe("open");

    vent.trigger(event, news);
    // A promise resolves only once, so this later news with another title changes nothing, even
    // for those who ask afterwards.
    vent.trigger(event, { ...first, title: "Told again" });
    expect(await now(early)).toEqual(first);
    expect(await now(quests.whenQuestState(state, "tutorial_job"))).toEqual(first);
  });

  it("knows nothing of the quests of the player before", async () => {
    const { quests, vent } = start();
    vent.trigger("quests:quest_finished", first);
    quests.forget();
    // `forget` puts in a new map, so this call makes a fresh arrival that nothing has resolved,
    // though the same quest had finished before.
    expect(await now(quests.whenQuestState("finished", "tutorial_job"))).toBe("open");
  });
});

describe("what only a completed quest allows", () => {
  it("happens, and is asked for once until a prize is collected", async () => {
    const { quests, sent } = start({ body: { completed: true } });
    const action = vi.fn();
    await quests.doIfCompleted(passport, action);
    await quests.doIfCompleted(passport, action);
    expect(action).toHaveBeenCalledTimes(2);
    // The second call found the remembered completion, so the action ran twice on one request.
    // After `clearCache` the next call has to ask again.
    expect(sent).toHaveLength(1);
    quests.clearCache();
    await quests.doIfCompleted(passport, action);
    expect(sent).toHaveLength(2);
  });

  // Each row gives the server's answer and the words expected in the popup. A reply without a
  // message falls back to the general text, as does a refusal without one; an undefined answer
  // stands for a lost connection.
  it.each([
    [
      "the server's reason",
      { body: { completed: false, message: "Get a passport" } },
      "Get a passport",
    ],
    ["a general one", { raw: { completed: "0" } }, "Access Denied"],
    ["why the server refuses to say", refusal("Quests are closed"), "Quests are closed"],
    ["a general one after a refusal without a word", refusal(), "Access Denied"],
    ["that there is no connection", undefined, "Server connection error"],
  ])("does not happen without it: the player is told %s", async (_, answer, msg) => {
    const { quests, screens } = start(answer);
    const action = vi.fn();
    await quests.doIfCompleted(passport, action);
    expect(action).not.toHaveBeenCalled();
    expect(screens.modal.mock.calls).toEqual([["common/info-popup", { msg }]]);
  });

  it("is asked for again after a failure", async () => {
    // The first request fails and the second succeeds. Errors return before anything is stored, so
    // the second check reaches the server.
    const { quests } = start(undefined, { body: { completed: true } });
    expect(await quests.checkCompleted(passport)).toMatchObject({ completed: false });
    expect(await quests.checkCompleted(passport)).toMatchObject({ completed: true });
  });

  it("is not remembered when the answer comes after the player has changed", async () => {
    const late = later<"quests.check_completed">();
    const { quests, sent } = start(late.said, { body: { completed: false } });
    const asked = quests.checkCompleted(passport);
    // The request is still open here. Its answer goes into the map that was current when it was
    // sent, which `forget` has since replaced, so the next check finds nothing and asks anew.
    quests.forget();
    late.say({ body: { completed: true } });
    await asked;
    expect(await quests.checkCompleted(passport)).toMatchObject({ completed: false });
    expect(sent).toHaveLength(2);
  });
});
