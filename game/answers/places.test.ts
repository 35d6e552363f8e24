/*
 * Checks the port, homes and the airport by calling them as a phone would and then looking at
 * Irina's own state in the world. Every test gets a freshly opened town, so money, energy and
 * belongings changed in one don't reach the next.
 */
import { beforeEach, expect, it } from "vitest";
import { openTown, type Town } from "../test-device";
import { itemTypes } from "../world/item-types";

let phone: Town["phone"];
let irina: Town["irina"];

beforeEach(async () => {
  ({ phone, irina } = await openTown("Irina"));
});

it("takes fish for energy, and more of them from a yacht", async () => {
  // With luck held at one value, the two catches can differ only through the yacht bought between
  // them.
  irina.world.luck = () => 0.99;
  const fish = async () => (await phone.call("port.fish", {})).fishing_report.fish_count;
  const shore = await fish();
  await phone.call("port.ship.buy", {});
  expect(await phone.call("port.ship.buy", {})).toMatchObject({ error: 1 });
  expect(await fish()).toBeGreaterThan(Number(shore));
  expect(irina.belongings.count(itemTypes.fish)).toBeGreaterThan(Number(shore));
  // Takes away so much energy that the next fishing must be refused.
  irina.energy.change(-200);
  expect(await phone.call("port.fish", {})).toMatchObject({ error: 1 });
});

it("furnishes a home, whose prestige is the player's", async () => {
  const { zg } = irina.purse;
  const { prestige } = irina;
  await phone.call("house.buy", { homeTypeId: 1, currency: "zg", exchangeId: "" });
  expect(await phone.call("house.buy", { homeTypeId: 1, currency: "zg" })).toMatchObject({
    error: 1,
  });
  const chair = irina.belongings.things.find(({ type }) => type === itemTypes.armchair);
  const place = { homeId: 1, placeSlot: "furniture_slot2" };
  await phone.call("house.putFurniture", { ...place, itemId: chair?.id });
  const { userHomes } = await phone.call("house.info", {});
  expect(userHomes[0]?.HomeItem[0]?.equipped_slot).toBe("furniture_slot2");
  // Both starting values were read before the purchase, so the 4 zg and the 7 prestige are the sum
  // of buying the home and putting the armchair in.
  expect([zg - irina.purse.zg, irina.prestige - prestige]).toEqual([4, 7]);
  await phone.call("house.removeFurniture", place);
  expect(irina.belongings.count(itemTypes.armchair)).toBe(1);
});

it("flies for money and energy, and leaves the job behind", async () => {
  const { zd } = irina.purse;
  const { toCity } = await phone.call("airport.price", { cityId: 1 });
  expect(await phone.call("airport.flyToCity", { cityId: 2 })).toMatchObject({ locale: "fr" });
  // The 60 is what flying to city 2 cost. The 120 below was quoted for city 1, so the two needn't
  // agree.
  expect([zd - irina.purse.zd, irina.career.job]).toEqual([60, undefined]);
  expect(Number(toCity.price)).toBe(120);
  irina.energy.change(-200);
  expect(await phone.call("airport.flyToCity", { cityId: 1 })).toMatchObject({ error: 1 });
  // A refused flight leaves the player where the earlier one took them.
  expect(irina.city.name).toBe("Port Avera");
});
