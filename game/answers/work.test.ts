/*
 * Tests jobs, shifts and licences by sending requests from a test device and then checking both
 * the replies and the world behind them. Every test starts from a newly opened town, so money,
 * energy and jobs do not carry over. The phone acts for Anna unless a test logs it in as someone
 * else. Most tests call hire first, because working needs a company that employs the player.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { openTown, TestDevice, type Town } from "../test-device";

/**
 * Assigned anew before each test; the tests may change these objects freely.
 */
let clock: Town["clock"];
let address: Town["address"];
let phone: Town["phone"];
let anna: Town["anna"];
let irina: Town["irina"];

beforeEach(async () => {
  // The outer parentheses are needed: without them the opening brace would start a block and not
  // an assignment to the variables above.
  ({ clock, address, phone, anna, irina } = await openTown());
});

/**
 * Profession ids count from 1, so this is the first profession in the list.
 */
const baker = 1;
/**
 * Asks again on every call, since what is offered changes with skill, jobs taken and the state of
 * companies.
 */
const offers = async () =>
  (await phone.call("work.vacancies.forProfession", { professionId: baker })).vacancies;

/** Takes the first job on offer for bakers. */
async function hire() {
  const [vacancy] = await offers();
  // Fails with a clear message when the town offers nothing, and lets the compiler treat vacancy
  // as defined below.
  if (!vacancy) throw new Error("There are no vacancies");
  // This id serves twice: it accepts the vacancy and later names the worker when resigning.
  const vacancyId = vacancy.CompanyVacancy.id;
  expect(await phone.call("work.vacancies.accept", { vacancyId })).toEqual({});
  return { vacancyId, companyId: vacancy.Company.id };
}

describe("a working day", () => {
  it("pays what the job has promised, for energy", async () => {
    const { companyId } = await hire();
    // Read before any work is done, since a shift can raise the skill and with it the salary.
    const { actual_salary: promised } = await phone.call("work.current", {});
    const zd = anna.purse.zd;
    const { short_work_report: done } = await phone.call("work.work", { companyId, energy: 50 });
    await phone.call("work.work", { companyId, energy: 10 });
    expect(done.salary).toBe(promised?.[50]);
    // The purse must grow by exactly the two promised amounts, for 50 and for 10 energy.
    expect(anna.purse.zd - zd).toBe(Number(promised?.[50]) + Number(promised?.[10]));
    // Energy falls from 100 by 50 and 10 to 40, which agrees with the 60 counted in the deeds.
    expect([anna.energy.level, anna.experience]).toEqual([40, 30]);
    expect(anna.deeds).toMatchObject({ hired: 1, worked: 2, energySpent: 60 });
  });

  it("makes the player better at the profession, which pays and opens better jobs", async () => {
    const { companyId } = await hire();
    const salary = async () => (await phone.call("work.current", {})).actual_salary?.[100] ?? 0;
    // Both values have to be taken before the shift, as they are compared with what the higher
    // level brings.
    const [before, { length: offered }] = [await salary(), await offers()];
    await phone.call("work.work", { companyId, energy: 100 });
    const { user } = await phone.call("user.info.profession", {});
    // One shift of 100 energy reaches level 2 exactly, with no experience left over.
    expect(user.UserProfession).toEqual([
      { type_id: baker, level: 2, experience: 0, nextLevelExp: 20 },
    ]);
    expect(await salary()).toBeGreaterThan(before);
    expect((await offers()).length).toBeGreaterThan(offered);
  });

  it("counts what was made on the same day", async () => {
    const { companyId } = await hire();
    const points = async () =>
      (await phone.call("work.work", { companyId, energy: 10 })).short_work_report
        .today_production_points;
    // The awaits in the array run one after the other, so the second shift already sees the first
    // one's point.
    expect([await points(), await points()]).toEqual([1, 2]);
    // Moves the clock on by a full day, after which the count begins again at 1.
    clock.time += 24 * 60 * 60 * 1000;
    expect(await points()).toBe(1);
  });

  it.each([
    { energy: 50, why: "Not enough energy" },
    { energy: 20, why: "Something went wrong" },
    { energy: -10, why: "You have entered a wrong number" },
    { energy: 10, companyId: 9, why: "You do not work in this company." },
  ])("is refused for $energy energy: $why", async ({ why, ...work }) => {
    const hired = await hire();
    // Leaves 30 energy, so 50 is too much, while the 20 is within reach and has to be refused for
    // another reason.
    anna.energy.change(-70);
    const {
      purse: { zd },
      experience,
    } = anna;
    // The case is spread last, so its companyId, where it has one, replaces that of the real
    // employer.
    expect(await phone.call("work.work", { ...hired, ...work })).toEqual({
      error: 1,
      setFlash: [{ msg: why }],
    });
    // A refusal must cost nothing and pay nothing.
    expect([anna.purse.zd, anna.experience, anna.energy.level]).toEqual([zd, experience, 30]);
  });
});

describe("a job", () => {
  it("belongs to one player until that one leaves it", async () => {
    const { vacancyId, companyId } = await hire();
    // A second device keeps its own login, so two players can act in turn.
    const tablet = new TestDevice(address);
    await tablet.call("auth", { login: "Marek", password: "harbour" });
    // Marek leaves his present job first; otherwise the refusal below could come from his having
    // one and not from the vacancy being taken.
    await tablet.call("work.current.resign", {
      workerId: (await tablet.call("work.current", {})).company_worker_id ?? 0,
    });
    expect(await tablet.call("work.vacancies.accept", { vacancyId })).toMatchObject({ error: 1 });

    // A vacancy that is still free, to show that Anna cannot hold two jobs. The same id then
    // serves as a wrong worker id when she tries to resign.
    const another = (await offers())[0]?.CompanyVacancy.id ?? 0;
    expect(await phone.call("work.vacancies.accept", { vacancyId: another })).toMatchObject({
      error: 1,
    });
    expect(await phone.call("work.current.resign", { workerId: another })).toMatchObject({
      error: 1,
    });
    expect(await phone.call("work.current", {})).toMatchObject({ company_id: companyId });

    expect(await phone.call("work.current.resign", { workerId: vacancyId })).toEqual({});
    expect(await phone.call("work.current", {})).toEqual({});
    // The request refused to Marek earlier now succeeds, as the place is vacant again.
    expect(await tablet.call("work.vacancies.accept", { vacancyId })).toEqual({});
  });
});

it.each(["supplies", "money"])(
  "newcomers are not sent to a company without %s",
  async (missing) => {
    const company = anna.world.companies.find(({ name }) => name === "Golden Crust");
    if (!company) throw new Error("It is closed");
    company.owner = irina;
    const isOffered = async () => (await offers()).some(({ Company }) => Company.id === company.id);
    // Makes sure the company is offered to begin with, or its absence later would prove nothing.
    expect(await isOffered()).toBe(true);
    if (missing === "money") company.purse.empty(irina.purse);
    else
      for (const [type] of company.production.recipe.needs)
        company.stock.useUp(type, company.stock.count(type));
    expect(await isOffered()).toBe(false);

    // The company is not on offer now, so the job is elsewhere. One shift there is enough for Anna
    // to stop being a newcomer, and the company appears although it still lacks the same thing.
    await hire();
    await phone.call("work.work", { companyId: anna.career.job?.company.id ?? 0, energy: 10 });
    expect(await isOffered()).toBe(true);
  },
);

describe("a licence", () => {
  const info = () => phone.call("work.licenses.info", {});

  // Runs after the outer setup, on the new town's phone, and makes Irina the one who calls.
  beforeEach(() => phone.call("auth", { login: "Irina", password: "granite" }));

  it("is renewed once, for its price", async () => {
    // Copies the number, so it still holds the old balance after the renewals.
    const { zg } = irina.purse;
    const { renew_cost: cost } = (await info()).doctor;
    expect(await phone.call("work.doctorLicense.renew", {})).toEqual({});
    expect(await phone.call("work.doctorLicense.renew", {})).toMatchObject({ error: 1 });
    // The refused second renewal must not be charged, so the difference is a single price.
    expect(zg - irina.purse.zg).toBe(cost);
    expect((await info()).doctor).toMatchObject({ patients_left: 50, can_extend: false });

    // Spends all her zd, so the trainer licence cannot be paid for. It has to remain open to
    // renewal afterwards.
    irina.pay({ currency: "zd", amount: irina.purse.zd });
    expect(await phone.call("work.trainerLicense.renew", {})).toMatchObject({ error: 1 });
    expect((await info()).coach).toMatchObject({ can_extend: true });
  });

  it("keeps what its owner sets", async () => {
    const set = (price: string) =>
      phone.call("work.licenses.updateSettings", { licenseId: 2, currency: "zg", price });
    await set("7.25");
    await phone.call("work.trainerLicense.start", { licenseId: 2 });
    await phone.call("work.doctorLicense.stop", {});
    // Zero, a negative number and exponent notation are all refused, and the check below shows
    // that 7.25 has survived them.
    for (const price of ["0.00", "-1", "1e5"]) expect(await set(price)).toMatchObject({ error: 1 });
    const { coach, doctor } = await info();
    expect(coach).toMatchObject({ price: 7.25, currency: "zg", active: true });
    expect(doctor).toMatchObject({ is_active: false });
  });
});
