/*
 * Trades in three ways: a bakery buys flour and sells bread on the market, a player sells bread to
 * the city, and a search for shares is broken off with the back button. openMenu brings each test
 * to its place in a new game, so none depends on another's goods. Stocks are read before a trade
 * and compared after it, instead of being written down as fixed numbers.
 */
import type { Locator, Page } from "playwright-core";
import { expect, it } from "vitest";
import { letPass, newPage, screenshot, signIn, startGame, tap, trouble } from "../browser";

const minute = 60_000;

/** Marek, who owns a bakery. */
async function openMenu(...entries: readonly string[]): Promise<Page> {
  const page = await newPage(await startGame());
  await page.goto("/");
  await signIn(page, { name: "Marek", password: "harbour" });
  // One after the other, since each entry appears only when the one before has been tapped.
  for (const entry of ["Menu", "Economy", ...entries]) await tap(page, entry);
  return page;
}

/** How many of a thing lie in the storage, above the backpack. */
const count = (page: Page, thing: string) =>
  page.getByRole("button", { name: thing }).locator(".c-item__count").first().innerText();

it("buys flour for a bakery on the market, and sells its bread there", async () => {
  const page = await openMenu("Business");
  await page.getByText("Harbor Bakery").click();
  await tap(page, "Storage");
  // The flour is the base for the sum after the purchase, and the bread is the size of the whole
  // lot.
  const [flour, bread] = [await count(page, "Flour"), await count(page, "Country bread")];

  await tap(page, "Purchase");
  await tap(page, "Materials");
  await page.getByLabel("Enter the name of the item").fill("Flour");
  await page.getByLabel("Enter the name of the item").blur();
  await page.locator(".js-items-lot").first().click();
  await tap(page, "Acquire");
  await page.getByLabel("Number").fill("60");
  // The dialog must name the bakery as the buyer, or the flour could go to Marek himself.
  await page.getByRole("dialog").getByText("Harbor Bakery").waitFor();
  await screenshot(page, "company-purchase");
  await page.getByRole("dialog").getByRole("button", { name: "Acquire" }).click();
  await page.getByText("Harbor Bakery: The purchase went well! (60 × Flour)").waitFor();
  await tap(page, "Ok");
  // Three pages lie between the purchase and the storage. The words just name them, and nothing
  // reads them.
  for (const _ of ["lots", "things", "categories"]) await tap(page, "Back");
  await expect.poll(() => count(page, "Flour")).toBe(String(Number(flour) + 60));

  await tap(page, "Sale");
  await tap(page, "New lot");
  await tap(page, "Choose");
  // The number in brackets must be the one read in the storage, or this text is not found.
  await page.getByText(`Country bread (${bread})`).click();
  await tap(page, "Max");
  await page.getByLabel("Price per piece").fill("11");
  await screenshot(page, "company-new-lot");
  await tap(page, "Create a lot");
  const lot = page.locator(".c-offer").filter({ hasText: "Time left" });
  // Max has to put up the whole stock, so the lot holds as many as the storage did.
  await expect.poll(() => lot.locator(".c-item__count").innerText()).toBe(bread);
  await screenshot(page, "company-sales");
  // Somebody takes bread at this price sooner or later.
  await letPass(page, 60 * minute);
  // Leaves the sales and enters them again, so that the list is asked for anew after the hour.
  await tap(page, "Back");
  await tap(page, "Sale");
  await page.getByText("You have nothing on sale").waitFor();
});

it("sells bread to the city, as much as there is", async () => {
  const page = await openMenu("Trade center", "Sale", "List of the city's purchases");
  await page.getByText("City purchases: Port Avera").waitFor();
  const order = page.locator(".c-offer").filter({ hasText: "Country bread" });
  await order.getByText("In the inventory: 2 pcs").waitFor();
  await screenshot(page, "city-orders");
  await order.getByRole("button", { name: "Sell" }).click();
  // The price for both pieces together, 15.50 for each.
  await page.getByRole("dialog").getByText("31.00").waitFor();
  await page.getByRole("dialog").getByRole("button", { name: "Sell" }).click();
  await order.getByText("In the inventory: 0 pcs").waitFor();
  // The order stays with nothing left to sell, and tapping it must give an answer instead of a
  // sale.
  await order.getByRole("button", { name: "Sell" }).click();
  await page.getByText("You do not have Country bread for sale").waitFor();
});

// A finger and a mouse leave a field in different ways. The click holds the button down for 150
// ms, so the page has time to change between press and release, which could cost it the click.
it.each([
  ["tap", (button: Locator) => button.tap()],
  ["click", (button: Locator) => button.click({ delay: 150 })],
])("goes back with the %s that ends the typing of a name", async (_, press) => {
  const page = await openMenu("Trade center", "Shares");
  // Types key by key and stays in the field, so that the press on Back is what ends the typing.
  await page.getByLabel("Enter the name of the corporation").pressSequentially("Harb");
  // Set after the typing, so that whatever leaving the field asks of the server is still under way
  // when the button is released.
  await trouble(page, { delay: 500 });
  await press(page.getByRole("button", { name: "Back", exact: true }));
  await page.getByRole("heading", { name: "Trade center" }).waitFor();
});
