import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, screenshot, startGame, tap } from "../browser";
import { FakePhone } from "../fake-phone";

/** Taps the button of a network and answers it in the window that opens. */
async function answer(page: Page, network: string, text: string) {
  const [asking] = await Promise.all([page.waitForEvent("popup"), tap(page, network)]);
  await asking.getByText(text).click();
}

const leave = async (page: Page) => {
  await tap(page, "Menu");
  await tap(page, "Settings");
  await tap(page, "Log out");
  await page.getByLabel("Password").waitFor();
};

it("lets a player in by a network, again later, and by another one", async () => {
  const page = await newPage(await startGame());
  const home = page.getByRole("heading", { name: "Quests" });
  await page.goto("/");
  await answer(page, "Facebook", "No, thank you");
  await page.getByText("Authentication failed").waitFor();
  await tap(page, "Ok");

  await answer(page, "Facebook", "I am Lena");
  await tap(page, "No, create an account");
  await tap(page, "Sign up");
  await page.getByText("Please select a city").waitFor();
  await screenshot(page, "network-sign-up-refused");
  await tap(page, "Next");
  await page.getByRole("combobox").selectOption("Port Avera");
  await tap(page, "Sign up");
  await tap(page, "Well done");
  await home.waitFor();
  await page.reload();
  await home.waitFor();

  await leave(page);
  await answer(page, "Facebook", "I am Lena");
  await home.waitFor();

  await leave(page);
  await answer(page, "Google+", "I am Tomasz");
  await tap(page, "Yes, I have");
  await page.getByRole("textbox", { name: "Nickname or email" }).fill("Anna");
  await page.getByRole("textbox", { name: "Password" }).fill("sunrise");
  await screenshot(page, "network-link");
  await tap(page, "Login");
  await home.waitFor();
  expect(page.context().pages()).toHaveLength(1);
});

it("asks a network in the phone's own browser", async () => {
  const page = await newPage(await startGame());
  await FakePhone.around(page);
  await page.goto("/");
  await answer(page, "Vkontakte", "No, thank you");
  await page.getByText("Authentication failed").waitFor();
  await tap(page, "Ok");
  await answer(page, "Vkontakte", "I am Tomasz");
  await page.getByText("Do you already have an account in Morvanta?").waitFor();
  expect(page.context().pages()).toHaveLength(1);
});
