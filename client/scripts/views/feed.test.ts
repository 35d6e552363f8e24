/*
 * Drives the news screen in a started app, mainly where a choice and the news on the page differ:
 * while a group is loading, or after it could not be had. Scripted answers are given in order, and
 * `undefined` makes a request fail.
 */
import { expect, it, vi } from "vitest";
import { later, type Part } from "../controllers/test-server";
import type { FeedEvent } from "../requests/replies/feed";
import { everythingOpened, shown, startApp, tap, texts, type, valueIn } from "../test-app";

const event = (type_str: string, additional_info = "") => ({
  type_str,
  additional_info,
  event: type_str,
  created: 1,
});
const page = (...events: Part<FeedEvent>[]) => ({ body: { events, counters: { economics: 3 } } });

// The second answer fails, so after the error is closed the marked tab must again be that of the
// news still on the page.
it("stays where it is when a group can't be had", async () => {
  const { app } = await startApp({
    groupFeed: [page(event("politics")), undefined, page()],
  });
  app.screens.main("feed");
  await everythingOpened();
  expect(texts(".c-tabs .c-badge")).toEqual(["3"]);
  await tap(".js-feed-tab");
  app.screens.current?.close();
  expect(texts('.c-tabs [aria-current="page"]')).toEqual(["Politics"]);
});

// Both `later` answers are held back. The header's arrives first and must not end the busy sign,
// which belongs to the group as well.
it("shows that a group is on its way until it is there, whatever else has loaded", async () => {
  const header = later<"user.info.short">();
  const group = later<"groupFeed">();
  const { app } = await startApp({
    "user.info.short": [{ body: {} }, header.said],
    groupFeed: [page(), group.said],
  });
  app.shortInfo.init();
  app.screens.main("feed");
  await everythingOpened();
  app.shortInfo.view?.invalidateCacheAndReload(false);
  await tap(".js-feed-tab");
  header.say({ body: {} });
  await everythingOpened();
  expect(app.page.busy.hidden).toBe(false);
  group.say(page());
  await everythingOpened();
  expect(app.page.busy.hidden).toBe(true);
});

// The select has already moved to `parties` when the request fails; it has to return to the empty
// value, which stands for all parts.
it("names the part that it shows when another can't be had", async () => {
  const { app } = await startApp({ groupFeed: [page(), undefined] });
  app.screens.main("feed");
  await everythingOpened();
  await type(".js-subgroup-select", "parties");
  app.screens.current?.close();
  expect(valueIn(".js-subgroup-select")).toBe("");
});

// An id of 12 opens that article, while 0 is no article and leads to the news list. Types without
// a screen open nothing.
it.each([
  ["newspaper_city", "12", "news/article"],
  ["newspaper_city", "0", "news"],
  ["sold_goods", "", "trade-center"],
  ["city_prestige_war_started", "", undefined],
  ["unheard_of", "", undefined],
])("leads from %s to what it is about", async (type, info, screen) => {
  const { app } = await startApp({ groupFeed: [page(event(type, info))] });
  app.screens.main("feed");
  await everythingOpened();
  // The screen itself would ask for more.
  const opens = (["main", "dialog"] as const).map((kind) =>
    vi.spyOn(app.screens, kind).mockImplementation(() => {}),
  );
  shown(".js-feed")[0]?.click();
  const opened = opens.flatMap(({ mock }) => mock.calls.map(([id]) => id));
  expect(opened).toEqual(screen ? [screen] : []);
});
