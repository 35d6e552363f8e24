import { expect, it } from "vitest";
import { openTown } from "../test-device";

it("sells for the war that the player stands by", async () => {
  const { phone, anna } = await openTown();
  const [shelf] = await phone.call("rebel.items.categories", {});
  const { type, goods } = await phone.call("rebel.lotsList", { categoryId: shelf?.id });
  expect([type, goods.length]).toEqual([shelf?.name, 1]);
  const [{ id = 0, price = 0 } = {}] = goods;
  const buy = () => phone.call("rebel.buyLot", { rebelWarId: 7, itemId: id });
  expect(await buy()).toMatchObject({ error: 1 });

  anna.receive({ kind: "zd", amount: price });
  const { zd } = anna.purse;
  expect(await buy()).toEqual({});
  expect(anna.purse.zd).toBe(zd - price);
  const { rebelShop } = anna.world;
  expect([7, 8].map((war) => rebelShop.suppliesOf(war).things.length)).toEqual([1, 0]);
});
