/*
 * Plays duels through two test devices against a running town: two players meeting, a search that
 * ends with a townsperson, and a search called off. A search stays unanswered until an opponent
 * turns up or it is cancelled, so the tests keep its promise and act while it is pending.
 */
import { expect, it } from "vitest";
import { openTown, TestDevice } from "../test-device";

/**
 * The phone from openTown is Anna's; the second device logs in as Marek at the same address. Anna
 * is raised to level 3 before any search starts.
 */
async function openRing() {
  const { address, anna, marek, clock, phone } = await openTown();
  anna.level = 3;
  const other = new TestDevice(address);
  await other.call("auth", { login: marek.name, password: marek.password });
  return { anna, marek, clock, phone, other };
}

const search = (phone: TestDevice) => phone.call("military.pvp.fight", {});

it("brings two players together who search at the same time; both see the same fight", async () => {
  const { anna, marek, phone, other } = await openRing();
  // Both searches have to be under way together. Awaiting the first alone would leave it without
  // Marek as an opponent.
  const [first, second] = await Promise.all([search(phone), search(other)]);
  expect([first.enemyId, second.enemyId]).toEqual([marek.id, anna.id]);
  expect(first.userWin).toBe(!second.userWin);
  expect(first.log.map(({ message }) => message)).toEqual(second.log.map(({ message }) => message));
  expect(first.result.enemyClone).toEqual(second.result.clone);
  expect(anna.combatTokens).toBe(first.result.medalsEarned);
});

it("finds one of the townspeople when nobody else comes", async () => {
  const { clock, phone, other } = await openRing();
  const fight = search(phone);
  // Somebody else asks for something meanwhile.
  while ((await other.call("military.info", {})) && (await isPending(fight))) clock.time += 1000;
  const { enemy, result } = await fight;
  expect(["Klara", "Bruno", "Tomas"]).toContain(enemy.name);
  expect(result.medalsEarned).toBeGreaterThan(0);
});

it("calls a search off, which costs nothing", async () => {
  const { anna, phone } = await openRing();
  const fight = search(phone);
  // The cancel is repeated because the first one may be handled before the search itself has
  // begun.
  while (await isPending(fight)) await phone.call("military.pvp.fight.cancel", {});
  expect(await fight).toMatchObject({ error: 1 });
  expect([anna.energy.level, anna.combatTokens]).toEqual([100, 0]);
});

/**
 * Tells whether a promise is still open after 20 ms, without consuming it: the caller can await it
 * again later. A refused search counts as settled, since it resolves with an error reply.
 */
const isPending = (promise: Promise<unknown>) =>
  Promise.race([promise.then(() => false), new Promise<true>((end) => setTimeout(end, 20, true))]);
