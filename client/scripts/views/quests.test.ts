/*
 * Plays through the home screen and the quest dialog in an app with a scripted server, and checks
 * what is shown, which requests go out and which events are heard. `startAtHome` opens the list
 * and counts its loads; `openQuest` goes on from there to the quest `first`. Popups about progress
 * run on faked timers, which are switched on after the screens have opened and off again before
 * the test waits for others. The last test follows the payment count from the store to analytics.
 */
import { afterEach, describe, expect, it, onTestFinished, vi } from "vitest";
import type { App } from "../app";
import { reactTo } from "../controllers/live-events";
import { QuestProgressPopup } from "../controllers/quest-progress";
import { fine, later, refusal, type Script } from "../controllers/test-server";
import { store } from "../platform/store";
import type { QuestCard, QuestInfo, QuestList } from "../requests/quests";
import { everythingOpened, shown, startApp, tap, texts } from "../test-app";

/**
 * The code doubles as the title, so one word names a quest in the list, in events and in
 * `whenQuestState`.
 */
const quest = (id: number, cid: string): QuestCard => ({
  Quest: { id, cid, title: cid, npc_id: 1, period_type: 0 },
  conditions: [{ title: "Work", currentValue: 1, completeValue: 2 }],
});

/**
 * The three goals are one reached, one with a name that the client doesn't know and one at 1 of 3.
 * The unknown one gets no tile, which is why a test below finds `userFightCount` as the second
 * tile.
 */
const list: QuestList = {
  daily: {
    Quest: { id: 1, title: "Today" },
    day: 2,
    toEnd: "01:00",
    conditions: [
      { name: "userWorked", completed: true, currentValue: 1, completeValue: 1 },
      { name: "unknown", completed: false, currentValue: 0, completeValue: 1 },
      { name: "userFightCount", completed: false, currentValue: 1, completeValue: 3 },
    ],
  },
  completedQuests: [quest(2, "ended")],
  newQuests: [quest(3, "first"), quest(4, "second")],
  npcQuestsInProgress: [quest(5, "active")],
  npcs: { 1: "mayor.png" },
};

const info = (state: Partial<QuestInfo["quest"]>): QuestInfo => ({
  quest: {
    Quest: { id: 3, cid: "first", title: "First", npc_id: 1 },
    QuestDescription: { intro: { description: "Please" }, task: { description: "Thank you" } },
    QuestPrize: { startPrizes: [], finishPrizes: [{ image: "/money.png", title: "100" }] },
    conditions: [{ title: "Work", completeValue: 2 }],
    completion: false,
    taken: false,
    ...state,
  },
  npcs: { 1: "mayor.png" },
});

/**
 * A `quests` entry in `script` replaces the default list, as it is spread last. `loads` counts
 * requests for exactly `quests`, so `quests.info` and the actions don't add to it.
 */
async function startAtHome(script: Script = {}) {
  const client = await startApp({ quests: [{ body: list }], ...script });
  client.app.screens.main("quests");
  await everythingOpened();
  const loads = () => client.sent.filter((line) => line === "quests").length;
  return { ...client, loads };
}

afterEach(() => vi.restoreAllMocks());

describe("the list of quests", () => {
  // A minute less turns 01:00 into 00:59, read as hours and minutes, and 01:00:30 into 00:59:30,
  // which the pattern accepts with some seconds to spare. A text that is no time stays as it came.
  it.each([
    ["01:00", "00:59"],
    ["01:00:30", "00:59:[0-3]\\d"],
    ["An hour", "An hour"],
  ])("lets the time run out that is left of the day: %s", async (toEnd, later) => {
    // Faking `Date` alone leaves the timers real, so the poll can wait for the text to change
    // after the clock has jumped by 60 seconds. One load at the end means that the time ran down
    // without asking the server.
    vi.useFakeTimers({ toFake: ["Date"] });
    onTestFinished(() => void vi.useRealTimers());
    const daily = list.daily && { ...list.daily, toEnd };
    const { loads } = await startAtHome({ quests: [{ body: { ...list, daily } }] });
    const left = () => texts(".c-card p")[0];
    expect(left()).toMatch(new RegExp(`${toEnd}$`));
    vi.setSystemTime(Date.now() + 60_000);
    await expect.poll(left).toMatch(new RegExp(`${later}$`));
    expect(loads()).toBe(1);
  });

  it("leads to where a goal of the day is reached, and from a reached one to the quest", async () => {
    const { app } = await startAtHome({ "quests.info": [{ body: info({}) }] });
    const [worked, fought] = shown(".c-tile");
    expect(fought?.dataset.screenId).toBe("military-base/gangs");
    expect(fought?.classList).toContain("js-goto-main");
    worked?.click();
    await everythingOpened();
    // The 1 is the id of `daily.Quest`: a goal has no id of its own and leads to the quest of the
    // day.
    expect(app.screens.current).toMatchObject({ id: "quests/quest", options: { questId: 1 } });
  });

  it("tells the rest of the client how its quests stand", async () => {
    const { app, loads } = await startAtHome();
    const reached = vi.fn();
    app.quests.whenQuestState("available", "second").then(reached);
    app.quests.whenQuestState("finished", "ended").then(reached);
    await everythingOpened();
    expect(reached).toHaveBeenCalledTimes(2);
    // `active` is still in progress, so this promise must stay open and the count at two. The
    // single load shows that the list doesn't take its own announcements for news.
    app.quests.whenQuestState("finished", "active").then(reached);
    await everythingOpened();
    expect(reached).toHaveBeenCalledTimes(2);
    expect(loads()).toBe(1);
  });

  // `active` is in the list, but under those in progress. `#hear` looks among the completed ones,
  // misses it there and reloads.
  it.each([
    ["quests:quest_available", "brand new"],
    ["quests:quest_finished", "active"],
  ] as const)("loads anew on %s, once", async (event, cid) => {
    const { app, loads } = await startAtHome();
    app.vent.trigger(event, { id: 9, cid, title: cid, npc_id: 1 });
    await everythingOpened();
    expect(loads()).toBe(2);
  });

  it("follows every step, and tells nothing of one that the server has not named", async () => {
    const { app, loads } = await startAtHome();
    const show = vi.spyOn(QuestProgressPopup.prototype, "show");
    // Running all timers at once brings forward a popup that might be waiting its turn, so its
    // absence is proved without a real delay.
    vi.useFakeTimers({ toFake: ["setTimeout"] });
    reactTo({ type: "quest_popup" }, app);
    vi.runAllTimers();
    vi.useRealTimers();
    await everythingOpened();
    expect(loads()).toBe(2);
    expect(show).not.toHaveBeenCalled();
  });

  // The number is how often the popup has to show. The function runs after the modal has closed
  // but before the step gets its next chance, so leaving or being stopped in that gap must drop
  // it.
  it.each([
    ["once no popup lies over the screen", 1, () => {}],
    ["to nobody who has signed out", 0, (app: App) => app.session.leave()],
    ["to nobody for whom the game has stopped", 0, (app: App) => app.screens.main("app_ban")],
  ])("tells of a step %s", async (_title, times, meanwhile) => {
    const { app } = await startAtHome();
    app.userId = 7;
    const show = vi.spyOn(QuestProgressPopup.prototype, "show").mockReturnValue();
    app.screens.modal("common/info-popup", { msg: "Good job!" });
    await everythingOpened();
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
    const data = { title: "Job", subcondition: "Work", current_value: 1, need_value: 3 };
    reactTo({ type: "quest_popup", data }, app);
    // Five seconds under the modal must not bring the step out, nor use it up: one more second
    // after closing has to be enough.
    await vi.advanceTimersByTimeAsync(5000);
    expect(show).not.toHaveBeenCalled();
    app.screens.close();
    meanwhile(app);
    await vi.advanceTimersByTimeAsync(1000);
    vi.useRealTimers();
    expect(show).toHaveBeenCalledTimes(times);
  });

  it("tells of steps in the order in which they came, however long a popup lay over them", async () => {
    const { app } = await startAtHome();
    const show = vi.spyOn(QuestProgressPopup.prototype, "show").mockReturnValue();
    app.screens.modal("common/info-popup", { msg: "Victory!" });
    await everythingOpened();
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
    // The steps arrive 400 ms apart while the modal is open, so all three are waiting when it
    // closes. Timers of their own could then fire out of turn; the values 1, 2, 3 prove one queue.
    for (const current_value of [1, 2, 3]) {
      const data = { title: "Yard", subcondition: "Beat gangs", current_value, need_value: 3 };
      reactTo({ type: "quest_popup", data }, app);
      await vi.advanceTimersByTimeAsync(400);
    }
    app.screens.close();
    await vi.advanceTimersByTimeAsync(2000);
    vi.useRealTimers();
    expect(show.mock.calls.map(([step]) => step.current_value)).toEqual([1, 2, 3]);
  });

  // The reply has none of the lists, so this also covers the empty defaults in `onDataLoaded`.
  it("says so when there is nothing to do", async () => {
    await startAtHome({ quests: [{ body: { npcs: {} } }] });
    expect(texts(".c-content-wrapper")).toEqual(["All quests are done New ones come every day"]);
  });
});

describe("a quest", () => {
  // A row holds the button's class, the request it sends, the event that follows and the quest's
  // state in which the button is offered: not yet taken for the first, taken and complete for the
  // second.
  const actions = [
    ["js-take-quest", "quests.takeQuest", "quests:quest_taken", info({})],
    [
      "js-collect-prize",
      "quests.completeQuest",
      "quests:quest_completed",
      info({ completion: true, taken: true }),
    ],
  ] as const;

  // Both actions succeed unless `answers` says otherwise; the dialog is reached by a tap on the
  // card, as a player would.
  async function openQuest(body: QuestInfo, answers: Script = {}) {
    const client = await startAtHome({
      "quests.info": [{ body }],
      "quests.takeQuest": [fine],
      "quests.completeQuest": [fine],
      ...answers,
    });
    await tap("[data-quest-cid=first]");
    return client;
  }

  it.each(actions)("goes on to a new list after %s, sent once", async (hook, path, event, body) => {
    const client = await openQuest(body);
    const { app, loads, open } = client;
    const heard = vi.fn();
    app.vent.on(event, heard);
    await tap(`.${hook}`);
    expect(client.actions()).toEqual([path]);
    // The event carries three fields; `npc_id`, which the reply has too, is left out by `#goOn`.
    expect(heard.mock.calls).toEqual([[{ data: { id: 3, cid: "first", title: "First" } }]]);
    expect(open()).toEqual(["quests"]);
    expect(loads()).toBe(2);
  });

  it.each(actions)("stays after a refused %s", async (hook, path, event, body) => {
    const { app } = await openQuest(body, { [path]: [refusal("Not today")] });
    const heard = vi.fn();
    app.vent.on(event, heard);
    await tap(`.${hook}`);
    expect(texts(".js-msg")).toEqual(["Not today"]);
    await tap(".js-ok");
    expect(heard).not.toHaveBeenCalled();
    // The button is still there after the message, so the player can try again.
    expect(shown(`.${hook}`)).toHaveLength(1);
  });

  it("calls nobody back who has gone elsewhere before the answer, and shows there what has changed", async () => {
    // The answer is held back until `say`, which leaves time to go back and open another dialog
    // while the request is under way.
    const answer = later<"quests.takeQuest">();
    const { app, loads, open } = await openQuest(info({}), { "quests.takeQuest": [answer.said] });
    await tap(".js-take-quest");
    await tap(".js-back");
    app.screens.dialog("login/rules");
    await everythingOpened();
    answer.say(fine);
    await everythingOpened();
    // The late success must not take the player away from the rules to the quests. The list
    // beneath is found renewed once that dialog is closed.
    expect(open()).toEqual(["quests", "login/rules"]);
    await tap(".js-back");
    expect([open(), loads()]).toEqual([["quests"], 2]);
  });

  it("shows where its prizes go before it closes, and is paid once", async () => {
    // The first three pictures have a figure of their own to fly to; the hat, like a thing that is
    // no currency, goes to the profile.
    const images = ["/money.png", "/img/zgold.png", "/img/experience.png", "/items/hat.png"];
    const finishPrizes = images.map((image) => ({ image, title: image }));
    const QuestPrize = { startPrizes: [], finishPrizes };
    const body = info({ completion: true, QuestPrize });
    const { app, actions, open } = await openQuest(body, {
      "quests.info": [{ body }, refusal("Completed already")],
    });
    const figures = shown(".c-gain").map(({ dataset }) => dataset.figure);
    expect(figures).toEqual(["zd", "zg", "experience", "profile"]);
    let land = () => {};
    // Stands for the prize's flight, which lasts until the test calls `land`, so what happens in
    // between can be checked.
    const flight = new Promise<void>((resolve) => {
      land = resolve;
    });
    vi.spyOn(app.shortInfo, "receive").mockReturnValue(flight);
    await tap(".js-collect-prize");
    // This tap falls into the flight, when `collectPrize` has locked the screen; the single action
    // at the end shows that it sent nothing.
    await tap(".js-collect-prize");
    expect(open()).toEqual(["quests", "quests/quest"]);
    // A refused reload during the flight must not keep the dialog from leading on to the list.
    app.screens.current?.reload();
    await everythingOpened();
    land();
    await everythingOpened();
    expect(open()).toEqual(["quests"]);
    expect(actions()).toEqual(["quests.completeQuest"]);
  });

  it("offers nothing while it is under way", async () => {
    await openQuest(info({ taken: true }));
    expect(texts(".c-footer")).toEqual(["The quest is accepted"]);
    expect(shown(".js-take-quest, .js-collect-prize")).toEqual([]);
  });
});

// From 3 to 5 reports 2 and stores 5. An equal count reports nothing, and a lower one, 4 after 5,
// leaves the 5 in the store.
it.each([
  { stored: 0, count: 0, metrics: [], after: 0 },
  { stored: 3, count: 5, metrics: [2], after: 5 },
  { stored: 5, count: 4, metrics: [], after: 5 },
])("reports the payments between $stored and $count once a start", async (payments) => {
  store.set("payments_count", payments.stored);
  const { app, sent } = await startApp({
    quests: [{ body: list }],
    "user.payments_count": [{ body: { payments_count: payments.count } }],
  });
  const ga = vi.spyOn(app, "ga");
  // The screen is opened twice, but the first view clears `app.launch`, so the count is asked for
  // once.
  for (const _ of ["first", "second"]) {
    app.screens.main("quests");
    await everythingOpened();
  }
  expect(sent.filter((line) => line === "user.payments_count")).toHaveLength(1);
  const metrics = ga.mock.calls.filter(([, field]) => field === "metric2");
  expect(metrics.map(([, , increase]) => increase)).toEqual(payments.metrics);
  expect(store.get("payments_count")).toBe(payments.after);
});
