import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, screenshot, startGame, tap } from "../browser";

async function signUp(page: Page) {
  await page.goto("/");
  await tap(page, "New Player");
  await page.getByLabel("Character's name").fill("Jonas");
  await page.getByLabel("E-mail").fill("jonas@town.example");
  await page.getByRole("textbox", { name: "Password", exact: true }).fill("Lantern7");
  await page.getByLabel("Repeat password").fill("Lantern7");
  await tap(page, "Next");
  await tap(page, "Sign up");
}

const step = (page: Page) => page.locator("#js-modal-container:not(.is-hidden) .o-click-area");

/** Follows the guide, and gives the steps that came. What else comes up is left by its last button. */
async function follow(page: Page, last: string): Promise<string[]> {
  const steps: string[] = [];
  const popup = page.locator(
    ".js-current-screen.js-modal button:is(.js-ok, .js-apply, .js-back, .js-select-bonus)",
  );
  while (steps.at(-1) !== last) {
    const former = steps.at(-1) ?? "";
    const next = step(page).and(page.locator(`:not([id="${former}"])`));
    await next.or(popup.last()).first().waitFor();
    const id = await next.getAttribute("id", { timeout: 500 }).catch(() => undefined);
    if (!id) {
      await popup
        .last()
        .click({ timeout: 500 })
        .catch(() => {});
      continue;
    }
    steps.push(id);
    const target = page.locator(".js-next-screen").first();
    if (await target.isVisible()) await target.click();
    else await step(page).click({ position: { x: 200, y: 300 } });
  }
  return steps;
}

it("leads a newcomer by the hand from the registration on", async () => {
  const page = await newPage(await startGame({ hasTutorial: true }));
  await signUp(page);
  await follow(page, "tutor/job-tutor/job-5");
  await screenshot(page, "tutorial-job");

  // Whoever comes back goes on where they have stopped.
  await page.reload();
  expect(await follow(page, "tutor/get-award-3")).toContain("tutor/job-tutor/job-6");
});
