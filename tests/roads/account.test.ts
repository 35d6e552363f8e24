/*
 * Walks through the settings of an account against a running game: nickname, password, email
 * address, logging out and language. The first test begins as a guest on a fake phone and reloads
 * after each change, so that the saved sign-in has to keep up with it. Refused input comes before
 * accepted input, and each refusal must be closed before the form can be used again. The second
 * test has the server refuse a language once before it agrees.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, screenshot, signIn, startGame, tap } from "../browser";
import { FakePhone } from "../fake-phone";

const home = (page: Page) => page.getByRole("heading", { name: "Quests" });

/**
 * Works from a screen that shows the menu button; without a row it stops at the list of settings.
 */
async function openSettings(page: Page, row?: string) {
  await tap(page, "Menu");
  await tap(page, "Settings");
  if (row) await page.getByText(row).click();
}

async function isRefused(page: Page, reason: string) {
  await page.getByText(reason).waitFor();
  await tap(page, "Ok");
}

/** The next start signs in by what the device has saved. */
async function startAnew(page: Page) {
  await page.reload();
  await home(page).waitFor();
}

it("lets a guest make the account their own, and come back to it from elsewhere", async () => {
  const page = await newPage(await startGame());
  await FakePhone.around(page, { uuid: "phone-1" });
  await page.goto("/");
  await tap(page, "Quick start");
  await tap(page, "Well done");

  await openSettings(page, "Change the nickname");
  const name = page.getByLabel("Enter a new nickname");
  const change = page.getByRole("button", { name: "Change for free" });
  await name.fill("Anna");
  await change.click();
  await isRefused(page, "This nickname is taken already");
  await name.fill("Jonas");
  await change.click();
  // The new name appears as the placeholder once the change is through; reloading sooner could cut
  // the request off.
  await page.getByPlaceholder("Jonas").waitFor();
  await startAnew(page);

  await openSettings(page, "Change the password");
  const repeated = page.getByLabel("Enter the new password again");
  await page.getByLabel("Enter a new password").fill("Lantern7");
  await repeated.fill("Lantern");
  await tap(page, "Change your password");
  await isRefused(page, "The passwords do not match");
  // Only the repetition is filled in again, so the first field must have kept "Lantern7" through
  // the refusal.
  await repeated.fill("Lantern7");
  await tap(page, "Change your password");
  await page.getByText("The password has been changed").waitFor();
  await startAnew(page);

  await openSettings(page, "Change email address");
  const address = page.getByLabel("Enter the new address");
  await address.fill("jonas");
  await tap(page, "Change email address");
  await isRefused(page, "Please enter a valid email address");
  await address.fill("jonas@town.example");
  await tap(page, "Change email address");
  await page.getByText("Activation request sent to new email").waitFor();
  await startAnew(page);

  await openSettings(page);
  await screenshot(page, "settings");
  await tap(page, "Log out");
  // Signing in with the new name and password shows that both changes reached the server and not
  // just this device.
  await signIn(page, { name: "Jonas", password: "Lantern7" });
  await home(page).waitFor();
});

it("speaks another language once the server has agreed, and after a new start", async () => {
  const page = await newPage(await startGame());
  await page.goto("/");
  await signIn(page);
  await openSettings(page);
  const refusal = { error: 1, setFlash: [{ msg: "Not today" }] };
  // Answers a single request with the refusal; the second choice of Deutsch goes through to the
  // game.
  await page.route(
    "**/change_user_localization.json?*",
    (route) => route.fulfill({ json: refusal }),
    {
      times: 1,
    },
  );
  const line = page.locator(".js-select-language");
  await line.click();
  await page.getByText("Deutsch").click();
  await isRefused(page, "Not today");
  // A refused choice must leave the old language in its line.
  expect(await line.innerText()).toContain("English");

  await line.click();
  await page.getByText("Deutsch").click();
  await page.getByRole("heading", { name: "Einstellungen" }).waitFor();
  await screenshot(page, "settings-german");
  await page.reload();
  await page.getByRole("heading", { name: "Neu" }).waitFor();
});
