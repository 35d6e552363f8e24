/*
 * Takes the player from the training quest to the stadium, through one training and on to the
 * award. After training the path forks: a new level leads through its popup at sport-6, and
 * without one the guide goes straight to sport-8. The two handlers in hears settle this between
 * them by asking where the guide stands, so the steps they test must stay in line with those they
 * lead to.
 */
import { questOf } from "../../controllers/quests";
import type { Family } from "../family";
import { collectsAward, questCard, takesQuest } from "../quest-steps";
import type { Tutor } from "../tutor";

/** A new level comes that soon after the training, or not at all. */
const suspense = 3000;

/** What the training has brought stays until the news of a level is here. */
async function awaitLevel(tutor: Tutor): Promise<void> {
  // Saved before any waiting, so that a player who leaves during it resumes after the training and
  // need not train again.
  tutor.save(5);
  const result = await tutor.whenOpen("stadium/training-popup");
  // The level popup is already there, and its own event does the leading. Locking the training
  // popup would gain nothing.
  if (tutor.app.screens.check("common/level-up-first-popup")) return;
  // Holds the player at the result for three seconds, so that the level popup can still come
  // before the tutorial moves on.
  result.lockUI();
  await tutor.pause(suspense);
  result.unlockUI();
  // The position is checked after the pause because it may have changed. If a level comes after
  // 1200 ms, levelup:popup has already led to sport-6, and leading to sport-8 now would pull the
  // player away from it.
  if (tutor.guide.isAt("tutor/sport-tutor/sport-5")) tutor.lead("tutor/sport-tutor/sport-8");
}

/** Trains for a new level. */
export const training: Family = {
  id: "tutorial_training",
  quest: "tutorial_training",
  isOffered: true,
  endsWhen: "completed",
  start: ["quests", "tutor/sport-tutor/sport-1"],
  page: "/scr/stadium",
  async task(_, { saved, isDone }) {
    // The training is behind the player, so the resume table picks the step.
    if (saved >= 5) return undefined;
    // The quest is done although the saved number is still below 5, for example 4 when the player
    // left right after training. Training is not asked for again.
    if (isDone) return ["stadium", "tutor/sport-tutor/sport-7"];
    // With 1 saved the way to the stadium is shown. With 4 the result is nothing, and the resume
    // table goes straight to the training button.
    return saved < 2 ? ["quests", "tutor/sport-tutor/sport-4"] : undefined;
  },
  award: ["quests", "tutor/sport-tutor/sport-10"],
  steps: {
    "tutor/sport-tutor/sport-1": {
      ...questCard("tutorial_training"),
      saves: 1,
      next: "tutor/sport-tutor/sport-2",
    },
    "tutor/sport-tutor/sport-2": takesQuest,
    "tutor/sport-tutor/sport-4": {
      in: "menu",
      group: "military",
      at: ".js-tutor-stadium",
      says: "TUTOR_SPORT_4_MSG",
      quest: "tutorial_training",
      saves: 4,
      instead: ({ app }) => app.screens.main("stadium"),
      next: "tutor/sport-tutor/sport-5",
    },
    "tutor/sport-tutor/sport-5": {
      on: "stadium",
      at: ".js-tutor-train",
      says: "TUTOR_SPORT_5_MSG",
      saves: 4,
    },
    "tutor/sport-tutor/sport-6": {
      on: "common/level-up-first-popup",
      at: ".js-tutor-levelup-btn",
      says: "TUTOR_SPORT_6_MSG",
      page: "/scr/stadium/training-popup",
      saves: 6,
      next: "tutor/sport-tutor/sport-7",
    },
    "tutor/sport-tutor/sport-7": {
      says: "sport-tutor-text-1",
      page: "/scr/common/level-up-first-popup",
      saves: 7,
      next: "tutor/sport-tutor/sport-8",
    },
    "tutor/sport-tutor/sport-8": {
      at: ".c-header__menu-button",
      saves: 8,
      // The way to the quests opens only when the quest has finished, as the award is collected
      // there.
      instead: (tutor) => tutor.whenFinished("tutorial_training"),
      next: "tutor/sport-tutor/sport-9",
    },
    "tutor/sport-tutor/sport-9": {
      in: "menu",
      at: [".js-tutor-quest", ".js-tutor-quests"],
      saves: 9,
      instead: ({ app }) => app.screens.main("quests"),
      next: "tutor/sport-tutor/sport-10",
    },
    "tutor/sport-tutor/sport-10": {
      ...questCard("tutorial_training"),
      saves: 10,
      next: "tutor/sport-tutor/sport-11",
    },
    "tutor/sport-tutor/sport-11": {
      ...collectsAward,
      milestone: "tutorial_training_award",
      saves: 11,
    },
  },
  resume: {
    1: "ask",
    2: ["quests", "tutor/sport-tutor/sport-4"],
    3: ["quests", "tutor/sport-tutor/sport-4"],
    4: ["stadium", "tutor/sport-tutor/sport-5"],
    5: ["stadium", "tutor/sport-tutor/sport-7"],
    6: ["stadium", "tutor/sport-tutor/sport-7"],
    7: ["stadium", "tutor/sport-tutor/sport-8"],
    8: ["stadium", "tutor/sport-tutor/sport-9"],
    9: ["quests", "tutor/sport-tutor/sport-10"],
    10: ["quests", "tutor/sport-tutor/sport-10"],
    11: "ask",
  },
  hears: {
    "quests:quest_taken"(tutor, news) {
      // Taking some other quest meanwhile leaves the guide where it is.
      if (questOf(news).cid === "tutorial_training") tutor.lead("tutor/sport-tutor/sport-4");
    },
    "stadium:trained": awaitLevel,
    "levelup:popup"(tutor) {
      // Any other level has not come from the training.
      const { guide } = tutor;
      // At sport-5 the level has come within the pause of awaitLevel, at sport-8 only after it had
      // given up waiting. Both turn to the level popup.
      if (guide.isAt("tutor/sport-tutor/sport-5") || guide.isAt("tutor/sport-tutor/sport-8"))
        tutor.lead("tutor/sport-tutor/sport-6");
    },
  },
};
