import type { Step } from "./step";
import type { Tutor } from "./tutor";

/** The list may have been drawn before the quest was offered; more than twice is in vain. */
const reloads = 2;

async function lookForCard(tutor: Tutor): Promise<void> {
  const list = tutor.app.screens.fullScreen;
  for (let times = 0; times < reloads; times += 1) {
    list?.reload(false);
    await list?.loadEnds();
    if (tutor.guide.isHere) return;
  }
  await tutor.followQuest();
}

/** The card of a quest, alone on the list. Its tap opens the quest. */
export const questCard = (quest: string): Step => ({
  on: "quests",
  at: `.js-quest-info[data-quest-cid="${quest}"]`,
  quest,
  missing: lookForCard,
});

/** The button at the end of a quest that takes it. */
export const takesQuest: Step = {
  on: "quests/quest",
  at: ".js-take-quest",
  missing: (tutor) => tutor.followQuest(),
};

/** The button there that brings its award. */
export const collectsAward: Step = {
  on: "quests/quest",
  at: ".js-collect-prize",
  missing: (tutor) => tutor.followQuest(),
};
