/*
 * Checks how the bots of a corporation's company are shown, hired, set up and switched. Each test
 * gives the company's record as the server tells it at each loading, acts on the page, and
 * compares both the page and the raw forms that were posted. Replies made with later() are held
 * back until the test lets them go, which makes the moments between a tap and its answer visible.
 */
import { expect, it, vi } from "vitest";
import { fine, later, refusal, type Said, type Script } from "../../../controllers/test-server";
import { everythingOpened, shown, startApp, tap, texts, type } from "../../../test-app";

const resources = [
  { id: 7, title: "Flour" },
  { id: 9, title: "Butter" },
];

/**
 * An empty list stands for a company without bots, otherwise the bots are keyed by type: 1 is the
 * accountant, 2 the logistician. The logistician is on sale, 30 instead of 40.
 */
const company = (companyBots: object, level = 2): Said<"business.companyInfo"> => ({
  body: {
    company: { id: 5, name: "Mill", company_level: level, current_production: { resources } },
    companyBots,
    companyBotsPrices: {
      createAccountant: "25",
      createLogistican: "30",
      createLogisticanHasDiscount: true,
      createLogisticanOldPrice: "40",
      logisticanLvlUp: "60",
    },
  },
});

/** Opens the company with the panels of both bots unfolded. */
async function openBots(script: Script) {
  const client = await startApp({ "business.company.effects": [fine], ...script });
  // The spy sits on fetch itself, so the tests see the body as it is sent, with the names of its
  // fields, and not just the options of a call.
  const fetching = vi.spyOn(globalThis, "fetch");
  // A function, so that each use reads the calls made so far. The loading of data is kept out by
  // taking POST requests alone.
  const forms = () =>
    fetching.mock.calls
      .filter(([, init]) => init?.method === "POST")
      .map(([, init]) => decodeURIComponent(String(init?.body)));
  client.app.screens.main("corporative_companies/common", { companyId: 5 });
  await everythingOpened();
  // Both panels are folded at first, and their fields and buttons have to be on the page before a
  // test can use them.
  for (const name of ["logistican", "accountant"]) shown(`.js-${name}-switcher`)[0]?.click();
  return { ...client, forms };
}

const values = (selector: string) =>
  (shown(selector) as HTMLInputElement[]).map(({ value }) => value);

// A logistician of level 1 can rise in a company of level 2, whether the level comes as text or as
// a number. In a company of level 1 the price stays but the button goes. Records that cannot be
// read leave both buttons in place, disabled.
it.each<
  [string, Said<"business.companyInfo">, { price?: string[]; buttons: string[]; off?: string[] }]
>([
  ["both for sale", company([]), { price: ["40 30", "25"], buttons: ["Hire", "Hire"] }],
  [
    "a logistician who can rise, and one who needs a better company",
    company({ 2: { level: "1" } }),
    { price: ["60", "25"], buttons: ["Lvl up", "Hire"] },
  ],
  ["no next level", company({ 2: { level: 1 } }, 1), { price: ["60", "25"], buttons: ["Hire"] }],
  [
    "bots whose records make no sense",
    company({ 1: "{", 2: "{" }),
    { price: ["60"], buttons: ["Lvl up", "Update"], off: ["Lvl up", "Update"] },
  ],
])("shows %s", async (_, said, { price = [], buttons, off = [] }) => {
  await openBots({ "business.companyInfo": [said] });
  expect(texts(".js-company-bots .c-price")).toEqual(price);
  expect(texts(".js-company-bots .c-btn")).toEqual(buttons);
  expect(texts(".js-company-bots .c-btn:disabled")).toEqual(off);
});

it("hires a bot once the player is sure, and shows it at once", async () => {
  // The second record is the one loaded after the hiring; its sum of 900 in the field proves that
  // the company was asked for anew.
  const client = await openBots({
    "business.companyInfo": [company([]), company({ 1: { is_active: 1, sum: 900 } })],
    "business.hireBot": [fine],
  });
  await tap(".js-accountant .js-hire");
  expect(client.actions()).toEqual([]);
  await tap(".js-confirm");
  expect(client.forms()).toEqual(["data[CompanyBot][companyId]=5&data[CompanyBot][botType]=1"]);
  expect(texts(".js-msg")).toEqual(["Successfully hired"]);
  await tap(".js-ok");
  expect(values(".js-accountant-sum")).toEqual(["900"]);
});

it("keeps the sum that was typed until it is saved", async () => {
  const bot = { 1: { is_active: 1, sum: 900 } };
  const client = await openBots({
    "business.companyInfo": [company(bot)],
    "business.updateAccountant": [refusal("Too much"), fine],
  });
  // An emptied field is not the same as an untouched one: the recorded 900 must not be sent in its
  // place.
  await type(".js-accountant-sum", "");
  await tap(".js-update-accountant");
  expect([texts(".js-msg"), client.forms()]).toEqual([["Specify the sum"], []]);
  await tap(".js-ok");
  await type(".js-accountant-sum", "2500");
  await tap(".js-update-accountant");
  expect(texts(".js-msg")).toEqual(["Too much"]);
  await tap(".js-ok");
  // Even a fresh record, which says 900, does not overwrite what was typed and refused.
  client.app.screens.current?.invalidateCacheAndReload();
  await everythingOpened();
  expect(values(".js-accountant-sum")).toEqual(["2500"]);
  await tap(".js-update-accountant");
  await tap(".js-ok");
  // Once saved, the typed sum is forgotten and the field follows the record again, which still
  // says 900 in this script.
  expect(values(".js-accountant-sum")).toEqual(["900"]);
  expect(client.forms().at(-1)).toBe("data[CompanyBot][companyId]=5&data[CompanyBot][sum]=2500");
});

it("takes the accountant's sum with its cents behind a comma", async () => {
  const client = await openBots({
    "business.companyInfo": [company({ 1: { is_active: 1, sum: 900 } })],
    "business.updateAccountant": [fine],
  });
  // A comma with three digits behind it is refused and nothing is sent, while 2500,5 below goes
  // out as 2500.5.
  await type(".js-accountant-sum", "1,500");
  await tap(".js-update-accountant");
  const refused = ["The amount can only consist of digits"];
  expect([texts(".js-msg"), client.forms()]).toEqual([refused, []]);
  await tap(".js-ok");
  await type(".js-accountant-sum", "2500,5");
  await tap(".js-update-accountant");
  expect(client.forms()).toEqual(["data[CompanyBot][companyId]=5&data[CompanyBot][sum]=2500.5"]);
});

it("tells the logistician how much to keep of each resource", async () => {
  const client = await openBots({
    "business.companyInfo": [company({ 2: { level: 2, values: { 7: 30 } } })],
    "business.updateLogistican": [fine],
  });
  expect(values(".js-logistican-count")).toEqual(["30", ""]);
  await type("[data-type-id='9']", "12");
  await tap(".js-update-logistican");
  // The untouched 30 of resource 7 is sent along with the 12 typed for resource 9.
  expect(client.forms()).toEqual([
    "data[CompanyBot][companyId]=5&data[CompanyBot][values][7]=30&data[CompanyBot][values][9]=12",
  ]);
});

it("turns a switch at once, and back when the server says no", async () => {
  const answer = later();
  const client = await openBots({
    "business.companyInfo": [company({ 1: { is_active: "1" } })],
    "business.toggleActive": [answer.said],
  });
  const isOn = () => shown(".js-accountant [aria-checked=true]").length === 1;
  await tap(".js-accountant .js-ios-switcher");
  // The answer is still held back here, so the switch has turned on the strength of the tap alone.
  expect([isOn(), client.actions()]).toEqual([false, ["business.toggleActive"]]);
  answer.say(refusal("Not today"));
  await everythingOpened();
  expect(texts(".js-msg")).toEqual(["Not today"]);
  await tap(".js-ok");
  expect(isOn()).toBe(true);
});

it("keeps a switch that was accepted, though the company could not be loaded then", async () => {
  const off = company({ 1: { is_active: 0 } });
  // The replies are the first record, a loading that fails, and the record after the switch.
  // Between the last two the screen has just the old record, and must not fall back to it.
  await openBots({
    "business.companyInfo": [company({ 1: { is_active: 1 } }), undefined, off],
    "business.toggleActive": [fine],
  });
  const isOn = () => shown(".js-accountant [aria-checked=true]").length === 1;
  await tap(".js-accountant .js-ios-switcher");
  await tap(".js-ok");
  expect(isOn()).toBe(false);
  await tap(".js-load-again");
  expect(isOn()).toBe(false);
});

it("turns a switch once more only from where the company's record has it", async () => {
  const record = later<"business.companyInfo">();
  const on = company({ 1: { is_active: 1 } });
  const off = company({ 1: { is_active: 0 } });
  const client = await openBots({
    "business.companyInfo": [on, record.said, on],
    "business.toggleActive": [fine],
  });
  const isOn = () => shown(".js-accountant [aria-checked=true]").length === 1;
  await tap(".js-accountant .js-ios-switcher");
  // The record is still on its way, so this second tap changes nothing and sends nothing.
  await tap(".js-accountant .js-ios-switcher");
  expect([isOn(), client.actions()]).toEqual([false, ["business.toggleActive"]]);
  record.say(off);
  await everythingOpened();
  expect(isOn()).toBe(false);
  await tap(".js-accountant .js-ios-switcher");
  // With the record loaded the switch is free again: the third tap turns it on and makes the
  // second call.
  expect([isOn(), client.actions().length]).toEqual([true, 2]);
});
