import { expect, it } from "vitest";
import { openTown } from "../test-device";

it("takes what players give to their own city, and no more than they have", async () => {
  const { phone, anna } = await openTown();
  const { purse, city } = anna;
  const before = { own: purse.zd, city: city.purse.zd };
  const give = (cityId: number, amount: string) =>
    phone.call("cityHall.donate", { cityId, amount, currency: "zd" });
  for (const refused of [give(city.id, "100000.00"), give(city.id, "0"), give(city.id + 1, "5.00")])
    expect(await refused).toHaveProperty("error", 1);
  await give(city.id, "5.50");
  expect([purse.zd, city.purse.zd]).toEqual([before.own - 5.5, before.city + 5.5]);
});
