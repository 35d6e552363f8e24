import { expect, it, onTestFinished, vi } from "vitest";
import { options } from "../options";
import { bridge } from "../platform/bridge";
import type { PhoneServices } from "../platform/phone-services";
import { startApp, tap, type } from "../test-app";

const fail = () => {
  throw new Error("The plugin is broken");
};

const brokenPhone: PhoneServices = {
  device: { platform: "Android" },
  tracker: new Proxy({} as NonNullable<PhoneServices["tracker"]>, { get: () => fail }),
  attribution: { start: fail, track: fail },
  registerForPush: fail,
};

it("lets players in whatever becomes of the reports on them", async () => {
  const settings = {
    googleAnalyticsEnabled: true,
    googleAnalyticsTrackingCode: "UA-1-1",
    adjustEnabled: true,
    adjustApiKey: "app",
  };
  Object.assign(options, settings);
  Object.assign(bridge.phone, brokenPhone);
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
