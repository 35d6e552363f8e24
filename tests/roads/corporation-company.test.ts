/*
 * Plays one owner's visit to a company from end to end in a freshly started game. The steps build
 * on each other: the hired accountant gets a target sum of 56500, a withdrawal takes the balance
 * below it, and the last check expects the target again after time has passed and goods have been
 * moved.
 */
import { expect, it } from "vitest";
import { letPass, newPage, screenshot, signIn, startGame, tap } from "../browser";

it("hires a bot that brings money from the corporation, and carries goods by hand", async () => {
  const page = await newPage(await startGame());
  await page.goto("/");
  await signIn(page, { name: "Irina", password: "granite" });
  await tap(page, "Menu");
  await tap(page, "Economy");
  await tap(page, "Business");
  await tap(page, "My corporations");
  await page.getByText("Granite Union").click();
  await page.getByText("Skyline Works").click();
  const balance = () =>
    page.locator(".js-current-screen .js-currency-wrap .js-currency").first().innerText();
  await expect.poll(balance).toBe("50.00K");

  await tap(page, "Hire accountant");
  await tap(page, "Hire");
  await tap(page, "Ok");
  await tap(page, "Well done");
  await page.getByLabel("Enter the desired sum").fill("56500");
  await tap(page, "Update");
  await tap(page, "Well done");
  await expect.poll(balance).toBe("56.50K");
  await screenshot(page, "corporation-company");

  await tap(page, "Withdraw");
  await page.getByLabel("Amount").fill("2000");
  await tap(page, "Withdraw");
  await tap(page, "Well done");
  await tap(page, "Back");
  await expect.poll(balance).toBe("54.50K");
  // The withdrawal left 56500 - 2000 = 54500. No step below pays money in, so the 56.50K at the
  // end must come from the bot.
  await letPass(page, 60_000);

  await tap(page, "Storage");
  // Both stores have a Pine button, so the heading of the section tells them apart.
  const pine = (store: string) =>
    page
      .locator(".c-section")
      .filter({ has: page.getByRole("heading", { name: store }) })
      .getByRole("button", { name: "Pine" });
  const count = async (store: string) => Number(await pine(store).innerText());
  const before = [await count("Storage"), await count("Corporation warehouse")] as const;
  await pine("Corporation warehouse").click();
  await page.getByLabel("Number").fill("60");
  await tap(page, "Move");
  // Polling waits for the move to arrive; the other store can then be read once.
  await expect.poll(() => count("Storage")).toBe(before[0] + 60);
  expect(await count("Corporation warehouse")).toBe(before[1] - 60);
  await screenshot(page, "corporation-company-storage");

  await tap(page, "Overview");
  await expect.poll(balance).toBe("56.50K");
});
