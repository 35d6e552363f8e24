/*
 * Opens popups and full screens in the whole app and checks which ones remain, from the bottom up.
 * A popup with a script under the test's control makes it possible to let other things happen
 * between the request and the load: a lock, a connection error, or nothing until time runs out.
 * The tests expect late popups to be dropped at a lock, failed loads to end the busy sign, and no
 * message to be stacked on another or left behind.
 */
import { expect, it, onTestFinished, vi } from "vitest";
import { type ScreenId, screens } from "../screens";
import { everythingOpened, startApp, tap } from "../test-app";
import { QMItemView } from "../views/base/item-view";
import { fine, type Said } from "./test-server";

class LatePopup extends QMItemView {
  protected template() {
    return "At last";
  }
}

/**
 * The cast is needed because this id is not among the real screens; `lateScript` adds it to their
 * table.
 */
const late = "late-popup" as ScreenId;

/** The script of a popup that comes when the test says so, or does not. */
function lateScript() {
  // Placeholders until the promise's executor replaces them. That runs at once, so the returned
  // object already holds the real functions.
  let [come, fail] = [() => {}, () => {}];
  const script = new Promise<object>((resolve, reject) => {
    come = () => resolve({ default: LatePopup });
    fail = () => reject(new Error("There was no way"));
  });
  // This changes the table that all tests here share. Each call overwrites the entry with a new
  // promise, so a test has to call `lateScript` before it opens the popup.
  Object.assign(screens, { [late]: () => script });
  return { come, fail };
}

it("takes no popup over a screen that stops the game, neither a new nor a late one", async () => {
  const { app, open } = await startApp();
  const { come } = lateScript();
  app.screens.modal(late);
  app.server.trigger("app:locked");
  // The script arrives after the lock, so the popup it was fetched for has to be dropped and the
  // busy sign has to end.
  come();
  await everythingOpened();
  expect([open(), app.page.busy.hidden]).toEqual([["app_locked"], true]);
  app.screens.modal("common/level-up-first-popup");
  expect(app.page.busy.hidden).toBe(true);
  await everythingOpened();
  expect(open()).toEqual(["app_locked"]);
  await tap(".js-reauth");
  expect(open()).not.toContain("app_locked");
});

it("takes at the guests' lock only the popups that it opens itself", async () => {
  const { app, open } = await startApp();
  const { come } = lateScript();
  app.screens.modal(late);
  app.server.trigger("app:quick_reg_lock");
  await everythingOpened();
  come();
  await everythingOpened();
  expect(open()).toEqual(["quick_reg_lock"]);
  // Here the lock screen itself asks for the popup, and this one is let through, unlike the late
  // one above.
  app.screens.current?.showMessage("Authentication failed");
  await everythingOpened();
  expect(open()).toEqual(["quick_reg_lock", "common/info-popup"]);
});

it.each<[string, Said]>([
  ["closed", { status: 503, body: {} }],
  ["locked for a guest", { body: { error: 1, setFlash: [{ msg: "quick_reg_lock" }] } }],
])("ends the load of a popup without a word when the game is %s", async (_, said) => {
  const { app, open } = await startApp({ quests: [fine], "user.levelUp": [said] });
  // The screen that says so may come late.
  vi.spyOn(app.server, "trigger").mockImplementation(() => {});
  app.screens.modal("common/level-up-first-popup");
  await everythingOpened();
  expect([open(), app.page.busy.hidden]).toEqual([["login"], true]);
});

it("answers the tap on a popup that tells of the connection, though another could not be loaded", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const { app, open } = await startApp();
  app.showConnectionError();
  const { fail } = lateScript();
  app.screens.modal(late);
  fail();
  await everythingOpened();
  // One tap must lead back to the login screen, so the failed load may not have put a second
  // message over the first.
  await tap(".js-ok");
  expect(open()).toEqual(["login"]);
});

it("gives up a screen whose script stalls", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
  const { app, open } = await startApp();
  // Neither `come` nor `fail` is called, so the script stays pending and only a time limit can end
  // the load.
  lateScript();
  app.screens.modal(late);
  // The limit on loading has to run out within these 20 seconds for the connection popup to
  // appear.
  await vi.advanceTimersByTimeAsync(20_000);
  await everythingOpened();
  expect(open()).toEqual(["login", "common/connection-error-popup"]);
  await tap(".js-ok");
  expect(app.screens.check(late)).toBe(false);
});

it("leaves a newcomer's presents open when the tutorial begins, though the connection broke meanwhile", async () => {
  const { app, open } = await startApp({ "user.registrationBonus": [{ body: { bonuses: {} } }] });
  app.screens.modal("common/registration-bonus");
  await everythingOpened();
  app.showConnectionError();
  await everythingOpened();
  app.screens.main("tutor-blank-start");
  await everythingOpened();
  // The new main screen lies at the bottom, the presents stay above it, and the connection message
  // that lay over them is gone.
  expect(open()).toEqual(["tutor-blank-start", "common/registration-bonus"]);
});
