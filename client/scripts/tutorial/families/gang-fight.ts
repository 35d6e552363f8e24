/*
 * Teaches the player to fight gangs, in two families: the first takes the quest, the second goes
 * from the menu through the fights, their log and the popups to the award. Steps are chained by
 * `next`, which lists several where a fight may or may not bring a rank or a wound. The numbers in
 * `saves` are the keys of `resume`, so a new number needs an entry there. `task` and the listener
 * for fought gangs compare the same count of wins with `lessons` to tell whether more fights are
 * due.
 */
import { store } from "../../platform/store";
import type { GangLevel } from "../../requests/replies/military";
import type { Family } from "../family";
import { collectsAward, questCard, takesQuest } from "../quest-steps";

/** The first wins may already open the next grade, which then counts its own. */
const winsIn = (progress: readonly GangLevel[]) =>
  progress.flatMap((level) => level.wins).reduce((sum, count) => sum + count, 0);

/** So many fights won are enough to learn from. */
const lessons = 3;

/** What there is to see after each of the first fights. */
const remarks: Readonly<Record<number, string>> = {
  1: "Look at your damage, lost health and earnings!",
  2: "The stronger the bandit, the better you are prepared to fight - the more you earn.",
};

/** Takes the quest to fight gangs. */
export const gangFightQuest: Family = {
  id: "tutorial_gangfight",
  quest: "tutorial_gangfight",
  isOffered: true,
  endsWhen: "taken",
  start: ["quests", "tutor/fight-tutor/quests-fight"],
  steps: {
    "tutor/fight-tutor/quests-fight": {
      ...questCard("tutorial_gangfight"),
      next: "tutor/fight-tutor/quests-fight-taken",
    },
    "tutor/fight-tutor/quests-fight-taken": takesQuest,
  },
  resume: { 1: ["quests", "tutor/fight-tutor/quests-fight"] },
};

/** Beats a gang, and learns from it. A fight may bring a rank and a wound, or neither. */
export const gangFight: Family = {
  id: "gangfight",
  quest: "tutorial_gangfight",
  endsWhen: "completed",
  start: ["quests", "tutor/fight-tutor/fight-2"],
  page: "/scr/military-base/gangs",
  award: ["quests", "tutor/fight-tutor/quests-fight-complete"],
  // Chooses the place by the saved number and the wins known to the server. With 5 saved and 2
  // wins it sends the player to fight again at "fight-5"; with 3 wins it saves 7 and goes to
  // "fight-completed". With 1 saved and too few wins it names no place, as the player has not yet
  // been led to the gangs.
  async task(tutor, { saved, isDone }) {
    // From 7 on the fights are over. Leaving here spares the request and keeps `save(7)` below
    // from being called for a player who is already at 12, say.
    if (saved >= 7) return undefined;
    // Without a remembered gang the server is asked with 0.
    const bandId = store.get("mbLastBandId") ?? 0;
    const { progress } = await tutor.learn("military.pve.gangs", { bandId });
    // A quest that is done counts as learnt, however few wins the progress shows.
    if (!isDone && winsIn(progress) < lessons)
      return saved < 2 ? undefined : ["military-base/gangs", "tutor/fight-tutor/fight-5"];
    // Saved before the place is returned, so that the next call stops at the check above and does
    // not count wins again.
    tutor.save(7);
    return ["military-base/gangs", "tutor/fight-tutor/fight-completed"];
  },
  steps: {
    "tutor/fight-tutor/fight-2": {
      in: "menu",
      group: "military",
      at: ".js-tutor-military-base",
      says: "TUTOR_FIGHT_2_MSG",
      quest: "tutorial_gangfight",
      saves: 2,
      // Opens the screen on which the next two steps stand.
      instead: ({ app }) => app.screens.main("military-base/gangs"),
      next: "tutor/fight-tutor/fight-4",
    },
    "tutor/fight-tutor/fight-4": {
      on: "military-base/gangs",
      says: "fight-tutor-4",
      saves: 4,
      next: "tutor/fight-tutor/fight-5",
    },
    "tutor/fight-tutor/fight-5": {
      on: "military-base/gangs",
      at: ".js-tutor-fight",
      says: "TUTOR_FIGHT_5_MSG",
      saves: 5,
    },
    "tutor/fight-tutor/fight-repeat": {
      on: "military-base/fight-result-popup",
      at: ".js-tutor-fight-repeat",
      saves: 6,
    },
    "tutor/fight-tutor/fight-log": {
      on: "military-base/fight-result-popup",
      at: ".js-goto-pve-log",
      says: "TUTOR_FIGHT_LOG_MSG",
      saves: 7,
      next: "tutor/fight-tutor/fight-end",
    },
    "tutor/fight-tutor/fight-end": {
      on: "military-base/fight-log-popup",
      at: ".js-tutor-close-fight-log",
      says: "TUTOR_FIGHT_END_MSG",
      saves: 7,
      next: [
        "tutor/fight-tutor/fight-close-rank-popup",
        "tutor/fight-tutor/fight-close-trauma-popup",
        "tutor/fight-tutor/fight-completed",
      ],
    },
    "tutor/fight-tutor/fight-close-rank-popup": {
      on: "military-base/new-rank-popup",
      at: ".js-tutor-rank-popup-close",
      says: "TUTOR_FIGHT_CLOSE_RANK_POPUP_MSG",
      saves: 7,
      next: "tutor/fight-tutor/fight-rank-points-popup",
    },
    "tutor/fight-tutor/fight-rank-points-popup": {
      on: "military-base/combat-skills-popup",
      at: ".js-tutor-rank-point",
      isEach: true,
      says: "TUTOR_FIGHT_RANK_POINTS_POPUP_MSG",
      page: "/scr/military-base/combat-skills-popup",
      saves: 9,
      next: [
        "tutor/fight-tutor/fight-rank-points-popup-updated",
        "tutor/fight-tutor/fight-rank-points-popup-close",
      ],
    },
    "tutor/fight-tutor/fight-rank-points-popup-updated": {
      on: "military-base/combat-skills-popup",
      at: ".js-tutor-rank-point",
      isEach: true,
      saves: 9,
      next: [
        "tutor/fight-tutor/fight-rank-points-popup-updated",
        "tutor/fight-tutor/fight-rank-points-popup-close",
      ],
    },
    "tutor/fight-tutor/fight-rank-points-popup-close": {
      on: "military-base/combat-skills-popup",
      at: ".js-tutor-rank-points-apply",
      saves: 10,
      next: ["tutor/fight-tutor/fight-close-trauma-popup", "tutor/fight-tutor/fight-completed"],
    },
    "tutor/fight-tutor/fight-close-trauma-popup": {
      on: "common/injury-popup",
      at: ".js-tutor-trauma-popup-close",
      says: "TUTOR_FIGHT_CLOSE_TRAUMA_POPUP_MSG",
      saves: 11,
      next: "tutor/fight-tutor/fight-completed",
    },
    "tutor/fight-tutor/fight-completed": {
      at: ".c-header__menu-button",
      says: "fight-completed",
      saves: 12,
      instead: (tutor) => tutor.whenFinished("tutorial_gangfight"),
      next: "tutor/fight-tutor/quests-fight-move",
    },
    "tutor/fight-tutor/quests-fight-move": {
      in: "menu",
      at: [".js-tutor-quest", ".js-tutor-quests"],
      page: "/scr/military-base/fight-result-popup",
      saves: 13,
      // Opens the quests, where the card with the award waits for the next step.
      instead: ({ app }) => app.screens.main("quests"),
      next: "tutor/fight-tutor/quests-fight-complete",
    },
    "tutor/fight-tutor/quests-fight-complete": {
      ...questCard("tutorial_gangfight"),
      milestone: "tutorial_fight_award",
      saves: 14,
      next: "tutor/get-award-3",
    },
    "tutor/get-award-3": collectsAward,
  },
  resume: {
    1: ["quests", "tutor/fight-tutor/fight-2"],
    2: ["military-base/gangs", "tutor/fight-tutor/fight-4"],
    4: ["military-base/gangs", "tutor/fight-tutor/fight-5"],
    5: "ask",
    6: "ask",
    7: ["military-base/gangs", "tutor/fight-tutor/fight-completed"],
    9: ["military-base/gangs", "tutor/fight-tutor/fight-completed"],
    10: ["military-base/gangs", "tutor/fight-tutor/fight-completed"],
    11: ["military-base/gangs", "tutor/fight-tutor/fight-completed"],
    12: ["military-base/gangs", "tutor/fight-tutor/quests-fight-move"],
    13: ["quests", "tutor/fight-tutor/quests-fight-complete"],
    14: "ask",
  },
  hears: {
    "military-base:gangs_fought"(tutor, { data: { userWin, progress } }) {
      // Stays undefined when the event carries no progress, which is not the same as 0 wins: a
      // victory then passes the check below and leads straight to the log.
      const wins = progress && winsIn(progress);
      // Another fight is due after a defeat, whatever the count, and after a victory with fewer
      // than three wins. A first win shows the first remark, a second win the other, and the third
      // goes on to the log.
      if (!userWin || (wins !== undefined && wins < lessons)) {
        // A defeat gives false and a count without a remark gives undefined; in both cases the
        // step is led to without words.
        const says = userWin && remarks[wins ?? 0];
        // "fight-repeat" has no `says` of its own, so the remark is handed over here. It has no
        // `next` either: this listener moves the player on after the following fight.
        tutor.lead("tutor/fight-tutor/fight-repeat", says ? { says } : {});
        return;
      }
      // Whoever comes back need not fight again.
      tutor.save(7);
      // The log button stands on the same popup as the repeat button, so this step takes the place
      // of "fight-repeat" there.
      tutor.lead("tutor/fight-tutor/fight-log");
    },
  },
};
