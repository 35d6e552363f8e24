/*
 * Drives the client's stack of screens in a real browser page, against a game server that is only
 * a table of answers. The script is bundled once for all tests; before each of them a new page is
 * opened, its requests under the address are routed to that table, and the test waits until the
 * page has set core. Tests then take steps inside the page through act and compare what shown and
 * done report. The table is read at each request, so a test can change what the server says
 * midway.
 */
import { readFile } from "node:fs/promises";
import type { Page } from "playwright-core";
import { beforeEach, expect, it } from "vitest";
import { local } from "../client/configurations";
import { newPage } from "./browser";
import { bundle } from "./bundle";
import type {} from "./screens-page";
import { scriptKey, sign } from "./signing";

const address = "https://game.test/";
/**
 * The public key goes into the bundle and sign uses the private half of the same pair, made anew
 * in each run. Only so can the last test sign a screen that this build accepts.
 */
const script = await bundle("screens-page.ts", { ...local, patcher: true, scriptKey });
/**
 * The client's own page with two changes: its stylesheet link goes, since the test script adds the
 * styles itself, and the test script takes the place of the main one, so that it alone makes the
 * App.
 */
const startPage = (await readFile("client/index.html", "utf8"))
  .replace(/<link rel="stylesheet".*/, "")
  .replace("./scripts/main.ts", "./screens-page.js");

const jobPath = "/users/user_work.json";
const workPath = "/users/begin_work.json";

/** JSON or a text; `null` is a lost connection. */
type Answer = object | string | null;

/** Answers of the game server by path, in turn; the last one stays. */
let answers: Record<string, (Answer | Promise<Answer>)[]>;
let page: Page;

beforeEach(async () => {
  // Set anew for each test, because tests replace entries and requests use them up.
  answers = { [jobPath]: [{ worker: 1, company_name: "the mine" }] };
  // The client writes its own faults to the console; some are provoked here.
  page = await newPage(address, { expectedErrors: [/^Error: |ERR_FAILED/] });
  await page.route(`${address}**`, async (route) => {
    const { pathname } = new URL(route.request().url());
    if (pathname === "/") return route.fulfill({ contentType: "text/html", body: startPage });
    if (pathname === "/screens-page.js")
      return route.fulfill({ contentType: "text/javascript", body: script });
    // The list is shortened before the answer is awaited, so a second request gets the next answer
    // even while the first still hangs. With [slow, {}] the first request waits for slow, and {}
    // is left for all later ones. A path without an entry is answered with {}.
    const [answer = {}, ...later] = answers[pathname] ?? [];
    if (later.length > 0) answers[pathname] = later;
    // A promise in the table keeps the request open until the test settles it.
    const said = await answer;
    if (said === null) return route.abort();
    return route.fulfill(typeof said === "string" ? { body: said } : { json: said });
  });
  await page.goto(address);
  // The test script sets core in its last line, when the screens are registered and the App is
  // made.
  await page.waitForFunction(() => globalThis.core);
});

/** Takes steps such as "dialog b", all in one go. */
const act = (...steps: string[]) =>
  page.evaluate((steps) => {
    // Nothing is awaited between steps, so a later step may come before the module or data of an
    // earlier one.
    for (const step of steps) core.act(step);
  }, steps);
const shown = () => page.evaluate(() => core.shown());
const done = () => page.evaluate(() => core.done);
const button = (name: string) => page.getByRole("button", { name, exact: true });
/** The test page has no texts, so that keys stand for them. */
const closeMessage = () => button("Clear").click();
const text = (text: string) => page.getByText(text).waitFor();

/** The main screen a, with its data. */
async function openScreen(): Promise<void> {
  await act("main a");
  // Once this text is there the first job request is over, and a test may change answers[jobPath]
  // without touching this load.
  await text("Works at the mine");
}

it("shows what is on top, whatever opens and leaves, and lets the player reach only that", async () => {
  // A full screen hides what lies beneath it, while a popup leaves the screen below visible but
  // out of reach. After "modal popup, dialog b, modal popup2" the first popup is therefore still
  // on the stack under b, but missing from "b [popup2]".
  const stacks: [steps: string, shown: string][] = [
    ["dialog b", "[b]"],
    ["dialog b, back", "[a]"],
    ["modal popup", "a [popup]"],
    ["modal popup, modal popup2", "a [popup2]"],
    ["modal popup, modal popup2, close", "a [popup]"],
    ["modal popup, dialog b, modal popup2", "b [popup2]"],
    // A screen leaves from wherever it stands, and only itself.
    ["dialog b, modal popup, back b", "a [popup]"],
    ["dialog b, dialog c, close c, close c", "[b]"],
    ["modal popup, tab popup2", "a [popup2]"],
    ["dialog b, tab c, back", "[a]"],
    ["dialog b, modal popup, main c", "[c]"],
    // What the player has not heard yet is not swept away.
    ["dialog b, modal popup-news, main c", "c [popup-news]"],
  ];
  const isDimmed = () => page.evaluate(() => document.body.classList.contains("o-body-modal"));
  for (const [steps, expected] of stacks) {
    // All rows share one page, and "main a" clears the stack for each. It would not clear
    // popup-news, so the row with that popup has to stay last.
    await act("main a", ...steps.split(", "));
    // The steps stand on both sides so that a failure names its row.
    expect(`${steps}: ${await shown()}`).toBe(`${steps}: ${expected}`);
    // The page behind is dimmed exactly when a popup is on top; "[popup" also matches popup2 and
    // popup-news.
    expect(await isDimmed()).toBe(expected.includes("[popup"));
  }
});

it.each([
  ["dialog late, modal popup", "[a]", "late [popup]"],
  ["dialog late / modal popup", "a [popup]", "[late]"],
  ["dialog late / main b", "[b]", "[b]"],
  ["modal late / main b", "[b]", "b [late]"],
  // A tab takes the place of its own screen, if that is still there.
  ["tab late / modal popup", "a [popup]", "late [popup]"],
  ["dialog b / tab late / back", "[a]", "[a]"],
])("stacks %j in order though a module comes late", async (goes, before, after) => {
  await openScreen();
  // A comma keeps steps in one go, a slash lets the page carry on in between. In "dialog late,
  // modal popup" the popup waits behind late and ends up above it; in "dialog late / modal popup"
  // it is open already when late arrives, and late covers it.
  for (const steps of goes.split(" / ")) await act(...steps.split(", "));
  expect(await shown()).toBe(before);
  // The entry exists only once the stack has asked for the module, hence the optional call.
  await page.evaluate(() => core.arrivals.late?.());
  await expect.poll(shown).toBe(after);
});

it("leaves what the player is at alone while screens come, go and draw anew", async () => {
  await openScreen();
  const input = page.getByLabel("Text");
  await input.fill("half a sentence");
  const place = () =>
    input.evaluate((input: HTMLInputElement) => ({
      typed: input.value,
      hasFocus: input === document.activeElement,
      caret: input.selectionStart,
      scrolled: input.closest(".c-content-wrapper")?.scrollTop,
    }));
  // Filling leaves the caret at the end of the text. A caret at 4 and a scroll position of 700 are
  // values that a newly made input or a scroller set back to its start would not have.
  await input.evaluate((input: HTMLInputElement) => {
    input.setSelectionRange(4, 4);
    input.closest(".c-content-wrapper")?.scrollTo(0, 700);
  });
  const expected = { typed: "half a sentence", hasFocus: true, caret: 4, scrolled: 700 };

  // Another name makes the second load visible: the comparison below must not run before the new
  // data has been drawn.
  answers[jobPath] = [{ worker: 1, company_name: "the bakery" }];
  // The screen a is covered by b and a popup, uncovered, covered by a popup alone and uncovered
  // again, and only then loads anew.
  await act("dialog b", "modal popup");
  await act("close", "back", "modal popup2");
  await act("close");
  await page.evaluate(() => core.views.a?.invalidateCacheAndReload());
  await text("Works at the bakery");
  await expect.poll(place).toEqual(expected);
});

it("answers a tap although the screen was drawn anew under the finger", async () => {
  await openScreen();
  await button("Profile").hover();
  // Press and release are separate so that the drawing falls between them. If the button were
  // replaced there, the browser would send the click to a common ancestor of the old and the new
  // one.
  await page.mouse.down();
  await page.evaluate(() => core.views.a?.render());
  await page.mouse.up();
  // The screen's own hook stands in for the one that every screen has.
  expect(await done()).toEqual(["own profile"]);
});

it("runs all hooks of a tap, once, and leaves other taps to the browser", async () => {
  await openScreen();
  await page.getByText("Link").click();
  // The checkbox lies inside the label that carries the hook. The handler must run and the box
  // must still change, while the link above must not lead away, which the address shows at the
  // end.
  await page.getByLabel("Box").click();
  expect(await page.getByLabel("Box").isChecked()).toBe(true);
  // Enter in the only field of a form submits it, though it has no button. Left to the browser,
  // that would load the page anew with "?filter=" in the address.
  await page.getByLabel("Filter").press("Enter");
  // This button has a hook of the screen and one that opens b. Two quick clicks must run both, but
  // each only once.
  await button("Open").dblclick();
  expect(await done()).toEqual(["own Link", "own Box", "own Open"]);
  expect(await shown()).toBe("[b]");
  expect(page.url()).toBe(address);
});

it("sends an action once, however long it takes, and clears its form when it has worked", async () => {
  await openScreen();
  // Replaced at once, since a promise runs its function while it is being made; arrive is ready
  // before any request.
  let arrive = (_: object) => {};
  const slow = new Promise<object>((resolve) => {
    arrive = resolve;
  });
  const refusal = { error: 1, setFlash: [{ msg: "Too tired" }] };
  // The first request hangs until arrive is called and is then refused; the second one works.
  answers[workPath] = [slow, {}];
  await page.getByLabel("Text").fill("hard");
  await page.getByLabel("Filter").fill("mines");

  // Reads all inputs of the page, the checkbox too, so the checks below ask only whether certain
  // values are among them.
  const typed = () =>
    page.evaluate(() => [...document.querySelectorAll("input")].map(({ value }) => value));
  await button("Work").click();
  // A popup that comes and goes meanwhile unlocks what it covered, but not this.
  await act("modal popup", "close");
  // Enter would submit the form a second time while the first request is still open. A second
  // request would take the {} meant for later, and done would list one entry too many.
  await page.getByLabel("Text").press("Enter");
  arrive(refusal);
  await text("Too tired");
  await closeMessage();
  // A refused action leaves the form as it was, so that the player need not type again.
  expect(await typed()).toEqual(expect.arrayContaining(["hard", "mines"]));

  await button("Work").click();
  await expect.poll(done).toEqual(["not worked", "worked"]);
  expect(await typed()).toEqual(expect.not.arrayContaining(["hard"]));
  // The filter is in a form of its own, and only the form that was sent is cleared.
  expect(await typed()).toEqual(expect.arrayContaining(["mines"]));
});

it("keeps the keyboard in a popup, and gives it back", async () => {
  await openScreen();
  // Gives the focus a place to come back to when the popup closes.
  await button("Fault").focus();
  await act("modal popup");
  const focused = () => page.evaluate(() => document.activeElement?.textContent?.trim());
  const seen = [];
  for (let press = 0; press < 4; press += 1) {
    await page.keyboard.press("Tab");
    seen.push(await focused());
  }
  // Four presses go once round three stops and start over. Besides the two buttons, the focus may
  // rest where the text is not one word, as on the body. A button of the covered screen, such as
  // "Profile", is a single word and would fail here.
  expect(new Set(seen)).toEqual(new Set(["Back", "Close", expect.not.stringMatching(/^\w+$/)]));
  await page.keyboard.press("Escape");
  expect(await shown()).toBe("[a]");
  await expect.poll(focused).toBe("Fault");
});

it.each([
  ["a fault in a handler", () => document.querySelector<HTMLElement>(".js-fault")?.click()],
  ["a fault in a screen's making", () => core.act("dialog faulty")],
])("goes on after %s", async (_, fail) => {
  // The first fault is thrown by a tap's handler, the second while the screen's fields are being
  // set, because the step passes no needed option to read the name from.
  await openScreen();
  // With the loader up when the fault comes, the tap on "Open" further down shows that the page
  // can be used again.
  await page.evaluate(() => core.app.showLoader());
  await page.evaluate(fail);
  await text("Something went wrong");
  await closeMessage();
  await button("Open").click();
  expect(await shown()).toBe("[b]");
});

it("says that a screen could not be loaded, and tries again at the next tap", async () => {
  await openScreen();
  const open = () =>
    page.evaluate(() => {
      // Both attempts start from a locked screen with the loader showing, so the failure has to
      // leave a page on which the message can be closed.
      core.views.a?.lockUI();
      core.app.showLoader();
      core.act("dialog late");
    });
  await open();
  await page.evaluate(() => core.arrivals.late?.(true));
  await text("Server connection error");
  await closeMessage();
  await open();
  // Each request for the module puts a new function into arrivals. A promise once rejected cannot
  // be resolved, so reaching the screen proves that the module was asked for anew.
  await page.evaluate(() => core.arrivals.late?.());
  await expect.poll(shown).toBe("[late]");
});

it("tells why a popup has nothing to show in its place, once at a time", async () => {
  await openScreen();
  // The only answer stays, so every job request from here on fails until the entry is replaced.
  answers[jobPath] = [null];
  // Two popups fail together, yet the player gets one message.
  await act("modal job-popup", "modal job-popup");
  await text("Server connection error");
  expect(await page.locator(".c-popup__message").count()).toBe(1);
  // Whatever took the message away, the next one is told.
  await act("main popup");
  await act("modal job-popup");
  await text("Server connection error");
  await closeMessage();
  answers[jobPath] = [{ error: 1, setFlash: [{ msg: "No job" }] }];
  await act("modal job-popup");
  await text("No job");
  // The refusal's own text is shown, and the message is itself a screen on the stack; job-popup
  // does not appear.
  expect(await shown()).toBe("popup [common/info-popup]");
});

it("opens what live events tell of, each thing once", async () => {
  await openScreen();
  const levelUp = { data: { type: "levelup_notify" } };
  const rounds = { type: "areas_takeovers_rounds_notify", roundsIds: [3, 4], fight_points: 0 };
  // The last answer stays, so without the promise that never settles each further poll would bring
  // the rounds again.
  answers["/longpoll"] = [levelUp, levelUp, { data: rounds }, new Promise<never>(() => {})];
  await page.evaluate(() => core.app.userEvents.startNodeConnect());
  const open = () => page.evaluate(() => core.app.screens.stack.map(({ id }) => id));
  const round = "military-base/at-round-result-popup";
  // One popup for each of the rounds 3 and 4. They do not wait for the level-up popup, whose
  // module is still on its way though its event came first.
  await expect.poll(open).toEqual(["a", round, round]);
  await page.evaluate(() => core.arrivals["level-up"]?.());
  // Two equal events make one level-up popup.
  await expect.poll(open).toEqual(["a", round, round, "common/level-up-first-popup"]);
});

it("shows the latest overlay over the whole page, whatever the screens do", async () => {
  await openScreen();
  const overlay = page.locator("#js-modal-container");
  // The overlay asked for first arrives last and must not replace the later one. Its screen draws
  // no dialog, so the one dialog counted below is the popup.
  await act("overlay late", "overlay popup");
  await page.evaluate(() => core.arrivals.late?.());
  // Clears the stack of screens, which the overlay is no part of.
  await act("main b");
  expect(await overlay.getByRole("dialog").count()).toBe(1);
  await overlay.getByRole("dialog").waitFor();
  await page.evaluate(() => core.app.modalDialog.close());
  expect(await overlay.isVisible()).toBe(false);
});

it.each([
  ["signed for the build", "Works at the mine, says the server"],
  ["signed by somebody else", "Works at the mine"],
])("takes a newer screen of the server, %s, for what it is", async (by, expected) => {
  const patch = `export default ({ QMItemView, load, message }) => class extends QMItemView {
    data = load({ job: "work.current" });
    template() {
      return message("Works at " + this.loaded.job.company_name + ", says the server");
    }
  }`;
  // The server sends the same patch in both cases. In the second the signature belongs to a longer
  // text, so it does not fit, and the built-in screen is shown.
  const signed = by.endsWith("build") ? patch : `${patch} // with something else in it`;
  // The outer list holds the answers in turn, the inner one is the JSON that is sent.
  answers["/mobile/3.90/list.js"] = [[{ id: "a" }]];
  answers["/mobile/3.90/views/a.js"] = [patch];
  // The version and the screen's id are signed along with the script, and have to match the path
  // it is served from.
  answers["/mobile/3.90/views/a.js.sig"] = [sign(signed, "screen", "3.90", "a")];
  await page.evaluate(() => core.app.patchedViews.fetch());
  await act("main a");
  // The built-in text is the beginning of the patched one, so only an exact match tells them
  // apart.
  await page.getByText(expected, { exact: true }).waitFor();
});
