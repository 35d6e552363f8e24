import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { letPass, newPage, screenshot, signIn, startGame, tap } from "../browser";

/** To the cent, which the header has no room for. */
async function balance(page: Page) {
  const reply = await page.request.get("/currency/available.json");
  const { items }: { items: { type: string; count: number }[] } = await reply.json();
  const of = (currency: string) => Number(items.find(({ type }) => type === currency)?.count);
  return { zd: of("zd"), zg: of("zg") };
}

/** What the header shows of zGold. */
const goldInHeader = async (page: Page) =>
  Number(await page.locator("#short-info .js-currency").nth(1).innerText());

const popup = (page: Page) => page.getByRole("dialog").last();

/** Buys so much of the best lot, and gives what the popup has said of the price. */
async function buy(page: Page, number: string): Promise<number> {
  await page.locator(".js-buy-lot").first().click();
  await popup(page).locator(".js-items-number").fill(number);
  const price = Number(await page.locator(".js-payment-amount").innerText());
  await popup(page).getByRole("button", { name: "Acquire" }).click();
  await popup(page).locator(".js-msg").waitFor();
  await tap(page, "Ok");
  return price;
}

async function openMarket(): Promise<Page> {
  const page = await newPage(await startGame());
  await page.goto("/");
  await signIn(page, { name: "Marek", password: "harbour" });
  await tap(page, "Menu");
  await tap(page, "Economy");
  await tap(page, "Trade center");
  return page;
}

it("exchanges money there and back, and explains every cent", async () => {
  const page = await openMarket();
  const start = await balance(page);
  await tap(page, "Currency");
  await page.getByText("zGold for dAdizuro").click();
  const dollars = await buy(page, "5");
  expect(await balance(page)).toEqual({ zd: cents(start.zd - dollars), zg: start.zg + 5 });
  await expect.poll(() => goldInHeader(page)).toBe(start.zg + 5);
  await screenshot(page, "money-lots");

  await tap(page, "Back");
  await page.getByText("dAdizuro for zGold").click();
  const before = await balance(page);
  const gold = await buy(page, "600");
  const after = await balance(page);
  expect(after.zg).toBe(cents(before.zg - gold));
  // A payment in whole cents of zGold may buy a little more or less than was asked for.
  expect(Math.abs(after.zd - before.zd - 600)).toBeLessThan(1);
  // Whoever changes money lives on it.
  expect((600 / gold) * 5).toBeLessThan(dollars);
  await expect.poll(() => goldInHeader(page)).toBe(Math.floor(after.zg));
});

it("buys shares, puts them up again and sells them once their price is fair", async () => {
  const page = await openMarket();
  await tap(page, "Shares");
  await page.getByLabel("Enter the name of the corporation").fill("hearth");
  await page.getByLabel("Enter the name of the corporation").press("Enter");
  await page.getByText("(1)").waitFor();
  await page.locator(".js-shares-lot[data-currency=zgold]").click();
  const { zg } = await balance(page);
  const price = await buy(page, "5");
  await expect.poll(() => goldInHeader(page)).toBe(Math.floor(zg - price));
  await tap(page, "Back");
  await screenshot(page, "shares");
  await tap(page, "Back");

  await tap(page, "Sale");
  await tap(page, "New lot");
  await tap(page, "Shares");
  await page.getByText("Hearth & Home").click();
  await tap(page, "Max");
  await page.getByLabel("Price per piece").fill("900");
  await tap(page, "Create a lot");
  await expect.poll(() => page.getByText("Hearth & Home").count()).toBe(0);
  await tap(page, "Back");
  await tap(page, "Back");

  await letPass(page, halfAnHour);
  await tap(page, "Edit the lot");
  await page.getByLabel("Price per piece").fill("50.5");
  await tap(page, "Edit the lot");
  await popup(page).getByText("Lot edited").waitFor();
  await tap(page, "Ok");
  const { zd } = await balance(page);
  await letPass(page, halfAnHour);
  const earned = (await balance(page)).zd - zd;
  // The corporation may have paid a small dividend meanwhile.
  expect(earned).toBeGreaterThanOrEqual(5 * 50.5 - 0.001);
  expect(earned).toBeLessThan(5 * 50.5 + 5);
  await tap(page, "Buy");
  await tap(page, "Sale");
  await page.getByText("You have nothing on sale").waitFor();
});

/** Marek governs his city, which pays for it every hour: that is not what is counted here. */
const halfAnHour = 28 * 60_000;
const cents = (amount: number) => Math.round(amount * 100) / 100;
