/*
 * Checks what `Analytics` hands to its two outlets: a web library, imported from a `data:` address
 * whose `ga` pushes its arguments into the global `sent`, and a phone tracker replaced by a
 * recording proxy. Cases about the web library await `start`, because the import is asynchronous.
 * Most phone cases skip `start`, so that only the report itself is recorded.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { Analytics, type Report } from "./analytics";
import type { NativeTracker } from "./phone-services";

const settings = {
  googleAnalyticsEnabled: true,
  googleAnalyticsTrackingCode: "UA-1-1",
  googleAnalyticsLibrary:
    "data:text/javascript,export const ga = (...c) => globalThis.sent.push(c)",
  serverURLProtocol: "https",
} as const;

let sent: unknown[][];

beforeEach(() => {
  // An imported module may be kept from one case to the next, but its `ga` looks up
  // `globalThis.sent` on each call, so a new array is enough to begin empty.
  sent = [];
  vi.stubGlobal("sent", sent);
  // `start` resolves the library's address against `document.baseURI`. A `data:` address is
  // absolute already, so the base only has to exist and be valid.
  vi.stubGlobal("document", { baseURI: "https://game.test/" });
});

/** Notes each call as the method's name and its arguments. */
function nativeTracker() {
  const calls: unknown[][] = [];
  // Any property read gives a recording function, so a call that a case does not expect shows up
  // in `calls` as well and fails the comparison.
  const tracker = new Proxy({} as NativeTracker, {
    get:
      (_, method) =>
      (...values: unknown[]) =>
        calls.push([method, ...values]),
  });
  return { calls, tracker };
}

const transaction: Report = [
  "ecommerce:addTransaction",
  { id: "t1", revenue: 10, currency: "EUR" },
];
const item: Report = [
  "ecommerce:addItem",
  { id: "t1", name: "100 zGold", sku: "zg100", category: "zgold", price: 10, currency: "EUR" },
];

it("sends what was reported while the library loaded, after its set-up", async () => {
  const analytics = new Analytics(settings, {});
  const started = analytics.start();
  // Not awaiting `start` first is the point here: the import is still pending, so this report has
  // to wait in the queue and come out behind the set-up commands.
  analytics.ga("set", "dimension", "2", "7");
  await started;
  analytics.ga("send", "tutorpageview", { page: "/scr/job" });
  expect(sent).toEqual([
    ["require", "ecommerce"],
    ["create", "UA-1-1", "none"],
    ["set", "checkProtocolTask", null],
    ["set", "checkStorageTask", null],
    ["set", "forceSSL", true],
    ["send", "pageview"],
    ["set", "dimension2", "7"],
    ["send", "tutorpageview", { page: "/scr/job" }],
  ]);
});

it.each([
  ["without settings", {}],
  [
    "when its library does not load",
    { ...settings, googleAnalyticsLibrary: "data:text/javascript,!" },
  ],
])("can be called %s", async (_, build) => {
  const analytics = new Analytics(build, {});
  // The text `!` is no valid script, so the import rejects; `start` must resolve all the same.
  await analytics.start();
  analytics.ga("send", "pageview", { page: "/scr/job" });
  expect(sent).toEqual([]);
});

describe("in a phone with a tracker of its own", () => {
  it.each<[Report, unknown[]]>([
    [
      ["set", "userId", 5],
      ["setUserId", "5"],
    ],
    [
      ["send", "pageview", { page: "/scr/job", title: "" }],
      ["trackView", "/scr/job", "site"],
    ],
    [
      ["send", "event", "port", "fishing", "", 5],
      ["trackEvent", "port", "site", "fishing", "", 5],
    ],
    [
      ["set", "dimension", "3", "Rome"],
      ["addCustomDimension", "3", "Rome"],
    ],
    [transaction, ["addTransaction", "t1", "site", 10, 6.5, 0, "EUR"]],
  ])("%j becomes %j", async (report, call) => {
    const { calls, tracker } = nativeTracker();
    const analytics = new Analytics(settings, { tracker });
    // With no `installReferrer` on the phone, the source itself stays the campaign, hence "site"
    // in the expected calls and a tax of 10 × 0.65 = 6.5.
    await analytics.setUserRegistrationSource("site");
    analytics.ga(...report);
    expect(calls).toEqual([call]);
  });

  it("hands the web tracker what it does not know itself", async () => {
    const analytics = new Analytics(settings, { tracker: nativeTracker().tracker });
    await analytics.start();
    analytics.ga("set", "metric1", 2);
    // The set-up commands stand in `sent` before it, so only the last entry counts.
    expect(sent.at(-1)).toEqual(["set", "metric1", 2]);
  });

  // No source is set here, so the tax is 10 × 0.3 = 3.
  it("reports items in the currency of their transaction", () => {
    const { calls, tracker } = nativeTracker();
    const analytics = new Analytics(settings, { tracker });
    analytics.ga(...transaction);
    analytics.ga(...item);
    expect(calls).toEqual([
      ["addTransaction", "t1", "", 10, 3, 0, "EUR"],
      ["addTransactionItem", "t1", "100 zGold", "zg100", "zgold", 10, 1, "EUR"],
    ]);
  });

  it.each([
    ["the campaign of the install", async () => "utm=a", "my-scheme://content/?utm=a"],
    ["the player's source when the phone fails", () => Promise.reject(new Error("no")), "site"],
  ])("refers to %s", async (_, installReferrer, campaign) => {
    const { calls, tracker } = nativeTracker();
    const analytics = new Analytics(settings, { tracker, installReferrer });
    await analytics.setUserRegistrationSource("site");
    analytics.ga("send", "pageview", { page: "/" });
    expect(calls).toEqual([["trackView", "/", campaign]]);
  });
});
