/*
 * Covers a day's work: taking a job, being paid for it and leaving, plus two cases of bad timing
 * on the network. Each test takes the baker's job from a fresh home page and picks 10 before
 * working. The first two then read the outcome from the status header, where 90 energy must be
 * left.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { openHome, screenshot, tap, trouble } from "../browser";

/** What the status header says. */
const stocks = async (page: Page) => ({
  energy: await page.locator("#short-info .js-energy").innerText(),
  money: Number(await page.locator("#short-info .js-currency").first().innerText()),
});

async function takeJob(page: Page) {
  await tap(page, "Menu");
  await tap(page, "Economy");
  await tap(page, "Job");
  await page.getByText("Use the labor exchange").click();
  await tap(page, "Baker");
  await tap(page, "Apply for a job");
}

it("leads to a job, pays for work, and lets the player leave", async () => {
  const page = await openHome();
  await takeJob(page);

  await tap(page, "10");
  // Read before the work, or the salary would be in it already.
  const { money } = await stocks(page);
  const salary = Number(await page.locator(".js-salary-value").innerText());
  await screenshot(page, "job");
  await tap(page, "Work");
  await page.getByRole("dialog", { name: "Good job!" }).waitFor();
  await screenshot(page, "job-done");
  expect(salary).toBeGreaterThan(0);
  expect(await stocks(page)).toEqual({ energy: "90", money: money + salary });
  await tap(page, "Well done");

  await tap(page, "Quit");
  await tap(page, "Ok");
  await page.getByText("Use the labor exchange").click();
  await page.getByText("Select profession").waitFor();
});

it("counts one tap as one day's work, though the browser has had to send it twice", async () => {
  const page = await openHome();
  await takeJob(page);
  await tap(page, "10");
  // Set after the job is taken, so that the disturbance falls on the work itself. Counting it
  // twice would take another 10 and leave 80.
  await trouble(page, { breakAction: true });
  await tap(page, "Work");
  await page.getByRole("dialog", { name: "Good job!" }).waitFor();
  await tap(page, "Well done");
  expect((await stocks(page)).energy).toBe("90");
});

it("lights a screen that was on its way when the salary came", async () => {
  const page = await openHome();
  await takeJob(page);
  await tap(page, "10");
  let arrive = () => {};
  // The executor runs at once, so arrive is the real resolver before the route can need it.
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  await page.route("**/assets/company-overview-*.js", async (route) => {
    await arrival;
    await route.continue();
  });
  // The delay leaves time to tap the overview before the answer about the salary comes.
  await trouble(page, { delay: 500 });
  await tap(page, "Work");
  await page.locator(".js-company-overview").click();
  await page.getByRole("dialog", { name: "Good job!" }).waitFor();
  // The screen's script is let through once the dialog stands, so the screen arrives after it.
  arrive();
  await page.getByRole("heading", { name: "Company" }).waitFor();
  const ground = () =>
    page.locator(".o-canvas").evaluate((canvas) => getComputedStyle(canvas, "::before").visibility);
  await expect.poll(ground).toBe("hidden");
  // The salary dialog has outlasted the visit to the other screen and still wants its answer.
  await tap(page, "Back");
  await tap(page, "Well done");
});
