import { said } from "../words/said";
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
    conditions: [{ title: said("Put on a weapon"), of: "armed", needed: 1, ever: true }],
    gifts: [
      { kind: "zd", amount: 150 },
      { kind: "certificate", amount: 1 },
    ],
    experience: 60,
  },
  {
    cid: "tutorial_gangfight",
    title: "Clear the yard",
    giver: "officer",
    after: "tutorial_tradecenter",
    intro:
      "The Yard Cats take money from children on their way to school. They are no match for you and your baton. Teach them to run, and don't stop at the first time!",
    thanks: "The children send you this. I have no idea what is in it.",
    conditions: [{ title: said("Beat gangs"), of: "beaten", needed: 3 }],
    gifts: [
      { kind: "zd", amount: 200 },
      { kind: "surprise", amount: 1 },
    ],
    experience: 40,
  },
  {
    cid: "tutorial_trauma",
    title: "Doctor's orders",
    giver: "doctor",
    after: "tutorial_gangfight",
    intro:
      "You call that a scratch? Wounds and tiredness make you weak at work and in fights. Come to the hospital, I have seen worse.",
    thanks: "As good as new. Try to stay that way!",
    conditions: [{ title: said("Get well"), of: "healthy", needed: 1 }],
    gifts: [
      { kind: "zd", amount: 100 },
      { kind: "drink", amount: 1 },
    ],
    experience: 30,
  },
  {
    cid: "tutorial_training",
    title: "Fit for the city",
    giver: "trainer",
    after: "tutorial_trauma",
    intro:
      "Luck wins one fight, muscles win the next. The stadium is open to everybody: show me what you can do!",
    thanks: "Not bad for a beginner. See you there tomorrow!",
    conditions: [{ title: said("quest:Train"), of: "trained", needed: 1 }],
    gifts: [
      { kind: "zd", amount: 150 },
      { kind: "drink", amount: 1 },
    ],
    experience: 30,
  },
  {
    cid: "tutorial_fishing",
    title: "The quiet life",
    giver: "sailor",
    after: "tutorial_training",
    level: 3,
    intro: "All this running and fighting! Come to the port and learn how to sit still.",
    thanks: "That one would have fed a family. You have the patience for it.",
    conditions: [{ title: said("To fish"), of: "fished", needed: 1 }],
    gifts: [{ kind: "zd", amount: 120 }],
    experience: 30,
  },
];
