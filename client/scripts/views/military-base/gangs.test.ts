/*
 * Plays gang fights and the skills popup through the whole client against scripted replies. A
 * fight can bring a result, a new rank, idle skill points and injuries, and most cases check that
 * these popups follow one another once each, even when one fails to load or is left early. The
 * rest cover refusals, repeated fights, confirming skills and the offer after sign-in. Helpers
 * build the replies, and a test's own script replaces the default ones.
 */
import { expect, it, onTestFinished, vi } from "vitest";
import { fine, later, type Part, refusal, type Script } from "../../controllers/test-server";
import { store } from "../../platform/store";
import type { GangFight } from "../../requests/replies/military";
import { screens } from "../../screens";
import { everythingOpened, startApp, tap, texts } from "../../test-app";

const level = { availableRank: 1, wins: [1], winsUnlock: [0, 3], ranks: [{ energy: 10 }] };
/**
 * Ids follow the order of the arguments: skills(1, 4) gives skill 1 at level 1 and skill 2 at
 * level 4.
 */
const skills = (...levels: number[]) =>
  levels.map((level, index) => ({
    UserFightSkillType: { id: index + 1, name: `Skill ${index + 1}` },
    UserFightSkill: { fight_skill_type_id: index + 1, level },
  }));
/**
 * Two points to spend, which is why the skills popup turns up among a fight's news.
 */
const idle = { userId: 1, profile: { User: { fight_points: 2 } }, fight_skills: skills(1, 4) };

/**
 * The result decides which popups follow a fight. The script is spread last, so a test can swap a
 * default reply, such as the one about fight points.
 */
async function openGangs(result: Part<GangFight["result"]>, script: Script = {}) {
  const client = await startApp({
    "military.info": [{ body: { level: 9 } }],
    "military.pve.gangs": [{ body: { bands: [{ id: 7, name: "Cats" }], progress: [level] } }],
    "military.pve.fight": [
      { body: { userWin: true, clone: {}, enemies: [{ name: "Tom" }], result } },
    ],
    "fightPoints.info": [{ body: idle }],
    ...script,
  });
  client.app.screens.main("military-base/gangs");
  await everythingOpened();
  return client;
}

it("tells one after the other what a fight has brought", async () => {
  // Two injuries of the same kind, which must be told in one popup, as the list below has a single
  // one.
  const traumas = [
    { name: "light", result: 2 },
    { name: "light", result: 3 },
  ];
  const { actions, open } = await openGangs({ rank: "Corporal", traumas });
  await tap(".js-fight");
  expect(texts(".c-side p")).toContain("Tom");
  // A look at the log and back must not use up or repeat the popups that still wait.
  await tap(".js-goto-pve-log");
  await tap(".js-goto-pve-result");
  const told: (string | undefined)[] = [];
  // Notes the popup on top and then leaves it, until only the gangs screen remains; a popup that
  // came twice would be noted twice.
  for (; open().length > 1; await tap(".js-back")) told.push(open().at(-1));
  expect(told).toEqual([
    "military-base/fight-result-popup",
    "military-base/new-rank-popup",
    "military-base/combat-skills-popup",
    "common/injury-popup",
  ]);
  // Leaving the skills without raising any sends nothing, so the fight stays the only action.
  expect(actions()).toEqual(["military.pve.fight"]);
});

const traumas = [{ name: "light", result: 2 }];

it("tells of injuries also where the skills don't load", async () => {
  const { open } = await openGangs(
    { rank: "Corporal", traumas },
    { "fightPoints.info": [refusal("Not now")] },
  );
  await tap(".js-fight");
  // Two steps back leave the result and then the new rank; the skills would be next.
  for (const _ of ["result", "rank"]) await tap(".js-back");
  // The refusal's message takes the place of the skills popup, and closing it must lead on to the
  // injuries.
  expect(texts(".js-msg")).toEqual(["Not now"]);
  await tap(".js-ok");
  expect(open()).toEqual(["military-base/gangs", "common/injury-popup"]);
});

it("goes on telling where a popup's script can't be had", async () => {
  // The loader of this one screen fails as it would without a connection, while the others still
  // load.
  vi.spyOn(screens, "military-base/new-rank-popup").mockRejectedValue(new Error("No connection"));
  // The failure is expected here, so its log is kept out of the test output.
  vi.spyOn(console, "error").mockImplementation(() => {});
  // Restored even when the test fails; otherwise later tests would find the rank popup broken as
  // well.
  onTestFinished(() => void vi.restoreAllMocks());
  const { open } = await openGangs({ rank: "Corporal", traumas });
  await tap(".js-fight");
  await tap(".js-back");
  // The row moves on to the skills although the rank popup never opened, and the error lies on top
  // of them.
  expect(open().slice(1)).toEqual([
    "military-base/combat-skills-popup",
    "common/connection-error-popup",
  ]);
});

it("tells of injuries once, though the player leaves the skills before they are confirmed", async () => {
  // The answer is held back, so that the player can leave while the points are being confirmed.
  const answer = later<"fightPoints.upLevelBulk">();
  const { open } = await openGangs(
    { rank: "Corporal", traumas },
    { "fightPoints.upLevelBulk": [answer.said] },
  );
  await tap(".js-fight");
  for (const _ of ["result", "rank"]) await tap(".js-back");
  await tap(".js-skill-up");
  await tap(".js-apply");
  // Leaving already moves the row on to the injuries. The late answer below must not move it on a
  // second time.
  await tap(".js-back");
  answer.say(fine);
  await everythingOpened();
  expect(open()).toEqual(["military-base/gangs", "common/injury-popup"]);
});

it("tells what a fight has brought once, though its log can't be had", async () => {
  vi.spyOn(screens, "military-base/fight-log-popup").mockRejectedValue(new Error("No connection"));
  vi.spyOn(console, "error").mockImplementation(() => {});
  onTestFinished(() => void vi.restoreAllMocks());
  const { open } = await openGangs({ traumas });
  await tap(".js-fight");
  await tap(".js-goto-pve-log");
  const told: (string | undefined)[] = [];
  // The error popup is left by its own button, so the selector takes either one.
  for (; open().length > 1; await tap(".js-back, .js-ok")) told.push(open().at(-1));
  // Sorted on both sides, since the test is about each popup coming once and not about their
  // order.
  expect(told.toSorted()).toEqual([
    "common/connection-error-popup",
    "common/injury-popup",
    "military-base/fight-result-popup",
  ]);
});

it("fights again with what is chosen then", async () => {
  const { actions, open } = await openGangs({});
  await tap(".js-fight");
  await tap(".js-repeat");
  // The second fight is a request of its own, and its result replaces the first one instead of
  // lying above it.
  expect(actions()).toEqual(["military.pve.fight", "military.pve.fight"]);
  expect(open()).toEqual(["military-base/gangs", "military-base/fight-result-popup"]);
});

it("tells everything that keeps the player from a fight", async () => {
  const reasons = ["You are hurt", "You have no weapon"];
  const { open } = await openGangs({}, { "military.pve.fight": [refusal(...reasons)] });
  await tap(".js-fight");
  // Each reason gets its own popup above the gangs screen.
  expect(open()).toEqual(["military-base/gangs", "common/info-popup", "common/info-popup"]);
  // The last reason lies on top, so they are read in reverse.
  for (const reason of reasons.toReversed()) {
    expect(texts(".js-msg")).toEqual([reason]);
    await tap(".js-ok");
  }
  expect(open()).toEqual(["military-base/gangs"]);
});

it("keeps the points that could not be put into skills, and closes once none is left", async () => {
  const { app, actions, open } = await openGangs(
    {},
    {
      "fightPoints.upLevelBulk": [refusal("Rest first"), { body: { fight_skills: skills(1, 6) } }],
    },
  );
  app.screens.modal("military-base/combat-skills-popup");
  await everythingOpened();
  const left: unknown[] = [];
  app.screens.current?.on("points:left", (points) => left.push(points));
  // Three taps with two points: the third does nothing, so the event tells of 1 and 0 only, and
  // skill 2 goes from 4 to 6.
  for (const _ of "123") await tap(".js-skill-up[data-tutor-selector-id='2']");
  expect([left, texts(".c-skill-level")]).toEqual([
    [1, 0],
    ["1", "6"],
  ]);
  await tap(".js-apply");
  expect(texts(".js-msg")).toEqual(["Rest first"]);
  await tap(".js-ok");
  // The refusal left the points in place, so a second try needs no new taps.
  await tap(".js-apply");
  expect(actions()).toEqual(["fightPoints.upLevelBulk", "fightPoints.upLevelBulk"]);
  // With no point left the skills popup closes itself, and the message about the update remains.
  expect(open()).toEqual(["military-base/gangs", "common/info-popup"]);
});

it("keeps the skills that the answer leaves out", async () => {
  // The answer names skill 1 alone. Skill 2 must keep level 4 from the first load instead of
  // falling to 0.
  const { app } = await openGangs(
    {},
    { "fightPoints.upLevelBulk": [{ body: { fight_skills: skills(2) } }] },
  );
  app.screens.modal("military-base/combat-skills-popup");
  await everythingOpened();
  // The first button belongs to skill 1, raised from 1 to 2. One point is left, so the popup stays
  // open and its levels can be read afterwards.
  app.screens.current?.element.querySelector<HTMLElement>(".js-skill-up")?.click();
  await tap(".js-apply");
  await tap(".js-ok");
  expect(texts(".c-skill-level")).toEqual(["2", "4"]);
});

// Each row gives the test's name, the tutorial stored beforehand and how many skills popups must
// open.
it.each([
  ["offers idle points after the sign-in", "", 1],
  ["leaves a newcomer alone who still learns the game", "tutorial_job", 0],
])("%s", async (_, family, popups) => {
  // Stored before the client starts, so that it is already there when the sign-in data arrives.
  store.set("tutorial_active_tutorial", family);
  store.set("tutorial_user_id", 0);
  onTestFinished(() => store.remove("tutorial_active_tutorial"));
  const { app, open } = await openGangs(
    {},
    { "user.info.short": [{ body: { user: { User: { fight_points: 2 } } } }] },
  );
  app.shortInfo.init();
  await everythingOpened();
  // Counts this popup alone, so other screens that open at the start don't matter.
  expect(open().filter((id) => id === "military-base/combat-skills-popup")).toHaveLength(popups);
});
