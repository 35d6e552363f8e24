/*
 * Runs the rating tabs in a whole app against scripted answers. Covered are the group that players
 * are first compared with, the tabs that stay while a reply is awaited, and the way from an opened
 * list to an own company.
 */
import { expect, it, vi } from "vitest";
import { later, type Part } from "../../controllers/test-server";
import type { Place, Ratings } from "../../requests/replies/ratings";
import { everythingOpened, shown, startApp, texts } from "../../test-app";

/**
 * The value falls as the place grows: place 4 has "96". The name, such as "No 4", is what the
 * tests look for.
 */
const place = (place: number, more: Part<Place>) => ({
  place,
  external_id: `No ${place}`,
  value: String(100 - place),
  ...more,
});

const rating = (more: Part<Ratings>) => ({
  body: { city: { name: "Lindholm" }, ...more },
});

it.each([
  [true, "filter_users_0"],
  [false, "filter_users_2"],
])("compares with friends, if there are any: %s", async (friends, label) => {
  const { app } = await startApp({ "ratings.player": [rating({ friends })] });
  app.screens.main("ratings/players");
  await everythingOpened();
  // The entries are period, group, city, so index 1 is the group.
  expect(texts(".c-filters__one")[1]).toBe(label);
});

it.each([
  ["ratings/players", "Players"],
  ["ratings/pvp", "PVP rating"],
] as const)("keeps the tabs in reach while %s is on its way", async (id, tab) => {
  // Neither answer is ever given, which keeps the screen on its skeleton.
  const answers = { "ratings.player": [later().said], "ratings.pvp": [later().said] };
  const { app } = await startApp(answers);
  app.screens.main(id);
  await expect.poll(() => texts(".c-tabs [aria-current=page]")).toEqual([tab]);
});

it("opens one list at a time and leads to the player's own companies as their owner", async () => {
  // Company 4 is in the full list and in the player's own, so only the own list can tell whose it
  // is.
  const all = [1, 2, 3, 4].map((number) => place(number, { company_id: number }));
  const { app } = await startApp({
    "ratings.companies": [
      rating({
        all: { 9: all, 11: all },
        my: { 9: [place(4, { company_id: 4 })] },
        translates: { 9: "RatingFirmPoint", 11: "RatingFirmPoint" },
      }),
    ],
  });
  app.screens.main("ratings/companies");
  await everythingOpened();
  expect(shown(".c-place")).toEqual([]);
  shown(".js-open-full-rating")[0]?.click();
  // One row and not four: the first button opens the own list and leaves the others shut.
  expect(texts(".c-place span")).toEqual(["No 4"]);
  // The dialog is replaced by a stub, as only the call matters here.
  const open = vi.spyOn(app.screens, "dialog").mockImplementation(() => {});
  shown(".c-place")[0]?.click();
  expect(open).toHaveBeenCalledExactlyOnceWith("business/common", { companyId: 4 });
});
