/*
 * Measures the strips of tabs that screens share, in real pages of several window sizes. Most
 * tests open a screen from the menu, find its strip through stripOf and compare positions in
 * pixels. They check that the strip stays put while its tabs load, leaves room for the list, shows
 * that it goes on beyond the window, and scrolls to a tab that was tapped. Many values are polled,
 * because loading and scrolling take a while to settle.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { done, enter, openFromMenu, openHome, startGame, trouble } from "./browser";

/** Where screens share a strip of tabs: an entry of the menu, and what is tapped from there on. */
const groups = [
  ["Information", "Feed"],
  ["Information", "Suggestions"],
  ["Information", "Ratings"],
  ["Communication", "News"],
  ["Communication", "Friends"],
  ["Communication", "Referrals"],
  ["Military", "Military base"],
  ["Military", "Hospital"],
  ["Military", "Stadium"],
  ["Economy", "Job"],
  ["Economy", "Business"],
  ["Economy", "Business", "Green Cross"],
  ["Economy", "Business", "My corporations", "Granite Union"],
  ["Economy", "Business", "My corporations", "Granite Union", "Skyline Works"],
  ["Economy", "Trade center"],
  ["Economy", "Laboratory"],
  ["Politics", "City Hall"],
  ["Politics", "Parties", "Stone by Stone"],
  ["", "Shop"],
] as const;

/**
 * A locator looks the strip up anew at each use, so it still works after the screen has been
 * replaced.
 */
const stripOf = (page: Page) => page.locator(".js-current-screen .c-tabs").first();

/** Where the strip stands on each of its tabs, while the screen loads and after. */
async function placesOf(page: Page): Promise<number[]> {
  const strip = stripOf(page);
  const waiting = page.locator(".js-current-screen [aria-busy='true']");
  const places: number[] = [];
  // In one go: what a screen draws once its data is in takes the place of the strip, too.
  const place = () =>
    page.evaluate(
      () => document.querySelector(".js-current-screen .c-tabs")?.getBoundingClientRect().top ?? 0,
    );
  await strip.waitFor();
  // The count is read again on each pass, since tapping a tab may bring a screen with a strip of
  // its own.
  for (let tab = 0; tab < (await strip.getByRole("button").count()); tab += 1) {
    await strip.getByRole("button").nth(tab).click();
    // Tabs are counted from 0 here but from 1 by :nth-child, so tab 0 is :nth-child(1).
    await strip.locator(`:nth-child(${tab + 1})[aria-current=page]`).waitFor();
    // Measured twice for each tab, now and once nothing is marked busy any more. A strip that is
    // gone counts as 0, which shows up as a second place.
    places.push(await place());
    await expect.poll(() => waiting.count(), { interval: 10 }).toBe(0);
    places.push(await place());
  }
  return places;
}

it("keeps the tabs of a group in one place, whichever of them is open or on its way", async () => {
  const page = await enter(await startGame(), "Irina", "granite");
  await trouble(page, { delay: 50 });
  for (const [group, entry, ...way] of groups) {
    // Loading the page anew also drops the style added below, so it has to be added again for each
    // group.
    await page.goto("/");
    await page.getByRole("heading", { name: "Quests" }).waitFor();
    // Until a frame is drawn, new rows count as higher than they are.
    await page.addStyleTag({ content: ".c-row { content-visibility: visible !important }" });
    await openFromMenu(page, group, entry);
    for (const text of way) {
      await page.getByText(text, { exact: true }).first().click();
      // A step of the way ends in a heading or in a current tab with its name. Without this wait
      // the strip of the screen before could be measured.
      const heading = page.locator(".js-current-screen").locator("h1, h2, [aria-current=page]");
      await heading.filter({ hasText: text }).first().waitFor();
    }
    const places = new Set(await placesOf(page));
    // The set must hold exactly one number: places 96, 96, 96 leave one, while 96 and 120 leave
    // two and the lists differ in length. The names on both sides tell which group failed.
    expect([entry, ...way, ...places]).toEqual([entry, ...way, expect.any(Number)]);
  }
});

it.each([
  [360, 640],
  [844, 390],
])("leaves a window of %i × %i room for a list, and the tabs in reach", async (width, height) => {
  const page = await openHome({ viewport: { width, height } });
  await openFromMenu(page, "Politics", "City Hall");
  const strip = await stripOf(page).boundingBox();
  // In the window 390 high more than 156 pixels must be left, so the strip has to end above 234.
  expect(height - (strip?.y ?? 0) - (strip?.height ?? 0)).toBeGreaterThan(0.4 * height);
  await page.getByText("Taxes").scrollIntoViewIfNeeded();
  await stripOf(page).getByRole("button", { name: "Titles" }).click();
});

it.each([320, 360, 390])(
  "shows in a window %i wide that tabs go on, and where they end",
  async (width) => {
    const address = await startGame();
    const page = await enter(address, "Irina", "granite");
    await page.setViewportSize({ width, height: 640 });
    for (const [group, entry] of [
      ["Information", "Ratings"],
      ["Communication", "News"],
      ["Politics", "City Hall"],
    ] as const) {
      await openFromMenu(page, group, entry);
      const strip = stripOf(page);
      await strip.waitFor();
      await done(page);
      const ends = () =>
        strip.getByRole("button").evaluateAll((tabs) =>
          tabs.map((tab) => {
            // A range measures the words alone, without the padding of the tab.
            const text = document.createRange();
            text.selectNodeContents(tab);
            const { left, right } = text.getBoundingClientRect();
            // True for a label that begins well inside the window and runs up to its edge or
            // beyond. In a window of 360 it starts before 330 and ends after 338, so the player
            // sees part of a tab and knows that more follow.
            return left < innerWidth - 30 && right > innerWidth - 22;
          }),
        );
      await expect.poll(ends).toContain(true);
      const { y = 0 } = (await strip.boundingBox()) ?? {};
      const edge = (x: number) => page.screenshot({ clip: { x, y, width: 12, height: 48 } });
      // At the start nothing is hidden on the left, so this edge serves as the plain one to
      // compare with.
      const plain = await edge(0);
      expect(plain.equals(await edge(width - 12))).toBe(false);
      // Further than the strip can go, so the browser stops at its end. The edges then change
      // roles: the right one is plain and the left one is marked.
      await strip.evaluate((element) => element.scrollTo(element.scrollWidth, 0));
      expect(plain.equals(await edge(width - 12))).toBe(true);
      expect(plain.equals(await edge(0))).toBe(false);
      await page.goto("/");
      await page.getByRole("heading", { name: "Quests" }).waitFor();
    }
  },
);

it("shows a tab whole that was tapped at the edge of the window", async () => {
  const page = await openHome({ viewport: { width: 360, height: 640 } });
  await openFromMenu(page, "Information", "Feed");
  const tab = stripOf(page).getByRole("button", { name: "Communication" });
  const endOf = () => tab.evaluate((element) => element.getBoundingClientRect().right);
  // Makes sure that the tab does stick out of the window at first; otherwise the test would show
  // nothing.
  expect(await endOf()).toBeGreaterThan(360);
  // Playwright's own click would bring it into view.
  await tab.evaluate((element: HTMLElement) => element.click());
  await expect.poll(endOf).toBeLessThan(360);
});

it.each([1280, 853])("shows all tabs to a mouse in a window %i wide", async (width) => {
  const viewport = { width, height: 800 };
  const page = await openHome({ viewport, isMobile: false, hasTouch: false });
  await openFromMenu(page, "Politics", "City Hall");
  const ends = await stripOf(page)
    .getByRole("button")
    .evaluateAll((tabs) => tabs.map((tab) => tab.getBoundingClientRect().right));
  // Also guards the next check, as the maximum of an empty list is -Infinity and would pass.
  expect(ends.length).toBeGreaterThan(7);
  expect(Math.max(...ends)).toBeLessThan(width);
});
