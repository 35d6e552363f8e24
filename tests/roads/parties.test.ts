/*
 * Takes a new party from its founding to a seat in parliament, as its founder sees it. Between the
 * steps the test lets the game's time pass, because requests, the list of candidates, the vote and
 * the results each come at their own time. The lengths of these waits belong together: changing
 * one moves all the later steps.
 */
import { expect, it } from "vitest";
import {
  letPass,
  newPage,
  openFromMenu,
  pickLogo,
  screenshot,
  signIn,
  startGame,
  tap,
} from "../browser";

const minutes = 60_000;

it("founds a party, lets somebody in, stands for election and gets into parliament", async () => {
  const page = await newPage(await startGame());
  await page.goto("/");
  await signIn(page, { name: "Irina", password: "granite" });
  await openFromMenu(page, "Politics", "Parties");
  await tap(page, "Create a party");
  await page.getByLabel("Name").fill("Warm Stones");
  await page.getByLabel("Motto").fill("An oven under every roof");
  await pickLogo(page, "client/images/menu/menu-parties.png");
  await page.getByRole("button", { name: /^Create a party zGold/ }).click();

  await page.locator(".js-show-info", { hasText: "Warm Stones" }).first().click();
  // Somebody has to ask to join in this time, or there is no request to accept.
  await letPass(page, 1.5 * minutes);
  // Only the beginning of the name is fixed, so a count may follow it.
  await page.getByRole("button", { name: /^Requests/ }).click();
  await tap(page, "Accept");
  await tap(page, "Well done");
  await tap(page, "Budget");
  await tap(page, "Donations");
  await page.getByText("zGold").click();
  await page.locator(".js-apply").click();
  await tap(page, "Well done");

  // The present election has begun without the party.
  await letPass(page, 7 * minutes);
  await tap(page, "Parliamentary list");
  await tap(page, "Submit a request");
  await tap(page, "Well done");
  await screenshot(page, "parliamentary-list");
  // The list has to be handed in before this wait, for the vote comes after it.
  await letPass(page, 4 * minutes);
  await tap(page, "Back");
  await tap(page, "Menu");
  await page.getByRole("button", { name: "Greystone Elections" }).click();
  await page
    .locator(".c-card", { hasText: "Warm Stones" })
    .getByRole("button", { name: "Vote" })
    .click();
  await tap(page, "Well done");

  await letPass(page, 3 * minutes);
  await tap(page, "Menu");
  await page.getByRole("button", { name: "Greystone results" }).click();
  // Being in this section is what shows that the party got in; the check of the votes below asks
  // for a number, whatever it is.
  const passed = page.locator(".c-section", { hasText: "Passed" }).first();
  await passed.getByText("Warm Stones").waitFor();
  await screenshot(page, "parliament");
  expect(await page.locator(".c-row", { hasText: "Warm Stones" }).innerText()).toMatch(
    /Votes:\s*\d/,
  );
});
