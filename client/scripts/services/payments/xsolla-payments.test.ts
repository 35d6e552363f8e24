// @vitest-environment happy-dom
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import type { PageSignals } from "../../platform/bridge";
import { XsollaPayments } from "./xsolla-payments";

const page = "https://pay.test/paystation2/";
const inBrowser = { isPhoneShell: false, openPage: () => undefined };

/** In place of the frame over the client, which this environment could not load. */
const frame = vi.hoisted(() => ({ address: "", leave: () => {} }));
// Vitest moves this call above the imports, so the factory can use `frame` only because
// `vi.hoisted` creates it even earlier.
vi.mock("./light-box", () => ({
  LightBox: class {
    show(address: string) {
      frame.address = address;
    }
    onClose(left: () => void) {
      frame.leave = () => {
        frame.address = "";
        left();
      };
    }
    /**
     * Closing from the code takes the same way as leaving by the player, so the `onClose` callback
     * runs in both cases.
     */
    close() {
      frame.leave();
    }
  },
}));

/** What the game server says of a payment, in turn; the last one stays. None is a lost connection. */
let statuses: (object | undefined)[];
let token: object | undefined;
let asked: string[];
/** True: browsers keep its answers to requests with cookies to themselves, but for the token. */
let isOpenToAll: boolean;

beforeEach(() => {
  statuses = [{}];
  // The id has an ampersand in it, which would split the query if it were not escaped.
  token = { token: "secret", payment_id: "7&8" };
  asked = [];
  isOpenToAll = false;
  vi.useFakeTimers();
  // A question is noted before its answer is chosen, so `asked` also counts those that get lost.
  vi.stubGlobal("fetch", async (address: string, { credentials }: RequestInit) => {
    const { pathname, search } = new URL(address);
    asked.push(pathname.split("/").at(-1) + search);
    let reply: object | undefined = token;
    if (pathname.endsWith("List")) reply = { items: [{ id: 5, zgold: 100, price: "2 €" }] };
    // Each question uses up one answer, and a repeat without cookies counts as a question too.
    if (pathname.endsWith("Status")) reply = statuses.length > 1 ? statuses.shift() : statuses[0];
    // The token is asked for with cookies and only once, so it must be heard even when other
    // answers to such requests are withheld.
    const isHeard = !isOpenToAll || credentials === "omit" || pathname.endsWith("Token");
    if (!reply || !isHeard) throw new TypeError("Failed to fetch");
    return new Response(JSON.stringify(reply));
  });
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const say = (origin: string, data: unknown) =>
  dispatchEvent(new MessageEvent("message", { origin, data }));
const leave = () => frame.leave();

/**
 * Status and amount come as texts here and must be read as numbers: "100" becomes 100 in
 * `success`.
 */
const paid = { payment_status: "3", amount: "100", transaction_id: "44", payment_id: "7" };
/**
 * Any status other than zero ends the repeated questions, so this one is final at the first answer
 * although nothing is paid.
 */
const open = { payment_status: 1 };
const success = { status: "success", amount: 100, transaction_id: "44" };
const uncompleted = { status: "uncompleted", transaction_id: "7&8" };
const failed = (code: string) => ({ status: "error", error: { code } });

describe("in a browser", () => {
  const reports = {
    "its success": () => say("https://pay.test", { status: "success" }),
    "its success in a text": () =>
      say("https://game.test", JSON.stringify({ data: { status: "success" } })),
    "that it is done": () => {
      say("https://pay.test", { paymentInfo: { status: "done" } });
      leave();
    },
    nothing: leave,
    "what another page says": () => {
      // Scheme and port belong to an origin, so neither of these two counts as the payment page.
      // The third has the right origin but is no JSON.
      say("http://pay.test", { status: "success" });
      say("https://pay.test:444", { status: "success" });
      say("https://pay.test", "{");
      leave();
    },
  };
  const said = ["its success", "its success in a text", "that it is done"] as const;
  const unsaid = ["nothing", "what another page says"] as const;

  // With `[undefined, {}, paid]` the first question is lost, its repeat without cookies gets `{}`,
  // which has no status, and after a second's pause the next question finds the payment. A lone
  // `[undefined]` is asked for in all four rounds, twice in each, before the order gives up.
  it.each([
    ...said.flatMap((report) => [
      [report, [paid], success] as const,
      [report, [undefined, {}, paid], success] as const,
      [report, [open], uncompleted] as const,
      [report, [{}], uncompleted] as const,
      [report, [undefined], uncompleted] as const,
    ]),
    ...unsaid.flatMap((report) => [
      [report, [paid], success] as const,
      [report, [open], failed("PAYMENT_FAILED")] as const,
      [report, [undefined], failed("FATAL_ERROR")] as const,
    ]),
  ])("after %s believes the game server: %j", async (report, answers, result) => {
    statuses = [...answers];
    const order = new XsollaPayments({ page, bridge: inBrowser }).order("5 & 6");
    await vi.advanceTimersByTimeAsync(1);
    expect(frame.address).toBe(`${page}?access_token=secret`);
    reports[report]();
    expect(frame.address).toBe("");
    // More than the 1, 3 and 6 seconds of pauses between the rounds.
    await vi.advanceTimersByTimeAsync(60_000);
    expect(await order).toMatchObject(result);
    // Only the first two are compared, as the number of repeats depends on the answers.
    expect(asked.slice(0, 2)).toEqual([
      "getVirtualCurrencyToken?item_id=5+%26+6",
      "paymentStatus?payment_id=7%268",
    ]);
  });

  it.each([
    [undefined, "Purchase failed"],
    [{ token: "secret" }, "Purchase failed"],
    [{ payment_id: 7 }, "Purchase failed"],
    [{ error: { code: "LIMIT", message: "Enough for today" } }, "Enough for today"],
  ])("opens no page after %j", async (reply, message) => {
    token = reply;
    const result = await new XsollaPayments({ page, bridge: inBrowser }).order("5");
    expect(result).toMatchObject({ error: { message, msg: message } });
    expect(frame.address).toBe("");
    // A request for a token is not repeated, and without both token and id no status is asked for.
    expect(asked).toHaveLength(1);
  });
});

describe("on a phone", () => {
  const bank = "https://bank.test/confirm";
  const end = "https://game.test/paid";

  // Stopping at the bank without a word counts as an error, so an open payment has failed there;
  // on the payment page itself it stays uncompleted. A paid status wins over either.
  it.each([
    ["success", [bank, end], [open], uncompleted],
    ["success", [end], [paid], success],
    ["refused", [end], [open], uncompleted],
    [undefined, [page], [open], uncompleted],
    [undefined, [page, bank], [open], failed("PAYMENT_FAILED")],
    [undefined, [page, bank], [paid], success],
  ] as const)("with the word %j after %j believes %j", async (word, addresses, answers, result) => {
    statuses = [...answers];
    const openPage = (_: string, { loaded, exit }: PageSignals) => {
      let isOpen = true;
      const close = () => {
        if (isOpen) exit();
        isOpen = false;
      };
      // The signals wait for a timer so that the caller has the window in hand before the first
      // address arrives.
      setTimeout(() => {
        for (const address of addresses) loaded?.(address);
        setTimeout(close, 100);
      });
      return { run: async () => [JSON.stringify({ status: word })], close };
    };
    const order = new XsollaPayments({ page, bridge: { isPhoneShell: true, openPage } }).order("5");
    // Enough without any pause between questions, since both `open` and `paid` carry a status.
    await vi.advanceTimersByTimeAsync(1_000);
    expect(await order).toMatchObject(result);
  });
});

it("asks for its packages until it has some", async () => {
  const { fetch } = globalThis;
  // The body is no JSON, so the answer counts as none, and the next `ready()` has to ask afresh.
  vi.stubGlobal("fetch", async () => new Response("Out of order", { status: 500 }));
  const payments = new XsollaPayments({ page, bridge: inBrowser });
  expect(await payments.ready()).toBe(false);
  expect(payments.isEnabled()).toBe(true);
  vi.stubGlobal("fetch", fetch);
  expect(await payments.ready()).toBe(true);
  // The server sends the id as the number 5, and it is found as a text.
  expect(payments.getCurrencyZgold("5")).toBe(100);
});

it("sells where the game server lets every page in", async () => {
  isOpenToAll = true;
  statuses = [paid];
  const payments = new XsollaPayments({ page, bridge: inBrowser });
  expect(await payments.ready()).toBe(true);
  const order = payments.order("5");
  // The frame has to be open by now, or leaving would not reach this order.
  await vi.advanceTimersByTimeAsync(1);
  leave();
  expect(await order).toMatchObject(success);
});
