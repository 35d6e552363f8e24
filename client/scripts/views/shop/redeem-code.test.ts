/*
 * Types a code into the redeem screen, sends it against one scripted answer, and checks the popup
 * that follows and what is left in the field. A code that worked is cleared, one that brought
 * nothing stays for another try.
 */
import { expect, it, vi } from "vitest";
import { type Answer, refusal } from "../../controllers/test-server";
import { everythingOpened, shown, startApp, tap, texts, type, valueIn } from "../../test-app";

/**
 * An image that carries its own data must keep its address as it is, while a path gets the game's
 * host put before it.
 */
const inline = "data:image/png;base64,AAAA";
const gifts = {
  body: {
    rewards: [
      { title: "zGold", image: "/img/base64/zgold.png", quantity: 12_500 },
      { title: "Hat", image: inline, quantity: 1 },
    ],
  },
};

async function redeem(code: string, answer: Answer<"user.redeem_code">) {
  const client = await startApp({ "user.redeem_code": [answer] });
  client.app.screens.main("shop/redeem-code");
  await everythingOpened();
  // Spied on only after the screen has opened, so the calls recorded are those of redeeming.
  const ask = vi.spyOn(client.app.server, "ask");
  await type(".js-code", code);
  await tap(".js-redeem-code");
  return { ...client, ask };
}

it("shows what a code was good for, and is ready for the next one", async () => {
  // Spaces are not an empty code: they are sent untrimmed, and the server decides.
  const { ask, open } = await redeem("   ", gifts);
  expect(ask.mock.calls).toEqual([["user.redeem_code", { code: "   " }, {}]]);
  expect(open()).toEqual(["shop/redeem-code", "shop/redeem-code-popup"]);
  expect(texts(".c-gain")).toEqual(["12K zGold", "1 Hat"]);
  expect(shown(".c-gain img").map((image) => image.getAttribute("src"))).toEqual([
    "https://game.test/img/base64/zgold.png",
    inline,
  ]);
  await tap(".js-back");
  expect(valueIn(".js-code")).toBe("");
});

// The last column counts the requests: an empty code is stopped before sending, so its answer is
// never used. The row without an answer plays a lost connection.
it.each([
  ["", gifts, "Enter code", 0],
  ["OLD", refusal("Used already", "Really"), "Used already", 1],
  ["OLD", { body: { error: 1 } }, "Something went wrong", 1],
  ["OLD", undefined, "Nobody knows whether this took place", 1],
])("keeps the code %j that has brought nothing", async (code, answer, words, attempts) => {
  const { actions, open } = await redeem(code, answer);
  const popup = answer ? "common/info-popup" : "common/connection-error-popup";
  expect([open(), texts(".js-msg")]).toEqual([["shop/redeem-code", popup], [words]]);
  expect(actions()).toHaveLength(attempts);
  await tap(".js-ok");
  expect(valueIn(".js-code")).toBe(code);
});
