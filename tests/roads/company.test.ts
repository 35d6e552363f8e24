/*
 * Runs a bakery as its owner: one test moves goods between its storage and the backpack, the other
 * changes the pay, hires workers and appoints a manager. Both start from openBakery, which signs
 * in and goes through the menu to the wanted tab. Numbers are mostly polled, since the game keeps
 * changing them while the test looks.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { done, letPass, newPage, screenshot, signIn, startGame, tap } from "../browser";

const minute = 60_000;

/** A player who owns a bakery with flour and bread in it, on one of its tabs. */
async function openBakery(tab: "Employees" | "Storage"): Promise<Page> {
  const page = await newPage(await startGame());
  await page.goto("/");
  await signIn(page, { name: "Marek", password: "harbour" });
  await tap(page, "Menu");
  await tap(page, "Economy");
  await tap(page, "Business");
  await comeBack(page, tab);
  return page;
}

/** From the list of companies. */
async function comeBack(page: Page, tab: string): Promise<void> {
  await page.getByText("Harbor Bakery").click();
  await tap(page, tab);
}

it("carries goods between a company and the backpack", async () => {
  const page = await openBakery("Storage");
  const card = (title: string) =>
    page.locator(".c-section").filter({ has: page.getByRole("heading", { name: title }) });
  // Waits until the dialog is gone, as the next move has to reach the cards behind it.
  const move = async (from: string, thing: string, count: number) => {
    await card(from).getByRole("button", { name: thing }).click();
    await page.getByLabel("Number").fill(String(count));
    await tap(page, "Move");
    await page.getByRole("dialog").waitFor({ state: "detached" });
  };
  // The button is found by the name of the thing, while its visible text is just the number.
  const count = (where: string, thing: string) =>
    card(where).getByRole("button", { name: thing }).innerText();
  // Must be read before anything is moved, because the last check compares with it.
  const bread = Number(await count("Inventory", "Country bread"));

  await move("Storage", "Flour", 30);
  await move("Inventory", "Flour", 12);
  await move("Storage", "Country bread", 5);
  // The bakery goes on baking: only the backpack changes by what is moved alone.
  await expect.poll(() => count("Inventory", "Flour")).toBe("18");
  await expect.poll(() => count("Inventory", "Country bread")).toBe(`${bread + 5}`);
  await screenshot(page, "company-storage");
});

it("finds people who work for a company, and somebody to run it", async () => {
  const page = await openBakery("Employees");
  // The pattern covers the whole text, so only the counter itself matches, such as "1 of 5".
  const hired = () => page.getByText(/^\d+ of 5$/).innerText();
  await expect.poll(hired).toBe("1 of 5");

  await tap(page, "Change the conditions");
  await page.getByLabel("Salary for 1 pp").fill("14.5");
  await tap(page, "Save changes");
  await done(page);
  await tap(page, "Back");
  await page.getByText("14.50").waitFor();

  await tap(page, "Hire foreign workers");
  await tap(page, "Hire");
  await page.getByText("Hired: 1").waitFor();
  // Within these two minutes the staff grows from 1 to 4: the foreign worker hired here and two
  // more.
  await letPass(page, 2 * minute);
  await tap(page, "Back");
  await expect.poll(hired).toBe("4 of 5");
  await tap(page, "List of employees");
  await page.getByText("Foreign specialist").waitFor();
  await screenshot(page, "company-employees");
  await tap(page, "Back");

  await tap(page, "Change manager");
  await page.getByRole("searchbox", { name: "Search" }).fill("Old");
  await page.getByRole("searchbox", { name: "Search" }).blur();
  // The same words open the search above and, here, choose the player it found; "Ok" then
  // confirms.
  await tap(page, "Change manager");
  await tap(page, "Ok");
  await tap(page, "Well done");
  // The change ends at the list of companies, so the bakery has to be opened again to see its
  // manager.
  await comeBack(page, "Employees");
  await page.getByRole("button", { name: "Old Piet" }).waitFor();
});
