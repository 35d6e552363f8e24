import { existsSync } from "node:fs";
import { afterEach, expect, it, vi } from "vitest";
import { options } from "../options";
import { everythingOpened, shown, startApp, tap } from "../test-app";

const { wikiURL } = options;
afterEach(() => Object.assign(options, { wikiURL }));

async function openGuide() {
  const client = await startApp();
  client.app.screens.main("guide");
  await everythingOpened();
  return client;
}

it("has all the pictures that it shows", async () => {
  await openGuide();
  const files = shown("#guide-container img").map((image) => image.getAttribute("src") ?? "");
  expect(files).not.toEqual([]);
  expect(files.filter((file) => !existsSync(`client/${file}`))).toEqual([]);
});

it.each([
  ["https://wiki.example/", "https://wiki.example/?setlang=pl"],
  ["https://wiki.example/w?title=City", "https://wiki.example/w?title=City&setlang=pl"],
])("leads to the handbook at %s in the player's language", async (address, opened) => {
  Object.assign(options, { wikiURL: address });
  const { app } = await openGuide();
  vi.spyOn(app.translations, "getLn").mockReturnValue("pl");
  const openOutside = vi.spyOn(app.bridge, "openOutside").mockReturnValue();
  await tap(".js-goto-url-wiki");
  expect(openOutside).toHaveBeenCalledWith(opened);
});
