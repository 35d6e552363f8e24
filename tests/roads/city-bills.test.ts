/*
 * Follows a bill for an income tax of 14% from its introduction to the tax in force. After the
 * older proposals have been decided, the player introduces the bill, comments on it and votes
 * twice, once in each section it passes through. Between these steps letPass moves the game on,
 * and screens are left and opened again to show the new state.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { done, letPass, newPage, screenshot, signIn, startGame, tap } from "../browser";

/**
 * The heading tells the sections apart, so a card is found only at the stage where it is expected.
 */
const section = (page: Page, title: string) =>
  page.locator(".c-section", { has: page.getByRole("heading", { name: title }) });

/** Votes for what this part of the screen asks, and waits until the others have done so, too. */
async function vote(page: Page, title: string, text: string): Promise<void> {
  const bill = section(page, title).locator(".c-card", { hasText: text });
  await bill.getByRole("button", { name: "For", exact: true }).click();
  // The tally appears once the vote is in; time must not move on before that.
  await bill.locator(".c-tally").waitFor();
  await letPass(page, 60_000);
  // Going to another tab and back draws the bills anew.
  await tap(page, "Summary");
  await tap(page, "Bills");
}

it("raises a tax with the votes of the mayor and of parliament", async () => {
  const page = await newPage(await startGame());
  await page.goto("/");
  await signIn(page, { name: "Irina", password: "granite" });
  await page.getByRole("heading", { name: "Quests" }).waitFor();
  // What the townspeople have proposed is decided first.
  await letPass(page, 6 * 60_000);
  await tap(page, "Menu");
  await tap(page, "Politics");
  await tap(page, "City Hall");
  await tap(page, "Bills");

  await tap(page, "New bill");
  await page.getByRole("button", { name: "Not selected" }).click();
  await tap(page, "Income tax");
  await page.getByText("10%").waitFor();
  await page.getByLabel("The new value").fill("14");
  await page.getByLabel("Description").fill("The streets need light");
  await tap(page, "Introduce a bill");
  await tap(page, "Well done");
  await tap(page, "Back");

  await tap(page, "Discuss");
  await page.getByText("The streets need light").waitFor();
  await page.getByRole("textbox", { name: "Comment" }).fill("Who is for it?");
  await tap(page, "Send");
  await done(page);
  await letPass(page, 5_000);
  await tap(page, "Back");
  await tap(page, "Discuss");
  // The player's own comment and one more, which has come in the meantime.
  await expect.poll(() => page.locator(".c-comment").count()).toBe(2);
  await screenshot(page, "bill");
  await tap(page, "Back");

  await vote(page, "Initiative", "Income tax 14%");
  // Finds its card only if the first vote has moved the bill on from "Initiative".
  await vote(page, "Under consideration", "Income tax 14%");
  const decided = section(page, "In archive").locator(".c-card", { hasText: "Income tax 14%" });
  await decided.getByText("Accepted").waitFor();
  await screenshot(page, "bills");
  await tap(page, "Summary");
  // The archive shows the decision, this row that the rate has really changed from 10% to 14%.
  await page.locator(".c-row", { hasText: "Income tax" }).getByText("14%").waitFor();
});
