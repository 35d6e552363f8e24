/*
 * Runs Irina's pharmacy through a test phone: townspeople, specialists from abroad, dismissals and
 * managers. Each test gets a new town with Irina signed in, changes the company by calls, moves
 * the clock and asks again. The company's own object serves to check what the replies do not tell.
 */
import { beforeEach, expect, it } from "vitest";
import { openTown, type Town } from "../test-device";

const minute = 60_000;
const day = 24 * 60 * minute;

let town: Town;
beforeEach(async () => {
  town = await openTown("Irina");
});

/** Irina's pharmacy; one of the townspeople has always worked there. */
const pharmacy = () => {
  const company = town.irina.world.companies.find(({ name }) => name === "Green Cross");
  if (!company) throw new Error("It is closed");
  return company;
};

/**
 * The letter after the dot is Cyrillic, here as in the answers, so copy this name instead of
 * typing it.
 */
const workers = () => town.phone.call("business.сompanyWorkersList", { companyId: pharmacy().id });

/**
 * The salary goes as text with two decimals, as it would from a form.
 */
const recruit = (salary: string, is_hiring = true) =>
  town.phone.call("business.saveVacancy", {
    companyId: pharmacy().id,
    salary,
    level: 1,
    is_hiring,
  });

it.each([
  ["a fair salary", "12.50", true, 4],
  ["too little", "10.00", true, 1],
  ["a fair salary while nobody is wanted", "12.50", false, 1],
])("finds townspeople who work for %s", async (_, salary, isHiring, count) => {
  await recruit(salary, isHiring);
  town.clock.time += 3 * minute;
  // One person works there from the start, so 4 means that three have come.
  expect(await workers()).toMatchObject({ employees: count });
});

it("pays townspeople for the products that they make", async () => {
  const company = pharmacy();
  const { product } = company.production.recipe;
  const before = { zd: company.purse.zd, made: company.stock.count(product) };
  // Time for the staff to work; afterwards the company has paid and has more in stock.
  town.clock.time += 10 * minute;
  expect((await workers()).currentCompany.CompanyWorker[0]?.salary).toBeGreaterThan(10);
  expect(company.purse.zd).toBeLessThan(before.zd);
  expect(company.stock.count(product)).toBeGreaterThan(before.made);
});

it("lets nobody be paid less than the city allows", async () => {
  // Just below the limit: 10.00 is accepted as an offer, although it attracts nobody.
  expect(await recruit("9.99")).toMatchObject({ error: 1 });
});

it("hires people from abroad as long as there is room, and for three days", async () => {
  const company = pharmacy();
  const companyId = company.id;
  // Nobody in town is wanted, so townspeople cannot take the free places.
  await recruit("12.00", false);
  const hire = () =>
    town.phone.call("business.hireForeignWorkers", { companyId, workerId: 2, quantity: 1 });
  // Four find room; the fifth is refused, and the list of specialists on offer disappears.
  for (let count = 0; count < 4; count += 1) expect(await hire()).not.toMatchObject({ error: 1 });
  expect(await hire()).toMatchObject({ error: 1 });
  expect((await town.phone.call("business.companyForeignWorkers", { companyId })).available).toBe(
    undefined,
  );

  const { product } = company.production.recipe;
  const before = company.stock.spare(product);
  town.clock.time += 10 * minute;
  await workers();
  expect(company.stock.spare(product)).toBeGreaterThan(before);
  const { report } = await town.phone.call("business.generateReport", { companyId, reportType: 1 });
  expect(report.CompanyReport.foreignWorkers[0]).toMatchObject({
    ForeignWorkerType: { name: "Pharmacist", level: 3 },
  });
  // Together with the ten minutes above this is past the end of every contract.
  town.clock.time += 3 * day;
  expect(await workers()).toMatchObject({ foreign_employees: 0 });
});

it("lets only the owner dismiss somebody, who is free to work elsewhere then", async () => {
  await recruit("12.00");
  town.clock.time += minute;
  // The last in the list is the newcomer; the first has always worked there.
  const employee = (await workers()).currentCompany.CompanyWorker.at(-1);
  if (!employee) throw new Error("Nobody has come");
  const { password } = town.anna;
  // The phone changes to Anna, who does not own the company, and later back to Irina.
  await town.phone.call("auth", { login: "Anna", password });
  const dismiss = () => town.phone.call("business.deleteWorker", { workerId: employee.id });
  expect(await dismiss()).toMatchObject({ error: 1 });
  await town.phone.call("auth", { login: "Irina", password: town.irina.password });
  await dismiss();
  expect(town.irina.world.player(employee.user_id).career.job).toBeUndefined();
});

it("appoints whoever has come far enough", async () => {
  const companyId = pharmacy().id;
  const found = await town.phone.call("business.searchManager", { page: 1, name: "" });
  expect(found).toMatchObject({ has_next: true });
  const candidates = found.users.map(({ User }) => [User.id, User.createCompanyAccess] as const);
  for (const [managerId, isAble] of candidates) {
    const reply = await town.phone.call("business.setManager", { companyId, managerId });
    // A candidate marked as able is appointed without an error. For the others there is an error,
    // and they do not become manager.
    expect([reply.error === 1, pharmacy().manager?.id === managerId]).toEqual([!isAble, isAble]);
  }
});
