/*
 * Loads the start page once and holds the number and the size of its files to a limit.
 */
import type { Request } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, startGame } from "./browser";

it("brings the sign-in in few files that are small on their way", async () => {
  const page = await newPage(await startGame());
  const requests: Request[] = [];
  // Listens before the page opens, or the first files would be missed.
  page.on("requestfinished", (request) => requests.push(request));
  await page.goto("/", { waitUntil: "networkidle" });
  await page.getByLabel("Password").waitFor();

  // Addresses such as "data:" cost no request.
  const files = requests.filter((request) => request.url().startsWith("http"));
  const sizes = await Promise.all(files.map((file) => file.sizes()));
  const size = sizes.reduce((sum, { responseBodySize }) => sum + responseBodySize, 0);
  expect(files.length).toBeLessThanOrEqual(15);
  expect(size).toBeLessThanOrEqual(150_000);
});
