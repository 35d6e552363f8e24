/*
 * Plays through sign-ins and sign-outs in a whole app with scripted replies, which are used up in
 * order for each pointer. The tests check what must outlast a change of session, such as the
 * player's number, and what must not, such as pending answers and stored traces of the last
 * player.
 */
import { expect, it, onTestFinished, vi } from "vitest";
import { options } from "../options";
import { bridge } from "../platform/bridge";
import type { PhoneServices } from "../platform/phone-services";
import { store } from "../platform/store";
import { startApp, tap, type } from "../test-app";
import { fine, later, type Said } from "./test-server";

const fail = () => {
  throw new Error("The plugin is broken");
};

/**
 * Reading any property of the tracker gives the failing function, so whichever of its methods is
 * called, it throws.
 */
const brokenPhone: PhoneServices = {
  device: { platform: "Android" },
  tracker: new Proxy({} as NonNullable<PhoneServices["tracker"]>, { get: () => fail }),
  attribution: { start: fail, track: fail },
  registerForPush: fail,
};

// The 403 leads to a silent sign-in with the stored credentials, after which the request is
// repeated and succeeds. The sign-in's reply names no player, so the 7 set before has to stay.
it("knows who plays after a silent sign-in that doesn't tell", async () => {
  const over: Said = { status: 403, body: {} };
  const { app } = await startApp({ "user.blocks": [over, fine], reauth: [fine] });
  app.session.setUserId(7);
  app.credentials.set("auth", { login: "mayor", password: "secret" });
  const { reply } = await app.server.ask("user.blocks", {});
  expect([reply !== undefined, app.userId]).toEqual([true, 7]);
});

// The first answer is held back. If the second request shared it, it would wait as well; two
// entries in the sent list show that it went out by itself.
it("shares no answer to the session that another tab has renewed", async () => {
  const { app, sent } = await startApp({ "user.blocks": [later().said, fine] });
  app.session.setUserId(7);
  void app.server.ask("user.blocks", {});
  app.session.follow(false);
  expect((await app.server.ask("user.blocks", {})).reply).toBeDefined();
  expect(sent).toEqual(["user.blocks", "user.blocks"]);
});

it("does not lead the next player against the gang that the last one fought", async () => {
  const { app } = await startApp({ logout: [fine] });
  store.set("mbLastBandId", 12);
  await app.server.ask("logout", {});
  expect(store.get("mbLastBandId")).toBeUndefined();
});

it("lets players in whatever becomes of the reports on them", async () => {
  const settings = {
    googleAnalyticsEnabled: true,
    googleAnalyticsTrackingCode: "UA-1-1",
    adjustEnabled: true,
    adjustApiKey: "app",
  };
  Object.assign(options, settings);
  Object.assign(bridge.phone, brokenPhone);
  // These objects are shared by the tests of this module, so the added keys are removed again even
  // when the test fails.
  onTestFinished(() => {
    for (const name of Object.keys(settings)) Reflect.deleteProperty(options, name);
    for (const name of Object.keys(brokenPhone)) Reflect.deleteProperty(bridge.phone, name);
  });
  const { app, open } = await startApp();
  const startChat = vi.spyOn(app.chat, "start");
  app.start();
  await type("[name=login]", "mayor");
  await type("[name=password]", "secret");
  await tap("[type=submit]");
  expect(open()).toEqual(["quests"]);
  expect(startChat).toHaveBeenCalled();
});
