/*
 * Plays through the list of wars, the map of a district and the choice of tactics in a started app
 * whose server answers from a script, and checks what is drawn, which screens are open and what
 * was asked. `openTab`, `openMap` and `openTactics` start the app with usual answers, and the
 * tests replace those that matter to them. Several answers under one pointer are given in turn, so
 * their order is part of a test.
 */
import { expect, it, onTestFinished, vi } from "vitest";
import { reactTo } from "../../controllers/live-events";
import { fine, later, type Part, refusal, type Script } from "../../controllers/test-server";
import * as clock from "../../platform/clock";
import type { Archive, Post, Tactic, Takeover } from "../../requests/replies/takeovers";
import { everythingOpened, shown, startApp, tap, texts, type, valueIn } from "../../test-app";

/**
 * The player of these tests belongs to city 2, which defends in the usual war below.
 */
const cities = { 1: "Lindholm", 2: "Port Avera" };
const user = (level: number) => ({
  body: { user: { User: { city_id: 2, energy: 100 } }, cities, currentLevel: level },
});

/**
 * A war under way, unless `more` says otherwise; one number serves as the id of both the takeover
 * and the area.
 */
const area = (id: number, more: Partial<Takeover> = {}) => ({
  areaTakeoverId: id,
  areaId: id,
  areaName: `District ${id}`,
  areaType: 1,
  assailantsCityId: 1,
  defendersCityId: 2,
  assailantsPostsNumber: 4,
  defendersPostsNumber: 6,
  roundIndex: 2,
  ...more,
});

/**
 * The player is a mayor by default, which matters to the test about partisans.
 */
const standing: Script = {
  "military.info": [{ body: { militaryRankName: "Private" } }],
  "user.status": [{ body: { userStatus: "MAYOR" } }],
  cities: [{ body: { cities } }],
};

/**
 * `next` is what the second request for the wars gets; without it the list stays the same.
 */
async function openTab(
  areas: readonly Part<Takeover>[],
  level = 9,
  archive: Part<Archive> = {},
  next = areas,
) {
  const client = await startApp({
    ...standing,
    "user.info.short": [user(level)],
    "military.at.areas": [{ body: areas }, { body: next }],
    "military.at.areasArchive": [{ body: archive }],
  });
  // Puts the border at level 8, so that the usual level 9 gets in and level 3 doesn't.
  client.app.levelAccessConfig.isAvailable = (at) => at >= 8;
  client.app.screens.main("military-base/areas-takeover");
  await everythingOpened();
  return client;
}

it("warns of a war that begins, and leads into one that is under way", async () => {
  // 90,090 seconds are 25 hours, 1 minute and 30 seconds. The test looks at "25:01" alone, so it
  // has about half a minute before the text would change.
  const mobilising = area(1, { preparation: true, preparationLeft: 90_090 });
  const { app } = await openTab([mobilising, area(2, { areaType: 2, rebelWarId: 7 }), area(3)]);
  expect(texts(".js-mobilization .c-row__title")).toEqual(["District 1 threatened"]);
  // Some seconds may have gone by.
  expect(texts(".c-countdown").map((left) => left.slice(0, 5))).toEqual(["25:01", "25:01"]);
  // The 6 posts of the defenders and the 4 of the assailants, read as one text with nothing in
  // between.
  expect(texts(".c-tally__bar")).toEqual(["64", "64"]);
  // The dialog is kept from opening, so that the list stays in place and both buttons can be
  // clicked in one go.
  const dialog = vi.spyOn(app.screens, "dialog").mockImplementation(() => {});
  for (const button of shown(".js-goto-tacticel-map")) button.click();
  // District 2, with its `areaType` of 2, is opened as a rebel war under its own id; the ordinary
  // war gets false and 0.
  expect(dialog.mock.calls).toEqual([
    ["military-base/tactical-map", { areaId: 2, isRebelWar: true, rebelWarId: 7 }],
    ["military-base/tactical-map", { areaId: 3, isRebelWar: false, rebelWarId: 0 }],
  ]);
});

it("shows the wars, and no rank, to whoever's rank can't be told", async () => {
  const { app } = await startApp({
    ...standing,
    "military.info": [refusal("No")],
    "user.info.short": [user(9)],
    "military.at.areas": [{ body: [area(1)] }],
    "military.at.areasArchive": [{ body: {} }],
  });
  app.screens.main("military-base/areas-takeover");
  await everythingOpened();
  // A refused rank costs the player the rank's tokens, but the button to the war is still there.
  expect([texts(".c-rank-tokens"), shown(".js-goto-tacticel-map").length]).toEqual([[], 1]);
});

it("opens the fight for the player's own district once its people are together", async () => {
  // Only `Date` is faked: real timers and promises go on, which the waiting for screens may need.
  vi.useFakeTimers({ toFake: ["Date"] });
  const listeners = new Set<() => void>();
  // The test beats the seconds itself by calling the collected listeners. As in the real clock,
  // the caller gets back a function that ends the subscription.
  const seconds = vi.spyOn(clock, "everySecond").mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  // Runs after a failure too, so the faked date and clock don't leak into the next test.
  onTestFinished(() => {
    vi.useRealTimers();
    seconds.mockRestore();
  });
  const mobilising = area(1, { preparation: true, preparationLeft: 2 });
  // The first answer has the district mobilising, the second has the war under way, so the change
  // can be seen only after a new request.
  await openTab([mobilising], 9, {}, [area(1)]);
  const seen = [];
  for (let second = 0; second < 5; second += 1) {
    seen.push([shown(".js-mobilization").length, shown(".js-goto-tacticel-map").length]);
    vi.setSystemTime(Date.now() + 1000);
    // Goes through a copy, because a listener may subscribe or leave while it is being called.
    for (const listener of [...listeners]) listener();
    await everythingOpened();
  }
  // The rows are taken at 0 to 4 seconds. The 2 seconds of preparation are over by the third row,
  // yet the war appears in the fifth, so the list is asked for a little after zero.
  expect(seen).toEqual([
    [1, 0],
    [1, 0],
    [1, 0],
    [1, 0],
    [0, 1],
  ]);
});

it("tells beginners that their city is safe, and from which level on they can fight", async () => {
  // 26 hours make the "1 day, 2 hour" expected below, and the 5 seconds more keep a slow run from
  // falling under the full hour.
  const end = Math.floor(Date.now() / 1000) + 26 * 3600 + 5;
  const safe = { isAttackProtected: true, attackProtectEndTimestamp: end };
  await openTab([area(2)], 3, safe);
  expect(texts(".c-row__title")[1]).toBe("Our areas cant atacked 1 day, 2 hour");
  expect([texts(".c-stand-in__title"), shown(".js-goto-tacticel-map")]).toEqual([
    ["Access is denied"],
    [],
  ]);
});

/**
 * A post without a side is drawn as neutral, just like one that says so.
 */
const post = (x: number, y: number, side?: Post["side"]) => ({ x, y, side });
/**
 * A post's place in `posts` is its id and its `data-index`. Post 1 is neutral and linked to post 0
 * of the assailants and, through it, to post 2 of the defenders. The last road ends at 9, 9, where
 * there is no post.
 */
const map = {
  nameRu: "Old Harbour",
  widthInTiles: 7,
  heightInTiles: 1,
  posts: [post(0, 0, "assailants"), post(2, 0), post(1, 1, "defenders"), post(27, 3, "neutral")],
  connections: [
    { x1: 0, y1: 0, x2: 2, y2: 0 },
    { x1: 0, y1: 0, x2: 1, y2: 1 },
    { x1: 2, y1: 0, x2: 9, y2: 9 },
  ],
  roundId: 5,
  roundStartsIn: 3600,
  assailantsCityId: 1,
  defendersCityId: 2,
};

/**
 * The map is opened above the tab, so that going back has somewhere to lead. `script` is spread
 * last, and so its answers win over the usual ones.
 */
async function openMap(script: Script = {}) {
  const client = await startApp({
    ...standing,
    "user.info.short": [user(9)],
    "military.at.areas.map": [{ body: map }],
    "military.at.areas.post": [
      { body: { nameRu: "C1", scoutPrice: 25, scoutPriceCurrency: "zd" } },
    ],
    ...script,
  });
  client.app.screens.main("military-base/areas-takeover");
  await everythingOpened();
  client.app.screens.dialog("military-base/tactical-map", { areaId: 1 });
  await everythingOpened();
  return client;
}

const names = () => shown(".js-post").map((post) => post.getAttribute("aria-label"));

it("names every post, and draws only roads by which supplies come", async () => {
  // The clock below the map would have moved on before a slow machine looks at it.
  vi.useFakeTimers({ toFake: ["Date"] });
  onTestFinished(() => void vi.useRealTimers());
  await openMap();
  // Columns count in letters from 0 and rows in numbers from 1: x 25 would be Z, 26 AA, and so x
  // 27 with y 3 gives AB4.
  expect(names()).toEqual([
    "The post A1: Attacks",
    "The post C1: Neutral",
    "The post B2: Defends",
    "The post AB4: Neutral",
  ]);
  // One road of three is left: the second joins posts of two enemies, and the third leads to no
  // post.
  expect(shown("g").map(({ dataset }) => dataset.x2)).toEqual(["2"]);
  expect(texts(".c-countdown")).toEqual(["60:00"]);
});

it("lets nobody attack while clones fight, and marks the post that they fight for", async () => {
  const { app, open } = await openMap();
  app.vent.trigger("areas_round_start");
  // Three fights are told in a row, but one mark is expected, since each event replaces the one
  // before.
  for (const postId of [0, 1, 3]) app.vent.trigger("areas_post_fight", { postId });
  expect(shown(".c-post--fight")).toHaveLength(1);
  // The post is neutral and would open its popup at any other time; the last lines of this test
  // show that it does.
  await tap("[data-index='1']");
  expect(open()).not.toContain("military-base/blockpost-popup");
  app.vent.trigger("areas_round_end");
  await everythingOpened();
  expect(shown(".c-post--fight")).toEqual([]);
  // Post 0 belongs to the other city and post 2 to the player's own, so the same popup has to give
  // two different reasons.
  for (const [index, reason] of [
    [0, "Need to grab one of the connecting posts"],
    [2, "Your city holds it already"],
  ]) {
    await tap(`[data-index='${index}']`);
    expect(open().at(-1)).toBe("military-base/blockpost-error-popup");
    expect(texts(".c-popup__message")[0]).toContain(reason);
    await tap(".js-back");
  }
  await tap("[data-index='1']");
  expect(open().at(-1)).toBe("military-base/blockpost-popup");
});

it("goes on with the war below an open popup, which leaves with the map", async () => {
  // The first map is for the opening, the second for the end of the first round, and the refusal
  // for the end of the second.
  const maps = [{ body: map }, { body: map }, refusal("It is over")];
  const { app, open } = await openMap({ "military.at.areas.map": maps });
  await tap("[data-index='1']");
  reactTo({ type: "areas_takeovers_round_fight_start" }, app);
  // Reads the screen beneath the popup, which has to go on changing although the popup covers it.
  const below = () => app.screens.fullScreen?.element.textContent;
  expect(below()).toContain("round battle");
  reactTo({ type: "areas_takeovers_round_fight_end" }, app);
  await everythingOpened();
  expect(below()).not.toContain("round battle");
  expect(open().at(-1)).toBe("military-base/blockpost-popup");
  reactTo({ type: "areas_takeovers_round_fight_end" }, app);
  await everythingOpened();
  // The popup belongs to the map, so both are gone once the server no longer knows the war, and
  // the tab remains.
  expect(open()).toEqual(["military-base/areas-takeover"]);
});

it("takes taps on posts again once a fight has ended while another screen was open", async () => {
  const { app, open } = await openMap();
  reactTo({ type: "areas_takeovers_round_fight_start" }, app);
  app.screens.dialog("military-base/equipment");
  await everythingOpened();
  // The end comes while the equipment has the screen, so the map has to be right again when the
  // player returns.
  reactTo({ type: "areas_takeovers_round_fight_end" }, app);
  await tap(".js-back");
  await tap("[data-index='1']");
  expect(open().at(-1)).toBe("military-base/blockpost-popup");
});

it("goes back once from a war that is over", async () => {
  const { open } = await openMap({ "military.at.areas.map": [refusal("It is over")] });
  // Going back twice would take the tab away as well.
  expect(open()).toEqual(["military-base/areas-takeover"]);
});

it("shows on the map what scouts have seen, also after it has loaded anew", async () => {
  const { app, actions } = await openMap({
    "military.at.areas.scout": [
      { body: { assailantsClonesNumber: 31, defendersClonesNumber: 24 } },
    ],
  });
  await tap("[data-index='1']");
  await tap(".js-scout");
  await tap(".js-confirm");
  // The numbers come from the scouts and not from the map's own data, so a reload must not wipe
  // them.
  app.screens.current?.reload();
  await everythingOpened();
  // The defenders' 24 stands before the assailants' 31, the other way round than in the answer.
  expect(texts(".c-map__scouted")).toEqual(["24", "31"]);
  // It costs money, so a lost answer must not look as if nothing had happened.
  expect(actions()).toEqual(["military.at.areas.scout"]);
});

// A positive answer leads on to the profile; a refusal leaves the map open with a message above
// it.
it.each([
  [fine, ["military-base/areas-takeover", "military-base/tactical-map", "profile"]],
  [
    refusal("Too tired"),
    ["military-base/areas-takeover", "military-base/tactical-map", "common/info-popup"],
  ],
])("leads to the clones only whoever may send some", async (answer, screens) => {
  const { open } = await openMap({ "military.at.checkClone": [answer], inventory: [fine] });
  await tap("[data-index='1']");
  await tap(".js-attack");
  expect(open()).toEqual(screens);
});

it("leads nobody to the clones who has left the map before the answer", async () => {
  // Holds the answer back until `say` is called, which leaves time to go away in between.
  const answer = later();
  const { open } = await openMap({ "military.at.checkClone": [answer.said] });
  await tap("[data-index='1']");
  await tap(".js-attack");
  await tap(".js-back");
  answer.say(fine);
  await everythingOpened();
  expect(open()).toEqual(["military-base/areas-takeover"]);
});

// The columns are the player's office, the city that called for the uprising, the partisans left,
// the number typed and the screen expected last. Without a screen, not even the button may be
// there: that is so with nobody left, another city's uprising or a deputy. An empty number keeps
// the player on the map.
it.each([
  ["MAYOR", 2, 36, "12", "military-base/tactics"],
  ["MAYOR", 2, 36, "", "military-base/tactical-map"],
  ["MAYOR", 2, 0, "", undefined],
  ["MAYOR", 1, 36, "", undefined],
  ["DEPUTY", 2, 36, "", undefined],
])(
  "lets the mayor whose city has called for an uprising send the partisans that are left: %s, %i, %i, %j",
  async (userStatus, city_id, left, count, next) => {
    // Those left are the living less the ones already sent: 40 - 4 = 36, or 4 - 4 = 0.
    const data = { alive_rebels_count: 4 + left, sent_to_post_count: 4 };
    const { app, open } = await openMap({
      "user.status": [{ body: { userStatus } }],
      "military.rebelWar.getInfo": [{ body: { info: { city_id, data } } }],
      "military.cloneTactics": [{ body: cloneTactics }],
    });
    const war = { areaId: 1, isRebelWar: true, rebelWarId: 7 };
    app.screens.dialog("military-base/tactical-map", war);
    await everythingOpened();
    await tap("[data-index='1']");
    expect(shown(".js-send-rebels")).toHaveLength(next ? 1 : 0);
    if (!next) return;
    await type(".js-rebels-count", count);
    await tap(".js-send-rebels");
    expect(open().at(-1)).toBe(next);
  },
);

/**
 * Without `parameter` the tactic has neither type nor title for one, and so no field is drawn for
 * it.
 */
const tactic = (id: number, parameter?: string) => ({
  id,
  title: `Tactic ${id}`,
  type: `t${id}`,
  ...(parameter && { parameter_type: parameter, parameter_title: `Parameter ${id}` }),
});

/**
 * A `user_id` of 1 makes the preset the player's own and 0 a general one. The association's id is
 * ten times the preset's, so the two can't be mixed up unnoticed.
 */
const preset = (id: number, first: Part<Tactic>, own = false) => ({
  CloneTacticPreset: { id, title: `Preset ${id}`, user_id: own ? 1 : 0 },
  CloneTacticPresetAssociation: [
    {
      id: 10 * id,
      clone_tactic_id: 1,
      parameter_value: "40",
      CloneTacticGroup: { type: "aid" },
      CloneTactic: first,
    },
  ],
});

/**
 * The player's own preset comes last, and so it is the one that `TacticsView` starts with.
 */
const cloneTactics = {
  presets: [preset(1, tactic(1, "integer")), preset(2, tactic(1, "integer"), true)],
  tactic_groups: [
    {
      CloneTacticGroup: { type: "aid", title: "First aid" },
      CloneTactic: [tactic(1, "integer"), tactic(2)],
    },
  ],
};

async function openTactics(script: Script = {}) {
  const client = await startApp({
    ...standing,
    "user.info.short": [user(9)],
    "military.cloneTactics": [{ body: cloneTactics }],
    "military.saveCustomTactics": [fine],
    "military.at.sendClone": [{ body: { setFlash: [{ msg: "Sent" }], traumas: [] } }],
    ...script,
  });
  client.app.screens.main("military-base/areas-takeover");
  await everythingOpened();
  const options = { areaId: 1, postId: 2, clonesCount: 5 };
  client.app.screens.dialog("military-base/tactics", options);
  await everythingOpened();
  // The spy is set after the screens have loaded, so `asked` lists what the player's later steps
  // ask for and not the loading.
  const ask = vi.spyOn(client.app.server, "ask");
  const asked = () => ask.mock.calls.map(([pointer, options]) => [pointer, options]);
  return { ...client, asked };
}

it("saves the player's own tactics before the clones go, unless a number is missing", async () => {
  const { asked, open } = await openTactics();
  await type(".js-parameter", "");
  await tap(".js-to-battle");
  // The missing number is named by its title, and neither saving nor sending has been asked for.
  expect([texts(".js-msg"), asked()]).toEqual([["Parameter 1"], []]);
  await tap(".js-ok");
  expect(texts(".c-field__error")).toEqual(["Type a number"]);
  await type(".js-parameter", "25");
  await tap(".js-to-battle");
  // The order counts: the tactics are saved first and the clones go after. The id 20 is that of
  // the association in preset 2, and the orders are keyed by the group's type, "aid".
  expect(asked()).toEqual([
    [
      "military.saveCustomTactics",
      {
        associationsData: [
          {
            CloneTacticPresetAssociation: { id: 20, clone_tactic_id: 1, parameter_value: "25" },
          },
        ],
      },
    ],
    [
      "military.at.sendClone",
      {
        areaId: 1,
        postId: 2,
        clonesCount: 5,
        tactics: { aid: { type: "t1", parameter_value: "25" } },
      },
    ],
  ]);
  expect(open()).toEqual(["military-base/areas-takeover", "common/success-popup"]);
});

it("sends no clones for a player who leaves before the tactics are saved", async () => {
  // The player leaves while the save is still unanswered, so its good answer comes to a closed
  // view.
  const answer = later();
  const { actions, open } = await openTactics({ "military.saveCustomTactics": [answer.said] });
  await type(".js-parameter", "25");
  await tap(".js-to-battle");
  await tap(".js-back");
  answer.say(fine);
  await everythingOpened();
  expect(open()).toEqual(["military-base/areas-takeover"]);
  expect(actions()).toEqual([]);
});

it("does not ask who sends clones again after their tactics could not be saved", async () => {
  // The missing first answer acts as a lost connection, and the second try is answered well.
  const { actions } = await openTactics({ "military.saveCustomTactics": [undefined, fine] });
  await tap(".js-to-battle");
  expect(texts(".js-msg")).toEqual(["Server connection error"]);
  await tap(".js-ok");
  await tap(".js-to-battle");
  // The clones are sent once, by the second tap: the failed save had stopped the first one before
  // that request.
  expect(actions()).toEqual(["military.at.sendClone"]);
});

it("keeps a change through a reload, and drops it with the choice of another preset", async () => {
  const { app, asked } = await openTactics();
  await tap(".js-select-tactic");
  await tap("[data-id='2']");
  app.screens.current?.reload();
  await everythingOpened();
  // Tactic 2 has no parameter, so the field has gone too, and both are still so after the reload.
  expect([texts(".js-select-tactic"), shown(".js-parameter")]).toEqual([["Tactic 2"], []]);
  await tap(".js-select-preset");
  await tap("[data-id='1']");
  // Preset 1 shows its own tactic and its 40 again, with nothing left of the edit made in preset
  // 2.
  expect([texts(".js-select-tactic"), valueIn(".js-parameter")]).toEqual([["Tactic 1"], "40"]);
  await tap(".js-select-tactic");
  expect(texts(".js-msg")).toEqual(["You can change tactic settings only for Your tactics"]);
  await tap(".js-ok");
  await tap(".js-to-battle");
  // Preset 1 isn't the player's own, so it goes into battle without being saved.
  expect(asked().map(([pointer]) => pointer)).toEqual(["military.at.sendClone"]);
});

it("tells who has got hurt after the good news", async () => {
  // Two injuries of the same name are told as one line, "x2", and their results add up: 2 + 2
  // gives the 4% in the lines after it.
  const traumas = [
    { name: "light", result: 2 },
    { name: "light", result: 2 },
  ];
  const { open } = await openTactics({ "military.at.sendClone": [{ body: { traumas } }] });
  await tap(".js-to-battle");
  await tap(".js-ok");
  expect(open().at(-1)).toBe("common/injury-popup");
  expect(texts(".c-popup .c-row__value")).toEqual(["x2", "- 4%", "- 4%", "- 4%"]);
});
