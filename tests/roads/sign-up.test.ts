/*
 * Fills in the registration with a taken name and unequal passwords, mends both, and looks at the
 * rules and the start page on the way. What was typed is checked after each way back, and the new
 * player then signs in by name like anybody else. Much is typed without choosing a field, so the
 * test also depends on where the form puts the focus.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, screenshot, signIn, startGame, tap } from "../browser";

const home = (page: Page) => page.getByRole("heading", { name: "Quests" });
/**
 * Reads what is there at the moment and does not wait, so callers first wait for a message or for
 * the change that clears it.
 */
const problems = (page: Page) => page.locator(".c-field__error").allTextContents();

it("makes a player of a visitor, who keeps all that was typed until then", async () => {
  const page = await newPage(await startGame());
  const name = page.getByLabel("Character's name");
  const email = page.getByLabel("Email", { exact: true });
  const password = page.getByRole("textbox", { name: "Password", exact: true });
  const repeated = page.getByLabel("Repeat password");
  await page.goto("/");
  await tap(page, "New player");

  await page.getByLabel("Avatar 3", { exact: true }).check();
  await tap(page, "Previous");
  await page.getByText("Most people here speak German. Keep").waitFor();
  await name.fill("Anna");
  // Enter has to carry the focus to the next field, because page.keyboard types wherever the focus
  // is.
  await name.press("Enter");
  await page.keyboard.type("jonas@town.example");
  await page.keyboard.press("Enter");
  await page.keyboard.type("Lantern7");
  await page.keyboard.press("Enter");
  // One character short of "Lantern7", to bring up the second problem.
  await page.keyboard.type("Lantern");
  await tap(page, "Sign up");
  const [taken, different] = [
    "This nickname is taken already. Please choose another one.",
    "The passwords do not match.",
  ];
  await page.getByText(taken).waitFor();
  expect(await problems(page)).toEqual([taken, different]);
  await screenshot(page, "sign-up-refused");

  // No field is clicked here: the refusal must have put the focus on the name. End sets the cursor
  // behind "Anna", which makes "Anna Jonas".
  await page.keyboard.press("End");
  await page.keyboard.type(" Jonas");
  expect(await problems(page)).toEqual([different]);
  // Now both fields hold "Lantern", and changing the first one must clear the message about the
  // second.
  await password.fill("Lantern");
  expect(await problems(page)).toEqual([]);
  await tap(page, "Game rules");
  await page.getByRole("heading", { name: "General terms" }).waitFor();
  await tap(page, "Back");
  await repeated.waitFor();
  expect(await repeated.inputValue()).toBe("Lantern");
  await tap(page, "Back");
  await tap(page, "New player");
  expect([await name.inputValue(), await email.inputValue()]).toEqual([
    "Anna Jonas",
    "jonas@town.example",
  ]);
  expect(await page.getByLabel("Avatar 3", { exact: true }).isChecked()).toBe(true);

  await password.fill("Lantern7");
  await repeated.fill("Lantern7");
  await tap(page, "Sign up");
  await page.getByRole("dialog", { name: "Bonus" }).waitFor();
  await screenshot(page, "signed-up");
  await tap(page, "Well done");
  await page.getByText("Your first job").waitFor();

  await page.reload();
  await home(page).waitFor();
  await tap(page, "Menu");
  await tap(page, "Settings");
  await tap(page, "Log out");
  await signIn(page, { name: "Anna Jonas", password: "Lantern7" });
  await home(page).waitFor();
});
