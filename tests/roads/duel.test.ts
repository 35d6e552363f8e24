/*
 * Lets two players on separate pages of one game look for a fight, first one alone and then both
 * together.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { enter, openFromMenu, screenshot, startGame, tap } from "../browser";

const startFight = (page: Page) => page.getByRole("button", { name: "Start the fight" }).click();

/** Who has won and who has lost, by their names. */
const fighters = (page: Page) => page.getByRole("dialog").locator(".c-side b").allInnerTexts();

it("lets two players find and fight each other", async () => {
  const address = await startGame();
  const marek = await enter(address, "Marek", "harbour");
  const irina = await enter(address, "Irina", "granite");
  for (const page of [marek, irina]) await openFromMenu(page, "Military", "Military base");

  // Irina has not started yet, so Marek waits alone and can cancel.
  await startFight(marek);
  await tap(marek, "Cancel");
  await marek.getByText("The fight has been canceled").waitFor();
  await tap(marek, "Ok");

  await startFight(marek);
  // This second search meets the one Marek has just begun.
  await startFight(irina);
  for (const page of [marek, irina]) await page.getByRole("button", { name: "Repeat" }).waitFor();
  // Both pages must name winner and loser in the same order; below, the names are sorted because
  // either player may win.
  expect(await fighters(marek)).toEqual(await fighters(irina));
  expect((await fighters(irina)).toSorted()).toEqual(["Irina", "Marek"]);
  await screenshot(irina, "duel");

  await irina.getByRole("button", { name: "Equipment: Irina" }).click();
  await tap(irina, "Battle log");
  await irina.locator(".c-log__line", { hasText: "Marek" }).first().waitFor();
  await screenshot(irina, "battle-log");
});
