/*
 * Follows a technology from the mayor's proposal through the vote and the time of research to its
 * effect on the city. The phone is Irina's, the mayor's, and the clock moves only by hand, so the
 * stages between can be looked at one by one. Other tests take away the things needed, the office
 * or the right technology and expect that nothing comes of it.
 */
import { beforeEach, expect, it } from "vitest";
import { openTown, type Town } from "../test-device";
import { material } from "../world/materials";

const minute = 60_000;
const cranes = { evolutionId: 102 };

let town: Town;
beforeEach(async () => {
  town = await openTown("Irina");
});

const known = async () =>
  (await town.phone.call("cityHall.evolutionActive", {})).active.map(
    ({ Evolution: { name } }) => name,
  );

/** The mayor is for it; the others vote within a minute. */
async function vote() {
  const { phone, clock } = town;
  const [question] = (await phone.call("cityHall.evolutionVotes", {})).cityEvolutionVoted;
  expect(question).toMatchObject({
    Evolution: { title: "Harbor cranes" },
    CityEvolutionVote: { check_vote: false },
  });
  // The 0 only satisfies the types; the expectation above has already failed if there is no
  // question.
  const cityEvolutionId = question?.CityEvolution.id ?? 0;
  await phone.call("cityHall.evolutionVote", { cityEvolutionId, vote: 1 });
  clock.time += minute;
}

it("takes a vote, things of the city, points and time, and then serves the city", async () => {
  const { phone, clock, irina } = town;
  const { city } = irina;
  const steel = material("Steel");
  // Taken before the vote, as the later expectations count from these values.
  const [tax, had] = [city.effects.sum("tax"), city.stock.count(steel)];
  expect(await phone.call("cityHall.evolutionInfo", cranes)).toMatchObject({
    storage: { [steel.id]: had },
    startButtonShow: true,
  });
  await phone.call("cityHall.evolutionStartVoting", cranes);
  await vote();
  const { temporary_effects: passing } = await phone.call("cityHall.effects", {});
  expect(passing.at(-1)?.Effect.description).toContain("Harbor cranes");
  // Right after the vote the 120 steel are paid, but the tax is still the old one: the benefit has
  // to wait until the research is done.
  expect([city.stock.count(steel), city.effects.sum("tax")]).toEqual([had - 120, tax]);
  expect((await phone.call("cityHall.evolutionActive", {})).availablePoints).toBeLessThan(130);
  expect(await known()).not.toContain("Harbor cranes");
  clock.time += 2 * minute;
  expect(await known()).toContain("Harbor cranes");
  // Two minutes later the technology is known and takes 1 off the tax.
  expect(city.effects.sum("tax")).toBe(tax - 1);
});

it("comes to nothing where the things have gone while the city voted", async () => {
  const { stock } = town.irina.city;
  const oak = material("Oak");
  await town.phone.call("cityHall.evolutionStartVoting", cranes);
  // Leaves a single oak, after the proposal has been accepted and before the vote is over.
  stock.useUp(oak, stock.count(oak) - 1);
  await vote();
  town.clock.time += 2 * minute;
  expect(await known()).not.toContain("Harbor cranes");
  // The last oak is still there: a research that can't be paid in full takes nothing.
  expect(stock.count(oak)).toBe(1);
});

it("goes on where nobody plays the mayor", async () => {
  const { clock, anna, phone } = town;
  const { research } = anna.world;
  const before = research.of(anna.city).known.length;
  // Anna's city has no player as its mayor, so the town itself must propose and vote. Fifteen
  // minutes are enough for exactly one more technology.
  for (let passed = 0; passed < 15; passed += 1) {
    clock.time += minute;
    await phone.call("cityHall.evolutionVotes", {});
  }
  expect(research.of(anna.city).known.length).toBe(before + 1);
});

it.each([
  ["what the city knows", 201],
  ["what it can't understand yet", 103],
  ["what it lacks the things for", 203],
  ["what nobody has heard of", 999],
])("lets nobody research %s", async (_, evolutionId) => {
  const { phone } = town;
  expect(await phone.call("cityHall.evolutionStartVoting", { evolutionId })).toMatchObject({
    error: 1,
  });
  // Besides the error, no vote may have begun.
  expect((await phone.call("cityHall.evolutionVotes", {})).evolutionVoted).toBe(false);
});

it("leaves the choice to the mayor", async () => {
  const { city } = town.irina;
  // Irina stays in the city but loses the office to a deputy, so only that can be the reason for
  // the refusal.
  city.government.mayor = city.government.deputies[0];
  expect(await town.phone.call("cityHall.evolutionStartVoting", cranes)).toMatchObject({
    error: 1,
  });
});
