/*
 * Goes through the ways a sign-in begins, lasts and ends: by the player's hand, by a reload, by
 * another tab or device, and by what the server or the connection does. Three locators tell the
 * states apart: the Quests heading means signed in, the password field means signed out, and a
 * quest is something to tap that makes the page ask the server. Tabs of one context share the
 * sign-in, while newPage stands for another device. Troubles and routes are set before the step
 * that should meet them and taken away before the recovery is tried.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, openHome, screenshot, signIn, startGame, tap, trouble } from "../browser";

const home = (page: Page) => page.getByRole("heading", { name: "Quests" });
const password = (page: Page) => page.getByLabel("Password");
const quest = (page: Page) => page.getByText("Your first job");

/** What the browser itself writes about answers that are no success. */
const refused = /Failed to load resource/;

it("signs in, stays signed in, and signs out for good", async () => {
  const page = await newPage(await startGame());
  await page.goto("/");
  await signIn(page, { name: "Anna", password: "sunset" });
  await page.getByText("Incorrect login or password").waitFor();
  // Enter goes to whatever has the focus, so the button must have it first. This also shows that
  // the dialog can be closed from the keyboard.
  await page.locator("button:focus", { hasText: "Ok" }).waitFor();
  await page.keyboard.press("Enter");

  await signIn(page);
  await home(page).waitFor();
  await screenshot(page, "home");
  await page.reload();
  await home(page).waitFor();
  // The heading alone would not prove it: the sign-in must be gone as well.
  expect(await password(page).count()).toBe(0);

  await tap(page, "Menu");
  await tap(page, "Settings");
  await tap(page, "Log out");
  await password(page).waitFor();
  // A second look after a reload, since a sign-in that was still saved would come back here.
  await page.reload();
  await password(page).waitFor();
});

it("lets one player at a time play in a browser, whichever of its tabs they sign in or out in", async () => {
  const page = await openHome({ expectedErrors: [refused] });
  const other = await page.context().newPage();
  let signIns = 0;
  // Listens before the tab opens its first page, so that no sign-in of this tab escapes the count.
  other.on("request", (request) => {
    if (request.url().includes("app_auth")) signIns += 1;
  });
  await other.goto("/");
  await home(other).waitFor();
  // The same player signs in again, by themselves and silently.
  await page.reload();
  await home(page).waitFor();
  await trouble(page, { expireSessions: true });
  await quest(page).click();
  await page.getByRole("heading", { name: "Quest", exact: true }).waitFor();
  await home(other).waitFor();
  // Opening the tab, the reload of the first one and the expired session together may cost this
  // tab one sign-in, no more.
  expect(signIns).toBe(1);

  await page.getByRole("button", { name: "Back" }).click();
  await tap(page, "Menu");
  await tap(page, "Settings");
  await tap(page, "Log out");
  await password(other).waitFor();
  await signIn(page, { name: "Irina", password: "granite" });
  await home(page).waitFor();
  await home(other).waitFor();
  await tap(other, "Menu");
  await tap(other, "Settings");
  // The name proves that the other tab has changed to the new player, and not merely found its way
  // home.
  await other.getByText("Irina").first().waitFor();
  // One more than before: the change to Irina.
  expect(signIns).toBe(2);
});

it("lets all tabs of a browser in that start together, however late answers come", async () => {
  const page = await openHome({ expectedErrors: [refused] });
  const tabs = [page, await page.context().newPage(), await page.context().newPage()];
  await trouble(page, { delay: 500 });
  // Started side by side, not one after the other. With half a second on the answers the tabs
  // overlap, and one would otherwise be done before the next begins.
  await Promise.all(tabs.map((tab) => tab.goto("/")));
  await Promise.all(tabs.map((tab) => quest(tab).click()));
  for (const tab of tabs) await tab.getByRole("button", { name: "Accept the quest" }).waitFor();
});

it("leads to the sign-in when the player signs out in another tab, also without a connection", async () => {
  const page = await openHome({ expectedErrors: [/ERR_INTERNET_DISCONNECTED/] });
  const other = await page.context().newPage();
  await other.goto("/");
  await home(other).waitFor();
  await tap(page, "Menu");
  await tap(page, "Settings");
  // The settings must be on the screen before the connection goes, as they might not load
  // afterwards.
  await page.getByRole("button", { name: "Log out" }).waitFor();
  // Holds for the whole context, so the other tab must learn of the sign-out without the network,
  // too.
  await page.context().setOffline(true);
  await tap(page, "Log out");
  await password(other).waitFor();
});

it("does not wait for the server's newer texts, and shows them when they come", async () => {
  const page = await newPage(await startGame());
  // A promise runs its function at once, so arrive is already the real resolve when the route is
  // set. The empty function only gives the variable a value until then.
  let arrive = () => {};
  const late = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  // Set before the page opens, so that the request for texts is held back from the start.
  await page.route("**/translations/get/*", async (route) => {
    await late;
    const text = { id: 1, locale: "eng", variable: "Login", translation: "Come in" };
    await route.fulfill({ json: [text] });
  });
  await page.goto("/");
  // Typing here shows that the form is usable while the texts are still held back.
  await password(page).fill("sunrise");
  arrive();
  await page.getByRole("button", { name: "Come in" }).waitFor();
  // The new texts must not build the form anew, or the typed password would be lost.
  expect(await password(page).inputValue()).toBe("sunrise");
});

it("says that there is no connection, and signs in once there is one", async () => {
  const page = await newPage(await startGame(), { expectedErrors: [/ERR_INTERNET_DISCONNECTED/] });
  await page.goto("/");
  // The page has to be loaded first, since it could not be fetched without a connection.
  await password(page).waitFor();
  await page.context().setOffline(true);
  await signIn(page);
  await page.getByText("Failed to connect to server").waitFor();
  await tap(page, "Ok");

  await page.context().setOffline(false);
  await signIn(page);
  await home(page).waitFor();
});

it("keeps a sign-in over a start without a connection", async () => {
  const page = await openHome({ expectedErrors: [/ERR_EMPTY_RESPONSE/] });
  // The page itself still has to come with the reload, for it is what shows the message.
  await trouble(page, { offline: true });
  await page.reload();
  await page.getByText("Failed to connect to server").waitFor();
  await screenshot(page, "start-offline");
  await tap(page, "Try again");
  await page.getByText("Failed to connect to server").waitFor();
  await trouble(page);
  await tap(page, "Try again");
  // Nobody has typed a password since the reload: the saved sign-in was enough.
  await home(page).waitFor();
});

it("goes on without a word when the server has forgotten the session", async () => {
  const page = await openHome({ expectedErrors: [refused] });
  await trouble(page, { expireSessions: true });
  await quest(page).click();
  await tap(page, "Accept the quest");
  await home(page).waitFor();
  // Getting home could also follow a dialog that was closed, so the absence of one is checked by
  // itself.
  expect(await page.locator(".js-modal").count()).toBe(0);
});

it("leads to the sign-in when the server has forgotten the session and takes another password", async () => {
  const page = await openHome({ expectedErrors: [refused] });
  // Stands in for a server that refuses the saved password when the page tries to sign in again by
  // itself.
  await page.route("**/app_auth.json*", (route) =>
    route.fulfill({ json: { error: 1, setFlash: [{ msg: "The password has changed" }] } }),
  );
  await trouble(page, { expireSessions: true });
  await quest(page).click();
  await page.getByText("The password has changed").waitFor();
  await tap(page, "Ok");
  // From here on the real server answers, or the sign-in by hand would be refused as well.
  await page.unroute("**/app_auth.json*");
  await signIn(page);
  await home(page).waitFor();
});

it("stops while another device has the game, and takes it back", async () => {
  const page = await openHome({ expectedErrors: [refused] });
  // The origin leads the second device to the same running game. A new startGame would give it a
  // game of its own, and nobody would be thrown out.
  const other = await newPage(new URL(page.url()).origin);
  await other.goto("/");
  await signIn(other);
  // The other device has to be in before the first page asks the server again, or there would be
  // nothing to tell it.
  await home(other).waitFor();

  await quest(page).click();
  await page.getByText("You have logged in from another device").waitFor();
  await screenshot(page, "signed-in-elsewhere");
  await tap(page, "Reconnect");
  await home(page).waitFor();
});

it("waits for the end of a maintenance", async () => {
  const page = await openHome({ expectedErrors: [refused] });
  const maintenance = page.getByText("Server maintenance mode");
  await trouble(page, { status: 503 });
  // The header may ask the server before the player does.
  await quest(page).or(maintenance).first().click();
  await maintenance.waitFor();
  await screenshot(page, "maintenance");
  // Trying again while the server still answers 503 must lead back to the same message.
  await tap(page, "Reconnect");
  await maintenance.waitFor();
  await trouble(page);
  await tap(page, "Reconnect");
  await quest(page).waitFor();
});

// Each row gives the server's reason, the words the player sees, and what the next start shows. An
// outdated app says nothing against the password, so the sign-in is kept and leads home; a changed
// password makes it worthless, so the form comes back.
it.each([
  ["INCORRECT_CLIENT_VERSION", "Old version of the app", home],
  ["The password has changed", "The password has changed", password],
])("keeps the saved sign-in only while it is good: %s", async (reason, told, next) => {
  const page = await openHome();
  const refusal = { error: 1, setFlash: [{ msg: reason }] };
  // The refusal is an ordinary answer with status 200, so the browser reports no failed load and
  // the page needs no expected errors.
  await page.route("**/app_auth.json*", (route) => route.fulfill({ json: refusal }));
  await page.reload();
  await page.getByText(told).waitFor();
  await page.unroute("**/app_auth.json*");
  await page.reload();
  await next(page).waitFor();
});
