/*
 * Follows a new bakery from its founding to its first report. The owner puts money in, works a
 * shift, offers the bread for sale and changes the terms for employees; then an hour passes in the
 * game. The report at the end has to agree with the earlier steps, so their order and amounts
 * matter.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { done, letPass, newPage, screenshot, signIn, startGame, tap } from "../browser";

const minute = 60_000;

/**
 * Looks at the current screen only, so that an amount on another screen in the page is not taken
 * for it.
 */
const balance = async (page: Page) =>
  Number(await page.locator(".js-current-screen .c-balance .js-currency").first().innerText());

/** What a report says of something that it counts. */
const figure = (page: Page, name: string) =>
  page.locator(".c-sum", { hasText: name }).first().locator("b").innerText();

it("founds a bakery that sells its owner's bread, hires, and tells where the money went", async () => {
  const page = await newPage(await startGame());
  await page.goto("/");
  await signIn(page, { name: "Marek", password: "harbour" });
  await tap(page, "Menu");
  await tap(page, "Economy");
  await tap(page, "Business");
  await page.getByText("Harbor Bakery").waitFor();
  await screenshot(page, "business");

  await tap(page, "Open a company");
  await page.getByLabel("Name").fill("Quay Bakery");
  // A kind of company that is still locked is tapped first; Bakery must remain free to choose
  // after that.
  await page.getByText("Character level 6 required").click();
  await page.getByText("Bakery", { exact: true }).click();
  await screenshot(page, "new-company");
  await tap(page, "Open a company");
  await tap(page, "Ok");
  await page.getByText("Quay Bakery").click();

  await tap(page, "Refill");
  await page.getByLabel("Sum").fill("150");
  await page.getByRole("button", { name: /^Add/ }).click();
  await done(page);
  await tap(page, "Back");
  // The 150 just paid in is all that the company has, and the later check measures its spending
  // against it.
  await expect.poll(() => balance(page)).toBe(150);
  await tap(page, "Products");
  await tap(page, "Choose");
  await tap(page, "Work");
  await tap(page, "Well done");
  await screenshot(page, "company");

  await tap(page, "Storage");
  await tap(page, "Sale");
  await tap(page, "New lot");
  await page.getByText("The item for sale").waitFor();
  await page.locator(".js-current-screen .js-select").click();
  // The four loaves in the storage come from the owner's work above.
  await page.getByText("Country bread (4)").click();
  await tap(page, "Max");
  await page.getByLabel("Price per piece").fill("14");
  await tap(page, "Create a lot");
  await tap(page, "Back");

  await tap(page, "Employees");
  await page.getByText("Change the conditions").click();
  await page.getByRole("switch").click();
  await tap(page, "Save changes");
  await done(page);
  // Time for the lot to be sold and for a hired hand to work, both of which the report has to
  // show.
  await letPass(page, 60 * minute);
  await tap(page, "Back");
  await tap(page, "Overview");
  await expect.poll(() => balance(page)).toBeLessThan(150);

  await page.getByText("Company reports").click();
  await tap(page, "Generate");
  await tap(page, "Ok");
  // Two entries make up this sum, and the owner has to be named among them.
  await page.getByText("PP sum (2)").click();
  await page.getByRole("dialog").getByText("Marek").waitFor();
  await screenshot(page, "company-report");
  expect(Number(await figure(page, "Produced"))).toBeGreaterThan(5);
  expect(await figure(page, "Sold")).toBe("4");
  // Four loaves at 14 each make 56.
  expect(await figure(page, "Sum")).toBe("56");
});
