import { expect, it } from "vitest";
import { newPage, startGame } from "./browser";
import { FakePhone } from "./fake-phone";

it("tells the browser which language the page speaks, from the first screen on", async () => {
  const page = await newPage(await startGame());
  await FakePhone.around(page, { locale: "pl-PL" });
  await page.goto("/");
  await page.locator("[type=password]").waitFor();
  expect(await page.locator("html").getAttribute("lang")).toBe("pl");
});

it("writes Cyrillic names in the same shapes on English and on Russian pages", async () => {
  const page = await newPage(await startGame());
  await page.goto("/");
  await page.locator("[type=password]").waitFor();
  // Bulgarian shapes, which the face has too, are wider.
  const widths = await page.evaluate(async () => {
    const name = document.body.appendChild(document.createElement("span"));
    name.textContent = "где жить вагон идти люди";
    name.style.position = "absolute";
    await document.fonts.load(getComputedStyle(name).font, name.textContent);
    return ["en", "ru", "uk"].map((language) => {
      name.lang = language;
      return name.getBoundingClientRect().width;
    });
  });
  expect(new Set(widths).size).toBe(1);
});
