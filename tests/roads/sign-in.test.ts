import { expect, it } from "vitest";
import { newPage, screenshot, signIn, startGame } from "../browser";

it("signs in until the player signs out", async () => {
  const page = await newPage(await startGame());
  await page.goto("/");
  await signIn(page, { name: "Anna", password: "sunset" });
  await page.getByText("Incorrect login or password").waitFor();
  await page.getByRole("button", { name: "Ok" }).click();

  await signIn(page);
  const home = page.getByRole("heading", { name: "Quests" });
  await home.waitFor();
  await screenshot(page, "home");
  await page.reload();
  await home.waitFor();
  expect(await page.getByLabel("Password").count()).toBe(0);

  await page.getByRole("button", { name: "Menu" }).click();
  await page.getByRole("button", { name: "Settings" }).click();
  await page.getByRole("button", { name: "Log out" }).click();
  await page.getByLabel("Password").waitFor();
  await page.reload();
  await page.getByLabel("Password").waitFor();
});

it("says that there is no connection, and signs in once there is one", async () => {
  const page = await newPage(await startGame(), { expectedErrors: [/ERR_INTERNET_DISCONNECTED/] });
  await page.goto("/");
  await page.getByLabel("Password").waitFor();
  await page.context().setOffline(true);
  await signIn(page);
  await page.getByText("Failed to connect to server").waitFor();
  await page.getByRole("button", { name: "Ok" }).click();

  await page.context().setOffline(false);
  await signIn(page);
  await page.getByRole("heading", { name: "Quests" }).waitFor();
});
