/*
 * Checks what language the client speaks before anybody has signed in, and how it draws Cyrillic.
 * The phone's locale and what the page's storage holds are set before the page opens, since the
 * client reads them at its start.
 */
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

it.each([
  ["of the last time", "pol", "ru-RU"],
  ["of the phone", undefined, "pl-PL"],
])(
  "tells a returning player in the language %s that the game is closed",
  async (_, former, locale) => {
    const page = await newPage(await startGame(), { expectedErrors: [/status of 503/] });
    await FakePhone.around(page, { locale });
    // In the first case the phone is Russian, so Polish can come only from the stored "pol"; in
    // the second nothing is stored, and it can come only from the phone.
    await page.addInitScript((former) => {
      const signIn = { login: "Anna", password: "sunrise" };
      localStorage.setItem("phone's secret auth", JSON.stringify(signIn));
      if (former) localStorage.setItem("recent_locale", former);
    }, former);
    await page.route("**/app_auth.json*", (route) => route.fulfill({ status: 503 }));
    await page.goto("/");
    await page.getByText("Trwają prace na serwerze").waitFor();
  },
);

it("writes Cyrillic names in the same shapes on English and on Russian pages", async () => {
  const page = await newPage(await startGame());
  await page.goto("/");
  await page.locator("[type=password]").waitFor();
  // Bulgarian shapes, which the face has too, are wider.
  const widths = await page.evaluate(async () => {
    const name = document.body.appendChild(document.createElement("span"));
    name.textContent = "где жить вагон идти люди";
    // Out of the flow, the element is as wide as its text.
    name.style.position = "absolute";
    // Without this wait a substitute font might be measured.
    await document.fonts.load(getComputedStyle(name).font, name.textContent);
    return ["en", "ru", "uk"].map((language) => {
      name.lang = language;
      return name.getBoundingClientRect().width;
    });
  });
  // Equal widths leave one value in the set.
  expect(new Set(widths).size).toBe(1);
});
