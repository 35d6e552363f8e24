/*
 * Plays the chat with one or two players, each on a page of their own, against a game started for
 * the test. Every player comes in through enter, which returns only after the page's socket has
 * received something, so that what is said next isn't missed. The tests then write on one page and
 * look for the outcome on the other: the mark for unread messages, the text itself, the scroll
 * position or a ban.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, screenshot, signIn, startGame, tap } from "../browser";

const phone = { width: 390, height: 844 };
const desktop = { width: 1024, height: 768 };

/** Resolves once the page hears what is said in the chat; what was said before is no news. */
const hearsChat = (page: Page) =>
  new Promise((resolve) => {
    // Reports only sockets opened from now on, so this has to be called before the page is loaded.
    page.on("websocket", (socket) => socket.on("framereceived", resolve));
  });

/** A player with the home screen before them. */
async function enter(game: string, name: string, password: string, viewport = phone) {
  const page = await newPage(game, { viewport });
  // Kept as a promise and awaited after signing in; awaiting it here would block before the page
  // is even opened.
  const connection = hearsChat(page);
  await page.goto("/");
  await signIn(page, { name, password });
  await page.getByRole("button", { name: "Chat", exact: true }).waitFor();
  await connection;
  return page;
}

const input = (page: Page) => page.getByRole("textbox", { name: "Message" });
const openChat = (page: Page) => tap(page, "Chat");

async function say(page: Page, text: string): Promise<void> {
  await input(page).fill(text);
  await input(page).press("Enter");
}

it("lets players in, and hear the chat, on a page that comes in the clear", async () => {
  // Plain http under a name other than localhost is no secure context, so browser features
  // reserved for such contexts are absent here.
  const { port } = new URL(await startGame());
  await enter(`http://game.test:${port}`, "Anna", "sunrise");
});

it("lets two players talk", async () => {
  const game = await startGame();
  const anna = await enter(game, "Anna", "sunrise");
  const marek = await enter(game, "Marek", "harbour", desktop);
  const news = marek.locator("#chat-outer-msg-count");
  await openChat(anna);
  expect(await news.isVisible()).toBe(false);
  // The tags must arrive as typed text and not as formatting, which is why Marek's page is
  // searched for them literally.
  await say(anna, "Does <b>anybody</b> know the way?");
  await news.waitFor();

  await openChat(marek);
  await marek.getByText("Does <b>anybody</b> know the way?").waitFor();
  await tap(marek, "Anna");
  expect(await input(marek).inputValue()).toBe("Anna, ");
  await input(marek).pressSequentially("turn left");
  await input(marek).press("Control+Enter");
  await input(marek).pressSequentially("at the tram");
  // This one only chooses a word that an input method offers.
  await input(marek).dispatchEvent("keydown", { key: "Enter", isComposing: true });
  expect(await input(marek).inputValue()).toBe("Anna, turn left\nat the tram");
  await input(marek).press("Enter");
  expect(await input(marek).inputValue()).toBe("");

  // The search treats a line break as a space, so it finds the message either way; the comparison
  // of innerText below is what proves that the break survived.
  const answer = anna.getByText("Anna, turn left at the tram");
  await answer.waitFor();
  expect(await answer.innerText()).toBe("Anna, turn left\nat the tram");
  expect(await answer.locator("b").innerText()).toBe("Anna");
  await screenshot(anna, "chat-phone");
  await screenshot(marek, "chat-desktop");

  await marek.keyboard.press("Escape");
  await input(marek).waitFor({ state: "detached" });
  // Closing the chat must give the focus back to the button that opens it.
  expect(await marek.locator(".js-chat:focus").count()).toBe(1);
  expect(await news.isVisible()).toBe(false);
});

it("leaves the reader's place alone, and follows the talk at its end", async () => {
  const game = await startGame();
  const anna = await enter(game, "Anna", "sunrise");
  const marek = await enter(game, "Marek", "harbour");
  await openChat(anna);
  await openChat(marek);
  // Thirty lines outgrow the screen of 844 pixels, so there is something to scroll.
  for (let line = 1; line <= 30; line++) await say(marek, `Line ${line}`);
  const latest = anna.getByText("Line 30", { exact: true });
  await latest.waitFor();
  // The last line has to end more than 40 pixels above the lower edge: on this phone, above 804.
  const isInView = () =>
    latest.evaluate((one) => one.getBoundingClientRect().bottom < innerHeight - 40);
  expect(await isInView()).toBe(true);

  const read = anna.getByText("Line 5", { exact: true });
  await read.scrollIntoViewIfNeeded();
  // The position is relative to the window, so it would change if the new line made the list
  // scroll.
  const place = async () => Math.round((await read.boundingBox())?.y ?? 0);
  const before = await place();
  await say(marek, "Line 31");
  await anna.getByText("Line 31", { exact: true }).waitFor({ state: "attached" });
  expect(await place()).toBe(before);
});

it("lets the keeper of the chat silence a player", async () => {
  const game = await startGame();
  const anna = await enter(game, "Anna", "sunrise");
  const irina = await enter(game, "Irina", "granite", desktop);
  await openChat(anna);
  await openChat(irina);
  await tap(irina, "Players");
  await irina.locator(".c-chat-user", { hasText: "Anna" }).click();
  await tap(irina, "Ban");

  await anna.getByText("You are banned until").waitFor();
  await say(anna, "But why?");
  // A message that was refused stays in the field. That is a value and no text of the page, so the
  // count of zero below is not upset by it.
  expect(await input(anna).inputValue()).toBe("But why?");
  // Counted from zero: this is the second notice, which the attempt to speak brings.
  await anna.getByText("You are banned until").nth(1).waitFor();
  expect(await anna.getByText("But why?").count()).toBe(0);
});
