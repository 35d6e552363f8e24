import type { Quest } from "./quests-on-offer";

/** How soon the next of these quests follows the one before, in milliseconds. */
export const breath = 1500;

/** Only for newcomers whose client leads them through the game. Each quest is about one place. */
export const firstQuests: readonly Omit<Quest, "id">[] = [
  {
    cid: "tutorial_tradecenter",
    title: "Ready for anything",
    giver: "officer",
    after: "tutorial_job",
    intro:
      "You earn your own money now, and there are people in these streets who would like to have it. Buy yourself a baton at the trade center, and carry it where they can see it.",
    thanks: "That looks much better. Now they will think twice.",
    conditions: [{ title: "Put on a weapon", of: "armed", needed: 1, ever: true }],
    gifts: [{ kind: "zd", amount: 150 }],
    experience: 60,
  },
];
