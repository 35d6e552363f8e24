import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { openHome, screenshot } from "../browser";

const press = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true }).first().click();

/** What the status header says. */
const stocks = async (page: Page) => ({
  energy: await page.locator("#short-info .js-energy").innerText(),
  money: Number(await page.locator("#short-info .js-currency").first().innerText()),
});

it("leads to a job, pays for work, and lets the player leave", async () => {
  const page = await openHome();
  await press(page, "Menu");
  await press(page, "Economy");
  await press(page, "Job");
  await page.getByText("Labour Exchange").click();
  await press(page, "Baker");
  await press(page, "Apply for a job");

  await press(page, "10");
  const { money } = await stocks(page);
  const salary = Number(await page.locator(".js-salary-value").innerText());
  await screenshot(page, "job");
  await press(page, "Work");
  await page.getByRole("dialog", { name: "Good job!" }).waitFor();
  await screenshot(page, "job-done");
  expect(salary).toBeGreaterThan(0);
  expect(await stocks(page)).toEqual({ energy: "90", money: money + salary });
  await press(page, "Well done");

  await press(page, "Quit");
  await press(page, "Ok");
  await page.getByText("Labour Exchange").click();
  await page.getByText("Select profession").waitFor();
});
