/*
 * Checks the fight engine through whole battles between a newcomer, created afresh for each test,
 * and bandits of the first gang. Chances come from seeded generators, so the win counts over 60
 * fights are the same in every run and can be compared with fixed thresholds. Equipment and
 * condition are changed on the player first and then read by fighterOf, whose result goes into the
 * fight.
 */
import { beforeEach, expect, it } from "vitest";
import { translated } from "../../words/said";
import { type ItemType, itemTypes } from "../item-types";
import type { Player } from "../player";
import { World } from "../world";
import { type Fight, fight } from "./fight";
import { type Fighter, fighterOf } from "./fighter";
import { gangs } from "./gang-list";
import { challengeOf } from "./gangs";

let world: World;
let newcomer: Player;

beforeEach(() => {
  world = new World(() => Date.UTC(2024, 4, 14, 12));
  const { lindholm: city } = world.cities;
  newcomer = world.join({ name: "Anna", password: "", avatar: "1", city, level: 2 });
});

/** The same chances in every run, and different ones for each seed. */
function luckOf(seed: number) {
  // The added 17 keeps the state from being zero for seed 0, since a zero would stay zero for
  // good. Products stay far below the largest exact integer, so no digits are lost. Seed 0 first
  // yields 820607 / 2147483647, about 0.0004.
  let state = seed * 7919 + 17;
  return () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}

const fights = (one: Fighter, others: readonly Fighter[]): readonly Fight[] =>
  Array.from({ length: 60 }, (_, seed) => fight(one, others, luckOf(seed)));

const wins = (one: Fighter, others: readonly Fighter[]) =>
  fights(one, others).filter(({ winner }) => winner === "assailant").length;

/**
 * A thing must be among the belongings before it can be put on, and it is found again by its type
 * to get its id.
 */
function put(type: ItemType, slot: string, count = 1) {
  const { belongings } = newcomer;
  belongings.add(type, count);
  const thing = belongings.things.find((one) => one.type === type);
  belongings.putOn(thing?.id ?? 0, slot);
}

/**
 * Level and grade set number and strength: (1, 1) is one bandit with 26 health and a baton, while
 * (3, 4) is three with 27 each, knives and first aid.
 */
const bandits = (level: number, grade: number) =>
  gangs[0] ? challengeOf(gangs[0], level, grade).fighters : [];

it("lets a newcomer with a baton beat the first bandit, and wait with the last", () => {
  put(itemTypes.baton, "first_weapon_inventory");
  const anna = fighterOf(newcomer);
  expect(wins(anna, bandits(1, 1))).toBe(60);
  expect(wins(anna, bandits(3, 4))).toBe(0);
});

it("is decided by weapons, skills and armour, each of which can be felt", () => {
  const against = bandits(2, 3);
  put(itemTypes.knife, "first_weapon_inventory");
  // fighterOf has to be called anew after each change, as a fighter keeps the values from when it
  // was made. The improvements add up: the last count has knife, skill and vest together.
  const won = [wins(fighterOf(newcomer), against)];
  newcomer.combatSkills.points = 2;
  newcomer.combatSkills.learn(new Map([[1, 2]]));
  won.push(wins(fighterOf(newcomer), against));
  put(itemTypes.vest, "torso_inventory");
  newcomer.health.change(newcomer.health.max);
  won.push(wins(fighterOf(newcomer), against));
  const [plain = 0, skilled = 0, protectedToo = 0] = won;
  expect(skilled).toBeGreaterThan(plain + 10);
  expect(protectedToo).toBeGreaterThan(skilled + 5);
});

it("is harder for the tired and the hurt, who read why", () => {
  const fresh = fighterOf(newcomer);
  newcomer.energy.change(-90);
  const { weakened } = fighterOf(newcomer);
  expect(weakened).toBeGreaterThan(fresh.weakened);
  // The battle reports weakness before the first blow, and these bandits have none, so the first
  // line is the newcomer's.
  const [first] = fight(fighterOf(newcomer), bandits(1, 1), luckOf(1)).log;
  expect(translated(first?.message ?? "")).toContain(`${weakened}% weaker`);
});

it("tells in its log every point of damage, and who is down", () => {
  put(itemTypes.pistol, "first_weapon_inventory");
  put(itemTypes.grenade, "quick_inventory_1");
  newcomer.belongings.add(itemTypes.bullets, 5);
  for (const { log, assailants, defenders } of fights(fighterOf(newcomer), bandits(2, 1))) {
    // Adds up the damage named in one side's attack and grenade lines; a line without such a
    // figure counts as 0.
    const told = (side: string) =>
      log
        .filter((line) => line.side === side && ["attack", "use"].includes(line.type))
        .reduce((sum, { message }) => {
          const [, damage] = /(\d+) (?:hit-points|damage)/.exec(translated(message)) ?? [];
          return sum + Number(damage ?? 0);
        }, 0);
    const [anna] = assailants;
    // The last blow may do more than was needed.
    expect(told("assailant")).toBeGreaterThanOrEqual(anna?.dealt ?? 0);
    // Works both ways: the fallen must have their line, and nobody still standing may have one.
    for (const { fighter, health } of [...assailants, ...defenders])
      expect(log.some(({ message }) => translated(message) === `${fighter.name} died.`)).toBe(
        health === 0,
      );
  }
});

it("takes no more bullets than there are, then the next best weapon", () => {
  put(itemTypes.pistol, "first_weapon_inventory");
  newcomer.belongings.add(itemTypes.bullets, 2);
  const { log, assailants } = fight(fighterOf(newcomer), bandits(2, 1), luckOf(3));
  // Each shot uses up a bullet even when it is dodged, so exactly two are gone; after that the
  // fists have to come within reach.
  expect(assailants[0]?.used.get(itemTypes.bullets)).toBe(2);
  expect(log.some(({ message }) => translated(message).endsWith("(without weapons)"))).toBe(true);
});

it("ends even when nobody can hurt the other", () => {
  // Fists cannot close a gap of 10,000 in the 25 rounds allowed, so the side with more health left
  // wins.
  const wall = { ...fighterOf(newcomer), health: 10_000 };
  const { winner } = fight(wall, { ...wall, health: 20_000 }, luckOf(1));
  expect(winner).toBe("defender");
});
