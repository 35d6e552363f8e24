/*
 * Builds the gallery page with Vite in memory, serves the result to a browser by answering its
 * requests, and fails if a text on it is reported as spoilt. The test first opens the gallery with
 * no block named, reads the names of the blocks from its links, then loads the same page again for
 * each name. The links have to be read before that loop, since each load replaces the document.
 */
import { extname, join } from "node:path";
import { build, type Rolldown } from "vite";
import { expect, it } from "vitest";
import { longestWord } from "../client/gallery/long-language";
import { newPage } from "./browser";
import { spoiltTexts } from "./spoilt-texts";

const client = join(import.meta.dirname, "../client");

const types: Readonly<Record<string, string>> = {
  ".css": "text/css",
  ".html": "text/html",
  ".js": "text/javascript",
  ".svg": "image/svg+xml",
};

/** A page of a small phone on which the gallery of shared blocks can be opened. */
async function galleryPage() {
  // One input without watching gives a single output, which the cast relies on; nothing is written
  // to disk.
  const { output } = (await build({
    configFile: false,
    logLevel: "warn",
    root: client,
    publicDir: false,
    define: { __OPTIONS__: { serverURLProtocol: "http", serverURL: "gallery.test" } },
    build: {
      write: false,
      target: "esnext",
      rolldownOptions: { input: join(client, "gallery.html") },
    },
  })) as Rolldown.RolldownOutput;
  const files = new Map(
    output.map((file) => [file.fileName, file.type === "chunk" ? file.code : file.source]),
  );
  const page = await newPage("http://gallery.test/", {
    viewport: { width: 360, height: 640 },
    // Some blocks are shown with pictures that can't be had.
    expectedErrors: [/Failed to load resource/],
  });
  // Built files come first: "/gallery.html?texts=long" is looked up as "gallery.html". Other names
  // are read from the client's folder, and a missing file becomes a 404, which the expected errors
  // allow.
  await page.route("**", (route) => {
    const name = new URL(route.request().url()).pathname.slice(1);
    const built = files.get(name);
    return built === undefined
      ? route.fulfill({ path: join(client, name) }).catch(() => route.fulfill({ status: 404 }))
      : route.fulfill({ body: Buffer.from(built), contentType: types[extname(name)] ?? "" });
  });
  return page;
}

it("shows long words whole, each in its own place, in every shared block", async () => {
  const page = await galleryPage();
  const spoilt = async (shown = "") => {
    await page.goto(`/gallery.html?${new URLSearchParams({ texts: "long", shown })}`);
    await page.locator(".js-current-screen").waitFor();
    // Far rows are measured, too.
    await page.addStyleTag({ content: "* { content-visibility: visible !important }" });
    // Widths measured before the fonts have loaded would be those of fallback fonts.
    await page.evaluate(() => document.fonts.ready);
    const texts = await page.evaluate(spoiltTexts, longestWord);
    // The name in front tells in a failure which block holds the text.
    return texts.map((text) => `${shown} ${text}`);
  };
  const all = await spoilt();
  const others = await page
    .locator("[data-shown]")
    .evaluateAll((links) => links.map((link) => (link as HTMLElement).dataset.shown));
  // Without links the loop would do nothing and the test would pass on the first view alone.
  expect(others).toContain("Sign-in");
  for (const name of others) all.push(...(await spoilt(name)));
  expect(all).toEqual([]);
});
