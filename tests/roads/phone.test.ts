import { expect, it } from "vitest";
import { newPage, startGame, tap } from "../browser";
import { FakePhone } from "../fake-phone";

it("lets a newcomer play at once on a phone, and go back by its key", async () => {
  const page = await newPage(await startGame());
  const phone = await FakePhone.around(page);
  await page.goto("/");
  await page.getByRole("button", { name: "Quick Start" }).waitFor();
  await phone.pressBack();
  await tap(page, "Quick Start");

  const popup = page.getByRole("dialog");
  await popup.waitFor();
  await phone.pressBack();
  await popup.waitFor({ state: "detached" });

  await page.getByText("Your first job").click();
  await page.getByRole("heading", { name: "Quest", exact: true }).waitFor();
  await phone.pressBack();
  await page.getByRole("heading", { name: "Quests" }).waitFor();

  const isMenuOpen = () => page.locator("#js-menu:not([inert])").count();
  await phone.pressBack();
  expect(await isMenuOpen()).toBe(1);
  await phone.pressBack();
  expect(await isMenuOpen()).toBe(0);
});
