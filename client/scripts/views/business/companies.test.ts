/*
 * Plays through the company screens in a started app whose server answers from a script. A script
 * maps a pointer to its replies, which are used up in order, so a second reply stands for what the
 * server says later. The helpers build those replies and open the screens; the tests then tap and
 * type, and read the shown texts, the stack of screens from open() and the changes sent from
 * actions(). The fixtures are shared between tests, so a variation is made by spreading them into
 * a new object, not by changing them.
 */
import { describe, expect, it, vi } from "vitest";
import { fine, type Part, refusal, type Script } from "../../controllers/test-server";
import type { CompanyCard, CompanyInfo } from "../../requests/replies/companies";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

const companyId = 7;

const resource = (title: string, needs: number, have: number) => ({
  title,
  needs,
  have,
  needs_for_start: needs,
});

/**
 * The numbers sit at the edges that the first test checks: a progress above 100, one resource with
 * just what is needed, and one with plenty.
 */
const product = {
  name: "Bread",
  production_progress: 120.6,
  production_status_title: "In progress",
  resources: [resource("Flour", 5, 5), resource("Eggs", 2, 90)],
};

const company = {
  id: companyId,
  name: "Mill",
  city: "Lindholm",
  zd_balance: 12.5,
  withdraw_tax: 5.4,
};

const job = { profession_name: "Baker", profession_level: 1, experience: 0, nextLevelExp: 10 };

/**
 * The changes are spread last, so a key given as undefined wipes out the default:
 * current_production: undefined makes a company without a product.
 */
const infoOf = (changes: Part<CompanyInfo["company"]> = {}) => ({
  body: {
    company: { ...company, current_production: product, ...changes },
    companyReport: { price: [20, 100], count: 3 },
    managerJobInfo: job,
  },
});

const card = (id: number, name: string) => ({
  id,
  name,
  city: "Lindholm",
  storage: { prod_load: 1, max_prod: 10 },
  employees_limit: 5,
});

const listOf = (...companies: Part<CompanyCard>[]) => ({ body: { companies, currentLevel: 8 } });

/**
 * The script is spread last, so a test's replies take the place of the whole default list for the
 * same pointer, while the other pointers keep theirs.
 */
async function start(script: Script = {}) {
  const client = await startApp({
    "business.companyInfo": [infoOf()],
    "business.company.effects": [{ body: { effects: [] } }],
    "business.companyList": [listOf(card(7, "Mill"), card(8, "Yard"))],
    "user.info.short": [{ body: { user: { User: { energy: 30 } } } }],
    ...script,
  });
  client.app.shortInfo.init();
  client.app.screens.main("business");
  await everythingOpened();
  return client;
}

/**
 * Goes in through the list as a player does, so the list lies beneath the company and the way back
 * can be tested.
 */
async function openCompany(script?: Script) {
  const client = await start(script);
  await tap(".js-goto-company");
  return client;
}

async function type(selector: string, value: string) {
  // Of several matching fields the first is filled in. A selector that finds none throws here,
  // which names the selector instead of failing later at some check.
  const [field] = shown(selector) as HTMLInputElement[];
  if (!field) throw new Error(`There is no ${selector}`);
  field.value = value;
  // Setting the value from code fires no events, so both are sent by hand; they bubble so that a
  // listener further up the page hears them too.
  for (const event of ["input", "change"]) field.dispatchEvent(new Event(event, { bubbles: true }));
  await everythingOpened();
}

describe("a company", () => {
  it("tells how its product stands, and what runs short", async () => {
    await openCompany();
    // The progress of 120.6 is shown as no more than 100%.
    expect(texts(".c-product > strong")).toEqual(["100%"]);
    // Flour counts as short although 5 of 5 are there, while 90 eggs against a need of 2 do not.
    expect(texts(".c-short")).toEqual(["5 / 5"]);
    expect(shown(".c-balance--empty")).toEqual([]);
    // The tax of 5.4 reaches the button as a whole number.
    expect(shown(".js-take-funds")[0]?.dataset.withdrawTax).toBe("5");
  });

  it("shows that production waits for money", async () => {
    // Just the status title differs from the default product and the balance stays at 12.5, so the
    // mark of an empty balance hangs on this exact text.
    const waiting = { ...product, production_status_title: "Нет средств" };
    await openCompany({ "business.companyInfo": [infoOf({ current_production: waiting })] });
    expect(shown(".c-balance--empty")).toHaveLength(1);
    expect(texts(".c-product small")).toEqual([waiting.production_status_title]);
  });

  it("leads to its first product, and to the laboratory where it knows of none", async () => {
    const { open } = await openCompany({
      "business.companyInfo": [infoOf({ current_production: undefined })],
      "business.getProductionList": [{ body: { company_productions: [] } }],
      "blueprints.list": [{ body: { list: [] } }],
    });
    await tap(".js-change-prod");
    // With no current product the same button still leads to the list of products, which is empty
    // here.
    expect(open()).toEqual(["business", "business/common", "business/change-production"]);
    await tap(".js-goto-main");
    // The laboratory takes the place of the whole stack; nothing of the company is left beneath
    // it.
    expect(open()).toEqual(["lab"]);
  });

  it("is shown as it is now in the list that it was opened from, whoever has changed it", async () => {
    // One name for each time the list is loaded: at the start, after the first way back, and after
    // the renaming. A list kept from before would still show the earlier name.
    const names = ["Mill", "Old Mill", "New Mill"];
    await openCompany({
      "business.companyList": names.map((name) => listOf(card(7, name))),
      "business.editCompanyName": [fine],
    });
    await tap(".js-back");
    expect(texts(".js-goto-company .c-row__title")).toEqual(["Old Mill"]);
    await tap(".js-goto-company");
    await tap(".js-settings");
    // The menu's choice opens the form for the new name, which takes the menu's place; one step
    // back from there therefore ends at the company.
    await tap(".js-select");
    await type(".name", "New Mill");
    await tap(".js-apply");
    await tap(".js-ok");
    await tap(".js-back");
    expect(texts(".js-goto-company .c-row__title")).toEqual(["New Mill"]);
  });

  it("is left for the list once another manager runs it", async () => {
    const { open } = await openCompany({
      "business.сompanyWorkersInfo": [{ body: { manager: { user_id: 2, username: "Ida" } } }],
      "business.searchManager": [
        { body: { users: [{ User: { id: 9, username: "Salma", createCompanyAccess: true } }] } },
      ],
      "business.setManager": [fine],
    });
    await tap(".js-goto-employees");
    await tap(".js-goto-change-manager");
    // Typing nothing still fires the events of the field.
    await type(".js-name", "");
    await tap(".js-set-manager");
    await tap(".js-confirm");
    // Both the company and the screens of its employees are gone, and the message lies right on
    // the list.
    expect(open()).toEqual(["business", "common/success-popup"]);
  });

  it("takes the owner's work for as much energy as there is, and tells why it doesn't", async () => {
    const { app, open } = await openCompany({ "work.beginWork": [refusal("No flour")] });
    // The spy lets the calls through and merely records them. It is set once the company is open,
    // so the calls of the opening are not among them.
    const call = vi.spyOn(app.server, "call");
    await tap(".js-begin-work");
    const sent = call.mock.calls.filter(([pointer]) => pointer === "work.beginWork");
    // The player has 30 energy and the order goes out for 10; the corporation's screen in the next
    // test sends 50 with the same 30.
    expect(sent.map(([, options]) => options)).toEqual([{ companyId: 7, energy: 10 }]);
    expect(texts(".js-msg")).toEqual(["No flour"]);
    expect(open()).toEqual(["business", "business/common", "common/info-popup"]);
  });

  it("lets whoever works for a corporation try more energy than they have", async () => {
    const { app } = await start({ "work.beginWork": [refusal("You are tired")] });
    app.screens.dialog("corporative_companies/common", { companyId: 7 });
    await everythingOpened();
    const call = vi.spyOn(app.server, "call");
    // The closing of a popup is announced by hand, and the chosen 50 has to outlast it.
    app.userEvents.trigger("popup:closed");
    await tap(".js-begin-work");
    expect(call).toHaveBeenCalledWith(
      "work.beginWork",
      { companyId: 7, energy: 50 },
      expect.anything(),
    );
  });

  it("gets its new name in place of the menu that leads there", async () => {
    const { open, actions } = await openCompany({ "business.editCompanyName": [fine] });
    await tap(".js-settings");
    await tap(".js-select");
    await tap(".js-apply");
    // The untouched field counts as no name, so nothing is sent. The empty list also shows that
    // actions() leaves out the calls that merely load, since the company has been loaded by now.
    expect([texts(".js-msg"), actions()]).toEqual([["Specify the company's name"], []]);
    await tap(".js-ok");
    await type(".name", "New Mill");
    await tap(".js-apply");
    expect(actions()).toEqual(["business.editCompanyName"]);
    // Neither the menu nor the form is left between the company and the message.
    expect(open()).toEqual(["business", "business/common", "common/success-popup"]);
  });

  it("reports only when the player is sure of the price", async () => {
    const sale = { sum_amount: 4, total_price: 66, currency: "zgold" };
    // Cake has neither production nor sales, and the withdrawals come as objects with numbered
    // keys inside a list; the report has to cope with both.
    const report = {
      CompanyReport: {
        production: [{ name: "Bread", production: [{ sum: 9 }], sale: [sale] }, { name: "Cake" }],
        tax: { city: { dadizuro: 3 }, widthraw: [{ 0: { sum: 2, currency: "zd" } }] },
      },
    };
    const { actions } = await openCompany({ "business.generateReport": [{ body: { report } }] });
    // Unfolding only draws the screen again and asks the server nothing, so a bare click without
    // waiting is enough.
    shown(".js-reports-switcher")[0]?.click();
    await tap("[data-report-type='2']");
    expect(actions()).toEqual([]);
    await tap(".js-confirm");
    expect(actions()).toEqual(["business.generateReport"]);
    // Bread gives 9, 4 and 66, Cake gives three zeros for its missing lists, and the taxes give 3,
    // 0 and 2.
    expect(texts(".c-sum b")).toEqual(["9", "4", "66", "0", "0", "0", "3", "0", "2"]);
    expect(shown(".c-sum .o-icon--zgold")).toHaveLength(1);
  });
});

describe("money of a company", () => {
  // A comma followed by three digits is refused, whereas the next test has 12,5 pass as twelve and
  // a half. Zero and negative sums share one message.
  it.each([
    ["", "Specify the sum"],
    ["1,500", "The amount can only consist of digits"],
    ["0", "The amount must be greater than zero"],
    ["-3", "The amount must be greater than zero"],
  ])("is not moved for %j: %s", async (amount, reason) => {
    const { app, actions } = await start();
    app.screens.dialog("business/withdraw", { companyId, withdrawTax: 3 });
    await everythingOpened();
    await type(".js-amount", amount);
    await tap(".js-apply");
    expect([texts(".js-msg"), actions()]).toEqual([[reason], []]);
  });

  it("goes in and out in the chosen currency, again and again, with its tax told", async () => {
    const { app, actions, open } = await start({ "business.takeFundsZg": [fine, fine] });
    app.screens.dialog("business/withdraw", { companyId, withdrawTax: 3 });
    await everythingOpened();
    await type(".js-amount", "12,5");
    // The tax is 3 percent of 12.5, which is 0.375, shown without rounding.
    expect(texts(".withdraw")).toEqual(["0.375"]);
    // The switch changes the currency, and with it the pointer: the sums go out through
    // business.takeFundsZg.
    shown(".o-switcher")[0]?.click();
    await tap(".js-apply");
    await tap(".js-apply");
    expect(actions()).toEqual(["business.takeFundsZg", "business.takeFundsZg"]);
    expect(open()).toEqual(["business", "business/withdraw"]);
    // The typed sum survives a successful transfer, which is what lets the second tap send it
    // again.
    expect((shown(".js-amount")[0] as HTMLInputElement).value).toBe("12,5");
  });
});

describe("a new company", () => {
  // The numbers follow from the id: tier 1 needs level 6, has item 41 and costs 5 gold; tier 2
  // needs level 12, has item 42 and costs 10.
  const tier = (id: number, price: { readonly zd?: number }) => ({
    id,
    required_level: 6 * id,
    item_id: 40 + id,
    creating_price: price,
    creating_price_zg: 5 * id,
  });
  // Tier 2 has no zd price, so it can be had for gold alone, and it is missing from the allowed
  // tiers.
  const catalogue = {
    company_types: [
      { id: 1, name: "Bakery", tier: 1 },
      { id: 2, name: "Yard", tier: 2 },
    ],
    company_tiers: { 1: tier(1, { zd: 600 }), 2: tier(2, {}) },
    company_allowed_tiers: [1],
  };

  async function openForm(options: { corporationId?: number }, script: Script = {}) {
    const client = await start({ business: [{ body: catalogue }], ...script });
    client.app.screens.dialog("business/create-company", options);
    await everythingOpened();
    return client;
  }

  // The ids are read from the page and are therefore text, as in the expected lists below.
  const tiers = () => shown(".js-toogle-tier").map(({ dataset }) => dataset.tierId);

  it("is founded once it has a type and a name, which every change leaves there", async () => {
    const founded = { company_id: 9, company_price: { cost: "5" } };
    const { app, open, sent } = await openForm(
      {},
      { "business.createCompany": [{ body: founded }] },
    );
    const call = vi.spyOn(app.server, "call");
    const reasons: string[] = [];
    // Each attempt ends in a popup, whether it is a complaint or the success; its words are
    // collected and it is closed, so that the form can be used again.
    const create = async () => {
      await tap(".js-create-company");
      reasons.push(...(texts(".js-msg") as string[]));
      await tap(".js-ok");
    };
    await create();
    shown("[data-tier-id='1']")[0]?.click();
    shown(".js-select-type")[0]?.click();
    await create();
    await type(".js-name", "Rolls");
    shown(".o-switcher")[0]?.click();
    // The list of companies was already asked for at the start. Emptying the array in place keeps
    // the one that the client fills, so the last check sees just what the founding brings about.
    sent.length = 0;
    await create();
    expect(reasons).toEqual([
      "Select company type",
      "Specify the company's name",
      "Company was created",
    ]);
    // Falling back to an empty list makes a call that was never made fail at the comparison below,
    // with a readable difference, instead of throwing here.
    const [, plan] = call.mock.calls.find(([name]) => name === "business.createCompany") ?? [];
    // The item is that of tier 1, 40 + 1 = 41. The type was chosen before the name and the
    // currency were, and is still part of the plan.
    expect(plan).toEqual({ type: 1, name: "Rolls", currency: "zgold", itemId: 41 });
    expect(open()).toEqual(["business"]);
    expect(sent).toContain("business.companyList");
  });

  it("is never of a type that doesn't look chosen", async () => {
    const { actions } = await openForm({ corporationId: 3 });
    const payOtherwise = () => shown(".o-switcher")[0]?.click();
    payOtherwise();
    // Looked up anew at each use, because drawing the form again may replace the element.
    const goldTier = () => shown("[data-tier-id='2']")[0];
    goldTier()?.click();
    shown(".js-select-type")[0]?.click();
    goldTier()?.click();
    expect(goldTier()?.textContent).toContain("Yard");
    // Back to zd, where tier 2 has no price: its type no longer counts, and the form asks for one
    // although the name is there.
    payOtherwise();
    await type(".js-name", "Rolls");
    await tap(".js-create-company");
    expect([texts(".js-msg"), actions()]).toEqual([["Select company type"], []]);
    await tap(".js-ok");
    payOtherwise();
    // Paying with gold again brings the earlier choice back.
    expect(goldTier()?.textContent).toContain("Yard");
  });

  it.each([
    ["what the player's level allows", {}, ["1"]],
    ["anything for a corporation", { corporationId: 3 }, ["1", "2"]],
  ])("may be %s", async (_, options, allowed) => {
    await openForm(options);
    // Gold is switched on first, since tier 2 would otherwise be left out for lack of a zd price
    // and the rows could not tell the two kinds of owner apart.
    shown(".o-switcher")[0]?.click();
    expect(tiers()).toEqual(allowed);
  });

  it("costs gold where no tier has another price", async () => {
    await openForm(
      {},
      { business: [{ body: { ...catalogue, company_tiers: { 1: tier(1, {}) } } }] },
    );
    expect(shown(".js-create-company.c-btn--yellow")).toHaveLength(1);
    shown(".o-switcher")[0]?.click();
    // No tier is left to choose from in zd, and exactly one element tells so; its content does not
    // matter here.
    expect([tiers(), shown(".js-zd-only")]).toEqual([[], [expect.anything()]]);
  });
});

// The expected values are the titles, the names and the number of links to a profile. The reply
// carries a manager named Ida in both rows, so it is the id of 0 that means there is none.
it.each([
  [9, [["Manager"], ["Ida"], 1]],
  [0, [["Employees"], [], 0]],
])("leads to the manager %d of somebody's company, if there is any", async (manager_id, seen) => {
  const { app } = await start({
    "business.companyShortInfo": [
      { body: { company: { ...card(7, "Mill"), manager_id }, manager: { username: "Ida" } } },
    ],
  });
  app.screens.dialog("business/company-overview", { companyId: 7 });
  await everythingOpened();
  expect([texts(".c-title"), texts(".c-person b"), shown(".js-profile").length]).toEqual(seen);
});

it("hands over the type that was chosen by what it makes", async () => {
  const bread = { name: "Bread", resources: [{ item_type_main_id: 5, resource_count: 3 }] };
  // The products are keyed by the id of the company type, 4, and the resources by the id that an
  // ingredient refers to, 5.
  const made = { productions: { 4: [bread] }, resource_list: { 5: { name: "Flour" } } };
  const { app, open } = await start({
    "business.getProductionListCompanyType": [{ body: made }],
  });
  const callback = vi.fn();
  const collection = [{ id: 4, title: "Bakery", description: "Warm at any time" }];
  app.screens.dialog("business/select-company-type", { collection, callback });
  await everythingOpened();
  shown(".dropdown__title")[0]?.click();
  // The name and the count stand in separate elements, and their texts run together: Flour and 3.
  expect(texts(".c-sum")[0]).toBe("Flour3");
  await tap(".js-select-type");
  // The callback gets the id as a number, once, and the dialog closes after it.
  expect(callback.mock.calls).toEqual([[4]]);
  expect(open()).toEqual(["business"]);
});
