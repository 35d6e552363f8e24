/*
 * Runs PlatformPayments against a fake store and a fake game server, and checks that what was paid
 * is credited once, to its buyer, wherever the way from the store through verify and finish breaks
 * off. The variables below are the world around the client: some steer the server's answers, some
 * record what reached it, and one holds what survives a restart. They are reset before each test.
 * Time is fake, so waits end only when a test moves the clock.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { FakeStore, type StoreAnswer } from "../../../../tests/fake-store";
import { PlatformPayments } from "./platform-payments";
import type { PurchaseResult } from "./provider";

type Step = "verify" | "finish";

/**
 * "unheard": the request is lost; "unanswered": the answer is; "endless": it takes longer than the client
 * lives; "left": somebody else has signed in before it comes; "signed out": the session is over;
 * "unnamed": it names no payment.
 */
type Trouble =
  | "unheard"
  | "unanswered"
  | "endless"
  | "left"
  | "refused"
  | "locked"
  | "nonsense"
  | "signed out"
  | "unnamed";

/** What goes wrong at the game server, in turn; after that all is well. */
let troubles: Record<Step, Trouble[]>;
/** What the client has asked the game server, in order. */
let asked: string[];
/** The payments that the game server has credited. */
let credited: Set<string>;
/**
 * While this is false, a request for the packages fails like one that is lost.
 */
let hasPackages: boolean;
/** True: it lets every page in, so that browsers keep its answers to requests with cookies to themselves. */
let isOpenToAll: boolean;
/** What outlives the client on the phone. */
let memory: Map<string, string>;
/** What the player has read outside an order. */
let told: PurchaseResult[];
/**
 * Who is signed in. The client asks for it anew on each call, so a change takes effect even
 * between two of its requests.
 */
let player: number;

const refusal = (code: string) => ({ error: { code, message: `No: ${code}` } });

/**
 * Gives the game server's answer to one step. Undefined makes the stubbed fetch fail, and a
 * promise that never settles keeps the client waiting.
 */
function replyTo(
  step: Step,
  { body, credentials }: RequestInit,
): object | undefined | Promise<never> {
  const form = body as URLSearchParams;
  const isStranger = !isOpenToAll && credentials === "omit";
  // A request turned away for lack of cookies takes no trouble from the list, so the planned one
  // still meets the next request. An empty list gives undefined, and all goes well.
  const trouble = isStranger ? "signed out" : troubles[step].shift();
  if (trouble === "unheard") return undefined;
  if (trouble === "refused") return refusal("BAD_RECEIPT");
  if (trouble === "locked") return refusal("LOCK_ERROR");
  if (trouble === "nonsense") return {};
  if (trouble === "signed out") return { error: 1, setFlash: [{ msg: "Sign in first" }] };
  if (trouble === "unnamed") return { status: "success" };
  // The answer itself is a good one; only the player has changed by the time it arrives.
  if (trouble === "left") player = 2;
  // Only verify sends a product. For transaction 7 it answers "payment of 7", and finish sends
  // that same text back, so both steps speak of one payment.
  const product = form.get("product");
  const payment_id = product
    ? `payment of ${JSON.parse(product).transaction.id}`
    : String(form.get("payment_id"));
  // Credited before the answer can get lost, so "unanswered" and "endless" leave a payment that is
  // credited without the client knowing. Asking to finish it again adds the same text to the set,
  // and its size stays 1.
  if (step === "finish") credited.add(payment_id);
  if (trouble === "unanswered") return undefined;
  if (trouble === "endless") return new Promise(() => {});
  return { status: "success", amount: "100", transaction_id: "9", payment_id };
}

beforeEach(() => {
  troubles = { verify: [], finish: [] };
  asked = [];
  credited = new Set();
  hasPackages = true;
  isOpenToAll = false;
  memory = new Map();
  told = [];
  player = 1;
  vi.useFakeTimers();
  vi.stubGlobal("localStorage", {
    getItem: (key: string) => memory.get(key) ?? null,
    setItem: (key: string, value: string) => void memory.set(key, value),
  });
  // Notes each request before answering it, so lost ones count as asked, too. An address that ends
  // in neither verify nor finish gets the packages.
  vi.stubGlobal("fetch", async (address: string, request: RequestInit = {}) => {
    const step = new URL(address).pathname.split("/").at(-1) ?? "";
    asked.push(step);
    const items = [{ id: "zg100", alias: "hundred", zgold: "100", usd_price: "1.99" }];
    const reply =
      step === "verify" || step === "finish"
        ? await replyTo(step, request)
        : hasPackages && { items };
    // The step has already been carried out here: a request with cookies to a server open to all
    // takes effect, but its answer stays unheard.
    const isHeard = !isOpenToAll || request.credentials === "omit";
    if (!reply || !isHeard) throw new TypeError("Failed to fetch");
    return new Response(JSON.stringify(reply));
  });
  // Vitest runs the function that beforeEach returns after each test.
  return () => {
    vi.clearAllTimers();
    vi.useRealTimers();
    vi.unstubAllGlobals();
  };
});

const around = { player: () => player, productsChanged: () => {} };

/** The client starts on the phone, and somebody signs in. */
async function start(platform = "android") {
  // The timers of an earlier client in the same test would otherwise go on working beside the new
  // one. What lies in memory stays, as on a phone where the app was closed.
  vi.clearAllTimers();
  const store = new FakeStore(localStorage);
  const payments = new PlatformPayments({ ...around, platform, store });
  const tell = (result: PurchaseResult) => void told.push(result);
  payments.setPendingPurchaseCallbacks({ success: tell });
  // Not awaited yet: any wait inside runs on the fake clock, which has to be moved first.
  const isReady = payments.ready();
  await vi.advanceTimersByTimeAsync(5_000);
  return { store, payments, isReady: await isReady };
}

type Client = Awaited<ReturnType<typeof start>>;

/**
 * The order has to be open before the store answers. One millisecond on the fake clock is enough
 * for the requests that follow to run through.
 */
async function buy({ payments, store }: Client, how: StoreAnswer) {
  const order = payments.order("zg100");
  store.answer(how);
  await vi.advanceTimersByTimeAsync(1);
  return order;
}

/** What the game server has been asked to do. */
const steps = () => asked.filter((step) => step in troubles);

const wasTold = (results: readonly PurchaseResult[]) =>
  results.filter(({ status }) => status === "success").length;

it("sells what the store sells, for its own price", async () => {
  const client = await start();
  expect(client.isReady).toBe(true);
  // The shown price is the store's, while price_ga is the game server's usd_price turned into a
  // number.
  expect(client.payments.loadCurrencyList()).toMatchObject([
    { id: "zg100", zgold: 100, price: "100 руб.", price_ga: 1.99, currency_ga: "USD" },
  ]);
  expect(await buy(client, "buy")).toMatchObject({ status: "success", amount: 100 });
  expect(client.store.purchases).toEqual([]);
  expect(client.payments.loadCurrencyList()).toHaveLength(1);
  expect(credited.size).toBe(1);
});

it("asks for each step once where the game server lets every page in", async () => {
  isOpenToAll = true;
  const client = await start();
  expect(client.payments.loadCurrencyList()).toHaveLength(1);
  expect(await buy(client, "buy")).toMatchObject({ status: "success", amount: 100 });
  // A verify sent with cookies would be listed here although its answer was lost. The exact list
  // shows that the way to be heard is found out before a step is asked for.
  expect(steps()).toEqual(["verify", "finish"]);
});

it("hands over what was paid, though the first request after that is lost", async () => {
  const client = await start();
  // The first call fails before it reaches the stubbed server; the later ones pass through to it.
  const server = vi.fn(fetch).mockRejectedValueOnce(new TypeError("Failed to fetch"));
  vi.stubGlobal("fetch", server);
  expect(await buy(client, "buy")).toMatchObject({ status: "success" });
});

it.each([
  ["cancel", "Purchase failed"],
  ["refuse", "Your card was refused"],
] as const)("charges nothing when the dialogue ends with %s, and sells again", async (how, msg) => {
  const client = await start();
  expect(await buy(client, how)).toMatchObject({ status: "error", error: { msg, message: msg } });
  expect(asked).not.toContain("verify");
  expect(await buy(client, "buy")).toMatchObject({ status: "success" });
});

it("gives what the bank pays later, once, however often the store tells of it", async () => {
  const client = await start();
  // The order ends without success while the payment is pending, so the later success can only
  // come through the callback that fills told.
  expect(await buy(client, "later")).toMatchObject({ status: "error" });
  client.store.approve();
  client.store.report();
  await vi.advanceTimersByTimeAsync(1);
  // The purchase is finished by now, so this report only lets the store forget it again and starts
  // no second verification.
  client.store.report();
  await vi.advanceTimersByTimeAsync(1);
  expect([told.length, credited.size]).toEqual([1, 1]);
  expect(asked.filter((step) => step === "verify")).toHaveLength(1);
});

it("takes up a purchase whose order had to end before the store approved it", async () => {
  const { payments, store } = await start();
  const order = payments.order("zg100");
  // With the order ended, the approval that follows has nobody waiting for it and reaches the
  // player through the callback.
  store.fail("The store has closed");
  store.answer("buy");
  expect(await order).toMatchObject({ error: { message: "The store has closed" } });
  await vi.advanceTimersByTimeAsync(1);
  expect([wasTold(told), credited.size]).toEqual([1, 1]);
});

it("ends an order that the store leaves without an answer, and gives what it still sells", async () => {
  const { payments, store } = await start();
  const order = payments.order("zg100");
  await vi.advanceTimersByTimeAsync(180_000);
  expect(await order).toMatchObject({ status: "error", isUnanswered: true });
  store.answer("buy");
  await vi.advanceTimersByTimeAsync(1);
  expect([wasTold(told), credited.size]).toEqual([1, 1]);
});

// One request and three repetitions make four. After three locks the fourth request succeeds; a
// fourth lock uses up the last one, and the order ends in an error.
it.each([
  [3, "success", 4],
  [4, "error", 4],
])("asks again when the purchase was locked %i times", async (times, status, requests) => {
  const client = await start();
  troubles.verify = Array(times).fill("locked");
  expect(await buy(client, "buy")).toMatchObject({ status });
  expect(asked.filter((step) => step === "verify")).toHaveLength(requests);
});

/**
 * Each of these has to take up an unfinished purchase without a new order. The first three keep
 * the running client; the last leaves only what the phone remembers.
 */
const waysOn = {
  Refresh: async (client: Client) => client.payments.refresh(),
  "the periodic look": () => vi.advanceTimersByTimeAsync(135_000),
  "the next sign-in": async (client: Client) => void client.payments.ready(),
  "the next start": (_: Client, platform: string) => start(platform),
};

/**
 * What the order tells the player after each trouble. Failures at verify count as unanswered
 * unless the server refused in words, while those at finish are marked as verified. A success
 * without a payment's name matters only at verify, since finish goes by the status alone.
 */
const failures: [step: Step, trouble: Trouble, flags: object][] = [
  ["verify", "unheard", { isUnanswered: true }],
  ["verify", "unanswered", { isUnanswered: true }],
  ["verify", "refused", { error: { message: "No: BAD_RECEIPT" } }],
  ["verify", "nonsense", { isUnanswered: true }],
  ["verify", "signed out", { isUnanswered: true }],
  ["verify", "unnamed", { isUnanswered: true }],
  ["finish", "unheard", { isVerified: true }],
  ["finish", "unanswered", { isVerified: true }],
  ["finish", "refused", { isVerified: true, error: { message: "No: BAD_RECEIPT" } }],
  ["finish", "nonsense", { isVerified: true }],
  ["finish", "signed out", { isVerified: true }],
];

describe.each(["android", "ios"])("on %s", (platform) => {
  describe.each(failures)("when %s is %s", (step, trouble, flags) => {
    it.each(Object.entries(waysOn))("credits the purchase once by %s", async (_, goOn) => {
      const client = await start(platform);
      // Set only after the start, so that it meets this purchase. It is used up by one request,
      // and the next attempt goes well.
      troubles[step] = [trouble];
      expect(await buy(client, "buy")).toMatchObject({ status: "error", ...flags });
      expect(wasTold(told)).toBe(0);
      // Once verify has succeeded, the payment's id is remembered on the phone, and the next
      // attempt goes straight to finish.
      const isKnown = step === "finish";
      asked = [];
      await goOn(client, platform);
      await vi.advanceTimersByTimeAsync(1);
      expect([wasTold(told), credited.size, client.store.purchases]).toEqual([1, 1, []]);
      // A second verification could only do harm.
      expect(asked.includes("verify")).toBe(!isKnown);
      // One more start, and a wait longer than the 135 seconds of the periodic look, must neither
      // credit nor tell anything again.
      await start(platform);
      await vi.advanceTimersByTimeAsync(200_000);
      expect([wasTold(told), credited.size]).toEqual([1, 1]);
    });
  });

  it.each(["verify", "finish"] as const)(
    "credits once what the client died over at %s",
    async (step) => {
      const { payments, store } = await start(platform);
      // This order never ends, because the answer to one of its requests never comes; awaiting it
      // would hang the test.
      void payments.order("zg100");
      troubles[step] = ["endless"];
      store.answer("buy");
      await vi.advanceTimersByTimeAsync(1);
      expect(asked.at(-1)).toBe(step);
      const next = await start(platform);
      expect([wasTold(told), credited.size, next.store.purchases]).toEqual([1, 1, []]);
    },
  );
});

it.each(["verify", "finish"] as const)(
  "keeps what was paid for its buyer, whoever else signs in after a lost %s",
  async (step) => {
    const client = await start();
    troubles[step] = ["unheard"];
    await buy(client, "buy");
    player = 2;
    const second = await start();
    // The start, this refresh and the periodic look within the next 200 seconds all pass over the
    // purchase while player 2 is signed in.
    second.payments.refresh();
    await vi.advanceTimersByTimeAsync(200_000);
    expect([told, credited.size]).toEqual([[], 0]);
    player = 1;
    void second.payments.ready();
    await vi.advanceTimersByTimeAsync(1);
    expect([wasTold(told), credited.size]).toEqual([1, 1]);
  },
);

it("stops between two requests when the buyer leaves", async () => {
  const client = await start();
  // Verify succeeds, but player 2 is signed in when its answer comes, so finish is not asked for.
  // The buyer was noted before the request, and the verified payment stays with player 1.
  troubles.verify = ["left"];
  expect(await buy(client, "buy")).toMatchObject({ status: "error" });
  expect([asked.at(-1), credited.size]).toEqual(["verify", 0]);
  player = 1;
  void client.payments.ready();
  await vi.advanceTimersByTimeAsync(1);
  // The steps of both attempts together: the second one had only finish left to do.
  expect([steps(), wasTold(told), credited.size]).toEqual([["verify", "finish"], 1, 1]);
});

it.each([
  ["the buyer leaves", ({ payments }: Client) => payments.endOrder()],
  ["the store tells of what somebody else has paid", ({ store }: Client) => store.answer("buy")],
])("ends an order when %s, and keeps what is paid for it", async (_, happen) => {
  const client = await start();
  const order = client.payments.order("zg100");
  player = 2;
  happen(client);
  expect(await order).toMatchObject({ status: "error" });
  // Where the order was ended first, the store still waits for its answer: the purchase is paid
  // only now, with no order open and somebody else signed in.
  if (client.store.asked) client.store.answer("buy");
  await vi.advanceTimersByTimeAsync(1);
  expect([told, credited.size]).toEqual([[], 0]);
  player = 1;
  void client.payments.ready();
  await vi.advanceTimersByTimeAsync(1);
  expect([wasTold(told), credited.size]).toEqual([1, 1]);
});

it("tells nobody else of a purchase whose buyer leaves while it arrives", async () => {
  const client = await start();
  troubles.finish = ["left"];
  const order = client.payments.order("zg100");
  client.store.answer("buy");
  // The purchase is already on its way. The game server still credits it, but player 2 is signed
  // in when the answer to finish comes, and must not read of it.
  client.payments.endOrder();
  expect(await order).toMatchObject({ status: "error" });
  await vi.advanceTimersByTimeAsync(1);
  expect([told, credited.size]).toEqual([[], 1]);
});

it("asks again for packages that it could not get, and takes up what was paid for them", async () => {
  hasPackages = false;
  const { payments, store } = await start();
  expect(payments.loadCurrencyList()).toEqual([]);
  // The same client gets the packages on its next ready, without a restart.
  hasPackages = true;
  expect(await payments.ready()).toBe(true);
  expect(payments.loadCurrencyList()).toHaveLength(1);
  expect(store.done).toContain("refresh");
});

it("says no in time while the store is not ready, and yes once it is", async () => {
  const store = new FakeStore(localStorage);
  // Hides the method on this one store, so that it does not become ready by itself; calling the
  // prototype's method below makes up for it.
  store.refresh = () => {};
  const payments = new PlatformPayments({ ...around, platform: "android", store });
  const first = payments.ready();
  // The first ready has to give its answer within these five seconds, instead of waiting for the
  // store without end.
  await vi.advanceTimersByTimeAsync(5_000);
  expect(await first).toBe(false);
  FakeStore.prototype.refresh.call(store);
  await vi.advanceTimersByTimeAsync(1);
  expect(await payments.ready()).toBe(true);
});
