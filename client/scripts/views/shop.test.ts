/*
 * Drives the shop screen and its purchase popup in a started app whose server gives scripted
 * replies, and checks the texts shown, the screens left open and the requests sent. Buying takes
 * two taps on `.js-buy`: the first opens the popup from the list, the second orders there. An
 * order first asks `shop.check_can_buy` and then sends `shop.buy`; `actions()` lists the latter
 * but not the check.
 */
import { expect, it, vi } from "vitest";
import { later, refusal, type Script } from "../controllers/test-server";
import { type Goods, goodsOnSale } from "../requests/replies/shop";
import { everythingOpened, shown, startApp, tap, texts, valueIn } from "../test-app";

const goods = (id: number, more: Partial<Goods> = {}) => ({
  id,
  item_type_id: 3,
  title: `Thing ${id}`,
  description: "",
  image: "/thing.png",
  quantity: 1,
  price: 0.1,
  ...more,
});
const drink = { item_type_id: 1166 };
/**
 * The quantity differs on purpose from the 1 that the popup starts with, so tests can tell what
 * was asked for from what was allowed.
 */
const allowed = { body: { status: "success", id: 1, quantity: 3 } };
const bought = { body: { status: "success", id: 1, quantity: 3, price: 0.3 } };

async function openShop(list: readonly Partial<Goods>[] = [goods(1)], script: Script = {}) {
  // `script` is spread last, so a test can replace the list as well as add replies.
  const client = await startApp({ "shop.list": [{ body: { goods: list } }], ...script });
  client.app.screens.main("shop");
  await everythingOpened();
  return client;
}

it("shows energy drinks last, the latest of them first", async () => {
  await openShop([goods(1, drink), goods(2), goods(3, drink), goods(4)]);
  expect(texts("h3")).toEqual(["Thing 2", "Thing 4", "Thing 3", "Thing 1"]);
});

it("takes special offers away when their time has come, and nothing else", async () => {
  // Only `Date` is faked: real timers still run, so waiting for the app to open does not hang.
  vi.useFakeTimers({ toFake: ["Date"] });
  const soon = Math.floor(Date.now() / 1000) + 60;
  const special = { is_special: true, published_end: soon };
  // An offer goes only if it is special and its end has passed. The second ended 30 seconds ago
  // (60 - 90); the third is not special, and the fourth has no end.
  await openShop([
    goods(1, special),
    goods(2, { ...special, published_end: soon - 90 }),
    goods(3, { published_end: soon }),
    goods(4, { is_special: true }),
  ]);
  expect(texts("h3")).toEqual(["Thing 1", "Thing 3", "Thing 4"]);
  expect(texts(".js-shop-timer")).toEqual(["00:01:00"]);
  // `soon` is in seconds, the clock in milliseconds. At the very second of its end the offer is
  // already gone.
  vi.setSystemTime(1000 * soon);
  // The view renders again on this event, which is what removes the first offer.
  shown(".js-shop-timer")[0]?.dispatchEvent(new Event("change", { bubbles: true }));
  expect(texts("h3")).toEqual(["Thing 3", "Thing 4"]);
  vi.useRealTimers();
});

it("leads on where nothing is for sale", async () => {
  await openShop([]);
  expect(texts(".c-stand-in")).toEqual(["No goods for sale Trade center"]);
});

// Columns are what is typed, the sum at 0.10 apiece, and the number left in the field. So 250 is
// cut to 100 and costs 10.00, while 2.7 counts as 2 and costs 0.20.
it.each([
  ["3", "0.30", "3"],
  ["", "0.10", "1"],
  ["0", "0.10", "1"],
  ["-4", "0.10", "1"],
  ["2.7", "0.20", "2"],
  ["250", "10.00", "100"],
])("counts %j as it is typed, and corrects the field later", async (typed, sum, settled) => {
  await openShop();
  await tap(".js-buy");
  const [field] = shown(".js-items-number") as HTMLInputElement[];
  if (field) field.value = typed;
  field?.dispatchEvent(new Event("input", { bubbles: true }));
  // While typing goes on, only the sum follows the corrected number; the field keeps the raw text,
  // or an emptied field would jump to 1 under the player's hands.
  expect([texts(".js-payment-amount"), valueIn(".js-items-number")]).toEqual([[sum], typed]);
  field?.dispatchEvent(new Event("change", { bubbles: true }));
  expect([texts(".js-payment-amount"), valueIn(".js-items-number")]).toEqual([[sum], settled]);
});

it("buys nothing for who leaves before the order is sent, and stays open after that", async () => {
  const [check, answer] = [later<"shop.check_can_buy">(), later<"shop.buy">()];
  // The first check waits for `check.say`, the second is answered at once, so the second attempt
  // gets as far as a pending `shop.buy`.
  const { actions, open } = await openShop([goods(1)], {
    "shop.check_can_buy": [check.said, allowed],
    "shop.buy": [answer.said],
  });
  await tap(".js-buy");
  await tap(".js-buy");
  await tap(".js-back");
  expect(open()).toEqual(["shop"]);
  // Permission arrives after the popup has been left, and must not lead to a purchase any more.
  check.say(allowed);
  await everythingOpened();
  expect(actions()).toEqual([]);

  await tap(".js-buy");
  await tap(".js-buy");
  // Now `shop.buy` is on its way and can't be taken back, so neither the button nor Escape closes
  // the popup.
  await tap(".js-back");
  window.dispatchEvent(new KeyboardEvent("keydown", { key: "Escape" }));
  expect(open()).toEqual(["shop", "shop/purchase-popup"]);
  answer.say(bought);
  await everythingOpened();
  expect([open(), texts(".js-msg")]).toEqual([["shop", "common/info-popup"], ["Items purchased"]]);
  // The gain shows the 3 of the reply, although the field said 1.
  expect(texts(".c-gain")).toEqual(["+3 Thing 1"]);
  expect(actions()).toEqual(["shop.buy"]);
});

it.each([
  ["refused", refusal("Not enough zGold"), "Not enough zGold"],
  ["refused without a word", { body: { error: 1 } }, "Purchase failed"],
  ["lost", undefined, "Nobody knows whether this took place"],
])("tells that a purchase was %s", async (_, answer, words) => {
  const { open } = await openShop([goods(1)], {
    "shop.check_can_buy": [allowed],
    "shop.buy": [answer],
  });
  await tap(".js-buy");
  await tap(".js-buy");
  // A row without an answer plays a lost connection, which has a popup of its own.
  const popup = answer ? "common/info-popup" : "common/connection-error-popup";
  expect([open(), texts(".js-msg")]).toEqual([["shop", popup], [words]]);
});

it("sells for badges, too, and leaves the screen below as it is", async () => {
  const { app, sent } = await openShop([], {
    "shop.check_can_buy": [allowed],
    "shop.buy": [bought],
  });
  const [ask, report] = [vi.spyOn(app.server, "ask"), vi.spyOn(app, "ga")];
  const [item] = goodsOnSale({ goods: [goods(1, { price: 12 })] }).goods;
  if (!item) throw new Error("There are no goods");
  const open = async () => {
    app.screens.modal("shop/purchase-popup", { item, currency: 3, closeOnBack: true });
    await everythingOpened();
  };
  await open();
  expect(shown("[aria-label='PvP badges']")).toHaveLength(1);
  await tap(".js-back");
  // With `closeOnBack` the shop below has not asked for its list again after the cancelling.
  expect(sent.filter((pointer) => pointer === "shop.list")).toHaveLength(1);
  await open();
  await tap(".js-buy");
  // The order carries the quantity 3 that the check allowed, while the report below keeps the 1
  // that was asked for, with the value 1 * 12 = 12.
  expect(ask).toHaveBeenLastCalledWith("shop.buy", { id: 1, quantity: 3, currency: 3 }, {});
  expect(report).toHaveBeenCalledWith("send", "event", "pvptokenbuy", 1, 1, 12);
});
