/*
 * Breaks the connection in different ways and checks that the client says so and recovers.
 * Failures are made in the browser, by going offline or by routes that abort, delay or falsify
 * answers, while the game itself keeps running. The tests share one pattern: cause the failure,
 * wait for the message, close it, lift the failure and try again. Errors that the browser is bound
 * to report are named beforehand as expected.
 */
import { setTimeout as pause } from "node:timers/promises";
import { expect, it } from "vitest";
import { enter, newPage, openFromMenu, signIn, startGame, tap, trouble } from "../browser";

it("opens a new screen as soon as there is a connection again", async () => {
  const page = await newPage(await startGame(), {
    expectedErrors: [/^Error: screen|ERR_INTERNET_DISCONNECTED/],
  });
  // The code of the next screens comes only with them.
  await page.addInitScript(() =>
    Object.defineProperty(navigator, "connection", { value: { saveData: true } }),
  );
  await page.goto("/");
  await signIn(page);
  await page.getByRole("heading", { name: "Quests" }).waitFor();
  const quest = page.getByText("Your first job");
  // Goes offline only after the home screen is there, so that what is lacking is the code of the
  // quest's screen.
  await page.context().setOffline(true);
  await quest.click();
  await page.getByText("Server connection error").waitFor();
  await tap(page, "Ok");
  await page.context().setOffline(false);
  await quest.click();
  await page.getByRole("button", { name: "Accept the quest" }).waitFor();
});

it("opens a screen that could not be loaded at first", async () => {
  const page = await newPage(await startGame(), { expectedErrors: [/^Error: screen|ERR_FAILED/] });
  const quest = page.getByText("Your first job");
  const accept = page.getByRole("button", { name: "Accept the quest" });
  await page.route("**/assets/quest-*.js", (route) => route.abort());
  // Set up before the page is opened, or the failure could pass unnoticed. It comes from loading
  // ahead, which must stay silent: the message is due only when the player asks for the screen.
  const fetchedAhead = page.waitForEvent("requestfailed");
  await page.goto("/");
  await signIn(page);
  await fetchedAhead;
  expect(await page.getByText("Server connection error").isVisible()).toBe(false);
  await quest.click();
  await page.getByText("Server connection error").waitFor();
  await tap(page, "Ok");
  await page.unroute("**/assets/quest-*.js");

  // A browser that never asks for a part again makes the client start anew.
  const restart = page.waitForEvent("load").then(() => quest.click());
  await quest.click();
  // Two outcomes are right: the screen opens at once, or the page loads anew and the quest is
  // clicked a second time. Whichever comes first, the button must be there in the end.
  await Promise.race([accept.waitFor(), restart]);
  await accept.waitFor();
});

it("starts anew where a newer client has taken the place of what a screen lacks", async () => {
  const page = await enter(await startGame(), "Irina", "granite");
  // The screen itself comes, but not what reads the replies that it waits for.
  const isReader = (url: URL) => url.pathname.includes("/assets/airport-");
  let isMissing = true;
  await page.route(isReader, async (route) => {
    const answer = await route.fetch();
    const isScreen = (await answer.text()).includes("extends");
    if (isScreen || !isMissing) return route.fulfill({ response: answer });
    return route.fulfill({ status: 404 });
  });
  await openFromMenu(page, "Other", "Airport");
  // The message may be shown more than once, and waiting for several matches at a time would
  // throw.
  await page.getByText("Server connection error").first().waitFor();
  await tap(page, "Ok");
  const restart = page.waitForEvent("load");
  await tap(page, "Try again");
  await restart;
  // The file can be had again only after the restart, so the restart itself can't be owed to a
  // successful retry.
  isMissing = false;
  await openFromMenu(page, "Other", "Airport");
  await page.getByText("Select a flight").waitFor();
});

it("fills the frame around the screens once what it lacks can be had", async () => {
  const page = await newPage(await startGame(), { expectedErrors: [/ERR_FAILED/] });
  let attempts = 0;
  // The second attempt is still failing when the next screen opens.
  await page.route("**/users/short_infos.json*", async (route) => {
    // Requests 1 and 2 fail after half a second each; from the third on they reach the game.
    attempts += 1;
    if (attempts > 2) return route.continue();
    await pause(500);
    await route.abort();
  });
  await page.goto("/");
  await signIn(page);
  await page.getByText("Server connection error").waitFor();
  await tap(page, "Ok");

  await page.getByText("Your first job").click();
  await page.getByText("Lv. 1").waitFor();
  await tap(page, "Back");
  await tap(page, "Menu");
  await page.getByText("Citizen | Lindholm").waitFor();
});

it("shows what a company has instead of a form to pay it again, where the answer was lost", async () => {
  const page = await enter(await startGame(), "Marek", "harbour");
  await openFromMenu(page, "Economy", "Business");
  await page.getByText("Harbor Bakery").click();
  const balance = page.locator(".js-current-screen .c-balance .js-currency").first();
  const before = Number(await balance.innerText());
  await tap(page, "Refill");
  await page.getByLabel("Sum").fill("150");
  // Switched on this late so that signing in and opening the company still get their answers.
  await trouble(page, { loseActions: true });
  await page.getByRole("button", { name: /^Add/ }).click();
  await page.getByText(/this may have worked/).waitFor();
  await tap(page, "Ok");
  // The payment counted although its answer was lost: the balance must have grown by 150 exactly
  // once, and the page must show it without a reload.
  await expect.poll(async () => Number(await balance.innerText())).toBe(before + 150);
});

// Each row gives the menu's group and entry, the tab, the address of its list and the words for an
// empty list.
it.each([
  ["Economy", "Trade center", "Sale", "exchanges/user_lots", "You have nothing on sale"],
  ["Politics", "City Hall", "Bills", "city_bills/all", "There is nothing to decide now"],
])("doesn't call a list empty that could not be loaded: %s, %s, %s", async (...names) => {
  const [group, entry, tab, list, words] = names;
  const page = await newPage(await startGame(), { expectedErrors: [/500/] });
  await page.goto("/");
  await signIn(page);
  const address = `**/${list}.json*`;
  await page.route(address, (route) => route.fulfill({ status: 500 }));
  await openFromMenu(page, group, entry);
  await tap(page, tab);
  const again = page.getByText("Try again");
  // Comes before the check below, which would otherwise pass merely because nothing had been drawn
  // yet.
  await again.waitFor();
  const none = page.getByText(words);
  expect(await none.isVisible()).toBe(false);
  await page.unroute(address);
  await again.click();
  // This time the list really is empty, so the same words that were wrong before are now right.
  await none.waitFor();
});
