/*
 * Reads the prestige on the profile and the damage absorption on the fight page, puts on a helmet
 * and reads both again, then eats bread. The readings taken first show that the helmet makes the
 * difference.
 */
import { expect, it } from "vitest";
import { openHome, screenshot, tap } from "../browser";

it("tells what a hat and a meal do for the player", async () => {
  const page = await openHome();
  const prestige = async () => Number(await page.locator("dl dd").nth(1).innerText());
  // Comes back to the character page, so that the next taps find the profile's things.
  const absorbed = async () => {
    await tap(page, "Fight");
    const text = await page.getByText("Damage absorption").innerText();
    await tap(page, "Character");
    return text;
  };
  await tap(page, "Profile");
  expect([await prestige(), await absorbed()]).toEqual([0, "1% Damage absorption"]);

  await tap(page, "Motorcycle helmet");
  await tap(page, "Wear");
  await page.locator("[data-slot-id=head_inventory]").waitFor();
  await expect.poll(prestige).toBe(2);
  expect(await absorbed()).toBe("4% Damage absorption");

  await tap(page, "Country bread 2");
  await tap(page, "Eat");
  await page.locator(".c-content-wrapper").getByRole("button", { name: "Food" }).waitFor();
  await screenshot(page, "profile");
});
