/*
 * Plays duels and a token purchase through the whole client against scripted replies. Most cases
 * start a search whose answer is given at once or held back, then compare the stack of open
 * screens, the texts shown and the requests sent. The order of steps matters: what the player does
 * before the held answer arrives decides where its popup lands.
 */
import { expect, it } from "vitest";
import {
  type Answer,
  fine,
  later,
  type Part,
  refusal,
  type Script,
} from "../../controllers/test-server";
import type { Duel } from "../../requests/replies/duels";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

const base = { body: { level: 9, militaryRankName: "Private", militaryMedals: 7 } };

/**
 * The overrides are spread last and replace whole entries of the result. Weapon 3 of Anna is also
 * the broken item, which gives the details popup one broken thing to mark.
 */
const fought = (result: Part<Duel["result"]> = {}, userWin = true) => ({
  body: {
    userId: 1,
    enemyId: 2,
    userWin,
    clone: { name: "Anna", avatar: "1" },
    enemy: { name: "Rosa", avatar: "2.png" },
    log: [
      { side: "assailant", type: "attack", message: "Anna hits" },
      { side: "defender", type: "die", message: "Rosa is down" },
    ],
    result: {
      medalsEarned: 5,
      clone: { name: "Anna", city: "Lindholm", weapons: [{ id: 3, name: "Knife" }] },
      enemyClone: { name: "Rosa", city: "Greystone" },
      brokenItems: [{ id: 3 }],
      ...result,
    },
  },
});

/**
 * Opens the duel screen and starts the search. The script comes last, so a test can replace the
 * replies above it; a held answer leaves the search popup open on return.
 */
async function startSearch(answer: Answer<"military.pvp.fight">, script: Script = {}) {
  const client = await startApp({
    "military.info": [base],
    "military.pvp.info": [{ body: { pvp_rating: 40, energyCost: 10 } }],
    "military.pvp.fight": [answer],
    "military.pvp.fight.cancel": [fine],
    ...script,
  });
  client.app.screens.main("military-base/pvp");
  await everythingOpened();
  await tap(".js-fight");
  return client;
}

it("is called off by whoever leaves, and tells of the fight wherever they are if it still takes place", async () => {
  const answer = later<"military.pvp.fight">();
  const { app, sent, open } = await startSearch(answer.said);
  // The countdown is read before time moves on, so it still shows its first number.
  expect(texts(".c-countdown")).toEqual(["20"]);
  const leave = async () => {
    dispatchEvent(new KeyboardEvent("keydown", { key: "Escape" }));
    await everythingOpened();
  };
  // The first Escape calls the search off but leaves its popup open, since the server may still
  // answer with a fight.
  await leave();
  expect(open()).toEqual(["military-base/pvp", "military-base/pvp-search-popup"]);
  // The second Escape closes the popup without sending another cancel, as the list of requests at
  // the end shows.
  await leave();
  app.screens.dialog("guide");
  await everythingOpened();
  // The fight arrives while the guide is on top, so its result must open above the guide and not
  // bring the search back.
  answer.say(fought());
  await everythingOpened();
  expect(open()).toEqual(["military-base/pvp", "guide", "military-base/fight-pvp-result-popup"]);
  expect(sent.filter((pointer) => pointer.startsWith("military.pvp.fight"))).toEqual([
    "military.pvp.fight",
    "military.pvp.fight.cancel",
  ]);
});

it("waits for the end of a search that was called off, and then says what came of it", async () => {
  const answer = later<"military.pvp.fight">();
  const { open } = await startSearch(answer.said);
  // Calling off by the button keeps the popup as well, until the pending request has ended.
  await tap(".js-cancel-request");
  expect(open()).toEqual(["military-base/pvp", "military-base/pvp-search-popup"]);
  // The refusal ends the search: its popup gives way to one with the server's words.
  answer.say(refusal("Called off"));
  await everythingOpened();
  expect([open(), texts(".js-msg")]).toEqual([
    ["military-base/pvp", "common/info-popup"],
    ["Called off"],
  ]);
});

it("says that a fight was refused, though the server has no words for it", async () => {
  // A refusal without reasons must still end in a message, so the client falls back on words of
  // its own.
  const { open } = await startSearch(refusal());
  await everythingOpened();
  expect([open(), texts(".js-msg")]).toEqual([
    ["military-base/pvp", "common/info-popup"],
    ["Something went wrong"],
  ]);
});

it("leads from the result to both fighters and the log, and on to what else there is", async () => {
  // Here the player loses, so Rosa stands on the winning side and Anna on the other.
  const { open } = await startSearch(fought({ rank: "Corporal" }, false));
  expect(texts(".c-side h3")).toEqual(["Won", "Loose"]);
  expect(texts(".c-side b")).toEqual(["Rosa", "Anna"]);
  // The loser is Anna, whose knife is broken; Rosa has no weapons that could be marked.
  await tap(".js-goto-pvp-details[data-side='loose']");
  expect(shown(".c-item--broken")).toHaveLength(1);
  await tap(".js-show-log");
  // Coming back from the log still shows Anna, because the side looked at last travels along in
  // the options.
  await tap(".js-goto-pve-result");
  expect(texts(".c-equipment__name strong")).toEqual(["Anna"]);
  await tap(".js-pvp-results");
  // The new rank waits until the result is left, however many popups have taken its place in
  // between.
  await tap(".js-back");
  expect(open()).toEqual(["military-base/pvp", "military-base/new-rank-popup"]);
});

it("sells for tokens, and then counts anew how many are left", async () => {
  const goods = [{ id: 4, title: "Bullets", image: "/b.png", quantity: 50, price: 3 }];
  const { app, sent } = await startApp({
    "military.info": [base],
    "shop.militarylist": [{ body: { goods } }],
    "shop.check_can_buy": [{ body: { status: "success", id: 4, quantity: 1 } }],
    "shop.buy": [{ body: { status: "success", quantity: 1 } }],
  });
  app.screens.main("military-base/store");
  await everythingOpened();
  await tap(".js-buy");
  expect(shown("[aria-label='PvP badges']").length).toBeGreaterThan(0);
  // The store underneath has a buy button too, so the selector names the popup.
  await tap("[id='shop/purchase-popup'] .js-buy");
  // One request comes from opening the store, the other from the purchase.
  expect(sent.filter((pointer) => pointer === "military.info")).toHaveLength(2);
});
