/*
 * Takes a corporation from its founding to its first dividend, with two players in one game, each
 * on a page of their own. The sums run through the whole test: 1000 goes in as capital, 400 shares
 * pass to Marek, and the later votes and payments depend on that split. The helpers move between
 * screens and bring each proposal back to the list, so that the vote can follow at once.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, pickLogo, screenshot, signIn, startGame, tap } from "../browser";

async function enter(address: string, name: string, password: string): Promise<Page> {
  const page = await newPage(address);
  await page.goto("/");
  await signIn(page, { name, password });
  return page;
}

async function open(page: Page, place: "Business" | "Trade center"): Promise<void> {
  const menu = page.getByRole("button", { name: "Menu", exact: true });
  const back = page.getByRole("button", { name: "Back", exact: true });
  // Goes back one screen per try until the menu button is visible, however deep the caller stands.
  await expect
    .poll(async () => {
      if (await back.isVisible()) await back.click();
      return menu.isVisible();
    })
    .toBe(true);
  await menu.click();
  const entry = page.getByRole("button", { name: place, exact: true });
  // The group may still be open from an earlier visit, and then the entry is there without a tap
  // on Economy.
  if (!(await entry.isVisible())) await tap(page, "Economy");
  await entry.click();
}

/** To the cent, as the game has it. */
async function balance(page: Page): Promise<number> {
  // Requests made through the page share its cookies, so the reply is about the player signed in
  // there.
  const reply = await page.request.get("/users/short_infos.json");
  return Number((await reply.json()).user.User.zd_balance);
}

/** From the tab with all proposals and back to it. */
async function propose(page: Page, kind: string, fill: () => Promise<void>): Promise<void> {
  await tap(page, "New suggestion");
  await tap(page, kind);
  await fill();
  await tap(page, "Make a suggestion");
  await tap(page, "Well done");
  await tap(page, "Back");
}

/**
 * A name given as a string matches part of the button's name, so a price or a corporation's name
 * is enough to find its row.
 */
const row = (page: Page, name: string) => page.getByRole("button", { name });

it("founds a corporation whose shareholders choose a manager and earn a dividend", async () => {
  const address = await startGame();
  const irina = await enter(address, "Irina", "granite");
  await open(irina, "Business");
  await tap(irina, "My corporations");
  await tap(irina, "Open a corporation");
  await irina.getByLabel("Name in Russian").fill("Акме");
  await irina.getByLabel("Name in English").fill("Acme");
  await pickLogo(irina, "client/images/business/mine.png");
  await row(irina, "Create").click();
  await tap(irina, "Well done");

  await row(irina, "Acme").click();
  await tap(irina, "Invest");
  await irina.getByLabel("Amount").fill("1000");
  await row(irina, "Deposit").click();
  await expect.poll(() => row(irina, "Deposit").isEnabled()).toBe(true);
  await tap(irina, "Back");
  await irina.getByText("1000.00").waitFor();
  await tap(irina, "Back");

  await open(irina, "Trade center");
  await tap(irina, "Sale");
  await tap(irina, "New lot");
  await tap(irina, "Shares");
  await row(irina, "Acme").click();
  await irina.getByLabel("The number of items").fill("400");
  await irina.getByLabel("Price per piece").fill("0.25");
  await tap(irina, "Create a lot");

  const marek = await enter(address, "Marek", "harbour");
  await open(marek, "Trade center");
  await tap(marek, "Shares");
  await row(marek, "0.25").click();
  await tap(marek, "Acquire");
  await marek.getByRole("dialog").getByRole("spinbutton").fill("400");
  await marek.getByRole("dialog").getByRole("button", { name: "Acquire" }).click();
  await marek.getByText("You have purchased 400 shares of the corporation Acme").waitFor();

  await open(irina, "Business");
  await tap(irina, "My corporations");
  await row(irina, "Acme").click();
  await tap(irina, "Management");
  await propose(irina, "Change manager", () => tap(irina, "Accept"));
  await irina.getByText("Appoint a manager: Marek").waitFor();
  await tap(irina, "For");
  await irina.getByText("Approved").waitFor();

  // Read after the sale of the shares, so that its proceeds do not count as dividend.
  const before = [await balance(irina), await balance(marek)];
  await propose(irina, "Payment of dividends", () =>
    irina.getByLabel("Amount per share").fill("0.55"),
  );
  await tap(irina, "For");
  // The vote on the manager already shows one Approved, so waiting for a single one would prove
  // nothing.
  await expect.poll(() => irina.getByText("Approved").count()).toBe(2);
  await screenshot(irina, "corporation-management");
  // Differences of fractions are not exact in floating point, hence the rounding to cents.
  const gained = [await balance(irina), await balance(marek)].map(
    (zd, index) => Math.round(100 * (zd - (before[index] ?? 0))) / 100,
  );
  // At 0.55 a share, Marek's 400 bring 220, and Irina's 330 answer to the 600 she has kept.
  expect(gained).toEqual([330, 220]);

  await tap(irina, "Capital");
  // The capital has paid both: 1000 - 330 - 220 = 450.
  await irina.getByText("450.00").waitFor();
  await tap(irina, "Shareholders");
  await irina.getByText("Manager · 400 shares").waitFor();
  await screenshot(irina, "corporation-shareholders");
});
