/*
 * Covers the laboratory: designing a product from materials and offering logotypes for sale. The
 * design test compares price and damage of two mixtures. Two logotype tests share one run through
 * the form and differ in where the picture comes from, a file or a phone's library. The last one
 * breaks the connection, the answer and the session in turn, and counts the list to see that each
 * logotype is there once.
 */
import { readFileSync } from "node:fs";
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, screenshot, signIn, startGame, tap, trouble } from "../browser";
import { FakePhone } from "../fake-phone";

async function enter(page: Page) {
  await page.goto("/");
  await signIn(page, { name: "Irina", password: "granite" });
  await tap(page, "Menu");
  await tap(page, "Economy");
  await tap(page, "Laboratory");
}

it("shows why a product is dear, and makes a better one for less", async () => {
  const page = await newPage(await startGame());
  await enter(page);
  await tap(page, "Recipe");

  // The name has to begin with the material, and the quantity must match exactly, or 5 would also
  // find 25. Waiting for the dialog to go keeps the next call from acting on the old one.
  const use = async (material: string, quantity: number) => {
    await page.getByRole("button", { name: new RegExp(`^${material}`) }).click();
    await page.getByRole("dialog").getByText(String(quantity), { exact: true }).click();
    await page.getByRole("dialog").waitFor({ state: "detached" });
  };
  const property = page.getByRole("button", { name: "Damage" });
  // The last word is the figure, whatever stands before it.
  const damage = async () =>
    Number((await property.locator("strong").innerText()).split(" ").at(-1));
  // Drops the lines above the last one and the spaces between thousands: a label over 1 320.00
  // becomes 1320.
  const price = async () =>
    Number((await page.locator(".c-cost").innerText()).replace(/.*\n|\s/g, ""));

  await property.click();
  await use("Iron", 5);
  await use("Gold", 25);
  const [dear, weak] = [await price(), await damage()];
  expect(await page.getByRole("button", { name: /^Gold/ }).innerText()).toContain("1 320.00");
  await screenshot(page, "designer");
  // Iron keeps its 5 from the first mixture; gold goes back to 0.
  await use("Gold", 0);
  await use("Steel", 60);
  await use("Gunpowder", 40);
  expect(await price()).toBeLessThan(dear / 2);
  expect(await damage()).toBeGreaterThan(weak);

  await tap(page, "Next");
  await page.getByLabel("Item title").fill("Bread knife");
  await page.getByLabel("Item description").fill("Cuts more than bread");
  await page.getByText("Item logo", { exact: true }).click();
  await tap(page, "Buy");
  await screenshot(page, "designed");
  await tap(page, "Create");
  await tap(page, "Well done");
  await page.getByRole("button", { name: "Recipe for Bread knife" }).click();
  await page.getByRole("dialog").getByText("A company can make it").waitFor();
});

const picture = readFileSync("game/images/items/piano.png");
/**
 * One byte more than 1 MiB, to be refused for its size.
 */
const large = Buffer.alloc(1024 * 1024 + 1);

/** Tries to sell a logotype, first with what is none. */
async function sellLogotype(page: Page, pick: (type: string, picked: Buffer) => Promise<unknown>) {
  await enter(page);
  await tap(page, "Logos");
  await tap(page, "Create a logo");
  await page.getByLabel("Number of purchases").fill("0");
  await page.getByLabel("Logo price").fill("10");
  await page.getByLabel("Logo price").hover();
  // The wheel turns over the price field, and browsers can change a number field by that. The
  // price of 10 must stay, and it yields 7.
  await page.mouse.wheel(0, 200);
  await page.getByText("You will get 7").waitFor();
  await tap(page, "Category");
  await page.getByRole("dialog").getByText("Furniture").click();
  // First good bytes under a wrong type, then a right type with too many bytes. The form is not
  // filled in again, so what was typed has to survive both refusals.
  for (const [type, picked, refusal] of [
    ["text/plain", picture, "Invalid image"],
    ["image/png", large, "Image file is too big"],
  ] as const) {
    await pick(type, picked);
    await tap(page, "Create");
    await page.getByRole("dialog").getByText(refusal).waitFor();
    await tap(page, "Ok");
  }
  await pick("image/png", picture);
  await tap(page, "Create");
  await page.getByRole("dialog").getByText("Logo was sent to moderation").waitFor();
  await tap(page, "Well done");
  await page.getByText("Under moderation", { exact: true }).waitFor();
  const shown = page.locator(".js-list-element img").first();
  // The image may load after its row appears, and its natural width is 0 until then.
  await expect
    .poll(() => shown.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBe(128);
}

it("takes a logotype from a file", async () => {
  const page = await newPage(await startGame());
  await sellLogotype(page, async (mimeType, buffer) => {
    // Waits for the chooser before the click that opens it, or the event could be missed.
    const chooser = page.waitForEvent("filechooser");
    await page.getByText("Logo image").click();
    await (await chooser).setFiles({ name: "logo", mimeType, buffer });
  });
  await screenshot(page, "logotypes");
});

it("takes a logotype from a phone's photo library", async () => {
  const page = await newPage(await startGame());
  // Comes before sellLogotype, which loads the page.
  const phone = await FakePhone.around(page);
  await sellLogotype(page, async (type, picked) => {
    await page.getByText("Logo image").click();
    await phone.pickPicture({ name: "logo", type, base64: picked.toString("base64") });
  });
});

it("sells a logotype once, whether the connection or the session has ended", async () => {
  // The test itself brings about the errors of a cut connection and an ended session, so they are
  // expected.
  const page = await newPage(await startGame(), { expectedErrors: [/ERR_|403/] });
  await enter(page);
  await tap(page, "Logos");
  await page.getByRole("button", { name: "Create a logo" }).waitFor();
  const logotypes = page.locator(".js-current-screen .js-list-element");
  // Counting does not wait, so the first row has to be there beforehand.
  await logotypes.first().waitFor();
  const before = await logotypes.count();
  const fillIn = async (price: string) => {
    await tap(page, "Create a logo");
    await page.getByLabel("Number of purchases").fill("5");
    await page.getByLabel("Logo price").fill(price);
    await tap(page, "Category");
    await page.getByRole("dialog").getByText("Furniture").click();
    const chooser = page.waitForEvent("filechooser");
    await page.getByText("Logo image").click();
    await (await chooser).setFiles({ name: "logo", mimeType: "image/png", buffer: picture });
  };
  const create = async (answer: RegExp) => {
    await tap(page, "Create");
    await page.getByRole("dialog").getByText(answer).waitFor();
    await page.getByRole("dialog").getByRole("button").click();
  };

  // The picture never leaves, and the form stays as it is.
  await fillIn("10");
  // Cut once the form is complete, so that just the sending fails.
  await page.context().setOffline(true);
  await create(/Server connection error/);
  expect(await page.getByLabel("Logo price").inputValue()).toBe("10");
  await page.context().setOffline(false);

  // The game has it, and its answer gets lost.
  await trouble(page, { loseActions: true });
  await create(/this may have worked/);
  await tap(page, "Back");
  // One more, though Create was tapped twice: offline nothing got through, and the lost answer hid
  // a sale that had worked.
  await expect.poll(() => logotypes.count()).toBe(before + 1);

  await trouble(page);
  await fillIn("12");
  // Set after the form is filled in, so that the ended session meets the sending itself.
  await trouble(page, { expireSessions: true });
  await create(/Logo was sent to moderation/);
  // Again a single new logotype: the ended session neither lost the sale nor doubled it.
  await expect.poll(() => logotypes.count()).toBe(before + 2);
});
