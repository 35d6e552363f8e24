/*
 * Drives the screens of the city's companies through a started client whose server answers from a
 * script. `openList` starts the app with default replies and opens the list, and `openForm` goes
 * on from there by taps to one of the two money forms. The tests then compare the texts shown, the
 * screens still open and the requests sent. What matters throughout is which screen remains after
 * an answer, and which data is asked for again.
 */
import { describe, expect, it } from "vitest";
import { fine, type Part, refusal, type Said, type Script } from "../../controllers/test-server";
import type { CompanyCard } from "../../requests/replies/companies";
import { everythingOpened, shown, startApp, tap, texts, type, valueIn } from "../../test-app";

const companyId = 7;

/**
 * The changes are spread last and only one level deep, so a test that changes `current_production`
 * has to give the whole object.
 */
const card = (changes: Part<CompanyCard> = {}) => ({
  id: companyId,
  name: "Docks",
  city: "Port Avera",
  current_production: { currently_producing: true, name: "Fish", quantity: 0 },
  storage: { prod_load: 700, max_prod: 500 },
  employees: 3,
  foreign_employees: 1,
  employees_limit: 10,
  ...changes,
});

/**
 * The balance and the tax have fractions on purpose: the money tests below check how both are
 * rounded for display.
 */
const info = {
  company: { id: companyId, name: "Docks", zd_balance: 10_400.9, withdraw_tax: 14.6 },
  companyReport: { price: [20, 100], count: 3 },
};

/**
 * The test's own script is spread last, so a reply given there replaces the default one for the
 * same request.
 */
async function openList(script: Script = {}, companies: readonly Part<CompanyCard>[] = [card()]) {
  const client = await startApp({
    "user.status": [{ body: { userStatus: "MAYOR" } }],
    "cityHall.companies": [{ body: { companies } }],
    "business.companyInfo": [{ body: info }],
    "business.company.effects": [{ body: { effects: [] } }],
    ...script,
  });
  client.app.screens.main("maria/companies");
  await everythingOpened();
  return client;
}

/**
 * Without `said` the list starts with its default script, and `request` then has no effect.
 */
async function openForm(form: "add-funds" | "withdraw", request: string, said?: Said) {
  const client = await openList(said && { [request]: [said] });
  await tap(".js-goto-company");
  await tap(form === "withdraw" ? ".js-take-funds" : ".js-add-funds");
  return client;
}

describe("the city's companies", () => {
  it("tell what they make, hold and employ", async () => {
    const still = { currently_producing: false, name: "Knives", quantity: 0 };
    await openList({}, [card(), card({ current_production: still })]);
    expect(texts(".c-title")).toEqual(["Public company (2)"]);
    expect(texts(".c-item__count")).toEqual(["0"]);
    // The second company stands still, so the reason takes the place of its product: "Knives" must
    // not appear. Empty texts are dropped before comparing.
    expect(texts(".c-row__text").filter(Boolean)).toEqual([
      "Port Avera",
      "Fish",
      "Port Avera",
      "The office can not afford",
    ]);
    // The load may exceed the maximum and is shown as it is. The 4 is 3 employees and 1 foreign
    // one, against a limit of 10.
    expect(texts(`.js-company-${companyId}`)[0]).toMatch(/700 \/ 500.*4 \/ 10$/);
  });

  it("load anew after the mayor has changed one of them, and only then", async () => {
    const { sent } = await openList({ "cityHall.addFunds": [fine] });
    await tap(".js-goto-company");
    // Emptying the array in place keeps the client's own reference to it, so from here it holds
    // only the requests that follow.
    sent.length = 0;
    await tap(".js-back");
    expect(sent).toEqual([]);
    await tap(".js-goto-company");
    await tap(".js-add-funds");
    await tap(".js-apply");
    await tap(".js-ok");
    await tap(".js-back");
    expect(sent).toContain("cityHall.companies");
  });
});

describe("a new company of the city", () => {
  const tier = (id: number) => ({
    id,
    item_id: 40 + id,
    required_level: 9,
    creating_price: { zd: 5 },
  });
  const catalogue = {
    company_types: [{ id: 4, name: "Yard", tier: 2 }],
    company_tiers: { 1: tier(1), 2: tier(2) },
    company_allowed_tiers: [],
  };

  // Each row gives the server's answer, the screens left under the message, and the message
  // itself.
  it.each<[string, Said, string[], string]>([
    ["is in the list at once", fine, ["maria/companies"], "Company was created"],
    [
      "is refused where the form stays",
      refusal("The treasury is empty"),
      ["maria/companies", "maria/create-company"],
      "The treasury is empty",
    ],
  ])("%s", async (_, said, left, told) => {
    const script = { business: [{ body: catalogue }], "cityHall.createCompany": [said] };
    const { open, actions } = await openList(script);
    await tap(".js-goto-dialog");
    // Both tiers are offered although none is in `company_allowed_tiers`: the city's form does not
    // depend on the player's level.
    expect(texts(".js-toogle-tier")).toHaveLength(2);
    await tap(".js-create-company");
    expect(texts(".js-msg")).toEqual(["Select company type"]);
    await tap(".js-ok");
    shown("[data-tier-id='2']")[0]?.click();
    await tap(".js-select-type");
    await type(".js-name", "Yard");
    await tap(".js-create-company");
    // The single action also proves that the attempt without a type sent nothing.
    expect([open(), texts(".js-msg")]).toEqual([[...left, "common/info-popup"], [told]]);
    expect(actions()).toEqual(["cityHall.createCompany"]);
  });
});

describe("money of the city's companies", () => {
  it("is told in whole dAdizuro, the only ones that can be moved", async () => {
    await openForm("withdraw", "cityHall.takeFunds");
    expect(shown(".o-switcher")).toEqual([]);
    await type(".js-amount", "10");
    // Taken as a percentage, 14.6 of 10 is 1.46, yet 2 is expected, while 0.438 for 3 has to give
    // 0. Rounding the result up, or to the nearest, cannot meet both; a rate first rounded to 15
    // gives 1.5 and 0.45, which do round to 2 and 0.
    expect(texts(".withdraw")).toEqual(["2"]);
    await type(".js-amount", "3");
    expect(texts(".withdraw")).toEqual(["0"]);
    await tap(".js-back");
    expect(texts(".js-currency-wrap")).toEqual(["10K"]);
  });

  it("comes from the treasury, and the company shows it", async () => {
    const { open, sent } = await openForm("add-funds", "cityHall.addFunds", fine);
    sent.length = 0;
    await tap(".js-apply");
    expect(open()).toEqual(["maria/companies", "maria/company", "common/info-popup"]);
    expect(texts(".js-msg")).toEqual(["Account refilled"]);
    // The list is compared whole: the company behind the form loads anew, but the list of
    // companies does not until the player returns to it.
    expect(sent).toEqual(["cityHall.addFunds", "business.companyInfo", "business.company.effects"]);
  });

  it("goes back there, and the form is ready for more", async () => {
    const { open, actions } = await openForm("withdraw", "cityHall.takeFunds", fine);
    await type(".js-amount", "50");
    await tap(".js-apply");
    // Unlike a deposit, a withdrawal leaves its form on top with an emptied field.
    expect([open().at(-1), valueIn(".js-amount"), actions()]).toEqual([
      "maria/withdraw",
      "",
      ["cityHall.takeFunds"],
    ]);
  });

  it.each([
    ["add-funds", "cityHall.addFunds"],
    ["withdraw", "cityHall.takeFunds"],
  ] as const)("stays where it is when the server refuses: %s", async (form, request) => {
    const { open } = await openForm(form, request, refusal("Not now"));
    await type(".js-amount", "50");
    await tap(".js-apply");
    // The refusal is a popup on top, so the form is the last screen but one.
    expect([open().at(-2), texts(".js-msg")]).toEqual([`maria/${form}`, ["Not now"]]);
    await tap(".js-ok");
    expect(valueIn(".js-amount")).toBe("50");
  });
});
