/*
 * Has the mayor propose a technology, votes for it, and lets the game's time pass until it is
 * researched. The vote must be cast before the time passes, because the others' votes and the
 * reading follow in it. The result is looked up after a reload.
 */
import { it } from "vitest";
import { enter, letPass, openFromMenu, screenshot, startGame, tap } from "../browser";

const minute = 60_000;

it("researches a technology with the votes of the mayor and of parliament", async () => {
  const page = await enter(await startGame(), "Marek", "harbour");
  await openFromMenu(page, "Politics", "City Hall");
  await tap(page, "Technology");
  await tap(page, "Available research");
  const library = page.locator(".c-card", { hasText: "Public library" });
  await library.getByRole("button", { name: "Read more" }).click();
  await page.getByText("180 / 150").waitFor();
  await screenshot(page, "technology");
  await tap(page, "Research");
  await page.getByText("The vote on the technology has begun").waitFor();
  await tap(page, "Ok");
  await tap(page, "Back");

  await tap(page, "Bills");
  const bill = page.locator(".c-card", { hasText: "Public library" });
  await bill.getByRole("button", { name: "For", exact: true }).click();
  // The tally shows that the vote has been counted; letting time pass earlier could close the bill
  // without it.
  await bill.locator(".c-tally").waitFor();
  // The others vote, and the researchers read what there is.
  await letPass(page, minute);
  await letPass(page, 2 * minute);

  // Starts afresh, so that the list comes from the server and not from what the page remembers.
  await page.reload();
  await openFromMenu(page, "Politics", "City Hall");
  await tap(page, "Technology");
  await page.getByText("Public library").waitFor();
  await page.getByText("Curious minds").waitFor();
  await screenshot(page, "technologies");
});
