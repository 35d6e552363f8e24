/*
 * Tests the dealings between a corporation and a company it owns, through the client's calls.
 * openCompany finds such a company in the test town and makes the player the corporation's
 * manager. The tests follow money and goods through both sides and check who is offered as a
 * manager.
 */
import { expect, it } from "vitest";
import { openTown } from "../test-device";
import { Corporation } from "../world/corporation";
import { itemTypes } from "../world/item-types";

async function openCompany() {
  const { phone, irina } = await openTown("Irina");
  const company = irina.world.companies.find(({ owner }) => owner instanceof Corporation);
  const corporation = company?.owner;
  if (!company || !(corporation instanceof Corporation)) throw new Error("No such company");
  // Replaces all the managers, so that the player's right to act doesn't depend on how the town
  // was set up.
  corporation.managers = [irina];
  return { phone, irina, company, corporation, companyId: company.id };
}

it("moves money and goods between a company and the corporation that owns it", async () => {
  const { phone, irina, company, corporation, companyId } = await openCompany();
  const before = { own: irina.purse.zd, has: company.purse.zd, corporation: corporation.purse.zd };
  await phone.call("business.corporative_company.addFundsZd", { companyId, amount: 500 });
  await phone.call("business.corporative_company.takeFundsZd", { companyId, amount: 100 });
  // The company keeps 500 - 100 = 400. The player is 500 short, because the 100 taken out goes to
  // the corporation and not back to her.
  expect([company.purse.zd - before.has, irina.purse.zd - before.own]).toEqual([400, -500]);
  const tax = company.withdrawalTax;
  // The corporation receives the 100 less the withdrawal tax.
  expect(corporation.purse.zd - before.corporation).toBe(100 - tax);

  corporation.stock.add(itemTypes.ring, 5);
  const ring = { companyId, itemTypeId: itemTypes.ring.id };
  await phone.call("business.moveItemsFromCorporation", { ...ring, quantity: 4 });
  await phone.call("business.moveItemsToCorporation", { ...ring, quantity: 1 });
  const { storage } = await phone.call("business.corporationStorage.byCompany", { companyId });
  expect(company.stock.count(itemTypes.ring)).toBe(3);
  // Of 5 rings 4 left and 1 came back, so the corporation has 2 and the company 3. The list holds
  // rings alone, so the corporation must have had no other goods.
  expect(storage.map(({ CorporationItem }) => CorporationItem)).toEqual([
    { item_type_id: itemTypes.ring.id, quantity: 2 },
  ]);
});

it("finds only shareholders to run a corporation's company", async () => {
  const { phone, companyId, corporation } = await openCompany();
  const search = { companyId, page: 1, name: "-" };
  const { users } = await phone.call("business.corporative_company.searchManager", search);
  // Every shareholder is expected, in the corporation's own order, although the search text is
  // only "-".
  expect(users.map(({ User }) => User.username)).toEqual(
    corporation.shareholders.map(([{ name }]) => name),
  );
});
