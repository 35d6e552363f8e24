/*
 * Taps shortcuts under #js-short-info against scripted replies and compares the stack of open
 * screens after each stage.
 */
import { expect, it } from "vitest";
import { fine } from "../controllers/test-server";
import { everythingOpened, startApp, tap } from "../test-app";

const player = { energy: 50, max_energy: 100, health: 40, max_health: 100 };

it("leads to each place once, however often its shortcuts are tapped", async () => {
  const { app, open } = await startApp({
    "user.info.short": [{ body: { user: { User: player } } }],
    "inventory.getEnergyDrink": [fine],
    "tradeCenter.currencyLotsList": [fine],
    "shop.list": [fine],
  });
  app.shortInfo.init();
  await everythingOpened();
  const shortcut = async (hook: string) => {
    document.querySelector<HTMLElement>(`#js-short-info ${hook}`)?.click();
    await everythingOpened();
  };
  const currencies = "[data-screen-id='trade-center/currencies']";
  // Three of the four taps lead to the currencies and one, as the reply names no drink, to the
  // shop. The last tap moves the currencies back to the top instead of adding them again, so one
  // step back reaches the shop.
  for (const hook of [currencies, currencies, ".js-energy-buy", currencies]) await shortcut(hook);
  expect(open()).toEqual(["login", "shop", "trade-center/currencies"]);
  await tap(".js-back");
  expect(open()).toEqual(["login", "shop"]);
});
