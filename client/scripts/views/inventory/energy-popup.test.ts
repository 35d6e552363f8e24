/*
 * Opens the popup with a scripted stock and energy, and checks which number of drinks is sent and
 * what the Max button fills in.
 */
import { expect, it, vi } from "vitest";
import { fine } from "../../controllers/test-server";
import { everythingOpened, shown, startApp, tap, texts, type, valueIn } from "../../test-app";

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
  // Neither an empty field nor a fraction is faulted while the player types. The message comes
  // with the tap on the button, and nothing is sent.
  for (const typed of ["", "2.5"]) {
    await type(".js-count", typed);
    expect(texts("[role=alert]")).toEqual([]);
    await tap(".js-use");
    expect([texts("[role=alert]"), ask.mock.calls]).toEqual([["Input int number"], []]);
  }
  // Only 3 are in stock, so the 4 is lowered to 3 before it goes out.
  await type(".js-count", "4");
  await tap(".js-use");
  expect(ask.mock.calls.map(([, options]) => options)).toEqual([
    { itemId: 5, itemTypeId: 2, count: "3" },
  ]);
  expect(open()).toEqual(["login"]);
});

// With 5 of 100 energy, 95 are missing, which takes 2 drinks of 50 each; a stock of 1 lowers that
// to 1. At full energy, or with no gain given, there is no Max at all.
it.each([
  [5, "50", 12, "2"],
  [5, "50", 1, "1"],
  [100, "50", 12, undefined],
  [5, "", 12, undefined],
])(
  "with energy %d and +%j from each of %d drinks, Max is %s",
  async (energy, gain, stock, most) => {
    const itemInfo = { ...drink, ItemType: { name: "Tonic", add_energy: gain } };
    const { app } = await startApp({
      "user.info.short": [{ body: { user: { User: { energy, max_energy: 100 } } } }],
      "inventory.itemTypeInfo": [{ body: { itemInfo } }],
      "inventory.itemInfo": [{ body: { currentItem: { UserItem: { quantity: stock } } } }],
    });
    // The popup reads the player's energy from the short info, so that has to be loaded before the
    // popup opens.
    app.shortInfo.init();
    await everythingOpened();
    app.screens.modal("inventory/energy-popup", { itemId: 5, itemTypeId: 2 });
    await everythingOpened();
    const [max] = shown(".c-amount button").filter(({ textContent }) =>
      textContent?.includes("Max"),
    );
    max?.click();
    // Without a button, `max` is itself the undefined that the table expects.
    expect(max && valueIn(".js-count")).toBe(most);
  },
);
