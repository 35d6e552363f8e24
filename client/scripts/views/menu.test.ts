import { expect, it } from "vitest";
import { everythingOpened, startApp } from "../test-app";

it("stands, whatever the server leaves out", async () => {
  const { app } = await startApp({
    "user.info.short": [{ raw: { user: { User: { energy: 50, max_energy: 100 } } } }],
    "user.notification_badges": [{ raw: { feedCount: 2 } }],
  });
  app.menu.init();
  app.shortInfo.init();
  await everythingOpened();
  app.userEvents.nodeDisconnect();
  const texts = (selector: string) =>
    [...document.querySelectorAll(selector)].map(({ textContent }) => textContent?.trim());
  expect(texts("#js-menu [id^=menu-group-]")).toHaveLength(7);
  expect(texts("#js-short-info .js-energy")).toEqual(["50"]);
});
