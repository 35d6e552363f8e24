/*
 * Resets and rebuilds one player's combat skills, then beats a gang and reads the log of that
 * fight.
 */
import { expect, it } from "vitest";
import { enter, openFromMenu, screenshot, startGame, tap } from "../browser";

it("lets a player learn to fight anew, beat a gang and read how", async () => {
  const page = await enter(await startGame(), "Irina", "granite");
  // A locator looks the dialog up anew at each use, so this one serves for one popup after
  // another.
  const popup = page.getByRole("dialog");
  await page.locator("#short-info .js-tutor-inventory").click();
  await page.getByRole("button", { name: "Certificate of a fresh start" }).click();
  await tap(page, "Use");
  await tap(page, "Ok");
  // Five characters make five taps.
  for (const _ of "12345") await popup.getByRole("button", { name: "Strength: +1" }).click();
  await screenshot(page, "combat-skills");
  await tap(page, "Apply");
  await popup.getByText("Skills updated").waitFor();
  await tap(page, "Ok");
  // Strength comes first and goes from 1 to 1 + 5 = 6; the other five stay at 1.
  expect(await popup.locator(".c-skill-level").allInnerTexts()).toEqual([..."611111"]);
  await tap(page, "Close");

  await openFromMenu(page, "Military", "Military base");
  await tap(page, "Urban gangs");
  await page.getByRole("button", { name: "Start the fight" }).click();
  await popup.getByRole("heading", { name: "Won" }).waitFor();
  await screenshot(page, "gang-fight");
  await tap(page, "Battle log");
  await popup.getByText("Crowbar Pit died.").waitFor();
});
