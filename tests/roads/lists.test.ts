import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { openHome } from "../browser";

/** So many guests play in the city, besides the players that the game begins with. */
async function addGuests(page: Page, count: number) {
  for (let number = 0; number < count; number += 1)
    await page.request.post("/users/quick_reg.json", {
      form: { "data[device_uuid]": `phone ${number}` },
    });
}

/** Follows a way that no screen shows yet. */
const openDialog = (page: Page, screen: string) =>
  page.locator(".js-current-screen .js-back").evaluate((button, screen) => {
    const way = document.createElement("button");
    way.className = "js-goto-dialog";
    way.dataset.screenId = screen;
    button.after(way);
    way.click();
    way.remove();
  }, screen);

it("pages through a long list as the player scrolls, over a failure too", async () => {
  const page = await openHome({ expectedErrors: [/ERR_FAILED/] });
  await addGuests(page, 50);
  await openDialog(page, "users/search");

  const names = page.locator(".c-list-page .c-row__texts");
  await page.getByRole("searchbox").fill("newc");
  await page.getByRole("searchbox").press("Enter");
  await expect.poll(() => names.count()).toBe(20);

  const wheel = async (distance: number) => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, distance);
  };
  await wheel(700);
  await expect.poll(() => names.count()).toBe(40);

  let attempts = 0;
  await page.route("**/search.json*", (route) => {
    attempts += 1;
    return route.abort();
  });
  await wheel(5000);
  await page.getByText("Server connection error").waitFor();
  // Long enough for the one more attempt that a scroll is worth, and for many that nothing is.
  await page.waitForTimeout(700);
  expect(attempts).toBeLessThanOrEqual(2);
  await page.unroute("**/search.json*");
  await wheel(-100);
  await expect.poll(() => names.count()).toBe(50);
  expect(new Set(await names.allTextContents()).size).toBe(50);
  expect(await page.locator(".js-list-load-more").count()).toBe(0);

  // The guests have never opened the game.
  await page.getByRole("switch", { name: "Only online" }).click();
  await page.getByText("No users found").waitFor();
  await page.getByRole("searchbox").fill("anna");
  await page.getByRole("searchbox").press("Enter");
  await page.getByRole("img", { name: "Online" }).waitFor();
});
