/*
 * Plays the two city-wide events from announcement to result through the client's requests. Clock
 * steps move an event through its stages, and the kicks show what is refused, what is charged and
 * what is paid out. Money is compared with amounts noted beforehand.
 */
import { expect, it } from "vitest";
import { openTown } from "../test-device";

const minute = 60_000;

it("lets cities fight: for the own one alone, in time, and ever more dearly", async () => {
  const { phone, clock, irina } = await openTown("Irina");
  // Patients would pay, too.
  irina.licences = {};
  const look = () => phone.call("events.bb", {});
  const { id } = (await look()).bigFight.BigFight;
  const kick = (bbId = id) => phone.call("events.bb.kick", { bbId });
  // The fight is still announced, 60 seconds before its start, so a kick is refused.
  expect(await kick()).toMatchObject({ error: 1 });
  expect(await look()).toMatchObject({ bigFight: { BigFight: { time_to_start: 60 } } });

  clock.time += minute;
  const { zd, zg } = irina.purse;
  // An id other than the current fight's is refused, although the fight itself is open.
  expect(await kick(id + 1)).toMatchObject({ error: 1 });
  const currencies: (string | undefined)[] = [];
  // Each reply names the price of the following kick, so the fourth already announces zg. Paid are
  // 20, 40, 60 and 80 zd for the first four kicks and 1 zg for the fifth.
  for (let kicks = 0; kicks < 5; kicks++) currencies.push((await kick()).next_kick_cost?.currency);
  expect(currencies).toEqual(["zd", "zd", "zd", "zg", "zg"]);
  expect([zd - irina.purse.zd, zg - irina.purse.zg]).toEqual([20 + 40 + 60 + 80, 1]);

  const { top, bigFight, bigFightMember } = await look();
  const { full_damage: done = 0 } =
    top.find((one) => one.BigFightMember.current_user)?.BigFightMember ?? {};
  expect(bigFightMember.BigFightMember.city_id).toBe(irina.city.id);
  expect(bigFight.City2).toMatchObject({ id: irina.city.id });
  // Others may fight for the same city, so its damage can exceed what Irina has done.
  expect(bigFight.City2.damage).toBeGreaterThanOrEqual(done);

  const budget = irina.city.purse.zd;
  // Five minutes in, kicks are refused; the winner is known one minute later.
  clock.time += 5 * minute;
  expect(await kick()).toMatchObject({ error: 1 });
  clock.time += minute;
  expect(await look()).toMatchObject({ ended: true, winner: irina.city.id });
  expect(irina.city.purse.zd - budget).toBe(5000);
  // One zg went on the fifth kick, and 5 came back as a prize.
  expect(irina.purse.zg).toBe(zg - 1 + 5);
});

it("asks what the city prefers, and keeps everybody to their first answer", async () => {
  const { phone, clock, irina } = await openTown("Irina");
  for (const pause of [2, 1]) {
    clock.time += pause * minute;
    await phone.call("events.ot.silent", {});
  }
  const { PrestigeWar: war, User } = await phone.call("events.ot", {});
  expect([war.time_to_end, User.team_id]).toEqual([300, 0]);
  // Adds up the strength of what is worn. A kick wears it down, and the loss must match the
  // reported points.
  const worn = () => irina.belongings.worn.reduce((sum, { strength = 0 }) => sum + strength, 0);
  const before = worn();
  const { kick_report: report } = await phone.call("events.ot.kick", { teamId: war.right_team.id });
  expect(before - worn()).toBe(report.prestige_equipment_lost_points);
  expect(report.prestige_equipment_lost_points).toBeGreaterThan(0);
  // The first kick binds the player to a team, so one for the other team is refused.
  expect(await phone.call("events.ot.kick", { teamId: war.left_team.id })).toMatchObject({
    error: 1,
  });
  expect((await phone.call("events.ot", {})).User.team_id).toBe(war.right_team.id);
  clock.time += 5 * minute;
  expect((await phone.call("events.ot", {})).PrestigeWar.is_result).toBe(true);
});
