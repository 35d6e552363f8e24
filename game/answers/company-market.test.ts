/*
 * Trades on the item market for a company instead of a player, buying materials and selling
 * products. The company's purse and storage must take part in each deal while Irina's own stay out
 * of it. Sales and expired lots are settled as time passes, so the tests move the clock and then
 * make a request before they look. The last two tests add a corporation and a city's company, for
 * which other rules hold.
 */
import { beforeEach, expect, it } from "vitest";
import { openTown, type Town } from "../test-device";
import type { Company } from "../world/company";
import { Report } from "../world/company/report";
import { itemTypes } from "../world/item-types";

const { bread } = itemTypes;
const minute = 60_000;

let town: Town;
let company: Company;
let companyId: string;

beforeEach(async () => {
  town = await openTown("Irina");
  const { irina } = town;
  // Owned by Irina herself, not by her city or a corporation; the tests on money and on lots
  // handed back depend on that.
  const own = irina.world.companies.find(({ owner }) => owner === irina);
  if (!own) throw new Error("Irina has no company");
  company = own;
  companyId = String(own.id);
});

it("buys materials into the company's storage, with the company's money", async () => {
  const { phone, irina } = town;
  const { exchanges } = await phone.call("tradeCenter.lotsListCompany", {
    companyId,
    category: "materials",
  });
  const flour = exchanges.find(({ name }) => name === "Flour");
  const choice = { companyId, itemTypeId: flour?.id, currency: "dadizuro" };
  const { offers, buyer } = await phone.call("tradeCenter.lotsOfferCompany", choice);
  const [lot] = offers;
  if (!lot) throw new Error("Nobody sells flour");
  // The buyer is named as the company, and the first offer is the cheapest one, as its price
  // equals the lowest in the list.
  expect([buyer, lot.price]).toEqual([company.name, flour?.lots.dadizuro?.min_price]);

  // Both purses are read before the purchase, so that the test can tell who has paid.
  const [{ zd }, own] = [company.purse, irina.purse.zd];
  const purchase = { companyId, exchangeId: lot.id, number: 10 };
  expect(await phone.call("tradeCenter.buyLotCompany", purchase)).not.toHaveProperty("error");
  const bought = company.stock.things.find(({ type }) => type.id === flour?.id);
  // Ten pieces at the lot's price. The price comes as text and has to be made a number for the
  // sum.
  expect([bought?.quantity, company.purse.zd]).toEqual([10, zd - 10 * Number(lot.price)]);
  expect(irina.purse.zd).toBe(own);
  // Takes up all the room there is, so the same purchase now fails for space. That is the message
  // checked, not one about money.
  company.stock.add(bread, company.stock.capacity);
  expect(await phone.call("tradeCenter.buyLotCompany", purchase)).toMatchObject({
    setFlash: [{ msg: "Not enough space in the storage" }],
  });
});

it("sells what the company has made, and keeps its books", async () => {
  const { phone, irina, clock } = town;
  // A fixed luck gives the same outcome on every run, so the sale can be checked after a single
  // minute.
  irina.world.luck = () => 0.39;
  company.stock.add(bread, 10);
  const list = await phone.call("tradeCenter.companyItemsToSell", { companyId });
  const held = list.companyItemsArray.find(({ ItemType }) => ItemType.id === bread.id);
  expect(held?.CompanyItem).toEqual({ quantity: 10 });

  const lot = { companyId, itemTypeId: bread.id, amount: 10, price: "15", currency: "dadizuro" };
  expect(await phone.call("tradeCenter.createLotCompany", lot)).toEqual({});
  const { exchanges, city } = await phone.call("tradeCenter.lotsCompany", { companyId });
  // A price sent as "15" comes back as "15.00", and the lot stands in the city of the company.
  expect([city, exchanges]).toMatchObject([company.city.name, [{ number: 10, price: "15.00" }]]);
  // Within this minute all ten loaves are bought, and the lot disappears from the list.
  clock.time += minute;
  expect((await phone.call("tradeCenter.lotsCompany", { companyId })).exchanges).toEqual([]);

  const report = new Report(company.ledger, 1, clock.time);
  const sold = report.products.find(({ product }) => product === bread)?.sold;
  // Ten loaves at 15 are booked at the full 150; the commission isn't taken off here but stands on
  // its own below.
  expect(sold).toEqual({ count: 10, price: { currency: "zd", amount: 150 } });
  // The commission is 5 percent of the sale: 7.5 of 150.
  expect(report.taxes("commission")).toEqual([{ currency: "zd", amount: 7.5 }]);
});

it("gives back what nobody has bought where the seller would never see it again", async () => {
  const { irina, clock, phone } = town;
  const { companies, corporations, itemMarket } = irina.world;
  const [corporation] = corporations;
  const ofCity = companies.find(({ owner }) => owner === irina.city);
  if (!corporation || !ofCity) throw new Error("There is nobody else");
  // This order fits the numbers checked at the end: corporation, city's company, Irina's own
  // company.
  const sellers = [corporation, ofCity, company];
  for (const seller of sellers) {
    seller.stock.add(bread, 5);
    itemMarket.offer(seller, bread, 5, { currency: "zd", amount: 99 });
    // The lots end at the present moment, so that a minute later their time is over.
    for (const lot of itemMarket.lots.of(seller)) lot.end = clock.time;
  }
  clock.time += minute;
  // The reply isn't used. The request is there so that the game catches up with the clock before
  // the stocks are counted.
  await phone.call("tradeCenter.userLots", {});
  // Corporation and city's company have their five loaves back. Irina's company has none, as its
  // goods aren't put back into the storage by themselves.
  expect(sellers.map(({ stock }) => stock.count(bread))).toEqual([5, 5, 0]);
});

it("trades for nobody who doesn't run the company or the corporation", async () => {
  const { phone, irina } = town;
  const [corporation] = irina.world.corporations;
  const strangers = irina.world.companies.find(({ owner }) => owner !== irina);
  if (!corporation || !strangers) throw new Error("There is nobody else");
  // Both have bread to sell, so the refusals below are about rights and not about stock.
  for (const { stock } of [corporation, strangers]) stock.add(bread, 5);
  const lot = { itemTypeId: bread.id, amount: 5, price: "15", currency: "dadizuro" };
  const refused = [
    await phone.call("tradeCenter.createLotCompany", { ...lot, companyId: strangers.id }),
    await phone.call("tradeCenter.createLotCorporation", { ...lot, corporationId: corporation.id }),
  ];
  expect(refused).toMatchObject([{ error: 1 }, { error: 1 }]);

  // As a manager Irina may now sell for the corporation, with the same lot that was refused
  // before.
  corporation.managers = [irina];
  const sale = { ...lot, corporationId: corporation.id };
  expect(await phone.call("tradeCenter.createLotCorporation", sale)).toEqual({});
  // Offering takes the goods out of the storage at once, hence 0 for the corporation, while the
  // refused company keeps its five.
  expect([corporation, strangers].map(({ stock }) => stock.count(bread))).toEqual([0, 5]);
});
