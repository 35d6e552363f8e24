/*
 * Plays a mayor's round: steel is ordered for the city, voted on, delivered, and then partly
 * carried into a company of the city. The helpers find a store by its heading and the steel in it
 * by its picture, so the same reading serves the city's pages and the company's. The steps build
 * on one another: without the award there is no right to buy, and without the vote no steel comes.
 * The stock read at the beginning is the base for the later sums.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { letPass, newPage, openFromMenu, screenshot, signIn, startGame, tap } from "../browser";

const minute = 60_000;

const section = (page: Page, title: string) =>
  page.locator(".c-section", { has: page.getByRole("heading", { name: title }) });

const steelIn = (page: Page, store: string) =>
  section(page, store).locator(".c-item", { has: page.getByAltText("Steel") });

const count = (page: Page, store: string) =>
  steelIn(page, store).locator(".c-item__count").innerText();

/** Carries steel from one store to the other. */
async function move(page: Page, from: string, pieces: number): Promise<void> {
  // The click on the steel of this store decides the direction, as the dialog is given nothing but
  // a number.
  await steelIn(page, from).click();
  await page.getByLabel("Number").fill(String(pieces));
  await tap(page, "Move");
  // The dialog must be gone before the next move, or its field and button could be taken for the
  // new one's.
  await page.getByRole("dialog").waitFor({ state: "detached" });
}

it("buys steel for the city, and lets one of its companies work with it", async () => {
  const page = await newPage(await startGame());
  await page.goto("/");
  await signIn(page, { name: "Marek", password: "harbour" });
  // Only citizens with a passport buy for their city.
  await tap(page, "Awards");
  await page.getByRole("heading", { name: "Quest", exact: true }).waitFor();
  await tap(page, "Get the award");
  await page.getByRole("heading", { name: "New (3)" }).waitFor();
  await openFromMenu(page, "Politics", "City Hall");
  await tap(page, "City warehouse");
  const before = Number(await count(page, "Storage"));

  await tap(page, "Purchase");
  await tap(page, "Materials");
  await page.getByLabel("Enter the name of the item").fill("Steel");
  // Leaving the field hands over the typed name; after that a single product must be left to
  // choose.
  await page.getByLabel("Enter the name of the item").blur();
  await page.getByText("1 product").waitFor();
  await tap(page, "Create purchase");
  await page.getByLabel("The number of items").fill("90");
  await page.getByLabel("Price per piece").fill("7");
  await tap(page, "Create purchase");
  await tap(page, "Ok");
  // The way back ends in the menu.
  await tap(page, "City Hall");
  await tap(page, "Bills");
  const bill = page.locator(".c-card", { hasText: "90 × Steel" });
  // Without exact, "For" would also match longer names that contain it.
  await bill.getByRole("button", { name: "For", exact: true }).click();
  await bill.locator(".c-tally").waitFor();
  // The others vote, too, for two minutes at most, and then it comes in three parts.
  await letPass(page, 8 * minute);
  await tap(page, "City warehouse");
  await page.getByText("90 / 90 purchased").waitFor();
  expect(Number(await count(page, "Storage"))).toBe(before + 90);
  await screenshot(page, "city-warehouse");

  await tap(page, "Public companies");
  await page.getByText("Port Avera Yard").click();
  await tap(page, "Storage");
  await move(page, "City hall warehouse", 300);
  await move(page, "Company warehouse", 50);
  // 300 pieces go to the company and 50 come back, so the city is down by 250 from its stock after
  // the delivery. With 400 at the start it would be 400 + 90 - 250 = 240.
  await expect.poll(() => count(page, "City hall warehouse")).toBe(String(before + 90 - 250));
  await expect.poll(() => count(page, "Company warehouse")).toBe("250");
  await tap(page, "Expansion");
  await tap(page, "Ok");
  await tap(page, "Well done");
  await page.getByText("250 / 1500").waitFor();
  await screenshot(page, "public-company-storage");
});
