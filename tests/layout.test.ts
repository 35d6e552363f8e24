/*
 * Measures the client's layout in a real browser: what is cut off, covered or pushed out of the
 * window. Most tests open a screen, make it tight with a small window, larger letters or longer
 * texts, and then compare boxes or scroll sizes. Helpers that look at elements run within the page
 * and return plain values, on which the test then decides. The order matters: the content has to
 * be there before it is measured, so the tests wait for it first.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { enter, newPage, openFromMenu, openHome, startGame, tap, trouble } from "./browser";

/** Small phones, held sideways too, and what their keyboards leave of them. */
const lowWindows = [
  [320, 480],
  [360, 350],
  [844, 390],
  [844, 200],
] as const;

/**
 * Waits until the page itself has the new height, as a measurement before that would still be of
 * the old layout.
 */
async function resize(page: Page, width: number, height: number): Promise<void> {
  await page.setViewportSize({ width, height });
  await page.waitForFunction((height) => innerHeight === height, height);
}

/** Cards of the open popup that lose some of their content, and whether the popup scrolls. */
const popup = (page: Page) =>
  page.getByRole("dialog").evaluate((popup) => {
    // One pixel of excess is let pass, since both heights are rounded to whole pixels.
    const exceeds = ({ scrollHeight, clientHeight }: Element) => scrollHeight > clientHeight + 1;
    // A card that exceeds its height loses content, while the popup or its inner part may exceed
    // theirs: that is how they scroll.
    return {
      cut: [...popup.querySelectorAll(".c-card")].filter(exceeds).map((card) => card.textContent),
      scrolls: [popup, ...popup.querySelectorAll(".c-popup__height")].some(exceeds),
    };
  });

async function openFlight(page: Page): Promise<void> {
  await openFromMenu(page, "Other", "Airport");
  await page.locator(".js-select-flight").first().click();
}

async function openSkills(page: Page): Promise<void> {
  await page.locator("#short-info .js-tutor-inventory").click();
  await page.getByRole("button", { name: "Certificate of a fresh start" }).click();
  await tap(page, "Use");
  await tap(page, "Ok");
}

it.each([
  ["Flight", openFlight],
  ["You can improve your fighting skills", openSkills],
])("scrolls the popup %j to its end where it doesn't fit, and only there", async (title, open) => {
  const page = await enter(await startGame(), "Irina", "granite");
  await open(page);
  await page.getByRole("dialog", { name: title }).waitFor();
  // At the size in which the page opened all must fit, so a popup that scrolls needlessly fails
  // here, before any window gets low.
  expect(await popup(page)).toEqual({ cut: [], scrolls: false });
  for (const [width, height] of lowWindows) {
    await resize(page, width, height);
    expect(await popup(page)).toEqual({ cut: [], scrolls: true });
    // Trying a button scrolls to it, and fails if anything lies over it.
    for (const button of await page.locator(".c-popup button:enabled").all())
      await button.click({ trial: true });
  }
});

it("shows the title of a popup above another one that tells of gains", async () => {
  const page = await enter(await startGame(), "Marek", "harbour");
  await page.setViewportSize({ width: 360, height: 640 });
  await openFromMenu(page, "Economy", "Business");
  await page.locator(".js-goto-company").click();
  await tap(page, "Work");
  await tap(page, "Read more");
  const title = page.getByRole("heading", { name: "Detailed report" });
  const isInFront = title.evaluate((title) => {
    // What is inert is never found, though it may cover the rest.
    for (const element of document.querySelectorAll("[inert]")) element.removeAttribute("inert");
    // Looks at one point, in the middle of the title and 20 pixels below its top. If another popup
    // lay over it, the browser would find an element of that one instead.
    const { left, right, top } = title.getBoundingClientRect();
    return title === document.elementFromPoint((left + right) / 2, top + 20);
  });
  expect(await isInFront).toBe(true);
});

it("cuts nothing off the sign-in and what stops the game, on a phone held sideways", async () => {
  const page = await newPage(await startGame(), { expectedErrors: [/status of 503/] });
  const sizes = [
    [720, 360],
    [780, 360],
    [844, 390],
    [932, 430],
  ] as const;
  // A locator searches anew at each use, so this one serves both for the sign-in and for the
  // screen that takes its place.
  const cards = page.locator(".js-current-screen .c-card");
  const expectWhole = async () => {
    for (const [width, height] of sizes) {
      await resize(page, width, height);
      const hidden = await cards.evaluateAll((cards) =>
        cards.map(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight),
      );
      // What is left are the pixels that a card hides, so a failure shows by how much it is too
      // low.
      expect(hidden.filter((height) => height > 1)).toEqual([]);
    }
  };
  await page.goto("/");
  await page.getByLabel("Password").waitFor();
  await expectWhole();
  await trouble(page, { status: 503 });
  await tap(page, "Login");
  await page.getByRole("button", { name: "Reconnect" }).waitFor();
  await expectWhole();
});

it("shows the whole field beside the keyboard of a phone held sideways", async () => {
  const page = await openHome({ viewport: { width: 844, height: 390 } });
  await tap(page, "Menu");
  await tap(page, "Settings");
  await page.getByText("Change the password").click();
  await page.getByLabel("Enter the current password").waitFor();
  // The lower window stands for what a keyboard leaves. It comes after the screen is open, as it
  // would when a player taps a field.
  await resize(page, 844, 200);
  for (const field of await page.locator(".js-current-screen input").all()) {
    await field.focus();
    const isCovered = await field.evaluate((field) => {
      const { left, top, bottom } = field.getBoundingClientRect();
      // Tries a point near the upper edge and one near the lower edge, since a field may be
      // covered by half. A point outside the window finds null, so a field that is out of sight
      // counts as covered too.
      return [top + 4, bottom - 4].some((y) => document.elementFromPoint(left + 20, y) !== field);
    });
    expect(isCovered).toBe(false);
  }
});

// Width alone doesn't decide: 844 wide but 390 high is no tablet, while 626 by 900 is one. One
// pixel less in width, 625, and it is a phone again.
it.each([
  [844, 390, false],
  [625, 900, false],
  [626, 900, true],
])("takes a window of %i × %i for a tablet's or not", async (width, height, isTablet) => {
  const page = await openHome({ viewport: { width, height } });
  // The canvas with this class is found once on a tablet and not at all elsewhere, which matches
  // true as 1 and false as 0.
  expect(await page.locator("#js-canvas.tablet").count()).toBe(Number(isTablet));
});

it("keeps the counters of the side menu off the names beside them", async () => {
  const page = await enter(await startGame(), "Irina", "granite");
  await tap(page, "Menu");
  const entry = page.getByRole("button", { name: /^Quests/ });
  const distance = await entry.evaluate((entry) => {
    const [counter, name] = [".c-badge", ".c-row__texts"].map((part) => entry.querySelector(part));
    if (!counter || !name) throw new Error("The entry counts nothing");
    // Four digits make the counter wide. Writing and measuring happen in one go within the page,
    // so the client can't put its own number back in between.
    counter.textContent = "1234";
    return name.getBoundingClientRect().left - counter.getBoundingClientRect().right;
  });
  expect(distance).toBeGreaterThan(0);
});

it("names health and energy, and keeps them apart where texts are twice as large", async () => {
  const page = await openHome({ viewport: { width: 320, height: 640 } });
  await page.addStyleTag({ content: "html { font-size: 200% }" });
  const figure = async (name: RegExp) => {
    const box = await page.getByRole("button", { name }).locator("span").first().boundingBox();
    // Without a box both ends are 0, and the comparisons below fail instead of passing by chance.
    return { from: box?.x ?? 0, to: (box?.x ?? 0) + (box?.width ?? 0) };
  };
  const health = await figure(/^Health \d/);
  const energy = await figure(/^Current energy \d/);
  // The health must have a width of its own, or standing apart from the energy would prove little.
  expect(health.to).toBeGreaterThan(health.from + 20);
  expect(energy.from).toBeGreaterThan(health.to);
});

it("keeps prices and filters in view where texts are twice as large", async () => {
  const page = await openHome();
  await page.addStyleTag({ content: "html { font-size: 200% }" });
  // A missing box ends at infinity, so it fails every upper limit.
  const end = (box: { x: number; width: number } | null) => (box ? box.x + box.width : Infinity);
  await openFromMenu(page, "Information", "Ratings");
  await tap(page, "Companies");
  const filters = page.locator(".c-filters__one");
  // Waits for all three filters, as the last of fewer would end further left and prove nothing.
  await expect.poll(() => filters.count()).toBe(3);
  expect(end(await filters.last().boundingBox())).toBeLessThan(390);

  await openFromMenu(page, "Economy", "Trade center");
  await page.getByText("Currency", { exact: true }).click();
  await page.getByText("zGold for dAdizuro").click();
  const price = page.locator(".c-offer .c-money").last();
  const cart = await page.locator(".c-offer .js-buy-lot").last().boundingBox();
  expect(end(await price.boundingBox())).toBeLessThanOrEqual(cart?.x ?? 0);
});

it("shows whole prices in the shop on the smallest phones", async () => {
  const page = await openHome({ viewport: { width: 320, height: 568 } });
  await tap(page, "Menu");
  await tap(page, "Shop");
  await page.locator(".c-ware .c-money").first().waitFor();
  const cut = await page.locator(".c-ware").evaluateAll((wares) =>
    wares.filter((ware) => {
      const price = ware.querySelector(".c-price > span .c-money");
      if (!price?.lastChild) throw new Error("It has no price");
      // Changes only the last part of the price, so that whatever stands before the figures keeps
      // its room.
      price.lastChild.textContent = "12 345.75";
      return price.getBoundingClientRect().right > ware.getBoundingClientRect().right;
    }),
  );
  expect(cut).toHaveLength(0);
});

it("shows the whole of a fortune in the field that sells it", async () => {
  const page = await enter(await startGame(), "Irina", "granite");
  await openFromMenu(page, "Economy", "Trade center");
  await tap(page, "Sale");
  await tap(page, "New lot");
  await page.getByText("Currency", { exact: true }).click();
  await page.getByText("dAdizuro", { exact: true }).click();
  await tap(page, "Max");
  const field = page.getByLabel("The number of items");
  // Makes sure that the sum is long enough to be a trial: seven digits and two decimals, such as
  // 1234567.89.
  expect(await field.inputValue()).toMatch(/^\d{7}\.\d\d$/);
  for (const width of [320, 360, 390]) {
    await resize(page, width, 640);
    // The content of a field is wider than the field itself as soon as some of the figure is out
    // of sight.
    expect(await field.evaluate((field) => field.scrollWidth - field.clientWidth)).toBe(0);
  }
});

it("keeps the tile of a thing square, whatever shape its picture has", async () => {
  const page = await openHome();
  const body = '<svg xmlns="http://www.w3.org/2000/svg" width="60" height="180"/>';
  // Set before the inventory opens, so that its request for the picture gets this one, three times
  // as high as wide.
  await page.route("**/bread.png", (route) =>
    route.fulfill({ contentType: "image/svg+xml", body }),
  );
  await page.locator("#short-info .js-tutor-inventory").click();
  const picture = page.locator(".c-items img[src$='bread.png']");
  // Only the substitute is 180 high, so from here on it is loaded and has had its effect on the
  // tile.
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalHeight))
    .toBe(180);
  const { width, height } = (await picture.locator("..").boundingBox()) ?? {};
  expect(height).toBeCloseTo(width ?? 0);
});

it("makes a text box as high as its text, until that is sent", async () => {
  const page = await openHome();
  await tap(page, "Chat");
  const box = page.getByRole("textbox", { name: "Message" });
  // Each measurement also checks that the whole text is in sight, so a box that grows too little
  // fails even where it passes the comparison.
  const height = () =>
    box.evaluate(({ clientHeight, scrollHeight }) => {
      if (scrollHeight > clientHeight) throw new Error("Some of the text is out of sight");
      return clientHeight;
    });
  const low = await height();
  await box.fill("First\nsecond\nthird\n");
  // The last line break opens a fourth, empty line. The height includes the padding, which doesn't
  // grow, so the limit is well below four times.
  expect(await height()).toBeGreaterThan(2 * low);
  await box.fill("A line that is so long that no phone shows it in one piece ".repeat(2));
  // This text has no line breaks, so the box must also grow for lines that the browser wraps.
  expect(await height()).toBeGreaterThan(1.5 * low);
  await tap(page, "Send");
  // Polls, because the box may be emptied only some time after the tap.
  await expect.poll(height).toBe(low);
});

it.each([768, 1280])("leaves room for a comment in a window %i wide", async (width) => {
  const page = await openHome({ viewport: { width, height: 800 } });
  await openFromMenu(page, "Information", "Suggestions");
  await page.getByText("Free coffee").click();
  const box = await page.getByRole("textbox", { name: "Comment" }).boundingBox();
  expect(box?.width).toBeGreaterThan(400);
});
