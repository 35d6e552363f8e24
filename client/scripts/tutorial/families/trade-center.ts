/*
 * Offers the quest for the trade center in one family and carries it out in another: buy something
 * to wear, put it on, collect the award. Taps lead along next, but buying and putting on have
 * steps without a next, so there the events in hears save the progress and lead on. Those events
 * accept any wearable category on purchase, whereas task looks in the inventory for one item type
 * only. The award steps come after the quest has finished.
 */
import type { Family } from "../family";
import { collectsAward, questCard, takesQuest } from "../quest-steps";

/** Takes the quest to get ready for a fight. */
export const tradeCenterQuest: Family = {
  id: "tutorial_tradecenter",
  quest: "tutorial_tradecenter",
  isOffered: true,
  endsWhen: "taken",
  start: ["quests", "tutor/quests/quests-3"],
  page: "/scr/trade-center",
  canSkip: true,
  steps: {
    "tutor/quests/quests-3": {
      ...questCard("tutorial_tradecenter"),
      says: "No need to fight with the bandits bare fists, in the Mall you will find many interesting.",
      next: "tutor/quests/quests-4",
    },
    "tutor/quests/quests-4": takesQuest,
  },
  resume: { 1: ["quests", "tutor/quests/quests-3"], 2: ["quests", "tutor/quests/quests-3"] },
};

/** The baton that the guide talks about. */
const weapon = 349;

/** What can be worn, by the categories of the trade center. */
const wearables: readonly (number | string)[] = [
  "armorBody",
  "armorHead",
  "armorLegs",
  "armorBoots",
  "closeRangeWeapon",
  "weapon",
  "ammunition",
  "jewelry",
  "clothes",
];

/** Buys a weapon and puts it on. */
export const tradeCenter: Family = {
  id: "tradecenter",
  quest: "tutorial_tradecenter",
  endsWhen: "completed",
  start: ["quests", "tutor/trade/trade-center-1"],
  award: ["quests", "tutor/trade/get-award-receive"],
  // Works out from the inventory how far a returning player has come, because a tap on the buy or
  // wear button doesn't tell whether it had its effect.
  async task(tutor, { saved }) {
    // 12 is saved when something has been put on. From then on the resume table is enough, and the
    // inventory need not be learnt.
    if (saved >= 12) return undefined;
    const { storage } = await tutor.learn("inventory", {});
    // Keeps every match rather than the first, since the player may own several and wear only one
    // of them.
    const batons = storage.itemsArray.filter(({ UserItem }) => UserItem.item_type_id === weapon);
    // Nothing bought yet. Below 3 the player hasn't reached the trade center, so the resume table
    // starts again from the quests. With 6 saved, the tap on buy brought no such item, and
    // choosing a category comes next.
    if (batons.length === 0)
      return saved < 3 ? undefined : ["trade-center", "tutor/trade/trade-center-4"];
    // One worn copy settles it, even if others lie unused in the backpack.
    const isWorn = batons.some(({ UserItem }) => UserItem.equipped);
    // Worn leads to the closing words at 13. Otherwise 11 points at a copy in the backpack, as its
    // selector leaves out items that have a slot.
    return ["profile", isWorn ? "tutor/trade/trade-center-13" : "tutor/trade/trade-center-11"];
  },
  steps: {
    "tutor/trade/trade-center-1": {
      on: "quests",
      says: "Go to trade center and buy something.",
      quest: "tutorial_tradecenter",
      saves: 1,
      next: "tutor/trade/trade-center-2",
    },
    "tutor/trade/trade-center-2": {
      in: "menu",
      group: "economics",
      at: ".js-tutor-trade-center",
      says: "TUTOR_TRADE_2_MSG",
      saves: 2,
      // Opens the trade center in place of the menu entry's own action, since the guide stops the
      // tap when a step has an instead.
      instead: ({ app }) => app.screens.main("trade-center"),
      next: "tutor/trade/trade-center-3",
    },
    "tutor/trade/trade-center-3": {
      on: "trade-center",
      says: "Buy helmet, it will increase your damage. Or something else.",
      saves: 3,
      next: "tutor/trade/trade-center-4",
    },
    "tutor/trade/trade-center-4": {
      on: "trade-center",
      at: ".js-tutor-closeRangeWeapon",
      says: "TUTOR_TRADE_4_MSG",
      saves: 4,
      next: "tutor/trade/trade-center-5",
    },
    "tutor/trade/trade-center-5": {
      on: "trade-center/items-buy-grouped",
      at: ".js-items-lot",
      says: "You can find the minimum price, item parameters, name and avatar at this screen. In addition you can search for items by name.",
      hasMarkup: true,
      next: "tutor/trade/trade-center-6",
    },
    "tutor/trade/trade-center-6": {
      on: "trade-center/lots",
      at: ".js-buy-lot",
      says: "TUTOR_TRADE_6_MSG",
      page: "/scr/trade-center/purchase-item",
      saves: 6,
      next: "tutor/trade/trade-center-7",
    },
    "tutor/trade/trade-center-7": {
      on: "trade-center/purchase-item",
      at: ".js-tutor-buy-button",
      says: "TUTOR_TRADE_7_MSG",
      saves: 6,
    },
    "tutor/trade/trade-center-8": {
      says: "You can choose any seller with any cost here.",
      saves: 8,
      next: "tutor/trade/trade-center-8-1",
    },
    "tutor/trade/trade-center-8-1": {
      says: "Good choice! Now you need to equip your item!",
      saves: 8,
      next: "tutor/trade/trade-center-9",
    },
    "tutor/trade/trade-center-9": {
      in: "header",
      at: ".js-tutor-inventory",
      says: "TUTOR_TRADE_9_MSG",
      saves: 9,
      next: "tutor/trade/trade-center-10",
    },
    "tutor/trade/trade-center-10": {
      on: "profile",
      says: "Choose item from your inventory and equip it.",
      saves: 10,
      next: "tutor/trade/trade-center-11",
    },
    "tutor/trade/trade-center-11": {
      on: "profile",
      at: `[data-item-type-id="${weapon}"]:not([data-slot-id])`,
      saves: 11,
      next: "tutor/trade/trade-center-12",
    },
    "tutor/trade/trade-center-12": {
      on: "inventory/popup",
      at: ".js-tutor-wear",
      says: "TUTOR_TRADE_12_MSG",
      saves: 11,
    },
    "tutor/trade/trade-center-13": {
      says: "You did a great job! Do not forget to pick up the award for the job.",
      saves: 13,
      // Returns the promise so that the guide waits for it: the way to the award shows only once
      // the quest has finished.
      instead: (tutor) => tutor.whenFinished("tutorial_tradecenter"),
      next: "tutor/trade/get-award-go",
    },
    "tutor/trade/get-award-go": {
      in: "menu",
      at: ".js-tutor-quests",
      milestone: "tutorial_trade_award",
      saves: 14,
      next: "tutor/trade/get-award-receive",
    },
    "tutor/trade/get-award-receive": {
      ...questCard("tutorial_tradecenter"),
      saves: 15,
      next: "tutor/get-award-3",
    },
    "tutor/get-award-3": collectsAward,
  },
  resume: {
    1: ["quests", "tutor/trade/trade-center-1"],
    2: ["quests", "tutor/trade/trade-center-1"],
    3: ["trade-center", "tutor/trade/trade-center-4"],
    4: ["trade-center", "tutor/trade/trade-center-4"],
    5: ["trade-center", "tutor/trade/trade-center-4"],
    6: "ask",
    7: ["trade-center", "tutor/trade/trade-center-8"],
    8: ["trade-center", "tutor/trade/trade-center-9"],
    9: ["profile", "tutor/trade/trade-center-10"],
    10: ["profile", "tutor/trade/trade-center-11"],
    11: ["profile", "tutor/trade/trade-center-11"],
    12: ["profile", "tutor/trade/trade-center-13"],
    13: ["profile", "tutor/trade/get-award-go"],
    14: ["profile", "tutor/trade/get-award-go"],
    15: "ask",
  },
  hears: {
    "trade-center:category_selected"(tutor, { type }) {
      // Any wearable category will do, not just the one that step 4 points at: jewelry leads on as
      // well. With a type outside the list the guide stays where it is.
      if (wearables.includes(type)) tutor.lead("tutor/trade/trade-center-5");
    },
    "trade-center:item_purchased"(tutor, { data }) {
      // Other purchases neither save nor lead, so the player is still asked to buy something
      // wearable. A purchase that counts saves 7 before leading on, and a return then starts after
      // the purchase instead of asking about it.
      if (!wearables.includes(data.type_alias)) return;
      tutor.save(7);
      tutor.lead("tutor/trade/trade-center-8");
    },
    // Only what can be worn is ever put on.
    "trade-center:item_put_on"(tutor) {
      // Step 12 has no next, so this event is what moves the player on. Saving 12 first also makes
      // task leave the inventory alone from now on.
      tutor.save(12);
      tutor.lead("tutor/trade/trade-center-13");
    },
  },
};
