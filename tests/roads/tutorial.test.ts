/*
 * Plays through the guided tutorial and checks its order, its place on small screens, its late
 * loading and how little it measures the page. follow is the engine: it reads the current step,
 * taps it through tapStep, and closes other popups when no step shows. Steps are known by their
 * ids, and a test stops at one by following up to the step before and then waiting for it.
 * Registered newcomers begin at the start, while the player Trader is met at a quest step and so
 * saves the long way.
 */
import type { Locator, Page } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, screenshot, signIn, startGame, tap } from "../browser";

async function signUp(page: Page) {
  await page.goto("/");
  await tap(page, "New player");
  await page.getByLabel("Character's name").fill("Jonas");
  await page.getByLabel("Email", { exact: true }).fill("jonas@town.example");
  await page.getByRole("textbox", { name: "Password", exact: true }).fill("Lantern7");
  await page.getByLabel("Repeat password").fill("Lantern7");
  await tap(page, "Next");
  await tap(page, "Sign up");
}

/** The step that stands before the player, or one of this name. */
const step = (page: Page, id?: string) =>
  page.locator(`#js-modal-container:not(.is-hidden) .o-click-area${id ? `[id="${id}"]` : ""}`);

/** So soon the guide follows a popup that is hers. */
const atOnce = { timeout: 700 };

/** Follows the guide, and gives the steps that came. What else comes up is left by its last button. */
async function follow(page: Page, last: string): Promise<string[]> {
  // Holds the steps in the order they came. A step seen in several rounds running is noted once,
  // but one that returns after others is noted again.
  const steps: string[] = [];
  // Just the popup of the current screen counts, and its last button in the page's order is taken.
  const popup = page
    .locator(".js-current-screen.js-modal button:is(.js-ok, .js-apply, .js-back, .js-select-bonus)")
    .last();
  // Has no limit of its own: if the last step never comes, the time limit of the test ends it.
  for (;;) {
    // With no step in sight this gives up after 700 ms and yields null, and the round then turns
    // to a popup.
    const id = await step(page)
      .getAttribute("id", atOnce)
      .catch(() => null);
    // On a busy machine a tap may count after it has been given up.
    if (steps.at(-1) === last && id !== last) return steps;
    if (id && id !== steps.at(-1)) steps.push(id);
    // A step that has come since then is not tapped before it is noted.
    const tap = id ? tapStep(step(page, id)) : popup.click(atOnce);
    // What is to be tapped may give way to something else at any time.
    const isTapped = await tap.then(
      () => true,
      () => false,
    );
    // A failed tap on the last step does not end the walk; the next round looks whether it is
    // still there.
    if (id === last && isTapped) return steps;
    // The next tap is meant for the next step.
    if (id && isTapped)
      await step(page, id)
        .waitFor({ state: "hidden", ...atOnce })
        .catch(() => {});
  }
}

/** Taps what the step points at, or anywhere. */
async function tapStep(shown: Locator) {
  const target = shown.locator(".js-next-screen").first();
  // isVisible answers at once without waiting. A step that points at nothing therefore goes
  // straight on to the tap on its surface.
  if (await target.isVisible()) await target.click(atOnce);
  else {
    // Words want to be read.
    await shown.page().waitForTimeout(600);
    // The point is counted from the corner of the step's area, not from its middle.
    await shown.click({ position: { x: 200, y: 300 }, ...atOnce });
  }
}

it("leads a newcomer by the hand from the registration to the last word", async () => {
  const page = await newPage(await startGame({ hasTutorial: true }));
  await signUp(page);
  await follow(page, "tutor/job-tutor/job-5");
  // Waited for but not tapped, so that the reload happens while this step is open.
  await step(page, "tutor/job-tutor/job-6").waitFor();
  await screenshot(page, "tutorial-job");

  // Whoever comes back goes on where they have stopped.
  await page.reload();
  const steps = await follow(page, "tutor/final-tutor/final-3");
  // The step left open must come again after the reload, not the one behind it.
  expect(steps).toContain("tutor/job-tutor/job-6");
  // Two awards are fetched in this part of the tour, and the list keeps both because other steps
  // lie between them.
  expect(steps.filter((id) => id === "tutor/get-award-3")).toHaveLength(2);
  await step(page).waitFor({ state: "hidden" });
  await screenshot(page, "tutorial-end");
});

it("shows on a low phone what the guide talks of, and lets the player scroll to all that she offers", async () => {
  const page = await newPage(await startGame({ hasTutorial: true }), {
    viewport: { width: 360, height: 640 },
  });
  await signUp(page);
  await follow(page, "tutor/quests/quests-1");
  await step(page, "tutor/quests/quests-2").waitFor();
  // True when the upper box ends where the lower one begins, or before: 100 + 50 against 150 still
  // counts. A missing box gives null, which is not true either.
  const above = async (upper: Locator, lower: Locator) => {
    const [top, below] = [await upper.boundingBox(), await lower.boundingBox()];
    return top && below && top.y + top.height <= below.y;
  };
  const goal = page.locator(".js-current-screen .c-section .c-row").first();
  // Polled, as the guide may still be moving. Once her words are in place, the area she points at
  // is measured a single time.
  await expect.poll(() => above(step(page).locator(".c-tutor__words"), goal)).toBe(true);
  expect(await above(goal, step(page).locator(".js-next-screen"))).toBe(true);
  // She has scrolled the side menu for it: players find its beginning again.
  expect(await page.locator("#js-menu").evaluate((menu) => menu.scrollTop)).toBe(0);

  await follow(page, "tutor/job-tutor/job-3");
  await step(page, "tutor/job-tutor/job-4").waitFor();
  const last = step(page).locator(".js-next-screen").last();
  // Playwright also calls a thing visible that is merely scrolled away, so the area must be hidden
  // or have no size until the player scrolls.
  expect(await last.isVisible()).toBe(false);
  // Drags up by 500 pixels in five moves, all within the window's height of 640. A single jump
  // would be less like a hand that scrolls.
  await page.mouse.move(180, 600);
  await page.mouse.down();
  await page.mouse.move(180, 100, { steps: 5 });
  await page.mouse.up();
  await last.click();
  await page.locator(".c-header__title", { hasText: "Tailor" }).waitFor();

  // She talks of the first pay, and leaves it in sight.
  await follow(page, "tutor/job-tutor/job-6");
  await step(page, "tutor/job-tutor/job-8").waitFor();
  const pay = page.locator(".js-current-screen .c-popup");
  await expect.poll(() => above(pay, step(page).locator(".c-tutor__words"))).toBe(true);
});

it("lets the guide stand beside what she points at, however low the window is", async () => {
  const page = await newPage(await startGame({ hasTutorial: true }));
  await page.goto("/");
  await signIn(page, { name: "Trader", password: "lesson" });
  const shown = step(page, "tutor/quests/quests-3");
  const girl = shown.locator(".c-tutor__girl");
  await girl.waitFor();
  // Measures the shared height only, whatever the sides do. A target from 100 to 200 and a guide
  // from 180 to 300 share 200 - 180 = 20; boxes apart would give less than nothing, which Math.max
  // turns into 0.
  const overlap = async () => {
    const target = await shown.locator(".js-next-screen").boundingBox();
    const guide = await girl.boundingBox();
    // Not 0, so that the poll goes on until both can be measured.
    if (!target || !guide) return undefined;
    const lowerTop = Math.max(target.y, guide.y);
    return Math.max(0, Math.min(target.y + target.height, guide.y + guide.height) - lowerTop);
  };
  for (const [width, height] of [
    [360, 640],
    [320, 568],
    [844, 390],
  ] as const) {
    await page.setViewportSize({ width, height });
    // Polled for each size, since the guide needs a moment to find her new place.
    await expect.poll(overlap).toBe(0);
  }
});

it.each(["tutor", "overlay"])(
  "begins as soon as its %s can be loaded, and leaves the page free until then",
  async (part) => {
    const page = await newPage(await startGame({ hasTutorial: true }), {
      expectedErrors: [/ERR_FAILED|The tutorial could not start/],
    });
    // The star stands for the part of the file name that changes with the build.
    const script = `**/assets/${part}-*.js`;
    await page.route(script, (route) => route.abort());
    // Begun before the page opens and awaited later, or the failure could pass unheard.
    const isLost = page.waitForEvent("requestfailed");
    await page.goto("/");
    await signIn(page, { name: "Trader", password: "lesson" });
    await isLost;
    // The tap gets through just if nothing of the half-loaded tutorial covers the page.
    await tap(page, "Menu");
    // No reload follows: the page must try the script again by itself.
    await page.unroute(script);
    await step(page, "tutor/quests/quests-3").waitFor();
  },
);

it("keeps to what it points at, and reads nothing from the page while that stays where it is", async () => {
  const page = await newPage(await startGame({ hasTutorial: true }));
  await page.goto("/");
  await signIn(page, { name: "Trader", password: "lesson" });
  const area = step(page, "tutor/quests/quests-3").locator(".js-next-screen");
  const card = page.locator(".js-quest-info");
  const placeOfArea = () => area.boundingBox();
  await area.waitFor();

  // Lets things settle for 1.5 seconds, then counts the calls of getBoundingClientRect for one
  // second. The page's own function is put back afterwards, because the rest of the test needs
  // normal measuring.
  const readings = await page.evaluate(async () => {
    const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
    const { getBoundingClientRect: read } = Element.prototype;
    let count = 0;
    await pause(1500);
    // A function and not an arrow, because this must be the element that is measured.
    Element.prototype.getBoundingClientRect = function () {
      count += 1;
      return read.call(this);
    };
    await pause(1000);
    Element.prototype.getBoundingClientRect = read;
    return count;
  });
  expect(readings).toBe(0);

  const before = await placeOfArea();
  // Moves the card without any change of the window, so that the area has to notice a mere shift
  // in the layout.
  await page.locator(".js-current-screen .c-scene").evaluate((scene) => {
    scene.style.marginBottom = "50px";
  });
  // First waits for any movement; otherwise the comparison below could be made before the shift
  // has taken effect.
  await expect.poll(placeOfArea).not.toEqual(before);
  // The card is measured once, when the poll begins, and the area is measured again until it
  // agrees.
  await expect.poll(placeOfArea).toEqual(await card.boundingBox());
  await page.setViewportSize({ width: 360, height: 640 });
  await expect.poll(placeOfArea).toEqual(await card.boundingBox());
});
