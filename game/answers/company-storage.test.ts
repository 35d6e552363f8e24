/*
 * Tests a company's storage through the same calls that the client makes, with a player's phone in
 * a test town. openPharmacy prepares the town and gives two short calls, bring and fetch, for
 * moving goods in and out. The tests then compare stocks and purses with what the calls should
 * have changed, and check that refused calls answer with error 1.
 */
import { expect, it } from "vitest";
import { openTown } from "../test-device";
import { itemTypes } from "../world/item-types";

const { energyDrink, vitamins } = itemTypes;

async function openPharmacy() {
  const town = await openTown("Irina");
  const company = town.irina.world.companies.find(({ name }) => name === "Green Cross");
  if (!company) throw new Error("It is closed");
  // Takes the direction first and the goods later, so bring and fetch differ only in the request
  // they send.
  const move =
    (way: "business.moveItemsToCompany" | "business.moveItemsToUser") =>
    (itemTypeId: number, quantity: number | string) =>
      town.phone.call(way, { companyId: company.id, itemTypeId, quantity });
  return {
    ...town,
    company,
    bring: move("business.moveItemsToCompany"),
    fetch: move("business.moveItemsToUser"),
  };
}

it("moves things there and back, and none appears or is lost", async () => {
  const { irina, company, bring, fetch } = await openPharmacy();
  const count = () => [irina.stock.count(energyDrink), company.stock.count(energyDrink)];
  // The 0 is there for the type checker, as count always gives two numbers.
  const [own = 0] = count();
  await bring(energyDrink.id, 5);
  expect(count()).toEqual([own - 5, 5]);
  // Five drinks are stored, so 6 is one too many; the others are no positive whole numbers.
  for (const wrong of [0, "-1", "2.5", 6])
    expect(await fetch(energyDrink.id, wrong)).toMatchObject({ error: 1 });
  await fetch(energyDrink.id, 2);
  // Of the 5 brought, 2 went back, so the player is 3 short. The refused attempts moved nothing,
  // or these numbers would differ.
  expect(count()).toEqual([own - 3, 3]);
});

it("has no room for more than fits in, until it grows", async () => {
  const { irina, phone, company, bring } = await openPharmacy();
  const companyId = company.id;
  irina.stock.add(vitamins, 20_000);
  expect(await bring(vitamins.id, 10_000)).toMatchObject({ error: 1 });
  const { zg } = irina.purse;
  await phone.call("business.upStorageLevel", { companyId });
  expect(irina.purse.zg).toBe(zg - 25);
  expect(await bring(vitamins.id, 10_000)).not.toMatchObject({ error: 1 });
  const { next_storage_level: next } = await phone.call("business.storage", { companyId });
  // One enlargement reaches the largest size here, so no next capacity is told and the second
  // attempt is refused.
  expect(next.max_prod).toBeUndefined();
  expect(await phone.call("business.upStorageLevel", { companyId })).toMatchObject({ error: 1 });
});

it("fills no backpack beyond its places", async () => {
  const { irina, company, fetch } = await openPharmacy();
  // With a single place the piano is refused but the drink goes in, so the limit depends on what
  // is carried.
  irina.belongings.size = 1;
  company.stock.add(itemTypes.piano, 1);
  company.stock.add(energyDrink, 1);
  expect(await fetch(itemTypes.piano.id, 1)).toMatchObject({ error: 1 });
  expect(await fetch(energyDrink.id, 1)).not.toMatchObject({ error: 1 });
});
