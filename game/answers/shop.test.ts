/*
 * Drives both shops and the reward codes through a test phone. Each test opens a town of its own,
 * sends calls in the order a client would, and compares the replies with what the player then
 * holds. A purchase takes two calls: a check that allows one exact order, and then the purchase,
 * which uses that permission up.
 */
import { expect, it } from "vitest";
import { openTown } from "../test-device";
import { itemTypes } from "../world/item-types";

const hour = 60 * 60_000;
const { energyDrink } = itemTypes;

it("charges a purchase once, however often it arrives", async () => {
  const { phone, irina } = await openTown("Irina");
  const { goods } = await phone.call("shop.list", {});
  // Picks the pack of five pieces; the defaults only satisfy the type when nothing is found.
  const { id = 0, price = 0 } = goods.find((one) => one.quantity === 5) ?? {};
  const [drinks, { zg }] = [irina.belongings.count(energyDrink), irina.purse];
  const order = { id, quantity: 3, currency: 1 };

  // Nothing has been checked yet, so there is no permission to buy.
  expect(await phone.call("shop.buy", order)).toMatchObject({ error: 1 });
  expect(await phone.call("shop.check_can_buy", order)).toMatchObject({ status: "success" });
  // More than was asked about.
  expect(await phone.call("shop.buy", { ...order, quantity: 4 })).toMatchObject({ error: 1 });
  const bought = { status: "success", id, quantity: 3, price: 3 * price };
  // The refused order for 4 has not used up the permission for 3.
  expect(await phone.call("shop.buy", order)).toMatchObject(bought);
  expect(await phone.call("shop.buy", order)).toMatchObject({ error: 1 });
  expect(irina.purse.zg).toBe(zg - 3 * price);
  // Three packs of five pieces make 15.
  expect(irina.belongings.count(energyDrink)).toBe(drinks + 15);
});

it("sells neither without zGold nor for another currency, and no part of a piece", async () => {
  const { phone, irina } = await openTown("Irina");
  const ask = (wrong: object) =>
    phone.call("shop.check_can_buy", { id: 1, quantity: 1, currency: 1, ...wrong });
  // Each entry spoils one field of an order that is otherwise fine.
  for (const wrong of [{ currency: 2 }, { quantity: 101 }, { quantity: -1 }, { id: 99 }])
    expect(await ask(wrong)).toMatchObject({ error: 1 });
  irina.pay({ currency: "zg", amount: irina.purse.zg });
  expect(await ask({})).toMatchObject({ error: 1 });
});

it("sells a special offer until its end, and again later", async () => {
  const { clock, phone } = await openTown();
  const offer = async () => {
    const { goods } = await phone.call("shop.list", {});
    return goods.find(({ quantity }) => quantity === 20);
  };
  const first = await offer();
  // The clock counts milliseconds and the reply seconds, so one hour is 3600 here.
  expect(first?.published_end).toBe(clock.time / 1000 + 3600);
  // This lands exactly on the end, which no longer belongs to the offer.
  clock.time += hour;
  expect(await offer()).toBeUndefined();
  expect(await phone.call("shop.check_can_buy", { id: first?.id ?? 0 })).toMatchObject({
    error: 1,
  });
  clock.time += 2 * hour;
  expect(await offer()).toMatchObject({ id: first?.id });
});

it("sells what fighters need for the tokens that they have won", async () => {
  const { phone, anna } = await openTown();
  const { goods } = await phone.call("shop.militarylist", {});
  const { id = 0 } = goods.find(({ title }) => title === itemTypes.bullets.name) ?? {};
  const order = { id, quantity: 2, currency: 3 };
  expect(await phone.call("shop.check_can_buy", order)).toMatchObject({ error: 1 });
  anna.combatTokens = 7;
  // The check above was refused and allowed nothing, so it has to be repeated.
  await phone.call("shop.check_can_buy", order);
  expect(await phone.call("shop.buy", order)).toMatchObject({ status: "success", price: 6 });
  // Two packs cost 6 of the 7 tokens, which leaves 1.
  expect([anna.combatTokens, anna.belongings.count(itemTypes.bullets)]).toEqual([1, 100]);
});

it("gives what a code is good for, once", async () => {
  const { phone, anna } = await openTown();
  const redeem = (code: string) => phone.call("user.redeem_code", { code });
  expect(await redeem("nonsense")).toMatchObject({ error: 1 });
  const { rewards } = await redeem("black-cat");
  expect(rewards.map(({ title, quantity }) => [title, quantity])).toEqual([
    ["zGold", 10],
    ["Energy drink", 2],
  ]);
  // Capitals do not make it another code.
  expect(await redeem("BLACK-CAT")).toMatchObject({ error: 1 });
  expect([anna.purse.zg, anna.belongings.count(energyDrink)]).toEqual([10, 2]);
});
