/*
 * Drives the popups for a new level, its additional award and the presents of a registration
 * through a started app whose server replies are scripted by request name. The tests open a popup,
 * let everythingOpened settle and tap, then judge by the open screens, the requests sent and the
 * spies. They share one piece of level news and override single fields where a case needs it.
 */
import { expect, it, vi } from "vitest";
import type { App } from "../../app";
import { fine, refusal } from "../../controllers/test-server";
import { attribution } from "../../platform/attribution";
import { store } from "../../platform/store";
import type { LevelUp } from "../../requests/bonuses";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

/**
 * Level 10 is both a milestone and the level from which the skipped tutorial is forgotten, so one
 * load reaches every branch of the report.
 */
const news: LevelUp = {
  level: 10,
  bonuses: { 1: { id: 1, type: "energy", title: "Energy", text: "+100" } },
  opened: {},
  additionBonuses: { 7: { id: 7, type: "zd", title: "dAdizuro", text: "+600" } },
  quick_reg_lock: false,
};

it("counts a level once, however often its popup loads", async () => {
  const { app } = await startApp({ "user.levelUp": [{ body: news }] });
  const [ga, milestone] = [vi.spyOn(app, "ga"), vi.spyOn(attribution, "milestone")];
  store.set("tutorial_skipped", "1");
  app.screens.modal("common/level-up-first-popup");
  await everythingOpened();
  // The reload brings level 10 a second time; the popup remembers it as reported and must stop
  // before counting again.
  app.screens.current?.reload();
  await everythingOpened();
  const events = ga.mock.calls.filter(([, kind]) => kind === "event");
  expect(events).toEqual([["send", "event", "progress", "levelup", "10"]]);
  expect(milestone.mock.calls).toEqual([["level_10"]]);
  expect(store.get("tutorial_skipped")).toBeUndefined();
});

it("keeps a guest whose time is up at the popup", async () => {
  const { app } = await startApp({ "user.levelUp": [{ body: { ...news, quick_reg_lock: true } }] });
  const locked = vi.fn();
  app.server.on("app:quick_reg_lock", locked);
  app.screens.modal("common/level-up-first-popup");
  await everythingOpened();
  await tap(".js-apply");
  expect(locked).toHaveBeenCalled();
  // The lock is checked before the popup goes back, so neither the popup closes nor the choice of
  // awards opens.
  expect(app.screens.check("common/level-up-addition-bonuses")).toBe(false);
});

it("offers the awards until one is accepted", async () => {
  const accepted = { body: { setFlash: [{ msg: "You get 600" }, { msg: "Enjoy" }] } };
  const { app, sent, open } = await startApp({
    "user.levelUp": [{ body: news }],
    "user.levelUp.getAdditionBonuses": [refusal("Not now"), accepted],
    "user.info.short": [refusal()],
  });
  app.screens.modal("common/level-up-first-popup");
  await everythingOpened();
  await tap(".js-apply");
  expect(shown(".js-back")).toEqual([]);
  // One award is on offer and nothing has been refused yet, so Escape must do nothing; otherwise
  // the next tap would find no award.
  dispatchEvent(new KeyboardEvent("keydown", { key: "Escape" }));
  await tap(".js-select-bonus");
  expect(texts(".js-msg")).toEqual(["Not now"]);
  await tap(".js-ok");
  // The refusal has made the popup draw itself again, now with a way out.
  expect(shown(".js-back")).toHaveLength(1);
  app.shortInfo.init();
  await everythingOpened();
  const loads = () => sent.filter((line) => line === "user.info.short").length;
  // Counted as a difference, because the short info may have been asked for before the choice.
  const before = loads();
  await tap(".js-select-bonus");
  expect(loads()).toBe(before + 1);
  // Each of the two flashes opens its own popup, so the later one, "Enjoy", lies on top.
  expect(open()).toEqual(["login", "common/success-popup", "common/success-popup"]);
  expect(texts(".js-msg")).toEqual(["Enjoy"]);
  expect(sent.filter((name) => name === "user.levelUp.getAdditionBonuses")).toHaveLength(2);
});

it("lets players go who have chosen their award elsewhere", async () => {
  // An empty list of awards allows leaving without any refusal.
  const { app, open } = await startApp({
    "user.levelUp": [{ body: { ...news, additionBonuses: {} } }],
  });
  app.screens.modal("common/level-up-addition-bonuses");
  await everythingOpened();
  await tap(".js-back");
  expect(open()).toEqual(["login"]);
});

it("goes on with a choice that was under way when the level was told of again", async () => {
  const { app, open } = await startApp({ "user.levelUp": [{ body: news }] });
  app.screens.modal("common/level-up-addition-bonuses");
  await everythingOpened();
  app.screens.modal("common/level-up-first-popup");
  await everythingOpened();
  await tap(".js-apply");
  // The level popup goes back first and finds the choice beneath it, which it reloads; a second
  // modal would put the same id here twice.
  expect(open()).toEqual(["login", "common/level-up-addition-bonuses"]);
});

it.each([
  ["the button", () => tap(".js-apply")],
  ["the phone's back key", (app: App) => app.screens.current?.jsBack()],
])("takes the presents of a registration by %s, though an answer gets lost", async (_, leave) => {
  const { app, open } = await startApp({
    "user.registrationBonus": [{ body: { bonuses: news.bonuses } }],
    "user.addRegistrationBonus": [undefined, fine],
  });
  app.screens.modal("common/registration-bonus");
  await everythingOpened();
  await leave(app);
  await tap(".js-ok");
  expect(open()).toEqual(["login", "common/registration-bonus"]);
  // Not awaited, so that the test can tap the confirmation while leaving may still be under way.
  void leave(app);
  await everythingOpened();
  await tap(".js-confirm");
  expect(open()).toEqual(["login"]);
});
