/*
 * Runs both city events in a started app against scripted server answers, and judges them by the
 * page, the open screens and the requests sent. The answers to a request are listed in the order
 * in which they are given, so a second `events.bb` entry is what the reload after a kick or a
 * notice brings. `undefined` stands for a lost connection, `refusal()` for a reply in which the
 * server says no.
 */
import { expect, it, vi } from "vitest";
import { reactTo } from "../../controllers/live-events";
import { later, type Part, refusal, type Script } from "../../controllers/test-server";
import type { BigFight } from "../../requests/replies/events";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

const opensAt = 6;

/**
 * The script is spread last, so a test can replace the refused header. The opening level is fixed
 * before the screen opens, as the gate may be worked out with the first drawing.
 */
async function openEvent(id: "events/bb" | "events/ot", script: Script) {
  const client = await startApp({ "user.info.short": [refusal()], ...script });
  const { app } = client;
  vi.spyOn(app.levelAccessConfig, "availableFrom").mockReturnValue(opensAt);
  app.shortInfo.init();
  app.screens.main(id);
  await everythingOpened();
  return client;
}

interface Fight {
  readonly level?: number;
  readonly currency?: string;
  readonly phase?: Part<BigFight["bigFight"]["BigFight"]>;
  readonly ended?: boolean;
}

/**
 * The player belongs to city 2 while city 1 is the winner. The damages and one prize have
 * fractions, which shows how they are cut for display.
 */
const bigFight = ({ level = 9, currency = "zd", phase = {}, ended = false }: Fight = {}) => ({
  body: {
    currentLevel: level,
    ended,
    bigFight: {
      BigFight: { id: 4, name: "Harbour against hills", time_to_end: 90, ...phase },
      City1: { id: 1, emblem: "1.png", damage: 1024.6 },
      City2: { id: 2, emblem: "2.png", damage: 0.5 },
    },
    bigFightMember: { BigFightMember: { city_id: 2 } },
    winner: 1,
    price: { currency, cost: 20 },
    prizes: [
      { BigFightPrize: { type: "item" as const, value: 1, prize_title: "Bread" } },
      { BigFightPrize: { type: "item" as const, value: 3.2, prize_title: "Bread", is_user: true } },
      { BigFightPrize: { type: "money" as const, value: 5000, params: "dadizuro" } },
    ],
    top: [],
  },
});

/**
 * The price equals that of `bigFight()`, so a repeated kick raises no question. The spare 30
 * seconds keep the countdown at 30:00 while the test runs.
 */
const kicked = {
  body: {
    next_kick_cost: { currency: "zd", cost: 20 },
    kick_report: {
      kick_damage: 12_400,
      full_damage: 12_400,
      time_to_end: Math.floor(Date.now() / 1000) + 30 * 60 * 60 + 30,
    },
  },
};

it("tells of a kick once the header has loaded, though that failed, and kicks again", async () => {
  const header = later();
  const { open, actions } = await openEvent("events/bb", {
    "events.bb": [bigFight()],
    "events.bb.kick": [kicked],
    "user.info.short": [refusal(), header.said],
  });
  await tap(".js-kick");
  // The server has accepted the kick, but the popup waits for `settled`, and with it for the
  // header that is still loading.
  expect(open()).toEqual(["events/bb"]);
  header.say(undefined);
  await everythingOpened();
  expect(open()).toContain("events/bb-popup");
  expect(texts(".js-msg")[0]).toContain("12K");
  expect(texts(".c-popup__height")[0]).toContain("30:00");
  await tap(".js-repeat");
  expect(actions()).toEqual(["events.bb.kick", "events.bb.kick"]);
});

// The third answer for the event changes the price from zd to zg, hence the question. `pay` notes
// the currency before it asks, so a cancelled question counts as asked and the tap after it brings
// up no second one.
it("asks once before a kick that takes another currency, also where the last answer was lost", async () => {
  const { actions, open } = await openEvent("events/bb", {
    "events.bb": [bigFight(), bigFight(), bigFight({ currency: "zg" })],
    "events.bb.kick": [kicked, undefined, kicked],
  });
  await tap(".js-kick");
  await tap(".js-close");
  await tap(".js-kick");
  await tap(".js-ok");
  await tap(".js-kick");
  expect(open()).toEqual(["events/bb", "common/confirmation-popup"]);
  expect(shown(".js-msg [aria-label='zGold']")).toHaveLength(1);
  await tap(".js-cancel");
  await tap(".js-kick");
  expect(shown(".js-msg [aria-label='zGold']")).toEqual([]);
  expect(actions()).toHaveLength(2);
});

// The reload after the kick fails, so the screen still holds the zd price of its first load. The
// zg price in the kick's own reply is what makes the next tap ask; one request sent shows that the
// second kick is still waiting.
it("asks by the price that the last kick has told, though the event could not be loaded then", async () => {
  const dearer = { body: { ...kicked.body, next_kick_cost: { currency: "zg", cost: 2 } } };
  const { actions } = await openEvent("events/bb", {
    "events.bb": [bigFight(), undefined],
    "events.bb.kick": [dearer],
  });
  await tap(".js-kick");
  await tap(".js-close");
  await tap(".js-ok");
  await tap(".js-kick");
  expect(shown(".js-msg [aria-label='zGold']")).toHaveLength(1);
  expect(actions()).toHaveLength(1);
});

// The reload replaces the fight with a refusal before the popup opens. This works because `#kick`
// takes what it needs from the loaded reply before it sends.
it("tells of the kick with which the event has closed", async () => {
  const { open } = await openEvent("events/bb", {
    "events.bb": [bigFight(), refusal()],
    "events.bb.kick": [kicked],
  });
  await tap(".js-kick");
  expect(open()).toContain("events/bb-popup");
});

// Level 5 is one short of `opensAt`: the message ends in 6 and no request goes out.
it("lets nobody kick below the level", async () => {
  const { actions } = await openEvent("events/bb", { "events.bb": [bigFight({ level: 5 })] });
  await tap(".js-kick");
  expect(texts(".js-msg")[0]).toMatch(/ 6$/);
  expect(actions()).toEqual([]);
});

it("shows the results as soon as they are out", async () => {
  const { app } = await openEvent("events/bb", {
    "events.bb": [bigFight({ ended: true }), bigFight({ ended: true, phase: { is_result: true } })],
  });
  expect(texts(".js-kick, .c-digits")).toEqual([]);
  // The notice has to make the open screen load again, since the results are in the second answer.
  reactTo({ type: "bb_notify" }, app);
  await everythingOpened();
  // Damage is cut, not rounded: 1024.6 becomes 1024 and 0.5 becomes 0. Likewise the prize of 3.2
  // reads x3 below, and the one marked `is_user` stands apart from those of the city.
  expect(texts(".c-digits")).toEqual(["1024", "0"]);
  expect(texts(".c-side")[0]).toContain("Victory");
  expect(texts(".c-panel:has(> .c-gains)")).toEqual([
    "City Bread 5000 dAdizuro",
    "event:Participants x3 Bread",
  ]);
});

// `said` is the text of the popup, `instead` what the screen shows in place of the event.
it.each([
  ["a refusal", refusal(), ["You have insufficient level"], "Access is denied"],
  ["a lost connection", undefined, ["Server connection error"], "Server connection error"],
])("explains %s", async (_, answer, said, instead) => {
  const { app } = await openEvent("events/ot", { "events.ot": [answer] });
  expect(texts(".js-msg, .c-popup__message")).toEqual(said);
  expect(app.screens.fullScreen?.element.textContent).toContain(instead);
});

/**
 * Team 0 is a player who has not chosen yet. The cost is negative, and the buttons show it as `+
 * 20`; `phase` comes last to override any field of the war.
 */
const war = (team: number, { level = 9, phase = {}, points = [5, 5] } = {}) => ({
  body: {
    currentLevel: level,
    PrestigeWar: {
      name: "Tea or coffee?",
      left_team: { id: 1, name: "Tea", full_damage: points[0] },
      right_team: { id: 2, name: "Coffee", full_damage: points[1] },
      prestige_war_kick_cost: { currency: "zd", cost: -20 },
      ...phase,
    },
    User: { team_id: team },
  },
});

// A stamp marks the winner: points of 4 and 5 give one, 5 and 5 give none. Level 5 hides the
// buttons because the event opens at 6.
it.each([
  ["a choice to newcomers", war(0), ["+ 20", "+ 20"], 0],
  ["their own team to all others", war(2), ["+ 20"], 0],
  ["nothing before the start", war(0, { phase: { is_announce: 1 } }), [], 0],
  ["nothing below the level", war(0, { level: 5 }), [], 0],
  ["the winner", war(2, { phase: { is_result: true }, points: [4, 5] }), [], 1],
  ["no winner of a draw", war(2, { phase: { is_result: true } }), [], 0],
])("offers %s in the prestige war", async (_, answer, buttons, winners) => {
  await openEvent("events/ot", { "events.ot": [answer] });
  expect(texts(".btn-score")).toEqual(buttons);
  expect(shown(".c-stamp")).toHaveLength(winners);
});

it("says what a vote was for", async () => {
  const report = { user_damage: 12, total_user_damage: 30, prestige_equipment_lost_points: 3 };
  const { app } = await openEvent("events/ot", {
    "events.ot": [war(0)],
    "events.ot.kick": [{ body: { kick_report: report } }],
  });
  // Spied on after the screen has opened, so that the first recorded call is the vote and not the
  // loading of the event.
  const ask = vi.spyOn(app.server, "ask");
  await tap(".btn-score[data-id='2']");
  expect(ask.mock.calls[0]?.slice(0, 2)).toEqual(["events.ot.kick", { teamId: 2 }]);
  expect(texts(".js-msg")[0]).toContain("«Coffee»");
});
