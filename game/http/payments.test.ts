/*
 * Plays purchases through the game's own addresses, with a signed-in player and a clock that the
 * tests move by hand. One test repeats a purchase made in a store, the other visits the payment
 * page twice with each answer; both compare the player's gold before and after.
 */
import { beforeEach, expect, it } from "vitest";
import { createGame } from "../index";
import { serve, TestDevice } from "../test-device";

const minute = 60_000;

let time: number;
let phone: TestDevice;

beforeEach(async () => {
  time = Date.now();
  // The game reads `time` through this function, so raising the variable moves its clock.
  phone = new TestDevice(await serve(createGame({ now: () => time })));
  await phone.call("auth", { login: "Anna", password: "sunrise" });
});

const ask = async (path: string, form?: Record<string, string>) => {
  const how = form && { method: "POST", body: new URLSearchParams(form) };
  return (await phone.fetch(`/payments/${path}`, how)).json();
};

const gold = async () => (await phone.call("user.info.short", {})).user.User.zg_balance;

it("credits a purchase once, however often it is verified and finished", async () => {
  const before = await gold();
  const product = JSON.stringify({ id: "zg50", transaction: { id: "T1" } });
  const payments = [];
  // This `time` only counts rounds and hides the clock, which stands still.
  for (let time = 0; time < 3; time += 1) {
    const { payment_id } = await ask("platform/verify", { product });
    payments.push(payment_id);
    // Verifying alone credits nothing. Later rounds cannot check this, as the first has finished
    // the payment.
    if (time === 0) expect(await gold()).toBe(before);
    expect(await ask("platform/finish", { payment_id })).toMatchObject({ status: "success" });
  }
  expect(new Set(payments).size).toBe(1);
  expect(await gold()).toBe(before + 50);
});

it.each([
  ["pay", "3", "3"],
  ["wait", "1", "3"],
  ["refused", "1", "1"],
])(
  "answers %j on the payment page with the status %s, and later %s",
  async (answer, soon, later) => {
    const before = await gold();
    const { token, payment_id } = await ask("xsolla/getVirtualCurrencyToken?item_id=zg150");
    const page = `/paystation2/?${new URLSearchParams({ access_token: token, answer })}`;
    await phone.fetch(page);
    // The second visit must not pay again: with "wait" it plans a second credit, and still only
    // 150 arrive.
    await phone.fetch(page);
    const status = async () =>
      (await ask(`xsolla/paymentStatus?payment_id=${payment_id}`)).payment_status;
    expect(await status()).toBe(soon);
    // Two minutes are more than the 60 seconds that the bank takes.
    time += 2 * minute;
    expect(await status()).toBe(later);
    expect(await gold()).toBe(before + (later === "3" ? 150 : 0));
  },
);
