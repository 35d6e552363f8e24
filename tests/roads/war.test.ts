/*
 * Plays one fight for a post between two players, each with a browser page on the same game
 * server, from opening the tactical map to reading the log of round 1. The helpers take a page
 * from one known screen to the next, so their order matters: sendClones and beatGang both start
 * from the map that openMap leaves. Time is moved on through one player's page only, while the
 * results are looked for on both.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { done, enter, letPass, openFromMenu, screenshot, startGame, tap } from "../browser";

const second = 1000;

async function openMap(page: Page) {
  await openFromMenu(page, "Military", "Military base");
  await tap(page, "Capture districts");
  await tap(page, "To battle");
  await page.getByRole("heading", { name: "Lighthouse Hill" }).waitFor();
}

/** How far down the page it reaches. */
async function endOf(page: Page, part: string): Promise<number> {
  // A part that starts at 80 and is 300 high ends at 380. boundingBox gives null for what isn't
  // visible, and the result is then 0.
  const { y = 0, height = 0 } = (await page.locator(part).boundingBox()) ?? {};
  return y + height;
}

/** Over the edge of the map, where browsers would go back to the page before. */
async function dragRight(page: Page): Promise<void> {
  const finger = await page.context().newCDPSession(page);
  // The protocol wants no touch points with "touchEnd", so that call passes no places and the list
  // stays empty.
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...places: readonly number[]) =>
    finger.send("Input.dispatchTouchEvent", {
      type,
      touchPoints: places.map((x) => ({ x, y: 500 })),
    });
  await touch("touchStart", 60);
  // Fourteen moves of 20 pixels each, so that the browser sees a finger being dragged and not a
  // jump.
  for (let x = 80; x <= 340; x += 20) await touch("touchMove", x);
  await touch("touchEnd");
}

/** By keyboard alone. */
const choose = (page: Page, post: string) =>
  page.getByRole("button", { name: `The post ${post}: Neutral` }).press("Enter");

async function sendClones(page: Page, post: string) {
  await choose(page, post);
  await tap(page, "To battle");
  await tap(page, "Ready to fight");
  await tap(page, "To battle");
  await page.getByText("Your clones are on their way").waitFor();
  await tap(page, "Well done");
  await done(page);
}

async function beatGang(page: Page) {
  await tap(page, "Back");
  await tap(page, "Urban gangs");
  await page.getByRole("button", { name: "Start the fight" }).click();
  await page.getByRole("heading", { name: "Won" }).waitFor();
}

it("lets players of two cities fight for a post", async () => {
  const address = await startGame();
  const irina = await enter(address, "Irina", "granite");
  const marek = await enter(address, "Marek", "harbour");
  await letPass(irina, 61 * second);
  for (const page of [irina, marek]) await openMap(page);
  await screenshot(irina, "tactical-map");
  await dragRight(irina);
  await marek.setViewportSize({ width: 1024, height: 700 });
  expect(await endOf(marek, ".c-map")).toBeLessThanOrEqual(await endOf(marek, ".c-front"));
  // One after the other: choose looks for C4 as "Neutral", so the post must still be so when the
  // second player sends clones.
  for (const page of [irina, marek]) await sendClones(page, "C4");
  await marek.setViewportSize({ width: 360, height: 640 });
  await beatGang(marek);

  await letPass(irina, 75 * second);
  await irina.getByText("Round calculation in progress").waitFor();
  // Together with the 75 seconds above this makes 90: the first step ends within the calculation,
  // the second after it.
  await letPass(irina, 15 * second);
  await marek.getByText("Round 1 completed").waitFor();
  // What the gang has brought keeps the status header in sight, above all popups.
  const { y = 0 } = (await marek.getByRole("dialog").boundingBox()) ?? {};
  expect(y).toBeGreaterThanOrEqual(await endOf(marek, "#short-info"));
  for (const page of [irina, marek]) {
    await page.getByText("Round 1 completed").waitFor();
    await page
      .getByRole("dialog")
      .getByRole("button", { name: /^The post C4/ })
      .click();
  }
  const log = irina.locator(".c-log__line");
  await log.filter({ hasText: "Irina's clone" }).first().waitFor();
  // Both players must read the same lines in the same order.
  expect(await log.allInnerTexts()).toEqual(await marek.locator(".c-log__line").allInnerTexts());
  await screenshot(irina, "post-log");
});
