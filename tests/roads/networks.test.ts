/*
 * Signs players in, signs them up and links their accounts through social networks, which ask the
 * player in a window of their own. A test opens that window from the game's page, picks an answer
 * in it, and then watches what the game's page makes of the answer. The last two tests forge
 * answers, to see that the client believes only the window it has opened, and only for the sign-in
 * under way.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, openFromMenu, screenshot, signIn, startGame, tap } from "../browser";
import { FakePhone } from "../fake-phone";
import { startPhoneApp } from "../phone-app";

/** Taps the button of a network, and gives the window that opens. */
async function ask(page: Page, network: string | RegExp): Promise<Page> {
  const button = page.getByRole("button", { name: network });
  // The wait for the window begins before the click, for a window that opened earlier than the
  // wait would be missed.
  const [asking] = await Promise.all([page.waitForEvent("popup"), button.click()]);
  return asking;
}

/**
 * This returns once the choice is clicked, not once the client has dealt with it, so callers wait
 * for the next screen themselves.
 */
const answer = async (page: Page, network: string | RegExp, text: string) =>
  (await ask(page, network)).getByText(text).click();

const leave = async (page: Page) => {
  await tap(page, "Menu");
  await tap(page, "Settings");
  await tap(page, "Log out");
  // The field shows that the sign-in screen is back, where the buttons of the networks stand for
  // the next step.
  await page.getByLabel("Password").waitFor();
};

/** What players do with a network once they are signed in. */
async function findAndLink(page: Page, friendsWhoPlay: number) {
  await openFromMenu(page, "Communication", "Friends");
  await page.locator(".c-tabs").getByText("Search").click();
  await answer(page, /via Facebook/, "I am Tomasz");
  // The number depends on who has signed up by Facebook earlier in the same test: 1 after Lena has
  // done so, 0 on the phone, where nobody has.
  await page.getByText(`Users found: ${friendsWhoPlay}`).waitFor();
  await screenshot(page, "network-friends");
  await tap(page, "Menu");
  await tap(page, "Settings");
  // The network is asked a second time here, for the search for friends has not linked the
  // account.
  await answer(page, /^Connect.*Facebook/, "I am Tomasz");
  await page.getByRole("button", { name: /Tomasz Nowak.*Facebook/ }).waitFor();
  await screenshot(page, "network-linked");
}

it("lets a player in by a network, again later, and by another one", async () => {
  const page = await newPage(await startGame());
  const home = page.getByRole("heading", { name: "Quests" });
  await page.goto("/");
  await answer(page, "Facebook", "No, thank you");
  await page.getByText("Authentication failed").waitFor();
  await tap(page, "Ok");

  await answer(page, "Facebook", "I am Lena");
  await tap(page, "No, create an account");
  // No city is chosen yet, so the form is refused. What the network has told must outlast that,
  // for the second attempt does not ask it again.
  await tap(page, "Sign up");
  await page.getByText("Please select a city").waitFor();
  await screenshot(page, "network-sign-up-refused");
  await tap(page, "Next");
  await page.getByRole("combobox").selectOption("Port Avera");
  await tap(page, "Sign up");
  await tap(page, "Well done");
  await home.waitFor();
  // The session has to survive a reload without another question to the network.
  await page.reload();
  await home.waitFor();

  await leave(page);
  await answer(page, "Facebook", "I am Lena");
  // The account is known by now, so Lena gets home without being asked whether she has one.
  await home.waitFor();

  await leave(page);
  await answer(page, "Google+", "I am Tomasz");
  // This ties the Google+ identity to Anna's account, which her password has to prove.
  await tap(page, "Yes, I do");
  await page.getByRole("textbox", { name: "Nickname or email" }).fill("Anna");
  await page.getByRole("textbox", { name: "Password" }).fill("sunrise");
  await screenshot(page, "network-link");
  await tap(page, "Login");
  await home.waitFor();
  await findAndLink(page, 1);
  // Only the game is left open: the windows of the networks have all been closed.
  expect(page.context().pages()).toHaveLength(1);
});

it("asks a network in the phone's own browser, whose page has another origin than the game server", async () => {
  const page = await newPage(await startPhoneApp(), { isInApp: true });
  await FakePhone.around(page);
  await page.goto("/");
  await answer(page, "Facebook", "No, thank you");
  await page.getByText("Authentication failed").waitFor();
  await tap(page, "Ok");
  await signIn(page);
  await findAndLink(page, 0);
  await leave(page);
  await answer(page, "Facebook", "I am Tomasz");
  // The account was linked in findAndLink, so Facebook alone is enough to get in now.
  await page.getByRole("heading", { name: "Quests" }).waitFor();
  expect(page.context().pages()).toHaveLength(1);
});

it("takes nobody's word but that of the window that asks the player", async () => {
  const page = await newPage(await startGame());
  const strangers = "access_token=fb-501&expires_in=3600&user_id=501";
  await page.goto("/");
  const asking = await ask(page, "Facebook");
  // The client is waiting for an answer from here on, which is when a stranger's word could do
  // harm.
  await asking.getByText("I am Lena").waitFor();

  // A page that the client has opened, too, on the game server.
  const [other] = await Promise.all([
    page.waitForEvent("popup"),
    page.evaluate((said) => void open(`/social/api/clientCallback?${said}`), strangers),
  ]);
  await other.getByText("You can close this window").waitFor();
  await other.close();

  // The right window, on another server.
  const elsewhere = "http://elsewhere.test/";
  const word = { access_token: "fb-501", expires_in: 3600, user_id: "501" };
  // The route is set on the whole context, because the window that asks is a page of its own. The
  // page served here posts to any origin, so it is left to the client to look at where a message
  // comes from.
  await page.context().route(elsewhere, (route) =>
    route.fulfill({
      contentType: "text/html",
      body: `<link rel="icon" href="data:,">Come in<script>opener.postMessage(${JSON.stringify(word)}, "*")</script>`,
    }),
  );
  // A page that leads on itself keeps its tie to the client.
  await asking.evaluate((address) => location.assign(address), elsewhere);
  await asking.getByText("Come in").waitFor();
  await asking.evaluate(() => history.back());
  await asking.getByText("I am Tomasz").click();
  await tap(page, "No, create an account");
  // The name is Tomasz's, so the client was still waiting after both forged messages and took the
  // choice made in the right window.
  await expect.poll(() => page.getByLabel("Full name").inputValue()).toBe("Tomasz Nowak");
});

it("refuses the answer to another sign-in where the game server tells for which one it is", async () => {
  const page = await newPage(await startGame());
  const word = { access_token: "fb-501", expires_in: 3600, user_id: "501", state: "another" };
  // The answer comes from the right window and from the address of the game server, so its state
  // is what is wrong with it.
  await page.context().route("**/social/api/clientCallback?*", (route) =>
    route.fulfill({
      contentType: "text/html",
      body: `<link rel="icon" href="data:,"><script>opener.postMessage(${JSON.stringify(word)}, "*")</script>`,
    }),
  );
  await page.goto("/");
  await answer(page, "Facebook", "I am Lena");
  await page.getByText("Authentication failed").waitFor();
});
