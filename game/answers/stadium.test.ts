/*
 * Plays training, trainers and licences through a test phone, with a fresh town before each test.
 * The phone speaks for Anna until a test signs in somebody else, while the players' objects are
 * also changed directly to set the scene. Time passes only when a test moves the clock, so rests,
 * healing and visits can be checked to the minute. Most checks compare a reply with the purse,
 * energy or licence behind it.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { openTown, type Town } from "../test-device";

const minute = 60_000;
const strength = 1;

let clock: Town["clock"];
let phone: Town["phone"];
let anna: Town["anna"];
let marek: Town["marek"];
let irina: Town["irina"];

beforeEach(async () => {
  ({ clock, phone, anna, marek, irina } = await openTown());
  // Training with 50 energy opens at level 2, so a higher level keeps that rule out of the other
  // tests.
  anna.level = 5;
});

/**
 * Reads the player as the client sees them, so that health and energy limits include injuries.
 */
const me = async () => (await phone.call("user.info.short", {})).user.User;
const train = (energy: number, skillId = strength) =>
  phone.call("stadium.train", { skillId, energy });

describe("training", () => {
  it("makes the player stronger, for energy", async () => {
    const { user: before } = await phone.call("user.info", {});
    expect(await train(100)).toMatchObject({
      traumasEffect: 0,
      practice_report: { experience: 20, skill_exp: 100 },
    });
    // Gives back what the first training took; otherwise the second would lack energy.
    anna.energy.change(100);
    // A rest of half an hour keeps the second training from causing an injury.
    clock.time += 30 * minute;
    await train(100);
    const { user } = await phone.call("user.info", {});
    // Two trainings of 100 points each reach level 2, with 50 points towards the next.
    expect(user.UserSportSkill[0]).toMatchObject({ level: 2, experience: 50, nextLevelExp: 300 });
    expect(Number(user.User.max_damage)).toBe(Number(before.User.max_damage) + 1);
    expect(anna.deeds).toMatchObject({ trained: 2, energySpent: 200 });
  });

  it.each([
    [50, 1, strength, "It will be available from level 2"],
    [50, 5, 9, "Something went wrong"],
    [20, 5, strength, "Something went wrong"],
    [100, 5, strength, "Not enough energy"],
  ])(
    "is refused with %s energy at level %s for skill %s: %s",
    async (energy, level, skill, msg) => {
      anna.level = level;
      // Leaves 70, which is enough for every row but the one that asks for 100.
      anna.energy.change(-30);
      expect(await train(energy, skill)).toEqual({ error: 1, setFlash: [{ msg }] });
      // A refusal takes no energy and counts no training.
      expect([anna.energy.level, anna.deeds.trained]).toEqual([70, 0]);
    },
  );

  it("without a rest hurts, until that is healed for its price or by itself", async () => {
    await train(100);
    anna.energy.change(100);
    expect(await train(10)).toMatchObject({ traumasEffect: 2 });
    expect(await train(10)).toMatchObject({ traumasEffect: 2 });
    // Two injuries of 2 each lower the limit from 100 to 96.
    expect(await me()).toMatchObject({ health: 80, max_energy: 96 });

    const service = () => phone.call("hospital.service", {});
    // Takes the first of the two injuries; the other one is left to time.
    const [[traumaId = "", injury] = []] = Object.entries((await service()).User.traumas);
    // Only the first time there is something to pay for.
    for (const _ of "12") {
      // Both treatments run twice, and the sum below contains each price once.
      await phone.call("hospital.service.healTrauma", { traumaId });
      await phone.call("hospital.service.healFullHP", {});
    }
    const { heal_hp_cost, User } = await service();
    const paid = (injury?.healCost ?? 0) + heal_hp_cost.HealCost.heal_hp_price;
    expect(User).toMatchObject({ low_hp: false });
    // One injury is left, so the limit is 100 - 2 = 98.
    expect(await me()).toMatchObject({ health: 100, max_energy: 98, zd_balance: 100 - paid });

    // Long enough for the second injury to heal without payment.
    clock.time += 20 * minute;
    expect((await service()).User.traumas).toEqual({});
    expect(await me()).toMatchObject({ max_energy: 100 });
  });
});

describe("a trainer", () => {
  const programs = async (page: number, more = {}) =>
    phone.call("stadium.trainersByParam", { page, sortField: "price", order: "asc", ...more });

  it("is paid for a training that is worth more", async () => {
    const { SportActivities } = await programs(1, { coefficient: 1.5 });
    const { id, licence_id, price } = SportActivities.programs[0]?.CoachProgram ?? {};
    const options = { programId: id ?? 0, licenseId: licence_id ?? 0, skillId: strength };
    const trained = await phone.call("stadium.trainWithTrainer", { ...options, energy: 50 });
    // 50 energy at a coefficient of 1.5 gives 75 points.
    expect(trained).toMatchObject({ traumasEffect: 0, practice_report: { skill_exp: 75 } });
    // Half of the listed price for 50 energy, so that price is for 100.
    expect(anna.purse.zd).toBe(100 - (price ?? 0) / 2);
    // With an empty purse the next training is refused, and its energy stays unspent.
    anna.pay({ currency: "zd", amount: anna.purse.zd });
    expect(await phone.call("stadium.trainWithTrainer", { ...options, energy: 50 })).toMatchObject({
      error: 1,
    });
    expect(anna.energy.level).toBe(50);
  });

  it("can be another player, who earns from it", async () => {
    const name = "Iri";
    // Irina has a licence, but takes no pupils until it is active.
    expect((await programs(1, { name })).SportActivities.programs).toEqual([]);
    const { coach } = irina.licences;
    if (!coach) throw new Error("Irina has no licence");
    coach.isActive = true;
    const [found] = (await programs(1, { name })).SportActivities.programs;
    expect(found?.User.username).toBe("Irina");
    // Makes sure that Anna can afford Irina's price.
    anna.receive({ kind: "zd", amount: 100 });
    const { zd } = irina.purse;
    const programId = found?.CoachProgram.id ?? 0;
    const options = { programId, licenseId: coach.id, skillId: strength, energy: 50 };
    await phone.call("stadium.trainWithTrainer", options);
    // Irina earns 60 for 50 energy, and that energy also comes off what her licence has left.
    expect([irina.purse.zd - zd, coach.left]).toEqual([60, 1800]);

    // Nobody pays another price than the one that they have seen.
    coach.price = 0.1;
    const refused = await phone.call("stadium.trainWithTrainer", options);
    // The price is still a different one, but a trainer who has stopped is not found at all, so
    // this message comes first.
    coach.isActive = false;
    const stopped = await phone.call("stadium.trainWithTrainer", options);
    expect([refused, stopped].map(({ setFlash }) => setFlash?.[0]?.msg)).toEqual([
      expect.stringContaining("changed the price"),
      expect.stringContaining("no pupils now"),
    ]);
    expect(irina.purse.zd - zd).toBe(60);
    // A licence that is used up hides its holder just as an inactive one does.
    Object.assign(coach, { isActive: true, left: 0 });
    expect((await programs(1, { name })).SportActivities.programs).toEqual([]);
  });

  it("is one of many, on pages without gaps", async () => {
    const [first, second] = [await programs(1), await programs(2)];
    expect([first.has_next, second.has_next]).toEqual([true, true]);
    const last = await programs(3);
    const all = [first, second, last].flatMap(({ SportActivities }) => SportActivities.programs);
    // 14 trainers fill pages of 6, 6 and 2. Counting distinct ids would reveal a trainer who
    // appears twice or is left out.
    expect([last.has_next, new Set(all.map(({ User }) => User.id)).size]).toEqual([false, 14]);
  });
});

describe("a licence on sale", () => {
  // Runs after the outer preparation, so from here on the phone speaks for Marek.
  beforeEach(() => phone.call("auth", { login: "Marek", password: "harbour" }));

  const buy = (licenseId: number, confirm = false) =>
    phone.call("work.licenses.buyTrainerLicense", { licenseId, confirm });
  // Gives undefined as long as no licence is held.
  const held = async () =>
    (await phone.call("work.licenses", {})).Licenses.currentSportLicence?.GrantType.id;

  it("costs its price, and more than a question where a better one is lost", async () => {
    const bought = {
      better_licence: false,
      setFlash: [{ msg: "You have bought the license." }],
    };
    expect(await buy(2)).toEqual(bought);
    expect([await held(), marek.purse.zd]).toEqual([2, 6400.5]);
    // Without a confirmation the reply is only a question: licence and purse stay as they were.
    expect(await buy(1)).toEqual({ better_licence: true });
    expect([await held(), marek.purse.zd]).toEqual([2, 6400.5]);
    // The price asked of pupils belongs to the licence: 280 with the better one, 160 after the
    // change.
    expect(marek.licences.coach?.price).toBe(280);
    expect(await buy(1, true)).toEqual(bought);
    // The purse falls from 6400.5 to 4900.5, so this licence costs 1500.
    expect([await held(), marek.purse.zd]).toEqual([1, 4900.5]);
    expect(marek.licences.coach?.price).toBe(160);
  });

  it.each([
    [3, 8, "You do not have enough money for this."],
    [1, 7, "It will be available from level 8"],
    [9, 8, "Something went wrong"],
  ])("is refused: number %s at level %s", async (id, level, msg) => {
    // Each row names a licence, a level and the reason that should win at that level.
    marek.level = level;
    expect(await buy(id)).toMatchObject({ error: 1, setFlash: [{ msg }] });
    expect(await held()).toBeUndefined();
  });

  it("brings a patient and a pupil every few minutes, where the price is fair", async () => {
    const { doctor, coach } = irina.licences;
    if (!doctor || !coach) throw new Error("Irina has no licences");
    // Moves the clock first and then makes a call, so that the purses are read after the town has
    // answered at the new time.
    const wait = async () => {
      clock.time += 3 * minute;
      await phone.call("work.licenses.info", {});
    };
    const { zd, zg } = irina.purse;
    const { experience } = doctor;
    coach.isActive = true;
    await wait();
    // One pupil with 100 energy pays 120, twice what 50 energy brings in the test above.
    expect([irina.purse.zd - zd, coach.left]).toEqual([120, 1750]);
    // Rounded to two digits, since subtracting fractions leaves tiny errors.
    expect([(irina.purse.zg - zg).toFixed(2), doctor.left]).toEqual(["1.60", 11]);
    expect(doctor.experience).toBeGreaterThan(experience);

    doctor.isActive = false;
    coach.price = 10_000;
    await wait();
    // An inactive doctor and a coach at an absurd price get nobody, so both counts stand still.
    expect([coach.left, doctor.left]).toEqual([1750, 11]);
  });
});
