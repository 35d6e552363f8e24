/*
 * Runs purchases through a started client against scripted answers of the game server. A purchase
 * asks shop.check_can_buy first and sends shop.buy after it, so the script holds answers for both.
 * The tables match the outcome together with the number of actions sent, which shows whether an
 * order was repeated.
 */
import { expect, it, vi } from "vitest";
import { startApp } from "../test-app";
import { type Answer, fine, refusal, type Said } from "./test-server";

/**
 * The check grants 2 of the 5 that are asked for, so the quantity tells the check and the order
 * apart.
 */
const allowed = { body: { status: "success", id: 7, quantity: 2 } };
const bought = { body: { status: "success", id: 7, quantity: 2, price: 16 } };
const no = (error_code: string, msg = "No"): Said => ({
  body: { error: 1, error_code, setFlash: [{ msg }] },
});
const locked = no("LOCK_ERROR", "Somebody is at it");

const success = { reply: { status: "success", id: 7, quantity: 2, price: 16 } };
/**
 * Without a code the key is left out, since toMatchObject would look for a key that is there but
 * undefined.
 */
const failure = (code: string | undefined, msg: string) => ({
  error: { ...(code && { error_code: code }), setFlash: [{ msg }] },
});

async function buy(check: Answer<"shop.check_can_buy">, ...answers: readonly Answer<"shop.buy">[]) {
  const { app, actions } = await startApp({ "shop.check_can_buy": [check], "shop.buy": answers });
  const ask = vi.spyOn(app.server, "ask");
  const [screen] = app.screens.stack;
  const outcome = screen && (await app.shop.buyItem(screen.view, 7, 5));
  return { outcome, attempts: actions().length, ask };
}

// Only a lock is repeated. The last scripted answer stays, so a lone lock gives 1 order and 3
// repeats, 4 attempts. After a lost answer the goods may already be bought, and a repeat could buy
// them twice.
it.each<[string, readonly Answer<"shop.buy">[], attempts: number, outcome: object]>([
  ["is accepted", [bought], 1, success],
  ["is locked once", [locked, bought], 2, success],
  ["is always locked", [locked], 4, failure("LOCK_ERROR", "Somebody is at it")],
  ["is refused", [no("NO_MONEY")], 1, failure("NO_MONEY", "No")],
  ["is refused after a lock", [locked, no("NO_MONEY")], 2, failure("NO_MONEY", "No")],
  ["is refused without a code", [refusal("No")], 1, failure(undefined, "No")],
  [
    "is refused by its status alone",
    [{ body: { status: "error", setFlash: [{ msg: "No" }] } }],
    1,
    failure(undefined, "No"),
  ],
  ["gets no answer", [undefined], 1, { error: { isOutcomeUnknown: true } }],
  ["gets no answer after a lock", [locked, undefined], 2, { error: { isOutcomeUnknown: true } }],
  ["gets a page for an answer", [{ raw: "<html>" }], 1, { error: { isOutcomeUnknown: true } }],
])("a purchase that %s", async (_, answers, attempts, outcome) => {
  expect(await buy(allowed, ...answers)).toMatchObject({ outcome, attempts });
});

// Even a lock ends the purchase here: the repeats cover the order, not the check.
it.each<[string, Answer<"shop.check_can_buy">, object]>([
  ["refuses", no("LOCK_ERROR"), failure("LOCK_ERROR", "No")],
  ["doesn't say yes", fine, { error: { error: 1 } }],
  ["can't be reached", undefined, { error: { isConnectionError: true } }],
])("buys nothing where the check %s", async (_, check, outcome) => {
  expect(await buy(check, bought)).toMatchObject({ outcome, attempts: 0 });
});

it("buys what the check has allowed", async () => {
  const { ask } = await buy(allowed, bought);
  expect(ask.mock.calls.map(([, options]) => options)).toEqual([
    { id: 7, quantity: 5, currency: 1 },
    { id: 7, quantity: 2, currency: 1 },
  ]);
});
