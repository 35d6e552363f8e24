// @ts-check
// Draws the pictures of the beginners' guide: it plays the local game and keeps what there is to see.
// Screens that have changed get new pictures by
//   node tools/guide-pictures.mjs        for readers of English
//   node tools/guide-pictures.mjs rus    for readers of Russian
import { mkdir, readFile } from "node:fs/promises";
import { join } from "node:path";
import { chromium } from "playwright-core";
import sharp from "sharp";
import { createServer } from "vite";
import { findChromium } from "./chromium.mjs";

/** @import { Page } from "playwright-core" */
/** @import { Translation } from "../client/scripts/models/translation" */

const [locale = "eng"] = process.argv.slice(2);
const client = join(import.meta.dirname, "../client");
const folder = join(client, "images/guide", locale === "rus" ? "ru" : "");
await mkdir(folder, { recursive: true });

/**
 * The client's texts in a language.
 * @param {string} locale
 * @returns {Promise<readonly Translation[]>}
 */
const textsIn = async (locale) =>
  JSON.parse(await readFile(join(client, `scripts/translations/${locale}.json`), "utf8"))
    .translations;
const english = await textsIn("eng");
const own = new Map((await textsIn(locale)).map(({ id, translation }) => [id, translation]));

/**
 * How the pictures say an English text or a key; names that the game gives stay as they are.
 * @param {string} text
 */
function say(text) {
  const same =
    english.find(({ variable }) => variable === text) ??
    english.find(({ translation }) => translation === text);
  return own.get(same?.id ?? 0) ?? text;
}

/**
 * What the local game says in English only, as the pictures say it.
 * @type {Readonly<Record<string, string>>}
 */
const names =
  JSON.parse(await readFile(join(import.meta.dirname, "guide-names.json"), "utf8"))[locale] ?? {};

// Whoever teaches a newcomer would be in the pictures.
process.env.TUTORIAL = "off";
const server = await createServer({ server: { port: 0 }, logLevel: "error" });
await server.listen();
const browser = await chromium.launch({ executablePath: findChromium() ?? "" });

const phone = { width: 390, height: 844 };
/** What a picture shows of it. */
const part = { width: phone.width, height: 640 };
const [top, belowHeader, bottom] = [0, 76, phone.height - part.height];

/** @param {Page} page */
const settled = async (page) => {
  const busy = ".js-current-screen [aria-busy=true]";
  await page.waitForFunction((busy) => !document.querySelector(busy), busy);
  await page.waitForTimeout(400);
  await page.waitForFunction(() => [...document.images].every(({ complete }) => complete));
};

/**
 * Runs in the page: lets the names read as in the pictures, and tells what stood there.
 * @param {Readonly<Record<string, string>>} names
 */
function translate(names) {
  // Longer ones come before those that they begin with.
  const known = Object.keys(names).sort().reverse();
  const pattern = known.map((name) => name.replaceAll(/\W/g, "\\$&")).join("|");
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  const former = [];
  while (texts.nextNode()) {
    const { currentNode: node } = texts;
    const text = node.nodeValue ?? "";
    former.push({ node, text });
    node.nodeValue = text.replaceAll(new RegExp(pattern, "g"), (name) => names[name] ?? name);
  }
  return former;
}

/**
 * Keeps what the player sees, from some height of the window on.
 * @param {Page} page
 * @param {string} name
 */
async function keep(page, name, y = belowHeader) {
  await settled(page);
  const former = await page.evaluateHandle(translate, names);
  const seen = await page.screenshot({
    clip: { ...part, x: 0, y },
    animations: "disabled",
    // Notes of progress would cover what the picture is about.
    style: "#q-popup { display: none }",
  });
  await former.evaluate((texts) => {
    for (const { node, text } of texts) node.nodeValue = text;
  });
  await sharp(seen)
    .png({ palette: true, colours: 64, effort: 10 })
    .toFile(join(folder, `${name}.png`));
}

/**
 * Keeps a popup, from its top on if there is no room for all of it.
 * @param {Page} page
 * @param {string} name
 */
async function keepPopup(page, name) {
  const popup = page.locator(".js-modal [role=dialog]");
  await popup.waitFor();
  await settled(page);
  const { y = 0, height = 0 } = (await popup.boundingBox()) ?? {};
  await keep(page, name, y - Math.max(12, (part.height - height) / 2));
}

/**
 * Taps the buttons of these names, one after the other.
 * @param {Page} page
 * @param {readonly string[]} names
 */
async function tap(page, ...names) {
  for (const name of names)
    await page
      .locator("button:visible", { hasText: new RegExp(`^\\s*${say(name)}(\\s|$)`) })
      .first()
      .click();
}

async function openGame() {
  const context = await browser.newContext({
    baseURL: server.resolvedUrls?.local[0] ?? "",
    viewport: phone,
    hasTouch: true,
    isMobile: true,
    reducedMotion: "reduce",
  });
  context.setDefaultTimeout(15_000);
  const page = await context.newPage();
  await page.goto("/");
  return page;
}

/**
 * Waits for the screen that players see first.
 * @param {Page} page
 */
const atHome = (page) => page.getByRole("heading", { name: say("Quests") }).waitFor();

/**
 * Lets the player read the language of the pictures.
 * @param {Page} page
 */
async function changeLanguage(page) {
  if (locale === "eng") return;
  const form = { "data[User][localization]": locale };
  await page.request.post("/users/change_user_localization.json", { form });
  await page.reload();
  await atHome(page);
}

/**
 * @param {string} name
 * @param {string} password
 */
async function signIn(name, password) {
  const page = await openGame();
  await page.getByLabel("Nickname or email").fill(name);
  await page.getByLabel("Password").fill(password);
  await page.keyboard.press("Enter");
  await page.getByRole("heading", { name: "Quests" }).waitFor();
  await changeLanguage(page);
  return page;
}

/**
 * Taps entries of the side menu.
 * @param {Page} page
 * @param {readonly string[]} entries
 */
async function go(page, ...entries) {
  await page.getByRole("button", { name: say("Menu") }).click();
  for (const entry of entries.map(say)) {
    // A group that was opened earlier is still open, and a tap would close it.
    const open = page.locator("#js-menu [aria-expanded=true]:visible", { hasText: entry });
    if ((await open.count()) > 0) continue;
    // What else an entry says stands on lines of its own: "Port" is not "Port Avera Elections".
    const line = new RegExp(`^\\s*${entry}\\s*(\\n|$)`);
    await page.locator("#js-menu button:visible", { hasText: line }).first().click();
  }
}

/**
 * Leaves so many screens.
 * @param {Page} page
 * @param {number} count
 */
async function goBack(page, count) {
  for (let left = count; left > 0; left--)
    await page.getByRole("button", { name: say("Back") }).click();
}

/**
 * Opens a quest.
 * @param {Page} page
 * @param {string} title
 */
const openQuest = (page, title) => page.getByRole("main").getByText(title).first().click();

/** Before anything else: the city votes in the first minutes only. */
async function playAsVoter() {
  const page = await signIn("Marek", "harbour");
  await go(page, `Port Avera ${say("Parliament election")}`);
  await keep(page, "election");
  await go(page, "Politics", "Parties");
  await keep(page, "parties");
  await go(page, "Communication", "News");
  await keep(page, "news");
  await page.getByText("How districts change hands").click();
  await keep(page, "article");
}

async function playAsNewcomer() {
  // The sign-in speaks the language of whoever has left by it.
  const page = await signIn("Marek", "harbour");
  await go(page, "Settings");
  await tap(page, "Log out");
  await keep(page, "start", top);
  await tap(page, "New player");
  await page.getByLabel(say("Character's name")).fill("Robin");
  await page.getByLabel(say("E-mail"), { exact: true }).fill("robin@town.example");
  const password = { name: say("Password"), exact: true };
  await page.getByRole("textbox", password).fill("Lantern7");
  await page.getByLabel(say("Repeat password")).fill("Lantern7");
  await page.getByRole("button", { name: say("Next") }).click();
  await keep(page, "sign-up", top);
  await tap(page, "Sign up");
  await page.locator(".js-modal [role=dialog]").waitFor();
  await changeLanguage(page);
  await keepPopup(page, "bonus");
  await tap(page, "Well done");

  await openQuest(page, "Your first job");
  await keep(page, "quest");
  await tap(page, "Accept the quest");
  await openQuest(page, "Meet the neighbors");
  await tap(page, "Accept the quest");
  await go(page, "Economy");
  await keep(page, "menu", bottom);
  await tap(page, "Job");
  await tap(page, "Labor exchange", "Engineer");
  await keep(page, "vacancies");
  await tap(page, "Apply for a job", "100");
  await keep(page, "job");
  await tap(page, "Work");
  await keepPopup(page, "pay");
  await tap(page, "Well done");

  await page.getByRole("button", { name: say("Chat") }).click();
  await page.getByRole("textbox", { name: say("Message") }).fill("Where can I find a job?");
  await page.keyboard.press("Enter");
  await page.locator(".c-message-out ~ .c-message--from").first().waitFor();
  await keep(page, "chat", bottom);
  await page.getByRole("button", { name: say("Close") }).click();
  await go(page, "Quests");
  await openQuest(page, "Your first job");
  await tap(page, "Get the award");
  await settled(page);
  await openQuest(page, "Meet the neighbors");
  await tap(page, "Get the award");
  await keepPopup(page, "level-up");
}

async function playAsFisher() {
  const page = await signIn("Marek", "harbour");
  await keep(page, "daily");
  await page.getByRole("button", { name: say("Profile") }).click();
  await settled(page);
  await page.getByText(say("Backpack")).scrollIntoViewIfNeeded();
  await keep(page, "backpack", bottom);
  await page.getByRole("button", { name: "Country bread" }).click();
  await keepPopup(page, "item");
  await page.getByRole("button", { name: say("Close") }).click();
  const bread = page.locator(".c-card", { hasText: "Country bread" }).locator(".js-items-lot");
  await go(page, "Economy", "Trade center");
  await tap(page, "Food");
  await bread.click();
  await keep(page, "lots");
  await goBack(page, 2);
  await tap(page, "Sale", "New lot", "Food");
  await bread.click();
  await page.getByLabel(say("The number of items")).fill("2");
  await page.getByLabel(say("Price per piece")).fill("14.50");
  await keep(page, "new-lot");
  await goBack(page, 3);
  await go(page, "Military", "Stadium");
  await keep(page, "stadium");
  await go(page, "Other", "Port");
  await tap(page, "Go fishing");
  await keepPopup(page, "catch");
  await tap(page, "Well done");
  await go(page, "Housing");
  await keep(page, "house");
  await go(page, "Economy", "Business");
  await tap(page, "Harbor Bakery");
  await keep(page, "company");
  await tap(page, "Company reports", "Generate", "Ok");
  await keepPopup(page, "report");
  await tap(page, "Close");
  await goBack(page, 1);
}

async function playAsFighter() {
  const page = await signIn("Irina", "granite");
  await go(page, "Military", "Military base");
  await tap(page, "Start the fight");
  await page.getByRole("button", { name: say("Repeat") }).waitFor();
  await keepPopup(page, "duel");
  // Until the Big Fight has begun.
  await page.request.post("/__wait", { data: "60000" });
  await page.reload();
  await atHome(page);
  await go(page, `${say("The Big Fight is under way")}!`);
  await keep(page, "big-fight");
  await go(page, "Military", "Military base");
  await tap(page, "Urban gangs");
  await keep(page, "gangs");
  await tap(page, "Capture districts", "To battle");
  await page
    .getByRole("button", { name: new RegExp(`^${say("The post")}`) })
    .first()
    .waitFor();
  await keep(page, "district-map");
}

async function playAsShareholder() {
  const page = await signIn("Irina", "granite");
  await go(page, "Economy", "Business");
  await tap(page, "My corporations", "Granite Union");
  await keep(page, "corporation");
}

await playAsVoter();
await playAsNewcomer();
await playAsFisher();
await playAsShareholder();
await playAsFighter();
await browser.close();
await server.close();
