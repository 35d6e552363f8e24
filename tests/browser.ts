import { spawn } from "node:child_process";
import { once } from "node:events";
import { tmpdir } from "node:os";
import { type BrowserContextOptions, chromium, type Page } from "playwright-core";
import { afterAll, expect, inject, onTestFinished } from "vitest";
import type { Trouble } from "../game/http/trouble";
import { openWebView } from "./web-view";

const browser = await chromium.connect(inject("browser"));
afterAll(() => browser.close());

interface GameSettings {
  /** It leaves newcomers alone unless it has a tutorial. */
  readonly hasTutorial?: boolean;
  /** Where the client's page comes from, unless that is the game itself. */
  readonly pageOrigin?: string;
}

/** Starts a game of this test's own, so that tests can run side by side, and gives its address. */
export async function startGame({ hasTutorial, pageOrigin }: GameSettings = {}): Promise<string> {
  const settings = {
    TUTORIAL: hasTutorial ? "on" : "off",
    ...(pageOrigin && { PAGE_ORIGIN: pageOrigin }),
  };
  const game = spawn(process.execPath, [inject("game")], {
    // It may be started from anywhere.
    cwd: tmpdir(),
    env: { ...process.env, PORT: "0", ...settings },
    stdio: ["ignore", "pipe", "inherit"],
  });
  onTestFinished(() => {
    game.kill();
  });
  const [greeting] = await once(game.stdout, "data");
  const address = /http:\S+/.exec(String(greeting))?.[0];
  if (!address) throw new Error(`The game did not start: ${greeting}`);
  return address;
}

interface PageOptions extends BrowserContextOptions {
  /** Errors that the test provokes; any other error in the page fails it. */
  readonly expectedErrors?: readonly RegExp[];
  /** True: the page lies in the web view of a phone's app. */
  readonly isInApp?: boolean;
}

/** A page as large as a phone's, on which nothing is open yet; "/" is the game. */
export async function newPage(
  address: string,
  { expectedErrors = [], isInApp = false, ...options }: PageOptions = {},
): Promise<Page> {
  const settings = {
    baseURL: address,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    // To draw what moves takes more time than all that is tried here.
    reducedMotion: "reduce" as const,
    ...options,
  };
  const context = await (isInApp ? openWebView(settings) : browser.newContext(settings));
  context.setDefaultTimeout(15_000);
  // A web view has its one page from the start.
  const [page = await context.newPage()] = context.pages();
  const errors = errorsOf(page);
  onTestFinished(async () => {
    await context.close();
    const isExpected = (error: string) => expectedErrors.some((pattern) => pattern.test(error));
    expect(errors.filter((error) => !isExpected(error))).toEqual([]);
  });
  return page;
}

function errorsOf(page: Page): string[] {
  const errors: string[] = [];
  page.on("pageerror", (error) => errors.push(String(error.stack)));
  page.on("console", (message) => {
    if (message.type() === "error") errors.push(`${message.text()} (${message.location().url})`);
  });
  page.on("requestfailed", (request) => {
    const reason = request.failure()?.errorText;
    // A page that is left drops what it was loading.
    if (reason !== "net::ERR_ABORTED") errors.push(`${reason} (${request.url()})`);
  });
  return errors;
}

/** Keeps a picture of the page as dist/screenshots/<name>.png, to be looked at. */
export const screenshot = (page: Page, name: string) =>
  page.screenshot({ path: `dist/screenshots/${name}.png` });

/** Taps the first button of this name. */
export const tap = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true }).first().click();

/** The action of the last tap has ended: until then its screen hears no other. */
export const done = (page: Page) =>
  page.locator(".js-current-screen [aria-busy='true']").waitFor({ state: "detached" });

/** Signs in on the open sign-in screen. */
export async function signIn(page: Page, player = { name: "Anna", password: "sunrise" }) {
  await page.getByLabel("Nickname or email").fill(player.name);
  await page.getByLabel("Password").fill(player.password);
  await tap(page, "Login");
}

/** The page of one of several players in the same world; what is lost between them is no fault. */
export async function enter(address: string, name: string, password: string) {
  const page = await newPage(address, { expectedErrors: [/ERR_|Failed to load|503/] });
  await page.goto("/");
  await signIn(page, { name, password });
  await page.getByRole("heading", { name: "Quests" }).waitFor();
  return page;
}

/** Opens an entry of the side menu, whose group may be closed. */
export async function openFromMenu(page: Page, group: string, entry: string) {
  await tap(page, "Menu");
  const row = page.getByRole("button", { name: new RegExp(`^${entry}`) });
  if (!(await row.isVisible())) await page.getByRole("button", { name: group }).click();
  await row.click();
}

/** Picks a picture from the device, on a form with a logo, and waits until the game server has it. */
export async function pickLogo(page: Page, file: string) {
  const choice = page.waitForEvent("filechooser");
  await page.locator(".js-select-image").click();
  await (await choice).setFiles(file);
  await page.locator(".js-select-image img").waitFor();
}

/** The page of a player who has just signed in, in a world of their own. */
export async function openHome(options?: PageOptions): Promise<Page> {
  const page = await newPage(await startGame(), options);
  await page.goto("/");
  await signIn(page);
  await page.getByRole("heading", { name: "Quests" }).waitFor();
  return page;
}

/** Lets things go wrong in the game of a page, in place of what was wrong before. */
export const trouble = (page: Page, trouble: Trouble = {}) =>
  page.request.post("/__trouble", { data: trouble });

/** Lets time pass in the game of a page, but not in the page itself. */
export const letPass = (page: Page, milliseconds: number) =>
  page.request.post("/__wait", { data: String(milliseconds) });
