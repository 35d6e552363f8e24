/*
 * Checks what the shop for partisans sells and when it refuses, once through the phone's requests
 * and once on the world's shop itself. Both tests start from `openUprising`, which raises a strong
 * uprising for Anna.
 */
import { expect, it } from "vitest";
import { openTown } from "../test-device";

/**
 * The luck is fixed and the money handed over before the call, since the call depends on both.
 */
async function openUprising() {
  const { phone, anna } = await openTown();
  const { rebelWars, takeovers } = anna.world;
  const district = takeovers.districts.find(
    ({ city, holder }) => city === anna.city && city !== holder,
  );
  if (!district) throw new Error("All districts are free");
  anna.world.luck = () => 0;
  anna.receive({ kind: "zd", amount: 500 });
  const war = rebelWars.call(anna, { district, strength: "strong", currency: "zd" });
  return { phone, anna, war };
}

it("sells for the war that the player stands by, until it is over", async () => {
  const { phone, anna, war } = await openUprising();
  const [shelf] = await phone.call("rebel.items.categories", {});
  const { type, goods } = await phone.call("rebel.lotsList", { categoryId: shelf?.id });
  expect([type, goods.length]).toEqual([shelf?.name, 1]);
  const [{ id = 0, price = 0 } = {}] = goods;
  const buy = (rebelWarId = war.id) => phone.call("rebel.buyLot", { rebelWarId, itemId: id });
  expect(await buy()).toMatchObject({ error: 1 });

  // Twice the price is enough for two, so the second refusal can't come from an empty purse.
  anna.receive({ kind: "zd", amount: 2 * price });
  const { zd } = anna.purse;
  expect(await buy()).toEqual({});
  expect(await buy()).toMatchObject({ error: 1 });
  expect(await buy(war.id + 1)).toMatchObject({ error: 1 });
  war.end();
  expect(await buy()).toMatchObject({ error: 1 });
  // One price is gone after four more attempts: the refused ones cost nothing.
  expect(anna.purse.zd).toBe(zd - price);
  expect(anna.world.rebelShop.suppliesOf(war.id).things.length).toBe(1);
});

it("sells nothing that doesn't help partisans", async () => {
  const { anna, war } = await openUprising();
  const { rebelShop } = anna.world;
  anna.receive({ kind: "zd", amount: 20_000 });
  for (const { type } of rebelShop.shelves.flatMap(({ offers }) => offers)) {
    // The comparison works only as long as buying gives a different `fighter` and doesn't change
    // this one in place.
    const before = war.fighter;
    rebelShop.buy(anna, type.id, war.id);
    expect(war.fighter, type.name).not.toEqual(before);
    expect(() => rebelShop.buy(anna, type.id, war.id), type.name).toThrow("have this already");
  }
});
