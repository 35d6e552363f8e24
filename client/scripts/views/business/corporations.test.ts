/*
 * Plays the corporation screens against scripted server replies, from the office and the founding
 * of companies to votes, shares and storage. Each test begins with `start`, which opens the list
 * of corporations, and most then open a dialog on top of it. They act through taps and typing and
 * check the texts, the buttons, the open screens and the requests that were sent. Opening a screen
 * has to be followed by `everythingOpened`, so that its data is there before anything is tapped.
 */
import { describe, expect, it, vi } from "vitest";
import { fine, refusal, type Script } from "../../controllers/test-server";
import { everythingOpened, shown, startApp, tap, texts, type, valueIn } from "../../test-app";

const corporationId = 4;

const company = (id: number, manager_id: number) => ({ id, manager_id, name: `Company ${id}` });

/**
 * The player is user 1, so company 7 is the player's own to run and company 8 is somebody else's.
 * The markup in the name lets a test check that it is shown as plain text.
 */
const officeOf = (is_manager = false) => ({
  body: {
    currentCorporation: {
      id: corporationId,
      name: "<b>Acme</b>",
      zd_balance: 0.1,
      zg_balance: 2,
    },
    companies: [company(7, 1), company(8, 9)],
    userId: 1,
    is_manager,
  },
});

const holder = (id: number, status: "holder" | "manager") => ({
  id,
  status,
  username: `Holder ${id}`,
});

async function start(script: Script = {}) {
  const client = await startApp({
    "business.corporationInfo": [officeOf()],
    "business.corporationDividends": [{ body: { dividends_info: [] } }],
    "business.corporationList": [{ body: { corporations: [], currentLevel: 24 } }],
    ...script,
  });
  client.app.shortInfo.init();
  client.app.screens.main("business/corporations");
  await everythingOpened();
  return client;
}

describe("a corporation's office", () => {
  it("shows what was invested in it", async () => {
    const { body } = officeOf();
    const { currentCorporation: acme } = body;
    // The second office reply holds 0.3, which is what the first 0.1 and the typed 0.2 come to.
    // The capital has to show it once the investment form is left, while the other balance stays
    // at 2.
    const richer = { ...body, currentCorporation: { ...acme, zd_balance: 0.3 } };
    const { app } = await start({
      "business.corporationInfo": [{ body }, { body: richer }],
      "business.corporationInvestZd": [fine],
    });
    app.screens.dialog("business/capital", { corporationId });
    await everythingOpened();
    app.screens.dialog("business/corp-invest", { corporationId });
    await everythingOpened();
    await type(".js-amount", "0.2");
    await tap(".js-apply");
    await tap(".js-back");
    expect(texts(".c-balance .c-money")).toEqual(["0.30", "2"]);
  });

  it("tells the list below of a new company", async () => {
    const listOf = (companies_count: number) => ({
      body: { corporations: [{ id: corporationId, name: "Acme", companies_count }] },
    });
    // There is no `company_allowed_tiers` here, since a corporation's company isn't bound to the
    // player's level. The price in `zd` makes that the starting currency.
    const catalogue = {
      company_types: [{ id: 3, tier: 1, name: "Mill" }],
      company_tiers: { 1: { id: 1, creating_price: { zd: 5 } } },
    };
    const { open } = await start({
      "business.corporationList": [listOf(2), listOf(3)],
      "business.corporationInfo": [officeOf(true)],
      business: [{ body: catalogue }],
      "business.createCorporationCompany": [fine],
    });
    await tap(".js-goto-corporation");
    await tap(".c-footer .c-btn");
    await type(".js-name", "Mill");
    // The tiers start folded, so this one is opened before its type is picked.
    shown(".js-toogle-tier")[0]?.click();
    await tap(".js-select-type");
    await tap(".js-create-company");
    expect(texts(".js-msg")).toEqual(["Company was created"]);
    await tap(".js-ok");
    // The founding form has closed itself, and the capital is on top of the list again.
    expect(open()).toEqual(["business/corporations", "business/capital"]);
    await tap(".js-back");
    expect(texts(".js-goto-corporation")[0]).toContain("3 companies");
  });

  it.each([
    [false, ["js-goto-company", "js-company-overview"], 0],
    [true, ["js-goto-company", "js-goto-company"], 1],
  ])(
    "leads into the companies that the player runs (manager: %s)",
    async (isManager, hooks, footers) => {
      const { app } = await start({ "business.corporationInfo": [officeOf(isManager)] });
      app.screens.dialog("business/capital", { corporationId });
      await everythingOpened();
      const known = ["js-goto-company", "js-company-overview"];
      const cards = shown("[class^=js-company-] [data-company-id]");
      expect(cards.map(({ classList }) => known.find((hook) => classList.contains(hook)))).toEqual(
        hooks,
      );
      expect(shown(".c-footer")).toHaveLength(footers);
      expect(texts(".c-head__name")).toEqual(["<b>Acme</b>"]);
    },
  );
});

it("founds a corporation with the first logo, and keeps the names when it is refused", async () => {
  const offer = { price: 100, currency: "zg", default_picture: "first.png" };
  // The first founding is refused and the second succeeds, so one form can be sent twice.
  const { app, actions, open } = await start({
    "business.corporationOpenPrice": [{ body: { new_corporation_info: offer } }],
    "business.createCorporation": [refusal("Taken"), fine],
  });
  app.screens.dialog("business/create-corporation");
  await everythingOpened();
  await type("[name=name_en]", "Acme");
  await tap(".js-create");
  // With the Russian name still missing, the form must stop at its message, and no action may
  // reach the server.
  expect([texts(".js-msg"), actions()]).toEqual([["All fields are required"], []]);
  await tap(".js-ok");
  await type("[name=name_ru]", "Акме");
  // The spy is needed for the options of each call, as `actions` gives only the pointers.
  const call = vi.spyOn(app.server, "call");
  await tap(".js-create");
  expect(texts(".js-msg")).toEqual(["Taken"]);
  await tap(".js-ok");
  // Nothing is typed again before this second try, so equal options in both calls prove that the
  // refusal left the names in place.
  await tap(".js-create");
  const founding = call.mock.calls.filter(([pointer]) => pointer === "business.createCorporation");
  const logo = expect.stringMatching(/^http.*\/attachments\/corporations\/first\.png$/);
  const names = { name_ru: "Акме", name_en: "Acme", logo };
  expect(founding.map(([, options]) => options)).toEqual([names, names]);
  expect(open()).toEqual(["business/corporations", "common/success-popup"]);
});

describe("management", () => {
  const proposal = { id: 5, description: "Do it", can_voted: true };
  // In an offer, `user_id` is who makes it and `shareholder_id` is whose shares it is for. Only
  // the pair 2 and 1 is addressed to the player, who is user 1, and only that one can be accepted
  // or rejected.
  const buyout = { ...proposal, is_stocks_buyout: true, price_per_share: "2.50", currency: "zd" };

  it.each([
    ["an ordinary proposal", proposal, ["js-vote-positive", "js-vote-negative"]],
    ["a decision that was left to others", { ...proposal, can_voted: false }, []],
    ["one's own offer", { ...buyout, user_id: 1, shareholder_id: 1 }, []],
    ["an offer to somebody else", { ...buyout, user_id: 2, shareholder_id: 3 }, []],
    [
      "an offer to oneself",
      { ...buyout, user_id: 2, shareholder_id: 1 },
      ["js-buyout-accept", "js-buyout-reject"],
    ],
  ])("lets the player answer %s", async (_, one, hooks) => {
    const { app } = await start({
      "business.corporationVotes": [
        { body: { on_approval: [one], archives: [], infos: { user_id: 1 } } },
      ],
    });
    app.screens.dialog("business/management", { corporationId });
    await everythingOpened();
    const buttons = shown(".c-vote .c-btn:not(:disabled)");
    expect(buttons.map(({ className }) => /js-\S+/.exec(className)?.[0])).toEqual(hooks);
  });

  it.each([
    [["manager"], 0, 1],
    [["manager", "manager"], 2, 1],
    [["manager", "manager", "manager"], 3, 0],
  ] as const)(
    "can be changed by one person at a time: %j",
    async (managers, dismissible, hireable) => {
      const holders = [...managers, "holder" as const].map((status, index) =>
        holder(index + 1, status),
      );
      const { app } = await start({
        "business.shareHolders": [{ body: { listStockholders: holders } }],
      });
      app.screens.dialog("business/initiative-manager", { corporationId });
      await everythingOpened();
      expect(shown(".js-fire:not(:disabled)")).toHaveLength(dismissible);
      expect(shown(".js-hire")).toHaveLength(hireable);
      // Both kinds of change are tapped in turn, yet one mark may remain. In the first row nobody
      // can be dismissed and in the last nobody hired, so there just one of the two taps finds a
      // button.
      await tap(".js-fire:not(:disabled)");
      await tap(".js-hire");
      expect(shown(".c-round--main")).toHaveLength(1);
    },
  );
});

it("tells what an offer for somebody's shares comes to", async () => {
  const { app } = await start();
  app.screens.dialog("business/initiative-stocks-buyout", {
    corporationId,
    userId: 3,
    stocksCount: 250,
  });
  await everythingOpened();
  // The form starts at 10 a share: 250 shares make 2 500. A typed "3,5" is read as 3.50, and 250
  // times that is 875.
  expect(texts(".c-row__value")).toEqual(["2 500"]);
  await type(".js-price", "3,5");
  expect(valueIn(".js-price")).toBe("3.50");
  expect(texts(".c-row__value")).toEqual(["875"]);
});

it.each([
  ["", "You haven't input anything"],
  ["1,500", "The amount can only consist of digits"],
])("proposes no dividends of %j", async (price, problem) => {
  const { app, actions } = await start();
  app.screens.dialog("business/initiative-dividends", { corporationId });
  await everythingOpened();
  await type(".js-price", price);
  await tap(".js-propose");
  // The empty list of actions shows that a bad price is stopped in the client.
  expect([texts(".js-msg"), actions()]).toEqual([[problem], []]);
});

it("uses only the things of a corporation that can be used for it", async () => {
  const thing = (id: number) => ({
    CorporationItem: { item_type_id: id, quantity: 2 },
    ItemType: { id, name: `Thing ${id}` },
  });
  const { app } = await start({
    "business.corporationStorage": [{ body: { storage: [thing(1178), thing(1181)] } }],
  });
  app.screens.dialog("business/corp-storage", { corporationId });
  await everythingOpened();
  expect(shown("button.c-item").map(({ dataset }) => dataset.itemtypeId)).toEqual(["1178"]);
  expect(shown(".js-goto-selling")).toEqual([]);
});

it.each([
  [{ body: { emission_price: { price: 500 } } }, ["1000"]],
  [refusal("No"), []],
])("proposes new shares, whether or not their price is known", async (price, costs) => {
  const { app, actions } = await start({
    "business.getEmissionPrice": [price],
    "business.proposeEmmision": [fine],
  });
  app.screens.dialog("business/initiative-emission", { corporationId });
  await everythingOpened();
  await type(".js-amount", "2000");
  // The trailing comma leaves the shown cost as it was, but proposing is refused until the number
  // is typed without it.
  await type(".js-amount", "2000,");
  expect(texts(".c-row__value")).toEqual(costs);
  await tap(".js-propose");
  expect([texts(".js-msg"), actions()]).toEqual([["The amount may consist only of digits"], []]);
  await tap(".js-ok");
  await type(".js-amount", "2000");
  await tap(".js-propose");
  expect(actions()).toEqual(["business.proposeEmmision"]);
});
