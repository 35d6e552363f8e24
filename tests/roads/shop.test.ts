/*
 * Buys energy drinks with too little zGold, with enough, and with an answer that gets lost on the
 * way. A gift code supplies the money, and the balance in the header is read after each step that
 * should change it. At the end the backpack is asked directly, so that the goods are checked as
 * well as the price.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { openHome, screenshot, tap, trouble } from "../browser";

const zGold = (page: Page) => page.locator("#short-info .js-currency").nth(1).innerText();

/** The card of so many energy drinks. */
const drinks = (page: Page, count: number) =>
  page.locator(".c-ware", { hasText: "Energy drink" }).filter({
    has: page.locator(".c-item__count").getByText(String(count), { exact: true }),
  });

/**
 * Expects a dialog with an Ok button whatever the outcome, so it serves refused purchases, too.
 */
async function buyDrinks(page: Page, count: number, said: string | RegExp) {
  await drinks(page, count).getByRole("button", { name: "Buy" }).click();
  await page.getByRole("dialog").getByRole("button", { name: "Acquire" }).click();
  await page.getByText(said).waitFor();
  await tap(page, "Ok");
}

/**
 * Leaves the answer open, as success is closed with another button than a refusal.
 */
async function redeem(page: Page, code: string, said: string) {
  await page.getByPlaceholder("Enter code").fill(code);
  await tap(page, "Get a bonus");
  await page.getByText(said).waitFor();
}

it("buys energy with the zGold of a gift code, and pays for nothing twice", async () => {
  const page = await openHome({ expectedErrors: [/ERR_INCOMPLETE|ERR_CONNECTION_RESET/] });
  await page.locator("#short-info .js-energy-buy").click();
  await page.getByText("Special offer").first().waitFor();
  await screenshot(page, "shop");
  await buyDrinks(page, 5, "You do not have enough zGold");

  await tap(page, "Activate code");
  await redeem(page, "GREY-CAT", "Code does not exist");
  await tap(page, "Ok");
  await redeem(page, "BLACK-CAT", "Code activated");
  await screenshot(page, "gift-code");
  await tap(page, "Well done");
  await redeem(page, "BLACK-CAT", "You have already activated this code");
  await tap(page, "Ok");
  await expect.poll(() => zGold(page)).toBe("10");

  await tap(page, "Goods");
  await buyDrinks(page, 5, "Item purchased");
  // The pack of five costs 8: 10 - 8 = 2.
  await expect.poll(() => zGold(page)).toBe("2");

  // The drink is bought, and nobody says so.
  await trouble(page, { loseActions: true });
  await buyDrinks(page, 1, /this may have worked/);
  // Without options the trouble ends, for the next purchase needs its answer again.
  await trouble(page);
  await expect.poll(() => zGold(page)).toBe("0");
  await buyDrinks(page, 1, "You do not have enough zGold");

  const backpack = await page.request.get("/user_items/storage.json");
  const { itemsArray } = (await backpack.json()).storage;
  const drink = itemsArray.find(
    ({ ItemType }: { ItemType: { name: string } }) => ItemType.name === "Energy drink",
  );
  // The two purchases account for 5 + 1 = 6 of these. Had the one with the lost answer been made
  // twice, there would be 9. The server gives the number as a string.
  expect(drink.UserItem.quantity).toBe("8");
});
