/*
 * Follows companies through their life by phone: founding, work, funds, reports, hiring,
 * blueprints and the move to a corporation. Before each test a new town is opened and Marek logs
 * in; a later "auth" on the same phone makes the calls after it somebody else's. Most checks
 * compare the world's own objects with the replies, so the order in which values are read before
 * and after a call matters.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { openTown, type Town } from "../test-device";
import { itemTypes } from "../world/item-types";
import type { Player } from "../world/player";

let clock: Town["clock"];
let phone: Town["phone"];
let marek: Town["marek"];

// The variables are filled again for each test, so no company, money or time carries over from the
// one before.
beforeEach(async () => {
  ({ clock, phone, marek } = await openTown());
  await phone.call("auth", { login: "Marek", password: "harbour" });
});

/**
 * What Marek founds in these tests; the name is looked for again when companies are listed for his
 * blueprint.
 */
const bakery = { type: 1, name: "Rolls", currency: "dadizuro", itemId: 1 };

/** The money of everybody: it never changes. */
const allMoney = ({ world }: Player) =>
  [
    world.bank,
    ...[...world.players, ...world.companies, ...Object.values(world.cities)].map(
      ({ purse }) => purse,
    ),
  ].reduce((sum, { zd }) => sum + zd, 0);

/**
 * Founds the bakery for whoever is logged in and gives its id. A refused founding isn't checked
 * here, which is why the level test makes its refused call directly.
 */
async function found() {
  const { company_id: companyId } = await phone.call("business.createCompany", bakery);
  return companyId;
}

const infoOf = async (companyId: number) => phone.call("business.companyInfo", { companyId });

describe("a new bakery", () => {
  it("costs its price, and makes bread of flour and its owner's work", async () => {
    // Both are read before founding, so the price of the company is part of what follows.
    const [before, { zd }] = [allMoney(marek), marek.purse];
    const companyId = await found();
    const { stock } = marek.world.company(companyId);
    // A new bakery holds nothing but flour, so the load of its storage is the amount of flour.
    const flour = stock.load;
    expect(zd - marek.purse.zd).toBe(600);

    const { short_work_report: done } = await phone.call("work.beginWork", {
      companyId,
      energy: 50,
    });
    // Owners earn no salary in their own company, so the work moves no money.
    expect(done.salary).toBe(0);
    const { current_production: bread } = (await infoOf(companyId)).company;
    // Whole points become loaves and the rest stays as progress. With 4.6 points there would be 4
    // loaves, 12 flour used, and progress at 60 percent.
    const made = Math.floor(done.today_production_points);
    expect(stock.things.map(({ type, quantity }) => [type.name, quantity])).toEqual([
      ["Flour", flour - 3 * made],
      ["Country bread", made],
    ]);
    expect(bread?.production_progress).toBeCloseTo(100 * (done.today_production_points - made));
    // The 600 paid for the company must turn up in some other purse, as the sum over everybody
    // stays the same.
    expect(allMoney(marek)).toBeCloseTo(before);
  });

  it("stands still without flour, and says so", async () => {
    const companyId = await found();
    const { stock } = marek.world.company(companyId);
    const energy = marek.energy.level;
    // Empties the storage, so that work fails for want of flour and for no other reason.
    for (const thing of stock.things) stock.remove(thing, thing.quantity);
    expect(await phone.call("work.beginWork", { companyId, energy: 10 })).toEqual({
      error: 1,
      setFlash: [{ msg: "The company has no raw materials (Flour)" }],
    });
    // The refusal comes before any energy is spent.
    expect(marek.energy.level).toBe(energy);
    expect((await infoOf(companyId)).company.can_start_production).toBe(false);
  });

  it("belongs to whoever is far enough, and is nobody else's business", async () => {
    // Level 5 is one short and level 6 is just enough, which pins the limit from both sides.
    marek.level = 5;
    expect(await phone.call("business.createCompany", bakery)).toMatchObject({ error: 1 });
    marek.level = 6;
    const companyId = await found();
    // From here on the phone is Irina's, so reading, taking money and working are all tried on a
    // company of Marek's.
    await phone.call("auth", { login: "Irina", password: "granite" });
    for (const answer of [
      await infoOf(companyId),
      await phone.call("business.takeFundsZd", { companyId, amount: "1" }),
      await phone.call("work.beginWork", { companyId, energy: 10 }),
    ])
      expect(answer).toMatchObject({ error: 1 });
  });
});

it("gives its owner's money back but for a tax, which the report tells", async () => {
  const companyId = await found();
  // Read after founding, so that the price of the bakery stays out of the sum below.
  const { zd } = marek.purse;
  await phone.call("business.addFundsZd", { companyId, amount: "200" });
  await phone.call("business.takeFundsZd", { companyId, amount: "100" });
  // Of the 100 taken out, 5 goes in tax and 95 comes back. Putting the 200 in costs nothing extra.
  expect(marek.purse.zd).toBeCloseTo(zd - 200 + 95);
  await phone.call("work.beginWork", { companyId, energy: 50 });
  const report = async (reportType: number) =>
    (await phone.call("business.generateReport", { companyId, reportType })).report.CompanyReport;
  // The report names the worker, the four loaves made with 50 energy, and the same tax of 5 as
  // above.
  expect(await report(1)).toMatchObject({
    usersWork: [{ User: { username: "Marek" } }],
    production: [{ name: "Country bread", production: [{ sum: 4 }], sale: [] }],
    tax: { widthraw: [{ 0: { sum: 5, currency: "zd" } }] },
  });
  // Two days on, the first kind of report no longer reaches back to the work, while the second
  // still does.
  clock.time += 2 * 24 * 60 * 60_000;
  expect((await report(1)).production).toEqual([]);
  expect((await report(2)).production).toHaveLength(1);
  // Three reports have been asked for by now, two of the first kind and one of the second.
  expect((await phone.call("business.getReports", { companyId })).reports).toHaveLength(3);
});

it("employs people only while it can pay them", async () => {
  const companyId = await found();
  const { staff } = marek.world.company(companyId);
  staff.isHiring = true;
  // The vacancy is read before Anna takes it, as its id is needed for accepting.
  const [vacancy] = staff.open;
  await phone.call("auth", { login: "Anna", password: "sunrise" });
  await phone.call("work.vacancies.accept", { vacancyId: vacancy?.id ?? 0 });
  const work = () => phone.call("work.work", { companyId, energy: 50 });
  // The new company's purse can't cover a salary, so Anna is turned away although she has the job.
  expect(await work()).toMatchObject({ error: 1 });
  // With 100 in the purse the very same call succeeds and pays her.
  marek.purse.pay(marek.world.company(companyId).purse, { currency: "zd", amount: 100 });
  expect((await work()).short_work_report.salary).toBeGreaterThan(0);
  expect(staff.open).toHaveLength(1);
});

it("learns from a blueprint what it couldn't make before, once", async () => {
  const companyId = await found();
  const { id: itemId = 0, quantity } =
    marek.belongings.things.find(({ type }) => type === itemTypes.blueprint) ?? {};
  // There is a single blueprint, so the second attempt to learn below has nothing to use.
  expect(quantity).toBe(1);
  // Opening the form doesn't use the blueprint up; it tells which companies could learn and what
  // they would make.
  const { companies, item } = await phone.call("inventory.useForm", { itemId });
  expect(companies).toContainEqual({
    Company: { id: companyId, name: "Rolls" },
    City: { name: "Port Avera" },
  });
  const learn = () =>
    phone.call("business.addBlueprintToProduction", { companyId, userItemId: itemId });
  expect(await learn()).toEqual({});
  expect(await learn()).toMatchObject({ error: 1 });
  const steak = { companyId, itemId: item?.ItemType.id ?? 0 };
  // The new recipe has to be learned before it can be chosen; the info then shows it as the
  // current product.
  expect(await phone.call("business.setProduction", steak)).toEqual({});
  expect((await infoOf(companyId)).company.current_production?.name).toBe("Steak");
});

it("goes to a corporation with all that it has, and is run by its managers", async () => {
  await phone.call("auth", { login: "Irina", password: "granite" });
  const { corporations } = await phone.call("business.corporationList", { page: 1 });
  const { companies } = await phone.call("business.companyList", { page: 1 });
  // The first company and corporation in the lists will do, as the checks look only at what
  // changes.
  const [companyId, corporationId] = [companies[0]?.id ?? 0, corporations[0]?.id ?? 0];
  const company = marek.world.company(companyId);
  const { stock } = company;
  const load = stock.load;
  // Marek is put in as manager first, so that his replacement by the corporation's first manager
  // can be seen.
  company.manager = marek;
  const { setFlash } = await phone.call("business.company.transfer", { companyId, corporationId });
  expect(setFlash).toEqual([{ msg: "The company has been moved to the corporation." }]);
  const corporation = marek.world.corporation(corporationId);
  expect([company.owner, company.manager]).toEqual([corporation, corporation.managers[0]]);
  expect(stock.load).toBe(load);
  const { companies: left } = await phone.call("business.companyList", { page: 1 });
  // Irina's list holds what she owns or is appointed to, and the transfer has ended that for this
  // company.
  expect(left.map(({ id }) => id)).not.toContain(companyId);
});
