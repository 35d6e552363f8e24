/*
 * Checks what citizens see of their city and give to it: donations, titles and cups for savings,
 * and the list of newcomers. Each test opens its own town and compares replies with the purses, or
 * moves money and time to make a reply change.
 */
import { expect, it } from "vitest";
import { openTown } from "../test-device";

it("takes what players give to their own city, and no more than they have", async () => {
  const { phone, anna } = await openTown();
  const { purse, city } = anna;
  // The amounts are copied as numbers, since the purses themselves change with the donation.
  const before = { own: purse.zd, city: city.purse.zd };
  const give = (cityId: number, amount: string) =>
    phone.call("cityHall.donate", { cityId, amount, currency: "zd" });
  // More than Anna has, nothing at all, and a gift to a city that isn't hers. The sums at the end
  // also show that none of these moved any money.
  for (const refused of [give(city.id, "100000.00"), give(city.id, "0"), give(city.id + 1, "5.00")])
    expect(await refused).toHaveProperty("error", 1);
  await give(city.id, "5.50");
  expect([purse.zd, city.purse.zd]).toEqual([before.own - 5.5, before.city + 5.5]);
});

it("gives the title for savings to the city with the fullest treasury, and cups for each share", async () => {
  const { phone, anna } = await openTown();
  const { bank, cities } = anna.world;
  const title = async () => {
    const { titles } = await phone.call("cityHall.titles", {});
    return titles.find(({ CityTitle }) => CityTitle.name === "City of treasure");
  };
  // Greystone leads with 9,000,000, yet the count is 0, so leading alone earns no share. With
  // 20,000,000 Lindholm takes the title and has one.
  bank.pay(cities.greystone.purse, { currency: "zd", amount: 9_000_000 });
  expect(await title()).toMatchObject({ count: 0, City: { name: "Greystone" } });
  bank.pay(anna.city.purse, { currency: "zd", amount: 20_000_000 });
  expect(await title()).toMatchObject({ count: 1, City: { name: "Lindholm" } });
  // The cup for savings is the last type in the list. Its id is then the key under which the
  // city's cups are found.
  const [cup] = (await phone.call("cityHall.cupsTypes", {})).slice(-1);
  const cups = await phone.call("cityHall.cups", {});
  expect([cup?.name, cups[cup?.id ?? 0]?.amount]).toEqual(["Savers' cup", 40]);
});

it("tells who has signed up since yesterday", async () => {
  const { clock, phone } = await openTown();
  const newcomers = async () => {
    const { last_users: users } = await phone.call("cityHall.last_signups", {});
    return users.map(({ User }) => User.username);
  };
  expect(await newcomers()).toContain("Anna");
  // Goes 25 hours on, just past the day for which somebody counts as new.
  clock.time += 25 * 60 * 60_000;
  expect(await newcomers()).toEqual([]);
});
