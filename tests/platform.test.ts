/*
 * Tests stored credentials, signed scripts, uploads and the signals of a phone on a page that
 * holds little more than the bundled lowest layer. Each test gets a new page whose document and
 * script are answered by routes, so no server runs. After opening it, the tests reach the layer
 * through the global named platform, and judge by return values, by the page's title or by the
 * form that was sent.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, it } from "vitest";
import { newPage } from "./browser";
import { bundle } from "./bundle";
import { FakePhone } from "./fake-phone";
import { scriptKey, sign } from "./signing";

const address = "https://game.test/";

/** Nothing of the client but its lowest layer, under the client's content policy. */
const startPage = `<!doctype html>
<meta http-equiv="Content-Security-Policy" content="script-src 'self' blob:">
<input type="file" id="js-hidden-file-input" hidden>
<script type="module" src="platform.js"></script>`;

/**
 * The version here is the one that the test of signed scripts puts into its signature.
 */
const script = await bundle("platform-page.ts", {
  scriptKey,
  version: { value: "3.90", token: "" },
});
let page: Page;

beforeEach(async () => {
  page = await newPage(address);
  await page.route(address, (route) =>
    route.fulfill({ contentType: "text/html", body: startPage }),
  );
  await page.route(`${address}platform.js`, (route) =>
    route.fulfill({ contentType: "text/javascript", body: script }),
  );
});

const open = async () => {
  await page.goto(address);
  await page.waitForFunction(() => globalThis.platform);
};

it("signs in again with what an earlier page kept", async () => {
  const player = { login: "mayor", password: "hunter2" };
  const stored = () =>
    page.evaluate(async () => {
      await platform.credentials.open();
      return platform.credentials.get("auth");
    });
  await open();
  await page.evaluate((player) => platform.credentials.set("auth", player), player);
  // Polling gives the write time to arrive. The page is then opened anew, so the second reading
  // can't come from the memory of the first page.
  await expect.poll(stored).toEqual(player);
  await open();
  expect(await stored()).toEqual(player);
});

it("runs only signed scripts, without evaluating any text", async () => {
  await open();
  const script = "document.title = 'patched'";
  const until = Date.now() + 60_000;
  const signature = sign(script, "event", "3.90", "7", String(until));
  // The signature stays the same whatever the text, so a changed text no longer fits it. The
  // forged one goes first, while an empty title still proves that it didn't run.
  const run = (text: string) =>
    page.evaluate((event) => platform.runSigned(event, 7), { script: text, signature, until });
  expect(await run("document.title = 'forged'")).toBe(false);
  expect(await page.title()).toBe("");
  expect(await run(script)).toBe(true);
  expect(await page.title()).toBe("patched");
});

/** Lets the player pick a logo and sends it; the outcome is the form that reached the server. */
async function uploadLogo(): Promise<string | undefined> {
  let form: string | undefined;
  // Playwright asks the route added last first, so a second call within a test fills its own
  // variable. Without a request it stays undefined.
  await page.route(`${address}logo`, (route) => {
    form = route.request().postData() ?? undefined;
    return route.fulfill({ json: {} });
  });
  await page.evaluate(async () => {
    const { fileService } = platform;
    const file = await fileService.selectFile();
    const form = { fileName: "image", fields: { price: "5" } };
    if (file) await fileService.upload(file, { url: "/logo", method: "POST" }, form);
  });
  return form;
}

/**
 * The s flag lets the dots cross line ends, so one pattern covers both parts of the form, the file
 * before the price.
 */
const logoForm =
  /name="image"; filename="logo.png"\s+Content-Type: image\/png\s+picture\s.*name="price"\s+5\s/s;

it("sends the picture that was chosen in a browser, and nothing when none was", async () => {
  await open();
  const choose = async () => {
    // The wait for the chooser starts before the click that may open it. The form is handed back
    // as a promise inside an object, because awaiting it here would block: it can't settle until
    // the chooser has been answered.
    const [chooser, form] = [page.waitForEvent("filechooser"), uploadLogo()];
    return { chooser: await chooser, form };
  };
  const picked = await choose();
  const buffer = Buffer.from("picture");
  await picked.chooser.setFiles({ name: "logo.png", mimeType: "image/png", buffer });
  expect(await picked.form).toMatch(logoForm);

  const cancelled = await choose();
  await page.locator("input").dispatchEvent("cancel");
  expect(await cancelled.form).toBeUndefined();
});

it("takes signals and pictures from a phone", async () => {
  const phone = await FakePhone.around(page, { platform: "iOS" });
  await open();
  // The title serves as a log, so a single comparison checks the signals, their order and the
  // height of 240.
  await page.evaluate(() => {
    const note = (text: string) => {
      document.title += text;
    };
    platform.bridge.phone.listen?.({
      back: () => note("back,"),
      keyboardShown: (height) => note(`keyboard ${height},`),
      keyboardHidden: () => note("hidden"),
    });
  });
  await phone.pressBack();
  await phone.showKeyboard(240);
  await phone.hideKeyboard();
  expect(await page.title()).toBe("back,keyboard 240,hidden");

  // Not awaited yet, as the upload waits for the picture that the phone gives next.
  const form = uploadLogo();
  await phone.pickPicture({ name: "logo.png", type: "image/png", base64: btoa("picture") });
  expect(await form).toMatch(logoForm);
});
