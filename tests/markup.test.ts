/*
 * Checks what is left of a formatted text once the client has drawn it in a real browser. The
 * bundled page script is built once and added to a fresh page before each test, where it offers
 * drawMarkup; the tests pass it a text and compare the resulting markup, or the attributes of the
 * pictures, with what is expected. The first table covers plain formatting, while the later tests
 * pass true for the wider rules of an article.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, it } from "vitest";
import { newPage } from "./browser";
import { bundle } from "./bundle";

const script = await bundle("markup-page.ts", {
  serverURLProtocol: "https",
  serverURL: "game.example",
});
let page: Page;

// The order matters: the route must stand before the page is opened, and the script is added last
// because a navigation would discard it. The empty answer to "/" still gives the document the
// address of the game server.
beforeEach(async () => {
  page = await newPage("https://game.example/");
  // Whether the network misses a picture before the test ends would be a matter of luck. The browser lets
  // nobody answer in its place before a page has come from somewhere.
  await page.route("**", (route) => route.fulfill());
  await page.goto("/");
  await page.addScriptTag({ content: script });
});

// A lone "<" counts as text, so "1 < 2" comes back as "1 &lt; 2". Removed attributes leave their
// element behind, whereas a script, picture or form disappears here.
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

it.each([
  [
    '<a href="https://town.example/" class="js-back" target="_self">more</a>',
    '<a href="https://town.example/" target="_blank" rel="noopener noreferrer">more</a>',
  ],
  [
    '<a href="/news/7">next</a>',
    '<a href="https://game.example/news/7" target="_blank" rel="noopener noreferrer">next</a>',
  ],
  ['<a href="javascript:alert(1)">x</a>', "x"],
  [
    '<a href="https://">a <b onclick="alert(1)">bold</b><script>alert(1)</script> claim</a>',
    "a <b>bold</b> claim",
  ],
  [
    '<img src="https://a.example/b.png" onerror="alert(1)">',
    '<img src="https://a.example/b.png" referrerpolicy="no-referrer">',
  ],
  [
    '<img src="data:image/svg+xml,x" onload="alert(1)"><iframe src="//evil.test"></iframe>',
    '<img src="data:image/svg+xml,x" referrerpolicy="no-referrer">',
  ],
  [
    '<blockquote style="position:fixed" data-screen-id="shop">Hi</blockquote>',
    "<blockquote>Hi</blockquote>",
  ],
  [
    '<table background="/exit" style="position:fixed"><tbody><tr><th colspan="2">Bread</th></tr></tbody></table>',
    '<table><tbody><tr><th colspan="2">Bread</th></tr></tbody></table>',
  ],
  [
    "<h4>Bread</h4><pre>a  b</pre><dl><dt>Loaf</dt><dd>12</dd></dl>",
    "<h4>Bread</h4><pre>a  b</pre><dl><dt>Loaf</dt><dd>12</dd></dl>",
  ],
])("shows of an article %j what does no harm", async (text, shown) => {
  expect(await page.evaluate((text) => drawMarkup(text, true), text)).toBe(shown);
});

it("lets no picture act for the reader of an article", async () => {
  // Each key is a picture's address as written, each value the src that must remain, or null for
  // none. On the game's own host, under any port, only certain folders pass and the query is
  // dropped; another host keeps its query. Climbing out of a folder is refused in encoded forms,
  // too: in "..%%32f" the "%32" decodes to "2", which leaves "..%2f", and that decodes to "../".
  const askedFor = {
    "/img/items/bread.png": "https://game.example/img/items/bread.png",
    "//game.example:8443/img_origin/5.png": "https://game.example:8443/img_origin/5.png",
    "/attachments/My хлеб.png":
      "https://game.example/attachments/My%20%D1%85%D0%BB%D0%B5%D0%B1.png",
    "/attachments/none.png?url=logout": "https://game.example/attachments/none.png",
    "https://town.example/logout?a=1": "https://town.example/logout?a=1",
    "/logout": null,
    logout: null,
    "//game.example/logout": null,
    "http://GAME.example:81/logout": null,
    "https://reader@game.example/logout": null,
    "\\\\game.example\\logout": null,
    "/img/../logout": null,
    "/img/%2e%2E/logout": null,
    "/img/..%2flogout": null,
    "/img/..%252flogout": null,
    "/img/..%5Clogout": null,
    "/img/..%%32flogout": null,
    "/images/bread.png": null,
  };
  const pictures = Object.keys(askedFor).map(
    (src) => `<img src="${src}" srcset="/logout 2x" style="background: url(/logout)">`,
  );
  await page.evaluate((text) => drawMarkup(text, true), pictures.join(""));
  const shown = await page
    .locator("img")
    .evaluateAll((all) =>
      all.map((one) => [one.getAttribute("src"), one.getAttributeNames().length]),
    );
  // Values come in the order of the keys, so they line up with the pictures. A picture with an
  // address has two attributes, as in the table above; a refused one keeps a single attribute that
  // isn't src. The srcset and style given to each must be gone in both cases.
  expect(shown).toEqual(Object.values(askedFor).map((src) => [src, src ? 2 : 1]));
});
