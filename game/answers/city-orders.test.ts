/*
 * Plays through a city's purchases by phone, from a proposal to the goods in the city's storage. A
 * proposal becomes an order once the council's time has passed; players and companies then fill
 * it, and money moves from the city to whoever sells. The tests open a fresh town each and move
 * its clock by hand, since votes and other sellers act as time passes. They compare purses and
 * stocks before and after, so that a refusal is shown to leave both alone.
 */
import { expect, it } from "vitest";
import { openTown, type Town } from "../test-device";
import { itemTypes } from "../world/item-types";
import { materials } from "../world/materials";

/**
 * Finds an order by its goods among those that the city hall lists. It throws when there is none,
 * which the pause test uses as proof that an order is hidden.
 */
async function orderFor(name: string, { phone }: Pick<Town, "phone">) {
  const { exchanges } = await phone.call("tradeCenter.lotsListCityHall", {});
  const order = exchanges.find((one) => one.name === name);
  if (!order) throw new Error(`The city wants no ${name}`);
  return order;
}

it("buys what the player brings, for what the city has promised", async () => {
  const { phone, anna } = await openTown();
  const { purse, stock, city } = anna;
  const before = {
    ...(await orderFor("Country bread", { phone })),
    zd: purse.zd,
    city: city.purse.zd,
  };
  // The town starts Anna off with two loaves, and the sums below build on that.
  expect(before.user_count).toBe(2);
  expect(await phone.call("tradeCenter.sellToCity", { cityLotId: before.id, number: 2 })).toEqual(
    {},
  );
  const after = await orderFor("Country bread", { phone });
  expect([after.quantity, after.user_count]).toEqual([2, 0]);
  // Two loaves at the promised price: what Anna gains is exactly what the city loses, so no money
  // appears or vanishes.
  const earned = 2 * before.price;
  expect([purse.zd, city.purse.zd]).toEqual([before.zd + earned, before.city - earned]);
  expect([stock, city.stock].map((one) => one.count(itemTypes.bread))).toEqual([0, 2]);
});

// Anna has two loaves, so 3 fails for her stock. 61 is more than she has too, but the answer
// speaks of the city's need, so that is checked first. Zero and a fraction are refused with
// messages of their own.
it.each([
  { number: 3, why: "You do not have so many items." },
  { number: 61, why: "The city does not need so many items. Please enter a smaller number." },
  { number: 0, why: "Something went wrong" },
  { number: 0.5, why: "You have entered a wrong number" },
  { number: 1, city: "greystone", why: "Your city doesn't buy this" } as const,
])("takes nothing it refuses: $why ($number)", async ({ number, city, why }) => {
  const { phone, anna } = await openTown();
  const { purse, stock, world } = anna;
  const { id } = await orderFor("Country bread", { phone });
  // Anna moves after the order has been looked up. Moved earlier, she would be shown the orders of
  // the new city, and the test would have no id to sell to.
  if (city) anna.city = world.cities[city];
  const { zd } = purse;
  expect(await phone.call("tradeCenter.sellToCity", { cityLotId: id, number })).toEqual({
    error: 1,
    setFlash: [{ msg: why }],
  });
  expect([purse.zd, stock.count(itemTypes.bread)]).toEqual([zd, 2]);
});

it("buys of a company what its owner offers, and of no stranger's", async () => {
  const { phone, irina } = await openTown("Irina");
  const [own, other] = ["Green Cross", "Golden Crust"].map((name) =>
    irina.world.companies.find((company) => company.name === name),
  );
  if (!own || !other) throw new Error("The companies are closed");
  // Both companies get the same five kits, so the stranger's refusal below can't come from an
  // empty storage.
  for (const { stock } of [own, other]) stock.add(itemTypes.firstAid, 5);

  const companyId = String(own.id);
  const list = () => phone.call("tradeCenter.lotsListCityHallCompany", { companyId });
  const order = (await list()).exchanges.find(({ name }) => name === "First-aid kit");
  // Nothing has been delivered yet, and the five kits count as the company's, not as Irina's.
  expect(order).toMatchObject({ user_count: 5, quantity: 0 });
  const sale = { cityLotId: order?.id ?? 0, number: 5 };
  const { zd } = own.purse;
  expect(await phone.call("tradeCenter.sellToCityCompany", { ...sale, companyId })).toEqual({});
  expect(own.purse.zd).toBe(zd + 5 * (order?.price ?? 0));

  // The later key wins over the spread, so this is the same sale with another company's id.
  const stranger = { ...sale, companyId: other.id };
  expect(await phone.call("tradeCenter.sellToCityCompany", stranger)).toMatchObject({ error: 1 });
  expect(other.stock.count(itemTypes.firstAid)).toBe(5);
});

// Flour goes from a refused wish to an open order. A price of 5 is above the cap, and 9,000,000
// pieces at 0.50 would cost 4,500,000, more than the city has; the wish for 500 passes both
// checks.
it("buys what players have proposed once the council has talked about it", async () => {
  const { phone, clock } = await openTown();
  const { exchanges } = await phone.call("tradeCenter.itemTypesList", { category: "materials" });
  const flour = exchanges.find(({ name }) => name === "Flour");
  const wish = { itemTypeId: flour?.id ?? 0, amount: 500, price: "0.50", currency: "dadizuro" };
  expect(await phone.call("cityHall.buyout", { ...wish, price: "5" })).toMatchObject({
    setFlash: [{ msg: expect.stringContaining("Price per piece: ≤ ") }],
  });
  expect(await phone.call("cityHall.buyout", { ...wish, amount: 9_000_000 })).toMatchObject({
    setFlash: [{ msg: "The city budget does not have enough money." }],
  });
  expect(await phone.call("cityHall.buyout", wish)).toEqual({});
  const orders = async () =>
    (await phone.call("tradeCenter.lotsListCityHall", {})).exchanges.map(({ name }) => name);
  // The accepted proposal is still before the council here, so sellers don't see it.
  expect(await orders()).not.toContain("Flour");
  // Two minutes are enough for the council to settle it; the next request finds the order open.
  clock.time += 2 * 60_000;
  expect(await orderFor("Flour", { phone })).toMatchObject({ need: 500, price: 0.5 });
});

/**
 * The city's own list of purchases, which keeps paused and finished ones, unlike the list that
 * `orderFor` reads.
 */
const purchases = async ({ phone }: Pick<Town, "phone">) =>
  (await phone.call("cityHall.cityItemProposals", {})).cityItemProposals;

it("lets only the mayor stop a purchase, and buys nothing meanwhile", async () => {
  const { phone, irina } = await openTown("Irina");
  const [first] = await purchases({ phone });
  const { id = 0 } = first?.CityItemProposal ?? {};
  const name = first?.ItemType.name ?? "";
  const toggle = () => phone.call("cityHall.pauseCityItemProposal", { cityItemProposalId: id });
  expect(await toggle()).toEqual({});
  expect((await purchases({ phone }))[0]).toMatchObject({ paused: true });
  // The order is filled directly because the sellers' list hides it now. This shows that the pause
  // also holds for a caller who still knows the id.
  expect(() => irina.world.cityOrders.order(id).fill(1, irina)).toThrow("Purchase is paused");
  await expect(orderFor(name, { phone })).rejects.toThrow();

  const { government } = irina.city;
  // With no mayor at all, Irina is refused just as any other player would be, and the purchase
  // stays paused until she has the office back.
  government.mayor = undefined;
  const refused = "Only the mayor can do this.";
  expect(await toggle()).toMatchObject({ setFlash: [{ msg: refused }] });
  government.mayor = irina;
  expect(await toggle()).toEqual({});
  // The second accepted toggle reopens the same order, with the same id.
  expect(await orderFor(name, { phone })).toMatchObject({ id });
  await phone.call("cityHall.deleteCityItemProposal", { cityItemProposalId: id });
  // The purchase is gone after its deletion, so there is nothing left to toggle.
  expect(await toggle()).toMatchObject({ error: 1 });
});

// The same 300 pieces are asked for at two prices: at 0.50 all of them arrive, at 0.30 none does.
it.each([
  ["a fair price", "0.50", 300],
  ["less than elsewhere", "0.30", 0],
])("finds sellers for %s", async (_, price, bought) => {
  const { phone, clock, irina } = await openTown("Irina");
  const flour = materials.find(({ name }) => name === "Flour");
  if (!flour) throw new Error("There is no flour");
  // The city may hold flour already, so the count is compared with this one and not with zero.
  const before = irina.city.stock.count(flour);
  const wish = { itemTypeId: flour.id, amount: 300, price, currency: "dadizuro" };
  await phone.call("cityHall.buyout", wish);
  const [bill] = (await phone.call("cityHall.itemsBills", {})).itemsBills;
  await phone.call("cityHall.voteForItemBill", { billId: bill?.CityItemProposal.id ?? 0 });
  // The ten minutes cover both the vote and the time that sellers need to deliver.
  clock.time += 10 * 60_000;
  // A purchase that is complete can still be read from this list, so both rows of the table can be
  // checked in the same way.
  const order = (await purchases({ phone })).find(({ ItemType }) => ItemType.name === "Flour");
  expect(order?.CityItemProposal).toMatchObject({ need: 300, quantity: bought });
  expect(irina.city.stock.count(flour) - before).toBe(bought);
});
