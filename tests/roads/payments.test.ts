/*
 * Buys zGold in three ways: on a payment page inside the game, on one in a separate window, and in
 * the store of a phone. The tests let payments fail, get lost or stay unanswered on the way, and
 * then compare the player's zGold with what was paid for. A purchase in the store takes two steps,
 * the answer of the store and a request that finishes the payment on the game server, and a break
 * between them must neither lose zGold nor give it twice.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, openHome, screenshot, signIn, startGame, tap, trouble } from "../browser";
import { FakePhone } from "../fake-phone";
import { startPhoneApp } from "../phone-app";

/**
 * Counting starts at zero, so this is the second amount in the header.
 */
const zGold = (page: Page) => page.locator("#short-info .js-currency").nth(1).innerText();

const openPackages = (page: Page) => page.locator("#short-info .js-zgold-buy").click();

const buy = (page: Page, title: string) =>
  page.locator(".c-package", { hasText: title }).getByRole("button", { name: "Buy" }).click();

/** The player reads that the purchase has arrived, and owns so much now. */
async function hasGot(page: Page, total: number) {
  await page.getByText("Purchase completed").waitFor();
  await tap(page, "Well done");
  // The header may catch up later than the message, so it is polled. The total is all that the
  // player owns, not what this purchase added.
  await expect.poll(() => zGold(page)).toBe(String(total));
}

it("sells zGold on a payment page", async () => {
  const page = await openHome({ expectedErrors: [/status of 403/] });
  // The frame is looked up anew at each use, so this may be made before the frame exists and
  // serves both payments.
  const payment = page.frameLocator("#xsolla-iframe");
  await openPackages(page);
  await screenshot(page, "zgold");
  await buy(page, "A handful");
  await payment.getByText("Pay with a card that has no money").click();
  await payment.getByText("Your card was refused").waitFor();
  await page.getByRole("button", { name: "Close" }).click();
  await page.getByText("Payment failed or not completed correctly").waitFor();
  await tap(page, "Ok");

  // Who was away for long is signed in again by the first attempt.
  await trouble(page, { expireSessions: true });
  await buy(page, "A handful");
  await page.getByText("Purchase failed").waitFor();
  await tap(page, "Ok");
  await buy(page, "A handful");
  await payment.getByText("Pay", { exact: true }).click();
  // One handful is 50, so neither the refused card nor the failed attempt has added anything.
  await hasGot(page, 50);
});

it("opens the payment page of a phone without a store in a window of its own", async () => {
  const page = await newPage(await startGame());
  await FakePhone.around(page, { platform: "Windows Phone" });
  await page.goto("/");
  await signIn(page);
  await openPackages(page);
  // The wait for the window starts together with the purchase, so its opening cannot be missed.
  const [payment] = await Promise.all([page.waitForEvent("popup"), buy(page, "A handful")]);
  await payment.getByText("Pay", { exact: true }).click();
  await page.getByText("Purchase completed").waitFor();
  // The payment window has to close by itself once the payment is done.
  expect(page.context().pages()).toHaveLength(1);
});

it("gives once what was paid for in the phone's store, though answers get lost and the client dies", async () => {
  const page = await newPage(await startGame(), { expectedErrors: [/ERR_INCOMPLETE/] });
  const phone = await FakePhone.around(page);
  const home = page.getByRole("heading", { name: "Quests" });
  await page.goto("/");
  await signIn(page);
  await home.waitFor();
  await openPackages(page);
  await buy(page, "A purse");
  await phone.answerStore("cancel");
  await page.getByText("Purchase failed").waitFor();
  await tap(page, "Ok");

  // The game server has heard of the payment, and its answer does not arrive.
  await trouble(page, { loseActions: true });
  await buy(page, "A purse");
  await phone.answerStore("buy");
  await page.getByRole("button", { name: "Refresh" }).waitFor();
  await screenshot(page, "zgold-not-finished");
  // Answers have to arrive again before the player taps Refresh, or that attempt would be lost as
  // well.
  await trouble(page);
  await tap(page, "Refresh");
  // The server hears of the same payment twice, but a purse counts once: 150, not 300.
  await hasGot(page, 150);

  const finishing = "**/payments/platform/finish";
  // The handler neither answers nor passes the request on, so it hangs. It does so once, and the
  // attempt after the reload gets through.
  await page.route(finishing, () => {}, { times: 1 });
  await buy(page, "A chest");
  // The reload must not come before this request has been sent, for the client is to die between
  // paying and finishing.
  await Promise.all([page.waitForRequest(finishing), phone.answerStore("buy")]);
  await page.reload();
  await page.getByText("Purchase completed").waitFor();
  // The chest adds 500 to the 150 from before.
  await expect.poll(() => zGold(page)).toBe("650");

  await page.reload();
  await home.waitFor();
  await expect.poll(() => zGold(page)).toBe("650");
  // The payment was finished after the first reload, so the second one finds nothing to hand out.
  expect(await page.getByText("Purchase completed").count()).toBe(0);
});

it("sells to the next player when the last one has left the store without an answer", async () => {
  const page = await newPage(await startGame());
  const phone = await FakePhone.around(page);
  await page.goto("/");
  await signIn(page);
  await openPackages(page);
  // The store is never answered for this purchase, which is still open when the player logs out.
  await buy(page, "A purse");
  await tap(page, "Menu");
  await tap(page, "Settings");
  await tap(page, "Log out");

  await signIn(page, { name: "Irina", password: "granite" });
  await page.getByRole("heading", { name: "Quests" }).waitFor();
  // Irina may own some zGold already, so the check counts from there: with 20 before, a handful
  // makes 70.
  const before = Number(await zGold(page));
  await openPackages(page);
  await buy(page, "A handful");
  await phone.answerStore("buy");
  await hasGot(page, before + 50);
});

it("sells in the phone's own app, whose page lies on another site than the game server", async () => {
  const page = await newPage(await startPhoneApp(), { isInApp: true });
  const phone = await FakePhone.around(page);
  await page.goto("/");
  await signIn(page);
  await openPackages(page);
  await buy(page, "A handful");
  await phone.answerStore("buy");
  await hasGot(page, 50);
});
