/*
 * Offers the quest to get well in one family and carries it out at the hospital in another. What
 * to heal next is not a fixed order: nextCure asks the hospital, both for a returning player and
 * after a full healing. Between wounds the guide itself chooses from the two steps that injury-6
 * names as next. Once the quest has finished, 5 is saved and only the award is left.
 */
import type { Family } from "../family";
import { collectsAward, questCard, takesQuest } from "../quest-steps";
import type { StepId } from "../step";
import type { Tutor } from "../tutor";

/** Takes the quest to get well. */
export const traumaQuest: Family = {
  id: "tutorial_trauma",
  quest: "tutorial_trauma",
  isOffered: true,
  endsWhen: "taken",
  start: ["quests", "tutor/quests/quests-5"],
  steps: {
    "tutor/quests/quests-5": { ...questCard("tutorial_trauma"), next: "tutor/quests/quests-4" },
    "tutor/quests/quests-4": takesQuest,
  },
  resume: { 1: ["quests", "tutor/quests/quests-5"], 2: ["quests", "tutor/quests/quests-5"] },
};

/**
 * Picks the step from the state of the hospital, not from what the player tapped.
 */
async function nextCure(tutor: Tutor): Promise<StepId> {
  const { User } = await tutor.learn("hospital.service", {});
  // Wounds come before low health: a player with one wound and low health gets injury-6 first, and
  // injury-7 only when no wound is left.
  if (Object.keys(User.traumas).length > 0) return "tutor/injury-6";
  return User.low_hp ? "tutor/injury-7" : "tutor/injury-8";
}

/** Has wounds healed at the hospital. */
export const trauma: Family = {
  id: "trauma",
  quest: "tutorial_trauma",
  endsWhen: "completed",
  start: ["quests", "tutor/injury-5"],
  award: ["quests", "tutor/injury-10"],
  // Below 5 the hospital decides: with 3 saved, no wounds and low health, the player goes on at
  // injury-7. From 5 on healing is over and the resume table leads to the award.
  task: async (tutor, { saved }) => (saved < 5 ? ["hospital", await nextCure(tutor)] : undefined),
  steps: {
    "tutor/injury-5": {
      in: "menu",
      group: "military",
      at: ".js-tutor-hospital",
      says: "You have injury! Try to heal yourself.",
      quest: "tutorial_trauma",
      saves: 2,
      instead: ({ app }) => app.screens.main("hospital"),
      next: "tutor/injury-6",
    },
    "tutor/injury-6": {
      on: "hospital",
      at: ".js-tutor-trauma",
      says: "Choose heal pack and use it.",
      next: ["tutor/injury-6", "tutor/injury-7"],
    },
    "tutor/injury-7": { on: "hospital", at: ".js-tutor-heal" },
    "tutor/injury-8": {
      says: "You healthy! Don't forget to go to the hospital when injured.",
      milestone: "tutorial_healed",
      // Saves 5 only after the quest has finished. Whoever leaves earlier keeps a lower number, so
      // that task asks the hospital again instead of sending the player to an award that isn't
      // ready.
      async instead(tutor) {
        await tutor.whenFinished("tutorial_trauma");
        tutor.save(5);
      },
      next: "tutor/injury-9",
    },
    "tutor/injury-9": {
      in: "menu",
      at: ".js-tutor-quests",
      quest: "tutorial_trauma",
      saves: 6,
      next: "tutor/injury-10",
    },
    "tutor/injury-10": { ...questCard("tutorial_trauma"), saves: 7, next: "tutor/injury-11" },
    "tutor/injury-11": { ...collectsAward, saves: 6 },
  },
  resume: {
    1: ["quests", "tutor/injury-5"],
    2: "ask",
    3: "ask",
    4: "ask",
    5: ["quests", "tutor/injury-9"],
    6: ["quests", "tutor/injury-10"],
    7: "ask",
  },
  hears: {
    "hospital:trauma_healed": (tutor) => tutor.save(3),
    // Asks again rather than going straight to the closing words, since wounds may be left: then
    // injury-6 follows, otherwise injury-8 once health is no longer low.
    async "hospital:full_healed"(tutor) {
      tutor.save(4);
      tutor.lead(await nextCure(tutor));
    },
  },
};
