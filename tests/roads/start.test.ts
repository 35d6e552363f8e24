/*
 * Opens a new game without signing in and expects the username field.
 */
import { it } from "vitest";
import { newPage, startGame } from "../browser";

it("shows the sign-in to a new visitor", async () => {
  const page = await newPage(await startGame());
  await page.goto("/");
  await page.getByLabel("Username").waitFor();
});
