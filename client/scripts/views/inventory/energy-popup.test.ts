import { expect, it, vi } from "vitest";
import { fine } from "../../controllers/test-server";
import { everythingOpened, startApp, tap, texts, type } from "../../test-app";

const drink = { ItemType: { name: "Tonic" }, ItemTypeCategory: { alias: "Drinks" } };

it("serves whole drinks only, all at once, and no more than there are", async () => {
  const { app, open } = await startApp({
    "inventory.itemTypeInfo": [{ body: { itemInfo: drink } }],
    "inventory.itemInfo": [{ body: { currentItem: { UserItem: { quantity: 3 } } } }],
    "inventory.useEnergyDrink": [fine],
  });
  const ask = vi.spyOn(app.server, "ask");
  app.screens.modal("inventory/energy-popup", { itemId: 5, itemTypeId: 2 });
  await everythingOpened();
  for (const typed of ["", "2.5"]) {
    await type(".js-count", typed);
    expect(texts("[role=alert]")).toEqual([]);
    await tap(".js-use");
    expect([texts("[role=alert]"), ask.mock.calls]).toEqual([["Input int number"], []]);
  }
  await type(".js-count", "4");
  await tap(".js-use");
  expect(ask.mock.calls.map(([, options]) => options)).toEqual([
    { itemId: 5, itemTypeId: 2, count: "3" },
  ]);
  expect(open()).toEqual(["login"]);
});
