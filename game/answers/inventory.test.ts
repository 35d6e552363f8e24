/*
 * Tests the inventory by calling requests on a phone, as a client would, and checking both the
 * replies and Anna's belongings. A new town is opened before each test, so changes to the clock,
 * her health or her language do not carry over. Things are given to her directly, not through a
 * request.
 */
import { beforeEach, expect, it } from "vitest";
import { openTown, type Town } from "../test-device";
import { type ItemType, itemTypes } from "../world/item-types";

const minute = 60_000;

let clock: Town["clock"];
let phone: Town["phone"];
let anna: Town["anna"];

beforeEach(async () => {
  ({ clock, phone, anna } = await openTown());
});

/** Gives Anna a thing, and its id. */
function give(type: ItemType): number {
  anna.belongings.add(type);
  // Takes the last match, because Anna may already own things of this type. The 0 is returned only
  // if none is found.
  return anna.belongings.things.findLast((thing) => thing.type === type)?.id ?? 0;
}

const me = async () => (await phone.call("user.info.short", {})).user.User;

it("makes what is worn count until it comes off", async () => {
  const itemId = give(itemTypes.helmet);
  const slotId = "head_inventory";
  // The right thing with the wrong slot must be refused first; the same helmet then goes on its
  // proper slot.
  const wrong = { itemId, slotId: "boots_inventory" };
  expect(await phone.call("inventory.putOn", wrong)).toMatchObject({ error: 1 });
  await phone.call("inventory.putOn", { itemId, slotId });
  expect(await me()).toMatchObject({ max_health: 110, prestige: 2 });
  const [worn] = anna.belongings.worn;
  await phone.call("inventory.putOff", { itemId: worn?.id ?? 0 });
  expect(await me()).toMatchObject({ max_health: 100, prestige: 0 });
});

it("lets food speed up the recovery of energy until its time is over", async () => {
  // Drains the energy first, so that both the coffee and the recovery have room to show.
  anna.energy.change(-100);
  await phone.call("inventory.eat", { itemId: give(itemTypes.coffee) });
  expect(await me()).toMatchObject({ energy: 10, delta_recovery_energy: 3 });
  clock.time += minute;
  expect((await me()).energy).toBe(30);
  // Together with the minute above this makes ten minutes since the coffee, by when its effect
  // must be gone from the list and from the recovery.
  clock.time += 9 * minute;
  const { eatEffects, user } = await phone.call("user.info.short", {});
  expect([eatEffects, user.User.delta_recovery_energy]).toEqual([[], 0]);
});

it.each([
  [itemTypes.vitamins, {}, undefined],
  [itemTypes.rustyKey, {}, "You cannot use this item."],
  [itemTypes.blueprint, {}, "You cannot use this item."],
  [itemTypes.advertisement, {}, "Select the city"],
  [itemTypes.advertisement, { typeId: 2, cityId: 3 }, undefined],
  [itemTypes.certificate, {}, "Select the city"],
  [itemTypes.certificate, { typeId: 2, cityId: 3 }, undefined],
  [itemTypes.helmet, {}, "You cannot use this item."],
])("uses up $name only where that does something", async (type, choice, refused) => {
  // Gives the vitamins something to heal; at full health they would be refused.
  anna.health.change(-1);
  // The 1 stands for the thing that give adds below. Starting from 0, a refused use must leave 1
  // and a successful one 0.
  const before = anna.belongings.count(type) + 1;
  const reply = await phone.call("inventory.use", {
    itemId: give(type),
    typeId: -1,
    cityId: -1,
    ...choice,
  });
  // A row without a refusal text expects success, shown by exactly one flash message.
  if (refused) expect(reply).toEqual({ error: 1, setFlash: [{ msg: refused }] });
  else expect(reply.setFlash).toHaveLength(1);
  expect(anna.belongings.count(type)).toBe(refused ? before : before - 1);
});

it("keeps vitamins for when the player needs them", async () => {
  // Health is not lowered here, so the vitamins have nothing to do and must stay.
  const itemId = give(itemTypes.vitamins);
  expect(await phone.call("inventory.useSpecial", { itemId })).toMatchObject({ error: 1 });
  expect(anna.belongings.count(itemTypes.vitamins)).toBeGreaterThan(0);
});

it("tells in the player's language what speeds up the recovery", async () => {
  anna.locale = "deu";
  await phone.call("inventory.eat", { itemId: give(itemTypes.bread) });
  expect((await phone.call("user.info.short", {})).eatEffects).toMatchObject([
    { classField: "Essen", item: [{ className: "Backwaren" }] },
  ]);
});
