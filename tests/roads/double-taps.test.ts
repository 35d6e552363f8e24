/*
 * Checks that a quick second tap neither repeats a hire or dismissal nor answers a question that
 * has just opened, while deliberate taps still count. Each test runs once with touch and once with
 * mouse events, which go to the browser at raw coordinates with a timestamp of their own.
 * Positions are therefore measured beforehand, and a tap lands on whatever is there by then.
 */
import type { Locator, Page } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, openFromMenu, signIn, startGame, tap, trouble } from "../browser";

const hands = ["finger", "mouse"] as const;
type Hand = (typeof hands)[number];

const settled = (page: Page) => page.waitForTimeout(500);

type Place = readonly [x: number, y: number];

async function centreOf(target: Locator): Promise<Place> {
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  return [x + width / 2, y + height / 2];
}

/** Taps at a time in Unix seconds: that is what the page reads, however late a busy machine brings the tap. */
async function tapAt(timestamp: number, page: Page, [x, y]: Place, hand: Hand, clickCount = 1) {
  const browser = await page.context().newCDPSession(page);
  const click = { x, y, button: "left", clickCount, timestamp } as const;
  if (hand === "finger") {
    const touchPoints = [{ x, y }];
    await browser.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints, timestamp });
    await browser.send("Input.dispatchTouchEvent", {
      type: "touchEnd",
      touchPoints: [],
      timestamp,
    });
  } else {
    await browser.send("Input.dispatchMouseEvent", { ...click, type: "mousePressed" });
    await browser.send("Input.dispatchMouseEvent", { ...click, type: "mouseReleased" });
  }
  await browser.detach();
}

/** Taps as fast as impatient players do; the page has time to show what comes of each. */
async function tapTwice(page: Page, place: Place, hand: Hand): Promise<void> {
  // Both stamps come from one start, so they lie 80 ms apart even if the second tap is sent late.
  const began = Date.now() / 1000;
  for (const clickCount of [1, 2]) {
    await tapAt(began + 0.08 * clickCount, page, place, hand, clickCount);
    await page.waitForTimeout(clickCount === 1 ? 60 : 500);
  }
}

/** When the next tap has had its effect, in Unix seconds. */
async function signOf(page: Page): Promise<number> {
  // Runs in the page, where null keeps the wait going; once the sign is there, the result is the
  // time at which it was found.
  const sign = () => document.querySelector(".c-btn__done") && Date.now() / 1000;
  return (await (await page.waitForFunction(sign)).jsonValue()) ?? 0;
}

/** How a company's owner sees its staff. */
async function openStaff(): Promise<Page> {
  const page = await newPage(await startGame());
  await page.goto("/");
  await signIn(page, { name: "Marek", password: "harbour" });
  await openFromMenu(page, "Economy", "Business");
  await page.getByText("Harbor Bakery").click();
  await tap(page, "Employees");
  await page.locator(".js-up-level").waitFor();
  await settled(page);
  return page;
}

it.each(hands)("hires and dismisses one person by a double tap of the %s", async (hand) => {
  const page = await openStaff();
  await tap(page, "Hire foreign workers");
  const offer = page.locator(".js-hire-worker").first();
  await offer.waitFor();
  // Each double tap must add one: Hired: 1 after the first pair, Hired: 2 after the second.
  for (const count of [1, 2]) {
    await settled(page);
    await tapTwice(page, await centreOf(offer), hand);
    await page.getByText(`Hired: ${count}`).waitFor();
  }

  await tap(page, "Back");
  await tap(page, "List of employees");
  const people = page.locator(".js-delete-foreign-worker");
  await expect.poll(() => people.count()).toBe(2);
  await settled(page);
  await tapTwice(page, await centreOf(people.first()), hand);
  // Two were on the list, so 0 here would mean that the second tap had dismissed the other one,
  // too.
  expect(await people.count()).toBe(1);
});

/** Somebody whom the owner may hire, and where to tap for that. */
async function openOffer() {
  const page = await openStaff();
  await tap(page, "Hire foreign workers");
  const offer = page.locator(".js-hire-worker").first();
  await offer.waitFor();
  await settled(page);
  return { page, place: await centreOf(offer) };
}

it.each(hands)("hires one person by a %s that taps on until the answer is seen", async (hand) => {
  const { page, place } = await openOffer();
  await trouble(page, { delay: 400 });
  // Starts to watch before the taps and is awaited after them, so a sign that comes early is not
  // missed.
  const done = signOf(page);
  for (const _tap of [1, 2]) await tapAt(Date.now() / 1000, page, place, hand);
  // Stamped with the moment the answer appeared, which leaves no time to have read it.
  await tapAt(await done, page, place, hand);
  await trouble(page);
  await settled(page);
  expect(await page.getByText("Hired: 1").count()).toBe(1);
});

it.each(hands)("hires by each tap of a %s that comes after a look", async (hand) => {
  const { page, place } = await openOffer();
  for (const count of [1, 2, 3]) {
    await tapAt(Date.now() / 1000, page, place, hand);
    await page.getByText(`Hired: ${count}`).waitFor();
    // This pause makes the next tap a deliberate one, so three taps hire three.
    await page.waitForTimeout(400);
  }
});

it.each(hands)("lets a question stand that opens under the %s", async (hand) => {
  const page = await openStaff();
  const upgrade = page.locator(".js-up-level");
  const size = { width: 390, height: 1600 };
  for (const name of ["Cancel", "Ok"]) {
    // The round before has changed the height, and the sum below counts from 1600.
    await page.setViewportSize(size);
    await upgrade.click();
    const answer = page.getByRole("dialog").getByRole("button", { name });
    const [x, y] = await centreOf(answer);
    await answer.press("Escape");
    // A centred popup moves down by half of what the window gains. With the answer at 860 and the
    // button at 1000, the height grows by 280 to 1880, and the answer comes to 1000.
    const top = Math.round((await centreOf(upgrade))[1]);
    // The popup stands in the middle of the window, and so it comes to where the button is.
    await page.setViewportSize({ ...size, height: size.height + 2 * Math.round(top - y) });
    await settled(page);
    await tapTwice(page, [x, top], hand);
    // A precision of -1 allows less than 5 pixels of difference; the question must still be open
    // in its place.
    expect(await centreOf(answer)).toEqual([x, expect.closeTo(top, -1)]);
    await answer.press("Escape");
  }
});

it.each(hands)("takes every step that the %s taps fast", async (hand) => {
  const page = await openStaff();
  await tap(page, "Change the conditions");
  const more = page.getByRole("button", { name: "+1", exact: true });
  await tapTwice(page, await centreOf(more), hand);
  // Here both taps are meant, unlike those for a hire: two steps of +1 have to end at 3.
  expect(await page.getByLabel("Min. skill level").inputValue()).toBe("3");
});
