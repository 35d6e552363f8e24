import type { Step } from "./step";

/** The card of a quest, alone on the list. Its tap opens the quest. */
export const questCard = (quest: string): Step => ({
  on: "quests",
  at: `.js-quest-info[data-quest-cid="${quest}"]`,
  quest,
});

/** The button at the end of a quest that takes it. */
export const takesQuest: Step = { on: "quests/quest", at: ".js-take-quest" };

/** The button there that brings its award. */
export const collectsAward: Step = { on: "quests/quest", at: ".js-collect-prize" };
