/*
 * Gives the first tour: a greeting on a blank screen, the menu button, four groups of the menu and
 * last the quests. The steps form one chain through `next` and save the numbers 1 to 7 in that
 * order. `resume` leads to the step after the saved one: whoever left with 3 saved, at the
 * economy, goes on with the military. A step put in between therefore shifts both the numbers and
 * `resume`.
 */
import type { Family } from "../family";
import { noAction } from "../step";

/**
 * Gives the place of a menu group to spread into a step: "military" becomes "#menu-group-military"
 * in the menu. `as const` keeps `in` the literal "menu" instead of any string.
 */
const group = (name: string) => ({ in: "menu", at: `#menu-group-${name}` }) as const;

/** Greets the player and shows the menu around. */
export const initial: Family = {
  id: "initial",
  start: ["tutor-blank-start", "tutor"],
  steps: {
    tutor: {
      on: "tutor-blank-start",
      says: "Welcome to Morvanta! In this city you will find many possibilities, but once you start exploring it.",
      saves: 1,
      next: "tutor/entrance/entrance-2",
    },
    "tutor/entrance/entrance-2": {
      at: ".c-header__menu-button",
      says: "tutor_2",
      hasMarkup: true,
      saves: 2,
      instead: noAction,
      next: "tutor/entrance/entrance-3",
    },
    "tutor/entrance/entrance-3": {
      ...group("economics"),
      says: "tutor-3-economy",
      adds: "tutor-3-economy-click",
      goesOnAnywhere: true,
      saves: 3,
      next: "tutor/entrance/entrance-4",
    },
    "tutor/entrance/entrance-4": {
      ...group("military"),
      says: "tutor-3-military",
      adds: "tutor-3-military-click",
      goesOnAnywhere: true,
      saves: 4,
      next: "tutor/entrance/entrance-5",
    },
    "tutor/entrance/entrance-5": {
      ...group("politics"),
      says: "tutor-3-politics",
      adds: "tutor-3-politics-click",
      goesOnAnywhere: true,
      saves: 5,
      next: "tutor/entrance/entrance-6",
    },
    "tutor/entrance/entrance-6": {
      ...group("information"),
      says: "tutor-3-information",
      adds: "tutor-3-information-click",
      saves: 6,
      instead: noAction,
      next: "tutor/entrance/entrance-7",
    },
    "tutor/entrance/entrance-7": {
      in: "menu",
      at: ".js-tutor-quests",
      says: "TUTOR_ENTRANCE_7_MSG",
      hasMarkup: true,
      saves: 7,
      // Ends the tour, which is why 7 is saved but has no entry in `resume`; the test of the
      // families expects just this exception.
      instead: (tutor) => tutor.end("initial"),
    },
  },
  resume: {
    1: ["quests", "tutor/entrance/entrance-2"],
    2: ["quests", "tutor/entrance/entrance-3"],
    3: ["quests", "tutor/entrance/entrance-4"],
    4: ["quests", "tutor/entrance/entrance-5"],
    5: ["quests", "tutor/entrance/entrance-6"],
    6: ["quests", "tutor/entrance/entrance-7"],
  },
};
