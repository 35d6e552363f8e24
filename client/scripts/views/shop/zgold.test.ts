/*
 * Plays purchases of zGold from the tap on a package to the popup that tells how it ended. The
 * list of packages comes from a stubbed `fetch`, and the provider's `order` is replaced by a
 * promise that the test settles itself, so it can change screens or players while an order is
 * pending. `beforeEach` starts a fresh app and collects its analytics in `reports`.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { FakeStore } from "../../../../tests/fake-store";
import type { App } from "../../app";
import { PlatformPayments } from "../../services/payments/platform-payments";
import { failure, type PurchaseResult } from "../../services/payments/provider";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

const items = [
  { id: "a", alias: "small", zgold: "100", title: "Small", price: "2 €", price_ga: 2 },
  { id: "b", alias: "large", zgold: "900", title: "Large", price: "9 €", price_ga: 9 },
];

let app: App;
let open: () => string[];
let ga: App["ga"];
let reports: unknown[][];

beforeEach(async () => {
  ({ app, open } = await startApp());
  // Kept before the stub takes its place: other requests go on to this one, where calling the
  // global would call the stub again.
  const { fetch } = globalThis;
  vi.stubGlobal("fetch", async (address: string, how: RequestInit) =>
    address.endsWith("/getVirtualCurrencyList")
      ? new Response(JSON.stringify({ items }))
      : fetch(address, how),
  );
  reports = [];
  ga = (...report) => void reports.push(report);
  Object.assign(app, { ga });
});

async function openPackages() {
  await app.shop.gotoZGoldPurchase();
  await everythingOpened();
  const payments = await app.paymentsService.load();
  const provider = payments.provider("xsolla");
  if (!provider) throw new Error("Nobody sells");
  // Does nothing until an order has begun; each order then puts its own `resolve` here, so `end`
  // settles the latest.
  let end: (result: PurchaseResult) => void = () => {};
  const order = vi.spyOn(provider, "order").mockImplementation(
    () =>
      new Promise((resolve) => {
        end = resolve;
      }),
  );
  return {
    order,
    async end(result: PurchaseResult) {
      end(result);
      await everythingOpened();
    },
  };
}

const success = { status: "success", amount: 900, transaction_id: "t", payment_id: "7" } as const;

it("takes one order at a time, on whichever screen it was begun", async () => {
  const { order, end } = await openPackages();
  expect(texts(".c-package__title")).toEqual(["Small", "Large"]);
  await tap("[data-item-id=b]");
  // Ignored, as is the tap after the screen has been opened anew: the pending order is held by the
  // payments, not by the view.
  await tap("[data-item-id=a]");
  await app.shop.gotoZGoldPurchase();
  await everythingOpened();
  await tap("[data-item-id=b]");
  expect(order.mock.calls).toEqual([["b"]]);
  expect(shown("[aria-busy=true]")).toHaveLength(1);
  await end(success);
  // Closes the success popup. With the first order over, the next tap counts again.
  await tap(".js-ok");
  await tap("[data-item-id=a]");
  expect(order).toHaveBeenCalledTimes(2);
  await end(success);
});

describe("wherever the player is by then", () => {
  const uncompleted = { status: "uncompleted", transaction_id: "77" } as const;
  // A failure without words of its own gets the general text.
  const unsaid = failure("FATAL_ERROR", "");
  it.each([
    [success, "common/success-popup", ["Purchase completed"]],
    [
      uncompleted,
      "common/info-popup",
      [expect.stringMatching("uncompleted"), expect.any(String), "(purchase id: 77)"],
    ],
    [failure("LIMIT", "Enough for today"), "common/info-popup", ["Enough for today"]],
    [unsaid, "common/info-popup", ["Purchase failed"]],
    [failure("X", "Busy", { isVerified: true }), "shop/fail-popup", ["Busy"]],
    [failure("X", "Lost", { isUnanswered: true }), "shop/fail-popup", ["Lost"]],
  ])("tells of %j", async (result, popup, words) => {
    const { end } = await openPackages();
    await tap("[data-item-id=b]");
    // The shop is left while the order is pending; the result must appear over the new screen.
    app.screens.main("login/rules");
    await everythingOpened();
    await end(result);
    expect(open()).toEqual(["login/rules", popup]);
    expect(texts(".js-msg")).toEqual(words);
  });
});

it("tells nobody else of it", async () => {
  const { end } = await openPackages();
  await tap("[data-item-id=b]");
  // Another player is logged in by the time the order ends, so no popup may open for them.
  app.userId += 1;
  await end(success);
  expect(open()).toEqual(["shop/zgold"]);
});

it("sells in the way that the player has chosen", async () => {
  const payments = await app.paymentsService.load();
  const store = new FakeStore({ getItem: () => null, setItem: () => {} });
  const around = { player: () => 1, productsChanged: () => {} };
  const ways = {
    platform: new PlatformPayments({ ...around, platform: "android", store }),
    xsolla: payments.provider("xsolla"),
  };
  // The platform comes first and is therefore the way chosen at the start; Xsolla has to be picked
  // by a tap.
  vi.spyOn(payments, "getEnabledProviders").mockReturnValue(Object.keys(ways));
  vi.spyOn(payments, "provider").mockImplementation((name) => ways[name as keyof typeof ways]);
  await ways.platform.ready();
  const { order } = await openPackages();
  expect(texts("[data-provider]")).toEqual(["Playstore", "Xsolla"]);
  await tap("[data-provider=xsolla]");
  expect(texts(".c-package .c-price")).toEqual(["2 €", "9 €"]);
  await tap("[data-item-id=a]");
  expect(order).toHaveBeenCalledWith("a");
  // The platform's store has heard nothing of the order.
  expect(store.done).not.toContain("order a");
});

it("tells analytics what was paid for exactly this package", async () => {
  const { end } = await openPackages();
  await tap("[data-item-id=b]");
  await end(success);
  const currency = "USD";
  // Package b costs 9 by its `price_ga`, which becomes the revenue, and has no currency, so USD is
  // filled in. Other reports, such as page views, may stand among these.
  expect(reports).toEqual(
    expect.arrayContaining([
      ["send", "event", "shop", "zgoldbuybutton", "b", 900],
      ["send", "event", "shop", "zgoldbuy", "b", 900],
      ["ecommerce:addTransaction", { id: "t", revenue: 9, currency }],
      ["ecommerce:send"],
    ]),
  );
});

it("lets purchases be taken up again twice a minute", async () => {
  const { end } = await openPackages();
  const refresh = vi.spyOn(await app.paymentsService.load(), "refresh");
  await tap("[data-item-id=a]");
  await end(failure("X", "Lost", { isUnanswered: true }));
  await tap(".js-refresh");
  // The second tap falls into the 30 seconds in which refreshing is blocked.
  await tap(".js-refresh");
  expect(refresh).toHaveBeenCalledOnce();
  // Once the purchase has arrived, nothing has failed any more.
  app.paymentsService.tellSuccess({ amount: 100 });
  await everythingOpened();
  expect(open()).toEqual(["shop/zgold", "common/success-popup"]);
});

it("says so where nobody can pay", async () => {
  // Empties the array that all tests here share, so this test has to stay the last.
  items.length = 0;
  await app.shop.gotoZGoldPurchase();
  await everythingOpened();
  expect(texts(".js-msg")).toEqual(["In-app purchases disabled"]);
});
