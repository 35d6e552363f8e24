/*
 * Sends the player to the backpack to use one particular item, then closes with a message. The
 * steps follow one another by next alone, with no events to listen to. For a returning player the
 * inventory decides whether the item can still be used or only the closing message is left.
 */
import type { Family } from "../family";

/** Nobody knows what comes out of it. */
const surprise = 858;

/** Uses a thing from the backpack. */
export const randomItem: Family = {
  id: "useRandom",
  start: ["quests", "tutor/fight-tutor/fight-go-to-inventory"],
  // Gives a place in every case, so it never falls back on the saved step.
  async task(tutor, { saved }) {
    const { storage } = await tutor.learn("inventory", {});
    // One matching item is enough, however many there are.
    const isThere = storage.itemsArray.some(({ UserItem }) => UserItem.item_type_id === surprise);
    // What could not be used stays in the backpack, for later.
    const step = isThere && saved < 3 ? "fight-in-inventory" : "item-use-popup-next2";
    // With 2 saved and the item there, the player is shown it again. With 3 saved, or without the
    // item, only the closing message follows, which names no screen or target and so can stand on
    // the profile.
    return ["profile", `tutor/fight-tutor/${step}`];
  },
  steps: {
    "tutor/fight-tutor/fight-go-to-inventory": {
      in: "header",
      at: ".js-tutor-inventory",
      says: "Go to inventory and get random item!",
      adds: "You can also get this item from referals",
      saves: 2,
      next: "tutor/fight-tutor/fight-in-inventory",
    },
    "tutor/fight-tutor/fight-in-inventory": {
      on: "profile",
      at: `[data-item-type-id="${surprise}"]`,
      next: "tutor/fight-tutor/item-use-popup",
    },
    "tutor/fight-tutor/item-use-popup": {
      on: "inventory/popup",
      at: ".js-tutor-use",
      says: "TUTOR_FIGHT_ITEM_USE_POPUP_MSG",
      saves: 3,
      next: "tutor/fight-tutor/item-use-popup-next",
    },
    "tutor/fight-tutor/item-use-popup-next": {
      on: "common/success-popup",
      at: ".js-ok",
      says: "TUTOR_FIGHT_ITEM_USE_POPUP_NEXT_MSG",
      saves: 4,
      next: "tutor/fight-tutor/item-use-popup-next2",
    },
    "tutor/fight-tutor/item-use-popup-next2": {
      says: "TUTOR_FIGHT_ITEM_USE_POPUP_NEXT2_MSG",
      saves: 4,
      // This family names no quest whose end could close it, so its last step ends it by id.
      instead: (tutor) => tutor.end("useRandom"),
    },
  },
  resume: {
    1: ["quests", "tutor/fight-tutor/fight-go-to-inventory"],
    2: ["profile", "tutor/fight-tutor/fight-in-inventory"],
    3: "ask",
    4: "ask",
  },
};
