/*
 * Hires a coach, trains once and compares the balance, then buys a licence that replaces one coach
 * on offer by a better one. The experience promised before the training must be the one its dialog
 * reports. The balance is read just before the training, so that its price is the whole
 * difference.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, screenshot, signIn, startGame, tap } from "../browser";

const money = async (page: Page) =>
  Number(await page.locator("#short-info .js-currency").nth(1).innerText());

it("trains with a trainer for a price, and leads to a better licence", async () => {
  const page = await newPage(await startGame());
  await page.goto("/");
  await signIn(page, { name: "Irina", password: "granite" });
  await tap(page, "Menu");
  await tap(page, "Military");
  await tap(page, "Stadium");
  await tap(page, "Select coach");
  await page.getByRole("button", { name: "x2.5" }).click();
  // The dearest come first, so the Choose that follows is meant for the top of this list.
  await page.getByLabel("Sort by").selectOption("price-desc");
  await page.getByText("Zoe").waitFor();
  await tap(page, "Choose");
  await page.getByText("With coach").waitFor();
  expect(await page.locator(".js-experience-value").innerText()).toBe("125");
  await screenshot(page, "stadium");
  // A whole number, as the header shows it: 20.00 less 4.50 is 15.50, shown as 15, and so 5 less.
  const zg = await money(page);
  await tap(page, "Train");
  await page.getByRole("dialog", { name: "You've trained" }).getByText("+125").waitFor();
  await tap(page, "Well done");
  // The trainer has got 4.50, and the header shows no cents.
  await expect.poll(() => money(page)).toBe(zg - 5);

  await tap(page, "License");
  await page.getByText("Olympic coach").waitFor();
  // The two coaches change places with the purchase, so each is checked for absence once, before
  // and after.
  expect(await page.getByText("Head coach").count()).toBe(0);
  await page.locator("[data-name='Olympic coach']").click();
  await page.getByRole("dialog").getByRole("button", { name: "Acquire" }).click();
  await page.getByRole("dialog").getByText("You have bought the license").waitFor();
  await tap(page, "Ok");
  await page.getByText("Head coach").waitFor();
  expect(await page.getByText("Olympic coach").count()).toBe(0);
  await screenshot(page, "licences");
});
