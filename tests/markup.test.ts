import { join } from "node:path";
import { type Browser, chromium, type Page } from "playwright-core";
import { build, type Rolldown } from "vite";
import { afterAll, beforeAll, expect, it } from "vitest";
import { findChromium } from "../tools/chromium.mjs";

let browser: Browser;
let page: Page;

beforeAll(async () => {
  const entry = join(import.meta.dirname, "markup-page.ts");
  const [bundle] = (await build({
    configFile: false,
    logLevel: "error",
    build: { write: false, lib: { entry, formats: ["iife"], name: "markupPage" } },
  })) as Rolldown.RolldownOutput[];
  browser = await chromium.launch({ executablePath: findChromium() });
  page = await browser.newPage();
  await page.addScriptTag({ content: bundle?.output[0].code ?? "" });
}, 30_000);

afterAll(() => browser?.close());

it.each([
  ["<b>1. Terms</b><br>1 < 2", "<b>1. Terms</b><br>1 &lt; 2"],
  ['<font color="#82f787">Copied</font>', '<font color="#82f787">Copied</font>'],
  ['<b onclick="alert(1)" class="js-close" data-screen-id="shop">Tap</b>', "<b>Tap</b>"],
  ["<script>alert(1)</script><img src=x onerror=alert(1)>Hi", "Hi"],
  ['<form action="//evil.test"><input name="password"></form>', ""],
  ['<p style="position:fixed" id="js-menu">Hi</p>', "<p>Hi</p>"],
])("shows the formatting of %j and nothing else", async (text, shown) => {
  expect(await page.evaluate((text) => drawMarkup(text), text)).toBe(shown);
});
