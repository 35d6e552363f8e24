/*
 * Tests the side menu and the pull for fresh data by taps, keys and drawn-out touches. Whether the
 * menu is open is read from its inert attribute. Gestures are sent as raw touch events at fixed
 * points, without Playwright's own waiting for a target, so the tests wait for the state that
 * should result or repeat the gesture until it comes.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { openHome, screenshot, tap } from "../browser";

type Point = readonly [x: number, y: number];

/** Draws a finger over the page, slowly enough to be no swipe unless the `pause` between its steps is short. */
async function drag(page: Page, [fromX, fromY]: Point, [toX, toY]: Point, pause = 80) {
  const browser = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...touchPoints: object[]) =>
    browser.send("Input.dispatchTouchEvent", { type, touchPoints: touchPoints as never });
  await touch("touchStart", { x: fromX, y: fromY });
  // From x 60 to 200, the five steps fall on 88, 116, 144, 172 and 200.
  for (const part of [0.2, 0.4, 0.6, 0.8, 1]) {
    await page.waitForTimeout(pause);
    await touch("touchMove", {
      x: fromX + (toX - fromX) * part,
      y: fromY + (toY - fromY) * part,
    });
  }
  await touch("touchEnd");
  await browser.detach();
}

const openMenu = (page: Page) => page.locator("#js-menu:not([inert])");
const closedMenu = (page: Page) => page.locator("#js-menu[inert]");

it("leads from the side menu to the parts of the game", async () => {
  const page = await openHome();
  await screenshot(page, "menu-closed");
  await tap(page, "Menu");
  await tap(page, "Economy");
  await screenshot(page, "menu-open");
  await tap(page, "Job");
  await page.getByRole("heading", { name: "Job" }).waitFor();
  // A closed menu may be out of view, so its presence in the document is enough here.
  await closedMenu(page).waitFor({ state: "attached" });
});

it("closes the side menu by the first tap beside it, and does nothing else", async () => {
  const page = await openHome();
  const quest = page.getByText("Your first job");
  const place = await quest.boundingBox();
  await tap(page, "Menu");
  // The height of the quest, measured before the menu opened: a tap that went through would open
  // it.
  const beside = { x: 330, y: place?.y ?? 0 };
  await page.touchscreen.tap(beside.x, beside.y);
  await closedMenu(page).waitFor({ state: "attached" });
  expect(await page.getByRole("heading", { name: "Quests" }).count()).toBe(1);
  // The same spot without the menu opens the quest, which proves that the first tap had been
  // swallowed.
  await page.touchscreen.tap(beside.x, beside.y);
  await page.getByRole("button", { name: "Back" }).waitFor();
});

it("opens and closes the side menu by keyboard", async () => {
  const page = await openHome();
  const menuButton = page.getByRole("button", { name: "Menu" });
  await menuButton.press("Enter");
  await page.keyboard.press("Tab");
  expect(await openMenu(page).locator(":focus").count()).toBe(1);
  await page.keyboard.press("Escape");
  await closedMenu(page).waitFor({ state: "attached" });
  // Focus has to return to where the keyboard user left off.
  expect(await menuButton.evaluate((button) => button === document.activeElement)).toBe(true);
});

it("follows the finger: aside to the menu, down from the header to fresh data", async () => {
  const page = await openHome();
  // The page learns to follow fingers a moment after the first screen has come.
  const pull = () => drag(page, [60, 500], [200, 520]).then(() => openMenu(page).count());
  await expect.poll(pull).toBe(1);
  // Kept for the raw tap further down, which takes a point and not a button.
  const group = await page.getByRole("button", { name: "Economy" }).boundingBox();
  await drag(page, [350, 500], [200, 520]);
  await closedMenu(page).waitFor({ state: "attached" });

  // The first tap after a flick counts.
  await drag(page, [60, 500], [260, 510], 10);
  await page.touchscreen.tap(60, (group?.y ?? 0) + 20);
  await page.getByRole("button", { name: "Job", exact: true }).waitFor();
  await drag(page, [350, 500], [200, 520]);

  // Listens before the pull, since a request already sent would not be caught.
  const reloaded = page.waitForRequest(/user_quests/);
  await drag(page, [200, 30], [210, 300]);
  await reloaded;
  // The pull also went 10 pixels aside, which must not bring out the menu.
  expect(await closedMenu(page).count()).toBe(1);
  // A popup covers the menu, too.
  await tap(page, "Profile");
  await page.locator("[data-item-type-id]").first().click();
  await page.getByRole("dialog").waitFor();
  // The same stroke opened the menu above.
  await drag(page, [60, 500], [200, 520]);
  expect(await closedMenu(page).count()).toBe(1);
});
