/*
 * Plays the game on a pretended phone, to check its back key, plugins that stay silent, and a
 * keyboard that covers part of the window. The phone is put around the page before the game is
 * loaded, so that the client finds it there from its start.
 */
import { expect, it } from "vitest";
import { newPage, openFromMenu, signIn, startGame, tap } from "../browser";
import { FakePhone } from "../fake-phone";

it("lets a newcomer play at once on a phone, and go back by its key", async () => {
  const page = await newPage(await startGame());
  const phone = await FakePhone.around(page);
  await page.goto("/");
  await page.getByRole("button", { name: "Quick start" }).waitFor();
  // There is nothing to go back to yet, and the button for the quick start must still work
  // afterwards.
  await phone.pressBack();
  await tap(page, "Quick start");

  const popup = page.getByRole("dialog");
  await popup.waitFor();
  await phone.pressBack();
  await popup.waitFor({ state: "detached" });

  await page.getByText("Your first job").click();
  await page.getByRole("heading", { name: "Quest", exact: true }).waitFor();
  await phone.pressBack();
  await page.getByRole("heading", { name: "Quests" }).waitFor();

  // The menu stays in the page and is inert while closed, so a count of 1 means open and 0 means
  // closed.
  const isMenuOpen = () => page.locator("#js-menu:not([inert])").count();
  // On the screen of quests the key opens the menu, and the next press closes it.
  await phone.pressBack();
  expect(await isMenuOpen()).toBe(1);
  await phone.pressBack();
  expect(await isMenuOpen()).toBe(0);
});

it("lets players in on a phone whose plugins never answer", async () => {
  const page = await newPage(await startGame());
  await FakePhone.around(page, { isMute: true });
  // The clock has to be replaced before the page loads, so that the client's timers run on it.
  // Half a minute then passes at once, and resume lets time flow normally for the sign-in.
  await page.clock.install();
  await page.goto("/");
  await page.clock.runFor(30_000);
  await page.clock.resume();
  await signIn(page);
  await page.getByRole("heading", { name: "Quests" }).waitFor();
});

it.each([
  [390, 844],
  [844, 390],
])("keeps a comment above the keyboard in a window of %i × %i", async (width, height) => {
  const page = await newPage(await startGame(), { viewport: { width, height } });
  const phone = await FakePhone.around(page);
  await page.goto("/");
  await signIn(page);
  await page.getByRole("heading", { name: "Quests" }).waitFor();
  await openFromMenu(page, "Information", "Suggestions");
  await page.getByText("Free coffee").click();
  const box = page.getByRole("textbox", { name: "Comment" });
  await box.focus();
  await phone.showKeyboard(200);
  const bottom = () => box.evaluate((box) => box.getBoundingClientRect().bottom);
  // The keyboard takes 200 from the height: the field has to end at 644 or higher up in the tall
  // window, and at 190 in the wide one.
  await expect.poll(bottom).toBeLessThanOrEqual(height - 200);
});
