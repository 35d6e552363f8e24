/*
 * Walks through the city's market as a player does: buying bread, selling it on, and buying again
 * while orders or answers get lost or come late. The tests reach the list of bread lots through
 * the menus, then compare what the player has and how many loaves the first lot holds before and
 * after. The faults are set on the page before a purchase and lifted before the stock is counted.
 * Where the screen catches up later than the server, the checks poll instead of reading once.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { letPass, openHome, screenshot, tap, trouble } from "../browser";

/** The city pays and helps its citizens every hour, which is not what is counted here. */
const almostAnHour = 55 * 60_000;

/** What the player has, to the cent: the status header shows no cents. */
async function money(page: Page): Promise<number> {
  // Requests made through the page share its cookies, so the answer is about the player who is
  // signed in there.
  const reply = await page.request.get("/users/short_infos.json");
  return (await reply.json()).user.User.zd_balance;
}

/**
 * The text of the header as it stands, a whole number such as "108", and so it is compared with a
 * rounded string and not with the balance itself.
 */
const inHeader = (page: Page) => page.locator("#short-info .js-currency").first().innerText();

async function openBread(page: Page) {
  await tap(page, "Menu");
  await tap(page, "Economy");
  await tap(page, "Trade center");
  await tap(page, "Food");
  await page.locator(".c-card", { hasText: "Country bread" }).locator(".js-items-lot").click();
  // Without this wait, cheapest could read before the lots of the bread are on the screen.
  await page.getByRole("heading", { name: "Country bread" }).waitFor();
}

/** The cheapest lot of the list. */
async function cheapest(page: Page) {
  // This takes the first lot, so it relies on the order of the list. It reads the screen anew at
  // every call, which lets the polls below see the stock go down.
  const lot = page.locator(".c-offer").first();
  return {
    price: Number(await lot.locator(".js-currency").innerText()),
    left: Number(await lot.locator(".c-item__count").innerText()),
  };
}

it("buys bread, sells it dearer, and tells on another screen that it is sold", async () => {
  const page = await openHome();
  const before = await money(page);
  await openBread(page);
  await screenshot(page, "lots");
  const { price } = await cheapest(page);
  await tap(page, "Acquire");
  // What is typed takes the place of the amount that stands there.
  await page.getByLabel("Number").click();
  await page.keyboard.type("3");
  await screenshot(page, "purchase");
  await page.getByRole("dialog").getByRole("button", { name: "Acquire" }).click();
  await page.getByText("The purchase went well! (3 × Country bread)").waitFor();
  await tap(page, "Ok");
  // Three loaves, rounded to whole cents: at a price of 12.34, 300 × 12.34 is 3702, and 37.02 is
  // paid.
  const paid = Math.round(300 * price) / 100;
  expect(await money(page)).toBeCloseTo(before - paid, 5);

  await tap(page, "Back");
  await tap(page, "Back");
  await tap(page, "Sale");
  await tap(page, "New lot");
  await tap(page, "Food");
  await page.locator(".js-items-lot").first().click();
  await page.getByLabel("The number of items").fill("3");
  await page.getByLabel("Price per piece").fill("16");
  // The form works out the total by itself: 3 × 16 is 48.00.
  await expect.poll(() => page.locator(".js-lot-price").innerText()).toBe("48.00");
  await screenshot(page, "sale");
  await tap(page, "Create a lot");
  await page.getByText("2 pcs").first().waitFor();

  await tap(page, "Back");
  await tap(page, "Back");
  await page.getByText("6 days 23 hours").waitFor();
  await tap(page, "Menu");
  await tap(page, "Quests");
  await page.getByRole("heading", { name: "Quests" }).waitFor();
  await letPass(page, almostAnHour);
  // The sale brings 48, less 2.4. With 100 before and 37.02 paid, 108.58 is left: the header has
  // to show 108, and the server has to tell 108.58.
  const now = before - paid - 2.4 + 48;
  await expect.poll(() => inHeader(page)).toBe(String(Math.floor(now)));
  expect(await money(page)).toBeCloseTo(now, 5);
  await tap(page, "Menu");
  // Some buyers take half of a lot.
  await page.getByRole("button", { name: /^Information \d/ }).click();
  await screenshot(page, "sold");
});

it("pays for nothing twice where the connection fails now and then", async () => {
  const page = await openHome({ expectedErrors: [/ERR_INCOMPLETE|ERR_CONNECTION_RESET/] });
  await openBread(page);
  // Both are read before the first order, for all later checks count from them.
  const [before, { price, left }] = [await money(page), await cheapest(page)];

  // Sends one order and reads its outcome. After an order whose outcome is unknown, the client
  // first asks whether to repeat it, and isRepeated answers that question; otherwise the message
  // in said would not come.
  const buy = async (said: RegExp, { isRepeated = false } = {}) => {
    await tap(page, "Acquire");
    await page.getByRole("dialog").getByRole("button", { name: "Acquire" }).click();
    if (isRepeated) {
      await page.getByText(/Do you want to do it once more/).waitFor();
      await tap(page, "Ok");
    }
    await page.getByText(said).waitFor();
    await tap(page, "Ok");
  };
  const lost = /this may have worked/;

  // The bread is bought, and nobody says so.
  await trouble(page, { loseActions: true });
  await buy(lost);
  await trouble(page);
  await expect.poll(async () => (await cheapest(page)).left).toBe(left - 1);
  // The order never arrives.
  await page.route("**/user_buy.json*", (route) => route.abort("connectionreset"));
  await buy(lost, { isRepeated: true });
  await page.unroute("**/user_buy.json*");
  // With 10 loaves at first, the order whose answer was lost leaves 9, the one that never arrived
  // still 9, and the last one 8.
  await expect.poll(async () => (await cheapest(page)).left).toBe(left - 1);
  await buy(/The purchase went well/, { isRepeated: true });
  await expect.poll(async () => (await cheapest(page)).left).toBe(left - 2);
  // Three orders were given, but only two reached the server, so two loaves are paid for.
  expect(await money(page)).toBeCloseTo(before - 2 * price, 5);
});

it("buys on with another amount while the first purchase is under way", async () => {
  const page = await openHome();
  await openBread(page);
  const { left } = await cheapest(page);
  await trouble(page, { delay: 1500 });
  // The listening starts before the first click, or the request could slip by. The promise is
  // awaited in both rounds, but in the second it is already fulfilled and holds nothing up.
  const isSent = page.waitForRequest("**/user_buy.json*");
  for (const count of ["1", "2"]) {
    await page.getByRole("button", { name: "Acquire" }).first().click();
    await page.getByLabel("Number").fill(count);
    await page.getByRole("dialog").getByRole("button", { name: "Acquire" }).click();
    await isSent;
  }
  // Whoever had to wait for the first answer would read that before they could buy on.
  expect(await page.getByText("The purchase went well").count()).toBe(0);
  await page.getByText("(2 × Country bread)").waitFor();
  await trouble(page);
  // Both purchases count, one loaf and then two: from 10 loaves, 7 are left.
  await expect.poll(async () => (await cheapest(page)).left).toBe(left - 3);
});
