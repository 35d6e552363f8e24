import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, openHome, signIn, startGame } from "../browser";

const card = (page: Page, quest: string) => page.locator(`[data-quest-cid=${quest}]`);

it("tells why a quest can't be taken, and stays with it", async () => {
  const page = await openHome();
  await card(page, "first_words").click();
  const accept = page.getByRole("button", { name: "Accept the quest" });
  await accept.waitFor();
  // Meanwhile the player takes it elsewhere.
  await page.request.post("/quests/quests/take/3.json");
  await accept.click();
  await page.getByText("This quest is not on offer any more").waitFor();
  await page.locator(".js-ok").click();
  await page.getByText("The quest is accepted").waitFor();
  expect(await page.getByRole("heading", { name: "Meet the neighbours" }).isVisible()).toBe(true);
});

it("loads the list anew for a quest that has just come, and only for that", async () => {
  const page = await newPage(await startGame());
  let lists = 0;
  page.on("request", (request) => {
    if (request.url().includes("/user_quests.json")) lists += 1;
  });
  const quest = { id: 99, cid: "brand_new", name: "New", title: "New", npc_id: 0 };
  let tell = () => {};
  const told = new Promise<void>((resolve) => {
    tell = resolve;
  });
  await page.route(
    "**/longpoll*",
    async (route) => {
      await told;
      await route.fulfill({ json: { data: { type: "quest_available", data: { quest } } } });
    },
    { times: 1 },
  );
  await page.goto("/");
  await signIn(page);
  await card(page, "tutorial_job").waitFor();
  expect(lists).toBe(1);
  tell();
  await expect.poll(() => lists).toBe(2);
  await page.waitForTimeout(300);
  expect(lists).toBe(2);
});

it("counts the payments since the last start, once for each start", async () => {
  const page = await newPage(await startGame());
  const counts = [5, 4];
  let asked = 0;
  await page.route("**/users/payments_count.json*", (route) =>
    route.fulfill({ json: { payments_count: counts[asked++] } }),
  );
  const stored = () => page.evaluate(() => localStorage.getItem("payments_count"));
  await page.goto("/");
  await signIn(page);
  await expect.poll(stored).toBe("5");
  await page.locator(".c-header__menu-button").click();
  await page.locator("#js-menu .js-tutor-quests").click();
  await card(page, "tutorial_job").waitFor();
  expect(asked).toBe(1);

  await page.reload();
  await card(page, "tutorial_job").waitFor();
  await expect.poll(() => asked).toBe(2);
  expect(await stored()).toBe("5");
});
