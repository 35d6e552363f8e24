import type { Family } from "../family";
import { questCard, takesQuest } from "../quest-steps";

/** Takes the first quest. */
export const quest: Family = {
  id: "quest",
  quest: "tutorial_job",
  endsWhen: "taken",
  start: ["quests", "tutor/quests/quests-1"],
  page: "/scr/quests",
  steps: {
    "tutor/quests/quests-1": {
      ...questCard("tutorial_job"),
      says: "TUTOR_QUESTS_1_MSG",
      saves: 1,
      next: "tutor/quests/quests-2",
    },
    "tutor/quests/quests-2": {
      ...takesQuest,
      says: "TUTOR_QUESTS_2_MSG",
      about: ".c-section",
      saves: 2,
    },
  },
  resume: { 1: ["quests", "tutor/quests/quests-1"], 2: "ask" },
};
