/*
 * Opens the profile tabs in an app that answers from scripted replies and reads the result off the
 * rendered page. `openTab` merges what a test cares about into a minimal `user.info` reply, goes
 * to the tab and waits until all has opened; the tests then compare texts by their CSS classes.
 * The medals of another player come from a dialog with a request of its own, so that part starts a
 * second app.
 */
import { describe, expect, it } from "vitest";
import type { Part } from "../../controllers/test-server";
import type { ProfileInfo } from "../../requests/replies/profile";
import { everythingOpened, shown, startApp, texts } from "../../test-app";

const player = { military_rank_next_level: 0, caused_damage: 40 };

/**
 * `user` is merged beside the default `User`, and the rest goes to the top of the reply. A `User`
 * in the argument replaces the default whole, so a test that changes one field has to spread
 * `player` first. The two empty business lists answer what the fortune tab asks for besides.
 */
async function openTab(
  tab: "attributes" | "awards" | "combat" | "fortune",
  { user, ...info }: Part<ProfileInfo> = {},
) {
  const client = await startApp({
    "user.info": [{ body: { user: { User: player, ...user }, ...info } }],
    "business.companyListShort": [{ body: { companies: [] } }],
    "business.corporationList": [{ body: { corporations: [] } }],
  });
  client.app.screens.main(`profile/${tab}`);
  await everythingOpened();
  return client;
}

describe("what the player has learnt", () => {
  const beyond = { level: 3, experience: 1200, nextLevelExp: 1000 };
  const licence = { licence_level: 2, licence_experience: 10, nextLevelExp: 50 };

  // With 1200 gained and a goal of 1000, a profession shows both numbers as they are, while an
  // ability's goal is raised to 1200. The licence comes without a title and still has to get a
  // name.
  it.each([
    ["profession", { UserProfession: [{ title: "Baker", ...beyond }] }, "Baker", "1200 / 1000"],
    ["ability", { UserSportSkill: [{ title: "Strength", ...beyond }] }, "Strength", "1200 / 1200"],
    ["licence", { UserLicense: [licence] }, "Trainer", "10 / 50"],
  ])("is told of each %s", async (_, user, name, progress) => {
    await openTab("attributes", { user });
    expect(texts(".c-level strong")).toEqual([name]);
    expect(texts(".c-goal__value")).toEqual([progress]);
  });
});

describe("how the player fights", () => {
  // A next rank at 0 means that no goal is shown, just the damage of 40.
  it.each([
    [0, "40"],
    [100, "40\\100"],
  ])("tells the damage for the next rank at %s", async (next, damage) => {
    await openTab("combat", { user: { User: { ...player, military_rank_next_level: next } } });
    expect(texts(".c-row__value")).toEqual([damage]);
  });

  it("tells on a tap what each thing that is worn does", async () => {
    const hat = { ItemType: { name: "Hat", dodge: "5" } };
    await openTab("combat", { equippedItems: [hat] });
    const effects = () => texts(".c-panel:has(strong) > .c-stat-lines").length;
    // Counted before the tap, so the test rests on the one panel that is added and not on how many
    // there were.
    const before = effects();
    shown(".dropdown__title")[0]?.click();
    expect(effects()).toBe(before + 1);
    expect(texts(".c-panel > strong")).toEqual(["Hat"]);
  });

  it("tells on a tap what each skill is for", async () => {
    const aim = { fight_skill_type_id: 2, title: "Aim", description: "Hits more often" };
    await openTab("combat", { combatSkills: [aim] });
    const isExplained = () => texts(".c-row__text").includes(aim.description);
    const seen = [isExplained()];
    for (const _ of ["unfold", "fold"]) {
      shown(".js-open-info")[0]?.click();
      seen.push(isExplained());
    }
    expect(seen).toEqual([false, true, false]);
  });

  it("has nothing to tell where nothing is worn", async () => {
    await openTab("combat");
    expect(shown(".dropdown__title")).toEqual([]);
  });
});

// An empty `userShip` makes no property, but one with an empty name does, and so does an empty
// list of homes.
it.each([
  [{}, []],
  [{ userShip: {} }, []],
  [{ homes: [] }, ["Property"]],
  [{ userShip: { name: "" } }, ["Property"]],
])("knows of %j as %j", async (info, titles) => {
  await openTab("fortune", info);
  expect(texts(".c-title")).toEqual(["Companies", ...titles]);
});

it("counts the medals of both kinds, of the player and of another", async () => {
  const medal = { image: "/img/medal.png", name: "First wages", description: "" };
  const medalsArray = { user_has: [medal], user_has_not: [medal, medal] };
  await openTab("awards", { medalsArray });
  expect(texts(".c-title")).toEqual(["Awards received (1)", "Not received (2)"]);

  // The dialog adds the total to the first title: 1 medal won and 2 not won give "1 of 3".
  const user = { User: { username: "Marek", level: 8, prestige: 12 } };
  const { app } = await startApp({ "user.getMedals": [{ body: { user, medalsArray } }] });
  app.screens.dialog("profile/user_awards", { userId: 2 });
  await everythingOpened();
  expect(texts(".c-title")).toEqual(["Awards received (1 of 3)", "Not received (2)"]);
});
