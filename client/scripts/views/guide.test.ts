/*
 * Checks the guide in a running test client: which language gets which text, whether the pictures
 * exist on disk, and how the handbook's address gets the player's language. One test needs no
 * client and compares the names quoted in the Russian guide with the game's own translations.
 * `openGuide` starts a client and brings it to the guide for the others.
 */
import { existsSync, readFileSync } from "node:fs";
import { afterEach, expect, it, vi } from "vitest";
import type { Dictionary } from "../models/translation";
import { options } from "../options";
import { russian } from "../templates/guide/russian";
import { everythingOpened, shown, startApp, tap } from "../test-app";
import { translations } from "../texts";

const { wikiURL } = options;
// Restoring mocks doesn't undo an assignment, so an address written into the shared `options` has
// to be put back by hand, or it would reach the next test.
afterEach(() => {
  Object.assign(options, { wikiURL });
  vi.restoreAllMocks();
});

async function openGuide() {
  const client = await startApp();
  client.app.screens.main("guide");
  await everythingOpened();
  return client;
}

it.each([
  ["en", "Welcome to the city!"],
  ["ru", "Добро пожаловать в город!"],
  ["pl", "Welcome to the city!"],
])(
  "greets players who speak %s with “%s”, and has all its pictures",
  async (language, greeting) => {
    vi.spyOn(translations, "language", "get").mockReturnValue(language);
    await openGuide();
    expect(shown("#guide-container h2").map(({ textContent }) => textContent)).toEqual([greeting]);
    const files = shown("#guide-container img").map((image) => image.getAttribute("src") ?? "");
    // Without this, the check below would also pass for a guide that shows no pictures at all.
    expect(files).not.toEqual([]);
    expect(files.filter((file) => !existsSync(`client/${file}`))).toEqual([]);
  },
);

it("calls everything in Russian as the screens do", () => {
  const dictionary: Dictionary = JSON.parse(
    readFileSync("client/scripts/translations/rus.json", "utf8"),
  );
  const texts = new Set(dictionary.translations.map(({ translation }) => translation));
  // Takes what stands between « and ». The lazy `+?` stops at the first closing mark, so two names
  // in one text stay two.
  const names = [...JSON.stringify(russian).matchAll(/«(.+?)»/g)].map(([, name]) => name ?? "");
  expect(names).not.toEqual([]);
  expect(names.filter((name) => !texts.has(name))).toEqual([]);
});

// An address without a query gets its language after `?`, one that has a query gets it after `&`.
it.each([
  ["https://wiki.example/", "https://wiki.example/?setlang=pl"],
  ["https://wiki.example/w?title=City", "https://wiki.example/w?title=City&setlang=pl"],
])("leads to the handbook at %s in the player's language", async (address, opened) => {
  Object.assign(options, { wikiURL: address });
  const { app } = await openGuide();
  // Set once the guide is open, so it bears only on what is read at the tap.
  vi.spyOn(app.translations, "getLn").mockReturnValue("pl");
  const openOutside = vi.spyOn(app.bridge, "openOutside").mockReturnValue();
  await tap(".js-goto-url-wiki");
  expect(openOutside).toHaveBeenCalledWith(opened);
});
