/*
 * Follows the research of a city through three screens: what is found out, what is left, and a
 * single technology that the mayor can put to the vote. `all` answers the requests of the first
 * two, `project` those of the third. `start` opens the first screen, and `read` taps on from there
 * to the third, so the ways between them are tested too.
 */
import { describe, expect, it } from "vitest";
import { fine, type Part, refusal, type Script } from "../../controllers/test-server";
import type { Project, Technology } from "../../requests/replies/research";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

const effect = (id: number) => ({
  Effect: { id, image: "", name: `Effect ${id}`, description: "" },
});

/**
 * By default not found out yet but within reach, as its parent is active; `state` changes that for
 * a single test.
 */
const technology = (id: number, state: Part<Technology>) => ({
  active: false,
  parentActive: true,
  Evolution: { id, name: `<i>${id}</i>`, evolution_points: 40 },
  ParentEvolution: { name: "" },
  ...state,
});

/**
 * Whole seconds since 1970, the unit of the end times in the replies: two days add 172,800.
 */
const inDays = (days: number) => Math.floor(Date.now() / 1000) + days * 24 * 60 * 60;

/**
 * Effect 9 comes three times and effect 12 once, to show the grouping. The group named Last is
 * listed first but has the higher `sort`. The 30 seconds beyond 2 days and 5 hours keep the hour
 * from dropping to 4 while the test runs.
 */
const all: Script = {
  "cityHall.evolutionActive": [
    { body: { availablePoints: 70, active: [{ Evolution: { name: "Ovens" } }] } },
  ],
  "cityHall.effects": [
    {
      body: {
        effects_count: 4,
        effects: [effect(9), effect(12), effect(9), effect(9)],
        temporary_effects: [{ ...effect(1), CityEffect: { end: inDays(2) + 5 * 60 * 60 + 30 } }],
      },
    },
  ],
  "cityHall.evolutionTree": [
    {
      body: {
        groups: { 1: { id: 1, name: "Last", sort: 9 }, 2: { id: 2, name: "First", sort: 1 } },
        tree: {
          1: [],
          2: [
            technology(1, { active: true }),
            technology(2, { active: true }),
            technology(3, {}),
            technology(4, { parentActive: false, ParentEvolution: { name: "Ovens" } }),
            technology(5, {}),
          ],
        },
      },
    },
  ],
};

/**
 * The storage has 6 of item 8, where 5 are needed, and no entry for item 7, which must count as 0.
 */
const project = {
  evolution: {
    Evolution: { name: "Railway", evolution_points: 15_000 },
    EvolutionItem: [
      { ItemType: { id: 7, name: "Steel" }, quantity: 20 },
      { ItemType: { id: 8, name: "Oak" }, quantity: 5 },
    ],
  },
  storage: { 8: 6 },
  startButtonShow: true,
};

/**
 * The script of a test comes after `all`, so it can add replies or replace those given there.
 */
async function start(userStatus: string, script: Script = {}) {
  const client = await startApp({
    "user.status": [{ body: { userStatus } }],
    ...all,
    ...script,
  });
  client.app.screens.main("maria/technologies");
  await everythingOpened();
  return client;
}

it("shows what a city has found out, and each of its effects once", async () => {
  await start("CITIZEN");
  expect(texts(".c-figure")).toEqual(["Points: 70"]);
  // The 4 is the number of effects with repeats, though they take just two rows.
  expect(texts(".c-title__count")).toEqual(["(1)", "(4)", "(1)"]);
  expect(texts(".c-row__title").slice(1)).toEqual(["Ovens", "Effect 9", "Effect 12", "Effect 1"]);
  // Effect 9 alone has a count beside it; those that come once show none.
  expect(texts(".c-row__value").filter(Boolean)).toEqual(["x3"]);
  expect(texts(".c-panel").at(-1)).toBe("End through 2 day, 5 hour");
});

it("shows what is left to find out, and what that takes", async () => {
  const { open } = await start("CITIZEN", { "cityHall.evolutionInfo": [fine] });
  await tap(".js-goto-dialog");
  // The groups follow `sort`, 1 before 9, and not the order of their ids. An empty group is still
  // shown, with 0.
  expect(texts(".c-title")).toEqual(["First (5)", "Last (0)"]);
  // Of the five technologies the two active ones are left out. Of the remaining three, number 4
  // waits for its parent, so just two can be tapped.
  expect(shown(".c-item")).toHaveLength(3);
  expect(texts(".c-row__text").filter(Boolean)).toEqual(["Requires: Ovens"]);
  expect(shown(".js-evolution-info")).toHaveLength(2);
  await tap(".js-evolution-info");
  expect(open().at(-1)).toBe("maria/technologies-step-3");
  expect(texts(".c-row__value")).toEqual(["0"]);
});

describe("the research of a technology", () => {
  // `changes` replaces whole top-level fields of `project`, while `script` can add or replace
  // replies.
  async function read(role: string, script: Script = {}, changes: Part<Project> = {}) {
    const client = await start(role, {
      "cityHall.evolutionInfo": [{ body: { ...project, ...changes } }],
      ...script,
    });
    await tap(".js-goto-dialog");
    await tap(".js-evolution-info");
    return client;
  }

  // Two things are needed for the button: the role of mayor and `startButtonShow`. The second and
  // third rows each lack one of them.
  it.each([
    ["MAYOR", true, 1],
    ["MAYOR", false, 0],
    ["DEPUTY", true, 0],
  ])("is begun by the mayor when it can be: %s, %s", async (role, startButtonShow, buttons) => {
    await read(role, {}, { startButtonShow });
    // Has over needed for each item: none of 20, then 6 of 5. The 15,000 points are shortened to
    // 15K.
    expect(texts(".c-row__value")).toEqual(["0 / 20", "6 / 5", "15K"]);
    // Only the amount that falls short is marked, so the 6 of 5 is not among these.
    expect(texts(".c-short")).toEqual(["0"]);
    expect(shown(".js-explore")).toHaveLength(buttons);
  });

  // The three answers are a reply with words, one without, where the view's own text steps in, and
  // a refusal, whose reason is shown.
  it.each([
    ["what the game server says", { body: { setFlash: [{ msg: "Vote!" }] } }, "Vote!"],
    ["that it has begun", fine, "Technology studied"],
    ["why it can't be", refusal("Too late"), "Too late"],
  ])("leads back to the others and tells %s", async (_, answer, told) => {
    const { actions, open } = await read("MAYOR", { "cityHall.evolutionStartVoting": [answer] });
    await tap(".js-explore");
    expect(actions()).toEqual(["cityHall.evolutionStartVoting"]);
    expect(texts(".js-msg")).toEqual([told]);
    // The message is closed first, because it lies on top of the screen that the mayor was led
    // back to.
    await tap(".js-ok");
    expect(open().at(-1)).toBe("maria/technologies-step-2");
  });
});
