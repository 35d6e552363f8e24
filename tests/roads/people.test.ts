/*
 * Lets two players on one game server find each other, become friends and write, with a browser
 * page for each. The test switches between the pages, so what one player does has to reach the
 * other by way of the server. One message fails on its way and is sent again, and the conversation
 * is counted at the end to see that nothing is missing or doubled.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { enter, openFromMenu, screenshot, startGame, tap } from "../browser";

async function write(page: Page, text: string) {
  await page.getByRole("textbox", { name: "Message" }).fill(text);
  await tap(page, "Send");
  // Waiting for the message to appear among those sent keeps the order when several are written in
  // a row.
  await page.locator(".c-message-out").filter({ hasText: text }).waitFor();
}

it("lets two players meet, befriend and write, also when one of them is away", async () => {
  const address = await startGame();
  const anna = await enter(address, "Anna", "sunrise");
  const marek = await enter(address, "Marek", "harbour");

  await openFromMenu(anna, "Communication", "Friends");
  await anna.locator(".c-tabs").getByText("Search").click();
  const search = anna.getByLabel("Nickname or email");
  const hint = anna.getByText("Type at least 3 letters");
  // Two letters are too few and bring the hint; the whole name has to make it go away.
  await search.fill("Ma");
  await hint.waitFor();
  await search.fill("Marek");
  await hint.waitFor({ state: "hidden" });
  await anna.keyboard.press("Enter");
  await tap(anna, "Add to friends");
  await tap(anna, "Ok");

  await openFromMenu(marek, "Communication", "Friends");
  await marek.getByRole("button", { name: "Requests 1" }).click();
  await screenshot(marek, "friend-request");
  await tap(marek, "Accept");
  await tap(marek, "Ok");
  await marek.locator(".c-tabs").getByText("Friends").click();
  await marek.locator(".js-go-to-profile").click();
  await tap(marek, "Write message");
  for (const text of ["Hello", "Are you at the harbour?"]) await write(marek, text);

  await openFromMenu(anna, "Communication", "Messages");
  await anna.getByText("Are you at the harbour?").click();
  // Both messages have to be there, though Anna was on another screen when Marek wrote them.
  await expect.poll(() => anna.locator(".c-message-in").count()).toBe(2);
  await write(anna, "On my way");
  // Only the first attempt is cut off; the next one goes through to the server.
  await anna.route("**/new_message.json*", (route) => route.abort(), { times: 1 });
  await anna.getByRole("textbox", { name: "Message" }).fill("Wait for me");
  await tap(anna, "Send");
  await tap(anna, "Ok");
  // The text is not typed again, so it must still stand in the field after the failure.
  await tap(anna, "Send");
  await anna.getByText(/Do you want to do it once more/).waitFor();
  await tap(anna, "Ok");
  await anna.locator(".c-message-out").filter({ hasText: "Wait for me" }).waitFor();
  await screenshot(anna, "conversation");

  await tap(marek, "Back");
  // Opening the conversation afresh shows Marek what was written after he had left off.
  await marek.getByRole("button", { name: "Write message" }).click();
  await marek.getByText("Wait for me").waitFor();
  // Two from Marek and two from Anna: a fifth would mean that the repeated message arrived twice.
  expect(await marek.locator(".c-message").count()).toBe(4);
});
