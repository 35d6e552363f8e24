/*
 * Opens a newspaper, publishes a long article after a first attempt is refused, and comments below
 * it once readers have done so. The text goes in once and is compared in full after publishing, so
 * a loss on the way through the refusal would show.
 */
import type { Locator } from "playwright-core";
import { expect, it } from "vitest";
import { letPass, newPage, openFromMenu, screenshot, signIn, startGame, tap } from "../browser";

it("founds a newspaper, writes an article in spite of a refusal, and answers its readers", async () => {
  const page = await newPage(await startGame());
  await page.goto("/");
  await signIn(page, { name: "Irina", password: "granite" });
  await openFromMenu(page, "Communication", "News");
  await tap(page, "My newspaper");
  await tap(page, "Open newspaper");
  await page.getByLabel("Name").fill("Granite Times");
  await page.locator(".js-open").click();
  await page.getByText("Newspaper has been opened").waitFor();
  await tap(page, "Well done");

  // The words are numbered, from word0 to word999, so a missing, doubled or misplaced one breaks
  // the comparison.
  const body = Array.from({ length: 1000 }, (_, index) => `word${index}`).join(" ");
  await tap(page, "Add an article");
  await page.getByLabel("Body").fill(body);
  // The title is still empty, which brings the refusal. Afterwards only the title is filled in, so
  // the form has to keep the body.
  await page.locator(".js-save").click();
  await page.getByText("Title cannot be blank").waitFor();
  await tap(page, "Ok");
  await page.getByLabel("Title").fill("A thousand words");
  await page.locator(".js-save").click();
  await page.getByText("A thousand words").click();
  expect(await page.locator(".c-article__body").innerText()).toBe(body);

  // Readers need this time to comment; the article is then opened again to show what they wrote.
  await letPass(page, 60_000);
  await tap(page, "Back");
  await page.getByText("A thousand words").click();
  await page.locator(".c-comment").first().waitFor();
  await page.getByPlaceholder("Comment").fill("Thank you, neighbors!");
  await tap(page, "Send");
  // The lower edge of an element: one that starts at 500 and is 40 high ends at 540.
  const end = async (locator: Locator) => {
    const { y = 0, height = 0 } = (await locator.boundingBox()) ?? {};
    return y + height;
  };
  const box = await page.locator(".js-comment-form").boundingBox();
  // The new comment has to end above the form, so that the form does not cover it. The page may
  // still be scrolling, hence the poll.
  await expect.poll(() => end(page.getByText("Thank you, neighbors!"))).toBeLessThan(box?.y ?? 0);
  await screenshot(page, "article");
});
