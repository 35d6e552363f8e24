/*
 * Tests fights against gangs and the skill points they bring, through the calls of the client.
 * Before each test a town is opened, with Anna at level 2, a baton in her hand and her luck fixed,
 * so that results do not hang on chance. The tests then change her state directly, fight, and
 * compare the reply with what the world now holds.
 */
import { beforeEach, expect, it } from "vitest";
import { openTown, type Town } from "../test-device";
import { type ItemType, itemTypes } from "../world/item-types";

let phone: Town["phone"];
let anna: Town["anna"];

beforeEach(async () => {
  ({ phone, anna } = await openTown());
  anna.level = 2;
  // Nothing that is rare happens: no injury, no dodge and no find.
  anna.world.luck = () => 0.7;
  wield(itemTypes.baton);
});

/**
 * Adds one piece and puts it into the first weapon slot. The piece is looked up by its type, and
 * find takes the first match, so an older piece of the same type would be put on instead.
 */
function wield(type: ItemType, strength?: number) {
  anna.belongings.add(type, 1, strength);
  const thing = anna.belongings.things.find((one) => one.type === type);
  anna.belongings.putOn(thing?.id ?? 0, "first_weapon_inventory");
}

/**
 * Without arguments it is grade 1 of the first difficulty, which needs no earlier win.
 */
const fight = (rank = 1, complexity = 1) =>
  phone.call("military.pve.fight", { bandId: 1, complexity, rank });

it("pays for a win, and tells what it has cost", async () => {
  const [money, health, energy] = [anna.purse.zd, anna.health.level, anna.energy.level];
  const { userWin, result, info, log } = await fight();
  expect([userWin, log.length > 5]).toEqual([true, true]);
  expect(anna.purse.zd - money).toBe(result.zdEarned);
  // Losses are signed changes, new level minus old: a fight that costs 5 energy has an energyLoss
  // of -5.
  expect(anna.health.level - health).toBe(result.healthLoss);
  expect(anna.energy.level - energy).toBe(result.energyLoss);
  expect(info?.causedDamage).toBe(result.causedDamage);
});

it("opens the next grade after three wins, and no other", async () => {
  // Grade 2 is refused before the first win and opens with the third.
  expect(await fight(2)).toMatchObject({ error: 1 });
  expect((await fight()).progress?.[0]).toMatchObject({ availableRank: 1, wins: [1, 0, 0, 0] });
  await fight();
  expect((await fight()).progress?.[0]).toMatchObject({ availableRank: 2, wins: [3, 0, 0, 0] });
  // The wins count for the grades of their own difficulty; the next difficulty stays closed.
  expect(await fight(1, 2)).toMatchObject({ error: 1 });
});

it("refuses beginners, the tired and those who can hardly stand", async () => {
  anna.level = 1;
  expect(await fight()).toMatchObject({ error: 1 });
  anna.level = 2;
  // Each hindrance is taken away before the next one is tried, so that each refusal has a single
  // cause.
  anna.energy.change(-95);
  expect(await fight()).toMatchObject({ error: 1 });
  anna.energy.change(95);
  anna.health.change(-95);
  expect(await fight()).toMatchObject({ error: 1 });
  expect(anna.causedDamage).toBe(0);
});

it("hurts whoever loses, and the hospital helps", async () => {
  // Less luck than the 0.7 of the other tests lets an injury happen. Without weapons and with
  // little health Anna is bound to lose.
  anna.world.luck = () => 0.5;
  anna.belongings.things = [];
  anna.health.change(-78);
  const { userWin, result, progress } = await fight();
  expect([userWin, progress, result.zdEarned]).toEqual([false, undefined, 0]);
  expect(result.traumas).toEqual([{ name: "light", result: 2 }]);
  const { User } = await phone.call("hospital.service", {});
  expect(Object.keys(User.traumas)).toHaveLength(1);
});

it("wears out weapons and uses up bullets", async () => {
  const { belongings } = anna;
  // With a strength of 1 the pistol breaks in this one fight, so it must be both reported as lost
  // and gone from the belongings.
  wield(itemTypes.pistol, 1);
  belongings.add(itemTypes.bullets, 40);
  const { result } = await fight();
  const lost = new Map(result.itemsLost.map(({ name, quantity }) => [name, quantity]));
  expect(lost.get("Pistol")).toBe(1);
  expect(belongings.count(itemTypes.pistol)).toBe(0);
  // How many bullets a fight takes is left open; the reply and the belongings only have to agree,
  // and at least one must be spent.
  expect(belongings.count(itemTypes.bullets)).toBe(40 - (lost.get("Bullets") ?? 0));
  expect(lost.get("Bullets")).toBeGreaterThan(0);
});

it("gives points with ranks and levels, which make hits harder until they are taken back", async () => {
  // With 199 the damage of one more fight is enough to reach the rank of Private.
  anna.causedDamage = 199;
  expect((await fight()).result.rank).toBe("Private");
  const { profile, fight_skills: skills } = await phone.call("fightPoints.info", {});
  expect(profile.User.fight_points).toBe(5);
  const damage = async () => (await phone.call("user.info", {})).user.User.max_damage;
  const before = Number(await damage());

  const learn = (points: object) =>
    phone.call("fightPoints.upLevelBulk", { skillPoints: points as Record<string, number> });
  // Asks for 6 points with 5 at hand. It must fail as a whole, or the 5 for skill 1 could not be
  // learnt right after.
  expect(await learn({ 1: 5, 3: 1 })).toMatchObject({ error: 1 });
  const learnt = await learn({ 1: 5 });
  expect(learnt.fight_skills[0]?.UserFightSkill.level).toBe(
    (skills[0]?.UserFightSkill.level ?? 0) + 5,
  );
  // The 5 points raise the maximum damage by 5, and none is left for another lesson.
  expect(Number(await damage())).toBe(before + 5);
  expect(await learn({ 1: 1 })).toMatchObject({ error: 1 });
  anna.combatSkills.forget();
  expect(Number(await damage())).toBe(before);
});
