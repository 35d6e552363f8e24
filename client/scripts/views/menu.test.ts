/*
 * Runs the menu and the short player info inside a whole app with scripted replies. The tests
 * leave replies out, let them fail or hold them back, and then read which parts were drawn all the
 * same. The last one changes the player's party between two loads and follows the link to it.
 */
import { expect, it } from "vitest";
import { fine, later } from "../controllers/test-server";
import { everythingOpened, startApp } from "../test-app";

/**
 * Text is trimmed because templates leave white space around it.
 */
const texts = (selector: string) =>
  [...document.querySelectorAll(selector)].map(({ textContent }) => textContent?.trim());

it("stands, whatever the server leaves out", async () => {
  const { app } = await startApp({
    "user.info.short": [{ body: { user: { User: { energy: 50, max_energy: 100 } } } }],
    "user.notification_badges": [{ body: { feedCount: 2 } }],
  });
  app.menu.init();
  app.shortInfo.init();
  await everythingOpened();
  // All seven groups stand although only the player and one badge count have arrived.
  expect(texts("#js-menu [id^=menu-group-]")).toHaveLength(7);
  expect(texts("#js-short-info .js-energy")).toEqual(["50"]);
});

// One service fails outright and the other answer is never given, as nothing here calls its say.
// In both cases the other parts must show without waiting.
it.each([
  ["fails", { status: 500, raw: "Out of order" }],
  ["never answers", later().said],
])("lacks from the start only the part whose service %s", async (_, answer) => {
  const { app, open } = await startApp({
    "user.info.short": [{ body: { user: { User: { username: "Anna" } } } }],
    "user.notification_badges": [{ body: { feedCount: 2 } }],
    "events.bb.silent": [answer],
    "events.ot.silent": [{ body: { active: true, PrestigeWar: { is_fight: true } } }],
  });
  app.menu.init();
  await everythingOpened();
  // The person, the widget of the answering event and the feed count of 2 are there; only the part
  // fed by events.bb.silent is missing.
  expect(texts("#js-menu .menu-person, #js-menu .widget, #js-menu .c-badge")).toEqual([
    "Anna",
    "A Survey Of The Titans in process",
    "2",
  ]);
  expect(open()).toEqual(["login"]);
});

it("leads to the party that has let the player in meanwhile", async () => {
  // The first load says NO_PARTY and the second says Lights, in step with the two party.list
  // replies.
  const player = (party_name: string) => ({ body: { user: { User: { party_name } } } });
  const lights = { Party: { id: 7, name: "Lights", party_file_name: "", members_count: 2 } };
  const { app, open } = await startApp({
    "user.info.short": [player("NO_PARTY"), player("Lights")],
    "user.notification_badges": [fine],
    "party.list": [{ body: { memberOfParty: {} } }, { body: { memberOfParty: lights } }],
    "party.info": [fine],
    "party.friends": [fine],
    "party.requests.count": [fine],
  });
  app.menu.init();
  app.shortInfo.init();
  await everythingOpened();
  // Looked up anew each time, since the link does not exist before the refresh.
  const party = () => document.querySelector<HTMLElement>(".menu-head .js-goto-parties");
  expect(party()).toBeNull();
  app.shortInfo.refresh();
  await everythingOpened();
  expect([party()?.textContent?.trim(), party()?.dataset.partyId]).toEqual(["Lights", "7"]);
  // Two quick taps must open one dialog: the menu locks the interface before it asks for the
  // screen.
  for (const _tap of [1, 2]) party()?.click();
  await everythingOpened();
  expect(open()).toEqual(["login", "parties/common"]);
});
