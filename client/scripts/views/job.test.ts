/*
 * Tests working, resigning, taking vacancies and managing licences through the started app, with
 * scripted server answers. Each test replaces the answers it cares about, taps elements as a
 * player would, then checks the open screens, the texts shown, the events heard and the requests
 * sent. Answers that are held back make it possible to check what is on screen while a request is
 * still under way.
 */
import { describe, expect, it, vi } from "vitest";
import { reactTo } from "../controllers/live-events";
import { fine, later, refusal, type Script } from "../controllers/test-server";
import type { Licences, WorkDone } from "../requests/work";
import { everythingOpened, shown, startApp, tap, texts } from "../test-app";

/**
 * The salary table is keyed by energy at 1.29 a point, so 10 energy pays 12.9. The keys 10, 50 and
 * 100 are also the amounts the tests expect on offer.
 */
const currentWork = {
  worker: true,
  company_id: 7,
  company_name: "Old Mill",
  company_type: "Bakery",
  company_worker_id: 4,
  profession_type_id: 2,
  profession_name: "Baker",
  actual_salary: { 10: 12.9, 50: 64.5, 100: 129 },
};

const info = (energy: number) => ({
  user: {
    User: { energy },
    UserProfession: [{ type_id: 2, level: 3, experience: 5, nextLevelExp: 20 }],
  },
});

const done: WorkDone = {
  short_work_report: {
    company_id: 7,
    today_production_points: 4.6,
    exp: 5,
    profession_exp: 1,
    salary: 12.9,
  },
  work_report: {
    user_production_coefficient: 1.2,
    user_energy_spent: 10,
    CityEffects: [],
    UserEffects: [{ description: "Injuries", value: "-5%" }],
    user_production_points: 1.14,
    salary_per_production_point: 12,
    tax: 10,
    salary: 12.9,
  },
};

/**
 * Starts on the job screen with a worker who has the given energy. The script is spread last, so
 * an entry in it replaces the whole list of answers for that path. Lists are used in order, which
 * lets a test give a different answer to a later load.
 */
async function startAtWork(energy: number, script: Script = {}) {
  // The header's data is refused by default, so the energy comes from the profession info unless a
  // test scripts the header.
  const client = await startApp({
    "user.info.short": [refusal()],
    "work.current": [{ body: currentWork }],
    "user.info.profession": [{ body: info(energy) }],
    "work.work": [{ body: done }],
    "work.current.resign": [fine],
    "work.vacancies.accept": [fine],
    "work.licenses.updateSettings": [fine],
    ...script,
  });
  const { app } = client;
  app.shortInfo.init();
  app.screens.main("job");
  await everythingOpened();
  return client;
}

const chosen = () => texts("[aria-pressed=true]");

describe("work", () => {
  it("takes as much as the energy allows of what was chosen, and pays what it promises", async () => {
    const { app } = await startAtWork(30);
    const call = vi.spyOn(app.server, "call");
    // Of 10, 50 and 100, only 10 fits into 30 energy. Its salary of 12.9 is shown without the
    // fraction, as 12.
    expect([chosen(), texts(".js-salary-value")]).toEqual([["10"], ["12"]]);
    await tap(".js-work");
    // The spy sees loads as well, so the calls are narrowed down to the work request.
    const sent = call.mock.calls.filter(([pointer]) => pointer === "work.work");
    expect(sent.map(([, options]) => options)).toEqual([{ companyId: 7, energy: 10 }]);
    await tap("[data-reset-energy]");
    expect([chosen(), texts(".js-salary-value")]).toEqual([["10"], ["12"]]);
  });

  it("tells what it has brought before the new level", async () => {
    // The first header load is refused at the start. The second, which follows the work, waits
    // until the test lets it go.
    const header = later();
    const { app, open } = await startAtWork(30, {
      "user.info.short": [refusal(), header.said],
      "user.levelUp": [later().said],
    });
    await tap(".js-work");
    // The level-up notice arrives while the work's result is still waiting for the header, which
    // is the order of events that could put the two popups the wrong way round.
    reactTo({ type: "levelup_notify" }, app);
    expect(open()).toEqual(["job"]);
    header.say(refusal());
    // The level-up popup opens some time after the header's answer, so the check is repeated until
    // it is there.
    await expect.poll(() => app.screens.check("common/level-up-first-popup")).toBe(true);
    expect(open().slice(0, 2)).toEqual(["job", "job/job-done"]);
  });

  it("promises and sends nothing without enough energy for the least", async () => {
    // With 9 energy even the smallest amount of 10 is out of reach, so nothing is chosen and the
    // promised salary is 0.
    const { actions } = await startAtWork(9);
    expect([chosen(), texts(".js-salary-value")]).toEqual([[], ["0"]]);
    await tap(".js-work");
    expect(texts(".js-msg")).toEqual(["Not enough energy"]);
    expect(actions()).toEqual([]);
  });

  it("leads from too little energy to where the header's way to more does", async () => {
    const { open } = await startAtWork(9, {
      "inventory.getEnergyDrink": [fine],
      "shop.list": [fine],
    });
    await tap(".js-work");
    await tap(".js-energy-buy");
    // The message popup must be gone from the stack, leaving the shop directly above the job.
    expect(open()).toEqual(["job", "shop"]);
  });

  // A refused header and one that gets no answer must both release the result; otherwise the
  // player would never learn what the work brought.
  it.each([
    ["has loaded", refusal()],
    ["can't be loaded", undefined],
  ])("shows its result once the header %s", async (_, answer) => {
    const header = later();
    const { open } = await startAtWork(100, { "user.info.short": [refusal(), header.said] });
    await tap(".js-work");
    // The result is held back until the header has settled, and the button shows its busy state
    // for that time.
    expect(open()).toEqual(["job"]);
    expect(shown(".js-work[aria-busy=true]")).toHaveLength(1);
    header.say(answer);
    await everythingOpened();
    expect(open()).toContain("job/job-done");
  });

  it("is repeated from the report in place of what the report was about", async () => {
    const { open, actions } = await startAtWork(100);
    await tap(".js-work");
    await tap(".js-goto-details");
    expect(open()).toEqual(["job", "job/job-done", "job/job-done-2"]);
    await tap(".js-repeat");
    // Both report screens of the first round are gone and one new report stands in their place, so
    // repeating does not pile up screens.
    expect(open()).toEqual(["job", "job/job-done"]);
    expect(actions()).toEqual(["work.work", "work.work"]);
  });

  it("tells why it was refused, and of no result", async () => {
    const { app, open } = await startAtWork(100, { "work.work": [refusal("We are closed")] });
    const heard = vi.fn();
    app.vent.on("job:worked", heard);
    await tap(".js-work");
    expect(texts(".js-msg")).toEqual(["We are closed"]);
    expect(open()).toEqual(["job", "common/info-popup"]);
    // Listeners take this event as work done, so a refusal must not fire it.
    expect(heard).not.toHaveBeenCalled();
  });

  it("counts on the energy that the header shows", async () => {
    // The header says 50 while the profession info says 3. Amounts up to 50 are enabled, which
    // shows that the header wins.
    const header = { user: { User: { energy: 50 } } };
    const { app } = await startAtWork(3, { "user.info.short": [{ body: header }] });
    const amounts = () =>
      shown(".js-energy-choice:not(:disabled)").map(({ dataset }) => dataset.value);
    expect(amounts()).toEqual(["10", "50"]);
    // Taking 20 from 50 leaves 30, so the choice of 50 must be disabled without a new load.
    app.shortInfo.changeEnergy(-20);
    expect(amounts()).toEqual(["10"]);
  });

  it("follows the limit that a lesson sets", async () => {
    const { app } = await startAtWork(80);
    const { default: JobView } = await import("./job");
    const { current } = app.screens;
    // The instanceof check gives access to the job screen's own method. The energy of 80 would
    // allow 50, so two disabled choices show that the limit of 10 took effect.
    if (current instanceof JobView) current.setMaxEnergyLimit(10);
    expect(chosen()).toEqual(["10"]);
    expect(shown(".js-energy-choice:disabled")).toHaveLength(2);
  });
});

it("leaves a job only once the player is sure", async () => {
  // The second answer is for the load after resigning, when the player no longer has a job.
  const jobs = [{ body: currentWork }, { body: { worker: false } }];
  const { app, actions } = await startAtWork(100, { "work.current": jobs });
  const fired = vi.fn();
  app.vent.on("job:fired", fired);
  await tap(".js-resign");
  // The first tap only asks, so no request may have gone out before the confirmation.
  expect(actions()).toEqual([]);
  await tap(".js-confirm");
  expect(actions()).toEqual(["work.current.resign"]);
  expect(fired).toHaveBeenCalledTimes(1);
  expect(shown(".js-goto-tab .c-stand-in")).toHaveLength(1);
});

describe("a vacancy", () => {
  // Offers vacancy 17 at company 7 and vacancy 18 at company 8. An employer id makes the player a
  // worker there, and without one the work entry is empty.
  const vacancies = (employer?: number) => ({
    professionOptions: { 2: "Baker" },
    companyTypes: { 1: "Bakery" },
    vacancies: [7, 8].map((id) => ({
      Company: { id, name: `Bakery ${id}`, company_type_id: 1 },
      CompanyVacancy: { id: 10 + id, company_id: id, level: 1, salary: 12 },
      ProfessionType: { name: "Baker" },
    })),
    userWork: employer ? { CompanyWorker: { id: 4, company_id: employer } } : {},
  });

  async function open(employer: number | undefined, script = {}) {
    const client = await startAtWork(100, {
      "work.vacancies.forProfession": [{ body: vacancies(employer) }],
      ...script,
    });
    const heard: string[] = [];
    // Both events go into one list, so a test can check their order as well as that one of them
    // stayed silent.
    for (const event of ["job:hired", "job:fired"] as const)
      client.app.vent.on(event, () => heard.push(event));
    client.app.screens.dialog("job/vacancies", { professionId: 2 });
    await everythingOpened();
    return { ...client, heard };
  }

  it("is taken at once by someone without a job", async () => {
    const client = await open(undefined);
    // One tap is enough here: with no job to lose, no confirmation is needed.
    await tap("[data-vacancy-id='17']");
    expect(client.actions()).toEqual(["work.vacancies.accept"]);
    expect(client.heard).toEqual(["job:hired"]);
    expect(client.open()).toEqual(["job"]);
  });

  it("is taken in place of the present job, but not at the same company", async () => {
    const client = await open(7);
    // The player works at company 7, so its vacancy 17 is not offered and only 18 remains.
    expect(shown("[data-vacancy-id]").map(({ dataset }) => dataset.vacancyId)).toEqual(["18"]);
    await tap("[data-vacancy-id]");
    await tap(".js-confirm");
    // The old job must be resigned before the new one is accepted. Only job:fired is heard on this
    // path, not job:hired.
    expect(client.actions()).toEqual(["work.current.resign", "work.vacancies.accept"]);
    expect(client.heard).toEqual(["job:fired"]);
    expect(client.open()).toEqual(["job"]);
  });

  it("costs nobody the present job once it has gone", async () => {
    // The vacancy is there when the list opens and has vanished by the next load, as if someone
    // else had taken it.
    const gone = { ...vacancies(7), vacancies: [] };
    const client = await open(7, {
      "work.vacancies.forProfession": [{ body: vacancies(7) }, { body: gone }],
    });
    await tap("[data-vacancy-id]");
    await tap(".js-confirm");
    expect(texts(".js-msg")).toEqual(["This vacancy does not exist anymore"]);
    // The empty list of actions is the point: the vacancy is looked up again before the
    // resignation is sent, so the player keeps the present job.
    expect([shown("[data-vacancy-id]"), client.actions()]).toEqual([[], []]);
  });

  // The first row stops at the resignation, so nothing is heard and one request is sent. In the
  // second the resignation has gone through, so job:fired is heard and two requests are sent, yet
  // the vacancies stay open for another try.
  it.each([
    ["work.current.resign", [], 1],
    ["work.vacancies.accept", ["job:fired"], 2],
  ])("stays on offer when %s is refused", async (path, heard, sent) => {
    const client = await open(7, { [path]: [refusal("No")] });
    await tap("[data-vacancy-id]");
    await tap(".js-confirm");
    expect(texts(".js-msg")).toEqual(["No"]);
    expect(client.open()).toEqual(["job", "job/vacancies", "common/info-popup"]);
    expect(client.heard).toEqual(heard);
    expect(client.actions()).toHaveLength(sent);
  });
});

describe("a licence", () => {
  const licence = {
    licence_type_info: { name: "Master" },
    licence_level: 2,
    licence_experience: 10,
    nextLevelExp: 100,
    can_extend: false,
    renew_cost: 5,
    renew_currency: "zg",
  } as const;
  // The two kinds name their switch differently: is_active for the doctor and active for the
  // coach. Only the coach's is on.
  const licences: Licences = {
    doctor: { ...licence, id: 1, price: 3, currency: "zg", patients_left: 0, is_active: false },
    coach: { ...licence, id: 2, price: 0, currency: "zd", licence_energy_left: 9, active: true },
  };
  const loaded: Script = { "work.licenses.info": [{ body: licences }] };

  it("turns its switch at once, and back when the server refuses", async () => {
    const { app } = await startAtWork(100, {
      ...loaded,
      "work.trainerLicense.stop": [refusal("No")],
    });
    app.screens.tab("job/office");
    await everythingOpened();
    const isOn = () => shown(".o-switcher").map((element) => element.getAttribute("aria-checked"));
    expect(isOn()).toEqual(["true"]);
    // A direct click is used so that the next line can look before the server has answered.
    shown(".js-accept-trainees")[0]?.click();
    expect(isOn()).toEqual(["false"]);
    await everythingOpened();
    expect(isOn()).toEqual(["true"]);
    // The switch turning back is the only sign of the refusal; no message is shown.
    expect(shown(".js-msg")).toEqual([]);
  });

  it("keeps a switch that was accepted, though the office could not be loaded then", async () => {
    const closed = { ...licences, coach: { ...licences.coach, active: false } };
    // The office loads, then fails to load after the switch was accepted, then loads with the
    // coach switched off.
    const { app } = await startAtWork(100, {
      "work.licenses.info": [{ body: licences }, undefined, { body: closed }],
      "work.trainerLicense.stop": [fine],
    });
    app.screens.tab("job/office");
    await everythingOpened();
    const isOn = () => shown(".o-switcher").map((element) => element.getAttribute("aria-checked"));
    await tap(".js-accept-trainees");
    await tap(".js-ok");
    // Nothing is missing, so that nothing is hidden.
    expect([isOn(), shown(".c-card--gap")]).toEqual([["false"], []]);
    await tap(".js-load-again");
    // The new load agrees with what the switch already showed, and the offer to load again is
    // gone.
    expect([isOn(), shown(".js-load-again")]).toEqual([["false"], []]);
  });

  // A single comma followed by one digit is read as a decimal point, so "7,5" becomes 7.50.
  // "1,500" is taken neither as 1.5 nor as 1500, and like plain letters it gives 0.01.
  it.each([
    ["7", "7.00"],
    ["7,5", "7.50"],
    ["1,500", "0.01"],
    ["abc", "0.01"],
  ])("takes %j for a price of %s", async (typed, price) => {
    const { app, open } = await startAtWork(100, loaded);
    const call = vi.spyOn(app.server, "call");
    app.screens.dialog("job/license-settings", { licenseId: 2 });
    await everythingOpened();
    const [field] = shown(".js-price") as HTMLInputElement[];
    if (!field) throw new Error("There is no price");
    expect(field.value).toBe("0.01");
    field.value = typed;
    // Setting the value from code fires no event, so the change is sent by hand. It bubbles so
    // that a listener higher up in the page hears it.
    field.dispatchEvent(new Event("change", { bubbles: true }));
    expect(field.value).toBe(price);
    shown(".o-switcher")[0]?.click();
    await tap(".js-save-changes");
    const [, changes] =
      call.mock.calls.find(([name]) => name === "work.licenses.updateSettings") ?? [];
    // The price goes out as the formatted text from the field. The currency sent is zg although
    // the licence was loaded with zd, and the switch is not among the changes.
    expect(changes).toEqual({ licenseId: 2, currency: "zg", price });
    expect(open()).toEqual(["job"]);
  });
});
