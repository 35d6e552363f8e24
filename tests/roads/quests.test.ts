/*
 * Follows a quest from its acceptance through a chat message to its prize, and looks at where the
 * notice of progress appears. The first test takes the default window and checks the lists and the
 * gold, the second a wide window and the notice's place against the title. In both the quest must
 * be accepted before the message is sent, since the message is what fulfils it.
 */
import { expect, it } from "vitest";
import { openHome, screenshot, tap } from "../browser";

it("leads from a quest over what it asks for to its prize", async () => {
  const page = await openHome();
  const gold = page.locator(".js-zgold-buy .js-currency");
  // Locators search anew at each use, so this one serves to open the quest twice and at last to
  // show that it has left the page.
  const quest = page.getByRole("main").getByText("Meet the neighbors");
  expect(await gold.innerText()).toBe("0");
  await quest.click();
  await tap(page, "Accept the quest");
  await page.getByRole("heading", { name: "Active (1)" }).waitFor();
  await screenshot(page, "quests-phone");

  await tap(page, "Chat");
  await page.getByRole("textbox", { name: "Message" }).fill("Hello, neighbors!");
  await page.keyboard.press("Enter");
  await page.locator("#q-popup", { hasText: "Write in the chat" }).waitFor();
  // Over the chat's title, not over what is said.
  expect(await page.locator("#quests-progress").boundingBox()).toMatchObject({ y: 0 });
  await tap(page, "Close");

  // The list below the chat has heard of it.
  await page.getByRole("heading", { name: "Ended (1)" }).waitFor();
  await quest.click();
  await tap(page, "Get the award");
  await expect.poll(() => gold.innerText()).toBe("1");
  expect(await quest.count()).toBe(0);
});

it("tells of a quest in the sky below the title, and over the title where there is none", async () => {
  const page = await openHome({ viewport: { width: 1280, height: 800 } });
  await page.getByRole("main").getByText("Meet the neighbors").click();
  await tap(page, "Accept the quest");
  const title = page.getByRole("heading", { name: "Quests", exact: true });
  await title.waitFor();
  await tap(page, "Chat");
  await page.getByRole("textbox", { name: "Message" }).fill("Hello, neighbors!");
  await page.keyboard.press("Enter");
  await page.locator("#q-popup", { hasText: "Write in the chat" }).waitFor();
  const { y = 0, height = 0 } = (await title.boundingBox()) ?? {};
  const top = async () => (await page.locator("#quests-progress").boundingBox())?.y;
  // With a title at y 100 that is 40 high, the notice has to begin at 140 or lower.
  expect(await top()).toBeGreaterThanOrEqual(y + height);
  // Where tabs follow the title, it leaves them free.
  await tap(page, "Profile");
  // Compared with the place of the Quests title measured before, not with a title of the profile.
  // It is polled because the notice moves after the page has changed.
  await expect.poll(top).toBeLessThan(y + height);
});
