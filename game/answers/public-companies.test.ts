/*
 * Checks that a city's companies live on the city's money and stock, and that the requests about
 * them obey whoever is mayor at the time. The requests go out from one phone, signed in as Irina
 * at first, while balances and stocks are read from the world.
 */
import { beforeEach, expect, it } from "vitest";
import { openTown, type Town } from "../test-device";

let town: Town;

/** Irina is the mayor of her city, Anna lives elsewhere. */
beforeEach(async () => {
  town = await openTown("Irina");
});

const list = async () => (await town.phone.call("cityHall.companies", {})).companies;
const tailors = { type: 3, name: "Town Tailors", currency: "dadizuro", itemId: 2 };

it("are founded, paid and supplied by the city, not by its mayor", async () => {
  const { phone, irina } = town;
  const { city } = irina;
  // Both purses are noted before founding, as the test is about which of them pays.
  const [own, treasury] = [irina.purse.zd, city.purse.zd];
  expect(await phone.call("cityHall.createCompany", tailors)).not.toHaveProperty("error");
  const companyId = (await list()).find(({ name }) => name === tailors.name)?.id ?? 0;
  await phone.call("cityHall.addFunds", { companyId, amount: "500" });
  await phone.call("cityHall.takeFunds", { companyId, amount: "100" });
  // 500 put in and 100 taken out leave 400 in the company. The treasury lacks those 400 and the
  // 6,000 for founding.
  const company = irina.world.company(companyId);
  // The tax on what the city takes out is its own.
  expect([company.purse.zd, city.purse.zd]).toEqual([400, treasury - 6_000 - 400]);
  expect(irina.purse.zd).toBe(own);

  const [wool] = company.stock.things;
  if (!wool) throw new Error("A new company has supplies");
  // The city may own some already, so ten there and ten back are measured against this count.
  const before = city.stock.count(wool.type);
  const some = { companyId, itemTypeId: wool.type.id, quantity: 10 };
  await phone.call("business.moveItemsToCity", some);
  expect(city.stock.count(wool.type)).toBe(before + 10);
  await phone.call("business.moveItemsFromCityToCompany", some);
  expect(city.stock.count(wool.type)).toBe(before);
});

it("run in every city, but for one that lacks something", async () => {
  const { cities, companies } = town.irina.world;
  for (const city of Object.values(cities)) {
    const own = companies.filter(({ owner }) => owner === city);
    // Each city must own two companies in this order: one that works, and one with an obstacle
    // whose staff stays away.
    expect(own.map(({ production, staff }) => [!production.obstacle, staff.isAtWork])).toEqual([
      [true, true],
      [false, false],
    ]);
  }
});

it("obey the mayor alone, whoever that is", async () => {
  const { phone, irina, anna } = town;
  const companyId = (await list())[0]?.id ?? 0;
  // A function, so that each round sends the requests again. They run one after the other, since
  // the elements of an array are evaluated in order.
  const attempts = async () => [
    await phone.call("cityHall.companies", {}),
    await phone.call("cityHall.createCompany", tailors),
    await phone.call("cityHall.addFunds", { companyId, amount: "1" }),
    await phone.call("business.companyInfo", { companyId }),
  ];
  const refused = [1, 1, 1, 1];
  const errors = async () => (await attempts()).map(({ error }) => error ?? 0);
  expect(await errors()).toEqual([0, 0, 0, 0]);

  // Irina stays signed in but loses the office, and all four requests must fail at once.
  irina.city.government.mayor = anna;
  anna.city = irina.city;
  expect(await errors()).toEqual(refused);
  // The same phone now speaks for Anna, and the same `companyId` works for her.
  await phone.call("auth", { login: "Anna", password: "sunrise" });
  expect(await errors()).toEqual([0, 0, 0, 0]);
});
