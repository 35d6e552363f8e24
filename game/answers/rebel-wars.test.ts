/*
 * Plays uprisings and takeovers from the first call to the change of holder, partly through the
 * phone's requests and partly on the world's own objects. The tests share a town opened anew for
 * each, with Irina at the phone, and a district that her city has lost. Time moves only when a
 * test moves `clock.time`, and what is due then happens at the next `catchUp` or request. Most
 * tests also fix the luck, so that an uprising succeeds or fails predictably.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { openTown, type Town } from "../test-device";
import type { District } from "../world/war/district";

let town: Town;
let lost: District;
beforeEach(async () => {
  town = await openTown("Irina");
  const { takeovers } = town.irina.world;
  const { city } = town.irina;
  const found = takeovers.districts.find((one) => one.city === city && one.holder !== city);
  if (!found) throw new Error("Greystone has lost nothing");
  lost = found;
});

/**
 * Without an argument it asks for a strong uprising, which succeeds at a luck of 0.5. An average
 * one fails at the same luck, as a test below shows.
 */
const call = (financialStrength = "strong") =>
  town.phone.call("military.rebelWars.raise_uprising", {
    areaId: lost.id,
    financialStrength,
    currency: "zd",
  });

it("leads from an uprising to a war for the district", async () => {
  const { phone, irina } = town;
  irina.world.luck = () => 0.5;
  const { rebelWarId } = await call();
  // A district can't have a second uprising while the first goes on.
  expect(await call()).toMatchObject({ error: 1 });
  const about = async () => (await phone.call("military.rebelWar.getInfo", { rebelWarId })).info;

  // The mayor gives the city's money.
  const [own, treasury] = [irina.purse.zd, irina.city.purse.zd];
  // Arming is refused before any gift; the same request goes through after it.
  expect(await phone.call("military.rebelWar.beginArming", { rebelWarId })).toMatchObject({
    error: 1,
  });
  const gift = { rebelWarId, zdAmount: 250, zgAmount: 0.5 };
  expect(await phone.call("military.rebelWar.agitation_donate", gift)).toMatchObject({
    count: 12,
    zdBalance: 250,
  });
  // Irina is the mayor, so her own purse stays as it was and the treasury pays the 250.
  expect([irina.purse.zd, irina.city.purse.zd]).toEqual([own, treasury - 250]);

  await phone.call("military.rebelWar.beginArming", { rebelWarId });
  const train = (rush: number) =>
    phone.call("military.rebelWar.trainRebels", { rebelWarId, stats: { rush }, currency: "zd" });
  // Nine raises are more than the chest can pay. Two cost 150, which leaves 100 of the 250 and
  // brings the level from 1 to 3.
  expect(await train(9)).toMatchObject({ error: 1 });
  expect(await train(2)).toEqual({});
  expect(await about()).toMatchObject({ status: 2, zd_balance: 100 });
  expect((await about()).data.clones_stats[0]).toEqual({ rush: 3 });

  await phone.call("military.rebelWar.beginCombat", { rebelWarId });
  expect(await about()).toMatchObject({ status: 3 });
  const { combats } = await phone.call("military.districts.get", {});
  // Once the fight has begun, the uprising is also found among the combats of the districts.
  expect(combats.map(({ RebelWar }) => RebelWar?.id)).toContain(rebelWarId);
});

it("goes by itself where nobody plays the mayor", async () => {
  const { clock, anna } = town;
  const { rebelWars, takeovers, bank } = anna.world;
  const district = takeovers.districts.find(
    (one) => one.city === anna.city && one.holder !== one.city,
  );
  if (!district) throw new Error("Lindholm has lost nothing");
  bank.pay(anna.purse, { currency: "zd", amount: 2_000 });
  anna.world.luck = () => 0.5;
  const war = rebelWars.call(anna, { district, strength: "strong", currency: "zd" });
  war.give(anna, { zd: 1_000, zg: 0 });
  // No request for arming, training or combat is made here. The calendar alone has to bring the
  // war to its last stage within 25 minutes, one minute at a time.
  for (let minutes = 0; minutes < 25; minutes += 1) {
    clock.time += 60_000;
    anna.world.calendar.catchUp();
  }
  expect(war.stage).toBe(4);
  expect(district.holder).toBe(anna.city);
  // A level above 1 shows that the money given was also spent on training.
  expect(war.levels.rush).toBeGreaterThan(1);
});

it("goes on without a mayor who has been away for an hour, and leaves the city what is left", async () => {
  const { clock, irina } = town;
  const { calendar, rebelWars } = irina.world;
  irina.world.luck = () => 0.5;
  const war = rebelWars.war((await call()).rebelWarId);
  war.give(irina, { zd: 1_000, zg: 0.3 });
  const stages: number[] = [];
  // Stops twice to note the stage: after 58 minutes the war still waits in stage 1 for its mayor,
  // and after 98 it has ended in stage 4.
  for (const minutes of [58, 40]) {
    for (let minute = 0; minute < minutes; minute += 1) {
      clock.time += 60_000;
      calendar.catchUp();
    }
    stages.push(war.stage);
  }
  // The chest is empty in both currencies at the end, whatever the training has cost.
  expect([stages, war.chest.zd, war.chest.zg]).toEqual([[1, 4], 0, 0]);
});

it("ends an uprising in a district that its city has won back without it", async () => {
  const { clock, irina } = town;
  const { calendar, takeovers } = irina.world;
  irina.world.luck = () => 0.5;
  await call();
  const { posts } = takeovers.declare({ district: lost, assailant: irina.city });
  // With all posts in the hands of the assailants, the ordinary takeover wins the district within
  // the four minutes that follow, and the uprising there has to disappear with it.
  for (const post of posts) post.holder = "assailants";
  for (let minutes = 0; minutes < 4; minutes += 1) {
    clock.time += 60_000;
    calendar.catchUp();
  }
  expect(lost.holder).toBe(irina.city);
  const { areas } = await town.phone.call("military.districts.get", {});
  expect(areas.some(({ RebelWar }) => RebelWar)).toBe(false);
});

it("takes the money also where nobody rises", async () => {
  const { irina } = town;
  irina.world.luck = () => 0.5;
  const { zd } = irina.purse;
  expect(await call("average")).toMatchObject({ error: 1 });
  // The 250 are gone although the answer was an error: the price is for the attempt.
  expect(irina.purse.zd).toBe(zd - 250);
});

it("goes to war once parliament is for it", async () => {
  const { phone, clock, irina } = town;
  const { available_areas: goals } = await phone.call(
    "military.districts.available_for_takeover",
    {},
  );
  const areaId = goals[0]?.CitiesArea.id ?? 0;
  expect(await phone.call("military.at.register", { areaId })).not.toHaveProperty("error");
  // The same district can't be put forward twice.
  expect(await phone.call("military.at.register", { areaId })).toHaveProperty("error");
  const { areasTakeoverBills } = await phone.call("cityHall.areasTakeover.bills", {});
  const billId = areasTakeoverBills.active[0]?.id ?? 0;
  await phone.call("cityHall.areasTakeover.vote", { billId, vote: "positive" });
  clock.time += 60_000;
  // The reply isn't needed. The request comes after the clock has moved, so that the vote can be
  // counted and the takeover declared.
  await phone.call("military.at.areas", {});
  const { takeovers } = irina.world;
  expect(takeovers.at(takeovers.district(areaId))?.assailant).toBe(irina.city);
});

it("goes on between the cities while no mayor is there", () => {
  const { clock, irina } = town;
  const { calendar, cities, takeovers } = irina.world;
  // A whole day in steps of five minutes, 288 in all, with no request from a player.
  for (let minutes = 0; minutes < 24 * 60; minutes += 5) {
    clock.time += 5 * 60_000;
    calendar.catchUp();
  }
  // Leaves out the takeover with the id 1 and those that Lindholm leads, so that a match must have
  // come from another city.
  const isOfPlayers = ({ id, assailant }: (typeof takeovers.all)[number]) =>
    id > 1 && assailant !== cities.lindholm;
  expect(takeovers.all.some(isOfPlayers)).toBe(true);
});

it("lets only those hear of a fight who have opened its map", async () => {
  const { phone, clock, irina, marek } = town;
  // Both players are watched, but only Irina's phone opens the map below.
  const told = [irina, marek].map((player) => vi.spyOn(player, "notify"));
  const [war] = await phone.call("military.at.areas", {});
  for (const seconds of [60, 75, 60]) {
    clock.time += seconds * 1000;
    await phone.call("military.at.areas.map", { areaId: war?.areaId ?? 0 });
  }
  // A spy keeps the arguments of each call as an array, hence the array around the single message.
  const end = [{ type: "areas_takeovers_round_fight_end" }];
  expect(told[0]?.mock.calls).toContainEqual(end);
  expect(told[1]?.mock.calls).not.toContainEqual(end);
});
