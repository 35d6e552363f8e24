/*
 * Plays the fight for a city's districts against a scripted server: paying for an uprising, giving
 * to it, registering a takeover, and training and arming the rebels. `start` signs the player in
 * as mayor and opens the list of districts; `openWar` goes on to the dialog of one war. Where a
 * request has several replies they are given in turn, so a test can tell old data from reloaded
 * data. Much of what is checked is what the player has typed or chosen, and whether it outlives a
 * refusal or a reload.
 */
import { describe, expect, it } from "vitest";
import { fine, type Part, refusal, type Script } from "../../controllers/test-server";
import type { District } from "../../requests/replies/districts";
import { everythingOpened, shown, startApp, tap, texts, type } from "../../test-app";

/**
 * City 1 is the district's own city, so an `owner_city_id` of 7 means that another one holds it.
 * Without `war` the key `RebelWar` is absent altogether.
 */
const area = (id: number, owner_city_id: number, war?: { id: number; status?: number }) => ({
  CitiesArea: { id, name: `<i>Area ${id}</i>`, city_id: 1, owner_city_id, round: 3 },
  ...(war && { RebelWar: war }),
  CityAreaBonus: [
    { type: "effect", is_passive: true, Effect: { name: "Bread" } },
    { type: "effect", is_passive: false },
    { type: "money" },
  ],
});

/**
 * The order counts: the first strength is the one chosen until the player picks another.
 */
const strengths = {
  weak: { chance: 25, price: { zd: 100, zg: 1 } },
  strong: { chance: 99, price: { zd: 600, zg: 6 } },
};

/**
 * Status 1 stands before the arming and 2 after it, as the arming test below uses them. Training
 * starts from rush 1 and agility 2.
 */
const war = (status: number) => ({
  body: {
    info: {
      status,
      zd_balance: 1500,
      zg_balance: 2,
      data: {
        rebels_count: 5,
        max_rebels_count: 10,
        clones_stats: [{ rush: 1 }, { agility: 2 }],
      },
    },
    items: [{ image: "a.png" }],
    updateStatsCost: {
      REBEL_WAR_STATS_UPDATE_START_PRICE_ZD: 50,
      REBEL_WAR_STATS_UPDATE_START_PRICE_ZG: 0.5,
    },
  },
});

async function start(
  script: Script = {},
  areas: readonly Part<District>[] = [area(1, 1), area(2, 7)],
) {
  const client = await startApp({
    "user.status": [{ body: { userStatus: "MAYOR" } }],
    "user.info.short": [{ body: { user: { User: { social_status: "MAYOR" } } } }],
    "military.districts.get": [{ body: { combats: [], city: { City: { name: "Lee" } }, areas } }],
    "military.rebelWars.raiseInfo": [{ body: { financialStrength: strengths } }],
    "military.rebelWar.getInfo": [war(2)],
    ...script,
  });
  // The tabs take the role from the short info until the screen's own data has come, so both
  // replies name the mayor.
  client.app.shortInfo.init();
  client.app.screens.main("maria/districts");
  await everythingOpened();
  return client;
}

/** For what a second tap would close again. */
async function tapOnce(selector: string) {
  // A plain single click, as a panel that is opened and closed again would leave nothing to check.
  shown(selector)[0]?.click();
  await everythingOpened();
}

describe("the districts of a city", () => {
  // Each row gives the text, then how many controls there are for starting an uprising and for
  // giving to one. A war with id 0 counts as none, so that district can still be raised; status 1
  // takes gifts, and status 3 offers neither.
  it.each([
    ["free", area(1, 1), "Under control", 0, 0],
    ["lost", area(1, 7, { id: 0 }), "Captured by the enemy", 1, 0],
    ["rising", area(1, 7, { id: 4, status: 1 }), "", 0, 1],
    ["in the war", area(1, 7, { id: 4, status: 3 }), "", 0, 0],
  ])("offer what helps one that is %s", async (_, one, text, calls, donations) => {
    await start({}, [one]);
    expect(texts(".c-row__text")[0]).toBe(text);
    // Of the three bonuses in `area` only one gets a line.
    const controls = [".js-finance-rebel", ".js-rebel-donate", ".c-stat-lines li"];
    expect(controls.map((control) => shown(control).length)).toEqual([calls, donations, 1]);
  });

  it("begin each choice of a payment anew, and start an uprising once", async () => {
    const { open, actions } = await start({
      "military.rebelWars.raise_uprising": [refusal("Nobody rises"), { body: { rebelWarId: 4 } }],
    });
    const chosen = () => texts(".js-select-payment[aria-pressed=true]");
    await tapOnce(".js-finance-rebel");
    // Nothing is chosen yet, so the first strength in the first currency stands: 100 for "weak".
    expect(chosen()).toEqual(["100"]);
    await tap(".js-select-payment[data-currency=zg][data-strength=strong]");
    expect([chosen(), texts(".c-sum b")]).toEqual([["6"], ["99%"]]);
    await tap(".js-start-rebel");
    expect(texts(".js-msg")).toEqual(["Nobody rises"]);
    await tap(".js-ok");
    // The refusal must not reset the choice, or the second attempt would pay for something else.
    expect(chosen()).toEqual(["6"]);
    await tap(".js-start-rebel");
    expect(open()).toEqual(["maria/districts", "maria/rebel-war"]);
    // One refused request and one accepted: neither attempt was sent twice.
    expect(actions()).toHaveLength(2);
  });

  it("let an uprising start at once where its prices came only after its panel was open", async () => {
    // The prices fail at first, so the panel opens without any. Once they are loaded the default
    // choice has to work without another tap.
    const { actions } = await start({
      "military.rebelWars.raiseInfo": [{ status: 500 }, { body: { financialStrength: strengths } }],
      "military.rebelWars.raise_uprising": [refusal("Nobody rises")],
    });
    await tapOnce(".js-finance-rebel");
    await tap(".js-load-again");
    await tap(".js-start-rebel");
    expect(actions()).toEqual(["military.rebelWars.raise_uprising"]);
  });

  // Two empty fields are no sum, one negative amount spoils the whole gift even beside a good one,
  // and one currency alone is enough.
  it.each([
    ["", "", "Specify the sum"],
    ["-1", "5", "The amount must be greater than zero"],
    ["", "0.5", undefined],
  ])("take %j dAdizuro and %j zGold for an uprising: %s", async (zd, zg, problem) => {
    const balance = { zdBalance: 0, zgBalance: 0.5, count: 2, rebelsCount: 7, maxRebelsCount: 10 };
    const script: Script = { "military.rebelWar.agitation_donate": [{ body: balance }] };
    const { open } = await start(script, [area(1, 7, { id: 4, status: 1 })]);
    await type("[data-currency=zd]", zd);
    await type("[data-currency=zg]", zg);
    await tap(".js-rebel-donate");
    if (problem) expect(texts(".js-msg")).toEqual([problem]);
    else {
      expect(open().at(-1)).toBe("maria/rebel_wars/agitation-popup");
      // The gift comes first, with the empty field as 0, then the new balances, the count and the
      // rebels out of their maximum.
      expect(texts(".c-sum b")).toEqual(["0", "0.50", "0 / 0.50", "2", "7 / 10"]);
    }
  });
});

it("keeps the chosen district, and closes the form of a takeover whatever the answer", async () => {
  const goal = {
    CitiesArea: { id: 9, name: "Hill", takeover_price: 120.5, takeover_currency: "zg" as const },
    City: { admin_name: "Ur" },
    OwnerCity: { admin_name: "Uz" },
  };
  const { open, actions } = await start({
    "military.districts.available_for_takeover": [{ body: { available_areas: [goal] } }],
    "military.at.register": [refusal("Too late")],
  });
  await tap(".c-footer .js-goto-dialog");
  await tap(".js-create-takeover");
  // Without a chosen quarter the form only complains and sends nothing.
  expect([texts(".js-msg"), actions()]).toEqual([["Please select a quarter"], []]);
  await tap(".js-ok");
  await tap(".js-select");
  await tap(".js-select-area");
  expect(texts(".js-district-name .c-row__title")).toEqual(["Ur: Hill (is under control: Uz)"]);
  await tap(".js-create-takeover");
  // The form is gone from under the message although the server refused, unlike the form of a new
  // company.
  expect([texts(".js-msg"), open()]).toEqual([
    ["Too late"],
    ["maria/districts", "common/info-popup"],
  ]);
});

describe("a rebel war", () => {
  const openWar = async (script: Script) => {
    const client = await start(script);
    client.app.screens.dialog("maria/rebel-war", { rebelWarId: 4 });
    await everythingOpened();
    return client;
  };

  it("counts what training costs, and forgets it after the training", async () => {
    const { actions } = await openWar({ "military.rebelWar.trainRebels": [refusal("Too dear")] });
    const cost = () => texts(".c-fold .c-sum b").at(-1);
    await tapOnce(".js-training-switch");
    await tap(".js-skill-up[data-name=rush]");
    // One `tap` raises rush by two levels, from 1 to 3. The cost of 150 fits 50 for the step from
    // level 1 and 100 for the step from level 2.
    expect([cost(), texts(".c-uprising__level")]).toEqual(["150.00", ["3", "2"]]);
    await tap(".js-train-rebels");
    expect([texts(".js-msg"), actions()]).toEqual([
      ["Too dear"],
      ["military.rebelWar.trainRebels"],
    ]);
    await tap(".js-ok");
    // Even a refused training clears the plan: the levels are the server's again and the cost is
    // zero.
    expect([cost(), texts(".c-uprising__level")]).toEqual(["0.00", ["1", "2"]]);
  });

  it("shows what a gift has brought, and keeps the training that it was for", async () => {
    const { body } = war(2);
    // The second reply differs only in its balance, which shows that the war was loaded again
    // after the gift.
    await openWar({
      "military.rebelWar.getInfo": [
        { body },
        { body: { ...body, info: { ...body.info, zd_balance: 1800 } } },
      ],
      "military.rebelWar.donate": [{ body: { zdBalance: 1800, zgBalance: 0 } }],
    });
    await tapOnce(".js-training-switch");
    await tap(".js-skill-up[data-name=rush]");
    await type("[data-currency=zd]", "300");
    await tap(".js-donate");
    expect(texts("[id='maria/rebel_wars/donate-popup'] b")).toEqual(["300", "0", "1800 / 0"]);
    await tap(".js-close");
    // The balance is the reloaded 1800 and the zGold is the 2 of that same reply, not the 0 that
    // the gift's answer told. The planned training still costs 150.
    expect(texts(".c-fold .c-sum b")).toEqual(["1K 800", "2", "150.00"]);
  });

  it("takes money for arms on every screen once the partisans are arming", async () => {
    const city = { combats: [], city: { City: { name: "Lee" } } };
    // Both the list and the war move from status 1 to 2, so each screen has to load anew to know
    // of the arming.
    const rising = (status: number) => ({
      body: { ...city, areas: [area(1, 7, { id: 4, status })] },
    });
    const { actions } = await start({
      "military.districts.get": [rising(1), rising(2)],
      "military.rebelWar.getInfo": [war(1), war(2)],
      "military.rebelWar.beginArming": [fine],
      "military.rebelWar.donate": [{ body: { zdBalance: 0, zgBalance: 0 } }],
    });
    await tap(".js-rebel-control");
    await tap(".js-start-arming");
    expect(shown(".js-start-combat")).toHaveLength(1);
    await tap(".js-back");
    await type("[data-currency=zd]", "5");
    await tap(".js-rebel-donate");
    // The gift made from the list now goes to `military.rebelWar.donate`; at status 1 the same
    // button sends `military.rebelWar.agitation_donate`.
    expect(actions()).toEqual(["military.rebelWar.beginArming", "military.rebelWar.donate"]);
  });

  it("goes into the fight only after a question", async () => {
    const { open, actions } = await openWar({ "military.rebelWar.beginCombat": [refusal("Wait")] });
    await tap(".js-start-combat");
    expect(actions()).toEqual([]);
    await tap(".js-confirm");
    expect([open().at(-1), texts(".js-msg")]).toEqual(["common/info-popup", ["Wait"]]);
  });
});
