/*
 * Holds the quests as plain data: who gives them, what they ask and what they bring. The list
 * written here is joined with firstQuests and numbered into questsOnOffer, while dailyQuest makes
 * the quest of one day from the length of the player's streak. No progress is kept in these
 * objects: TakenQuest measures deeds against the conditions, and PlayerQuests decides what is on
 * offer and hands out the prizes. PlayerQuests compares quests by identity, so questsOnOffer has
 * to stay one list of the same objects and must not be rebuilt for each call.
 */
import { type Said, said } from "../words/said";
import type { Deeds } from "./deeds";
import { firstQuests } from "./first-quests";
import type { Gift } from "./gifts";

/**
 * The order is part of what clients receive: asNews sends the index in this list as npc_id, so the
 * secretary is 0 and the sailor 9. A name put in the middle would renumber those behind it; a new
 * one belongs at the end.
 */
export const givers = [
  ...["secretary", "foreman", "journalist", "professor", "mayor"],
  ...["banker", "trainer", "officer", "doctor", "sailor"],
] as const;

/**
 * Progress is capped at needed, and the condition is met when the two are equal. Whoever has spent
 * 170 energy since taking "strong_hands" is shown 150 of 150.
 */
export interface Condition {
  readonly title: Said;
  /**
   * A key of Deeds is a running count, from which the count at the time of taking is subtracted
   * unless ever is set. The level and health are states, read as they are now: a quest for level 3
   * taken at level 5 has that condition met at once, and health that was met can be lost again.
   */
  readonly of: keyof Deeds | "level" | "healthy";
  /**
   * Health is read as 1 or 0, so more than 1 could never be reached for it.
   */
  readonly needed: number;
  /** What was done before the quest was taken counts too. */
  readonly ever?: true;
}

export interface Quest {
  /**
   * Comes from the position in the joined list. The daily quest has 1 and the others start at 2,
   * so "tutorial_job" is 2 and "first_words" 3, and a quest inserted between them would shift
   * those behind.
   */
  readonly id: number;
  /**
   * Completed quests are remembered under this code, and after refers to it. It must be unique,
   * the quests of firstQuests and "daily" included, or completing one quest would count for its
   * namesake.
   */
  readonly cid: string;
  readonly title: string;
  readonly giver: (typeof givers)[number];
  /**
   * Without it a quest is gone for good once completed. With it the quest returns when the
   * calendar period changes, not after a fixed time: a daily one completed ten minutes before
   * midnight UTC is back ten minutes later.
   */
  readonly repeats?: "daily" | "weekly" | "monthly";
  /** The player's level from which it is on offer. */
  readonly level?: number;
  /** The code of the quest that must be completed before. */
  readonly after?: string;
  readonly intro: string;
  /** Said when the prize is ready. */
  readonly thanks: string;
  /**
   * All must be met at the same time, and an empty list would count as finished at once. The order
   * must not change while a quest is under way, as tellProgress compares values by index.
   */
  readonly conditions: readonly Condition[];
  /** What helps with the task. */
  readonly startGifts?: readonly Gift[];
  /**
   * Received when the quest is completed, before the experience is added; startGifts come already
   * on taking it.
   */
  readonly gifts: readonly Gift[];
  readonly experience: number;
  /** Only for newcomers who are led through the game. */
  readonly isFirstStep?: true;
}

/**
 * The steps of firstQuests are appended behind these, so a quest added here moves their ids as
 * well. An after that names an unknown code still compiles, but its quest would never be on offer,
 * since no completion is ever found for it. Where level and after are both missing, as in
 * "first_words", the quest is open from level 1.
 */
const quests: readonly Omit<Quest, "id">[] = [
  {
    cid: "tutorial_job",
    title: "Your first job",
    giver: "secretary",
    intro:
      "Welcome to the city! Nobody gets far here without a job. The labor exchange lists every open vacancy: open the menu, then Economy and Job. Take one and put in your first hours, ten energy are enough.",
    thanks: "Your first earnings! The city can use people like you.",
    conditions: [
      { title: said("USERS_WORK_FIND"), of: "hired", needed: 1, ever: true },
      { title: said("quest:Work"), of: "worked", needed: 1 },
    ],
    gifts: [{ kind: "zd", amount: 100 }],
    experience: 40,
  },
  {
    cid: "first_words",
    title: "Meet the neighbors",
    giver: "journalist",
    intro:
      "News travels fast in this city, and it travels by chat. It opens from the top right corner of every screen. Say hello!",
    thanks: "Now they know your name. I may quote you one day!",
    conditions: [{ title: said("Write in the chat"), of: "chatted", needed: 1 }],
    gifts: [{ kind: "zg", amount: 1 }],
    experience: 20,
  },
  {
    cid: "strong_hands",
    title: "A strong pair of hands",
    giver: "foreman",
    after: "tutorial_job",
    intro:
      "So you can work. But can you keep it up? Energy comes back by itself, but take these drinks: together they bring all of it back at once.",
    thanks: "Not bad at all. Here's your bonus, you have earned it.",
    conditions: [{ title: said("Spend energy"), of: "energySpent", needed: 150 }],
    startGifts: [{ kind: "drink", amount: 2 }],
    gifts: [{ kind: "zd", amount: 200 }],
    experience: 50,
  },
  {
    cid: "growing_up",
    title: "Growing up",
    giver: "professor",
    after: "tutorial_job",
    intro:
      "Everything you do here teaches you something. Work and quests bring experience, and with each new level you may choose an award.",
    thanks: "Remarkable progress! I have seen people take years for that.",
    conditions: [
      { title: said("Reach level"), of: "level", needed: 2 },
      { title: said("Choose an award"), of: "awarded", needed: 1, ever: true },
    ],
    gifts: [
      { kind: "zg", amount: 2 },
      { kind: "drink", amount: 1 },
    ],
    experience: 30,
  },
  {
    cid: "social_passport",
    title: "Social passport",
    giver: "mayor",
    after: "growing_up",
    intro:
      "Whoever wants a say in this city needs a social passport. It goes to those who work here and whom people know from the chat.",
    thanks: "Your passport, signed and sealed. Welcome among the citizens!",
    conditions: [
      { title: said("Reach level"), of: "level", needed: 3 },
      { title: said("quest:Work"), of: "worked", needed: 5 },
      { title: said("Write in the chat"), of: "chatted", needed: 3 },
    ],
    gifts: [
      { kind: "zd", amount: 500 },
      { kind: "zg", amount: 3 },
    ],
    experience: 80,
  },
  {
    cid: "morning_paper",
    title: "The talk of the town",
    giver: "journalist",
    repeats: "daily",
    level: 3,
    intro:
      "I need something for tomorrow's front page. Ask, answer, argue: anything that gets the chat going.",
    thanks: "That fills half a page. See you tomorrow!",
    conditions: [{ title: said("Write in the chat"), of: "chatted", needed: 5 }],
    gifts: [{ kind: "zd", amount: 80 }],
    experience: 15,
  },
  {
    cid: "week_of_work",
    title: "A week's work",
    giver: "foreman",
    repeats: "weekly",
    level: 3,
    intro:
      "We are behind schedule again. Whoever helps out this week gets a bonus, and each shift counts, a short one too.",
    thanks: "Back on schedule, thanks to you.",
    conditions: [
      { title: said("quest:Work"), of: "worked", needed: 20 },
      { title: said("Spend energy"), of: "energySpent", needed: 600 },
    ],
    gifts: [
      { kind: "zd", amount: 900 },
      { kind: "drink", amount: 2 },
    ],
    experience: 120,
  },
  {
    cid: "sound_investment",
    title: "A sound investment",
    giver: "banker",
    repeats: "monthly",
    level: 5,
    intro:
      "Money that works is worth more than money that sleeps. With people it's the same. Convince me by the end of the month!",
    thanks: "An excellent return. The bank shows its gratitude.",
    conditions: [{ title: said("Spend energy"), of: "energySpent", needed: 5000 }],
    gifts: [
      { kind: "zd", amount: 6000 },
      { kind: "zg", amount: 15 },
    ],
    experience: 500,
  },
  {
    cid: "new_heights",
    title: "New heights",
    giver: "professor",
    level: 8,
    intro:
      "You have come a long way. Levels come to those who go on, so let us see whether there is more in you.",
    thanks: "Ten! I shall mention you in my next lecture.",
    conditions: [{ title: said("Reach level"), of: "level", needed: 10 }],
    gifts: [{ kind: "zg", amount: 10 }],
    experience: 100,
  },
];

/** The quests of the city's people, which players choose from. */
export const questsOnOffer: readonly Quest[] = [
  ...quests,
  ...firstQuests.map((quest) => ({ ...quest, isFirstStep: true }) as const),
].map((quest, index) => ({ ...quest, id: index + 2 }));

/** The better the longer the player has completed it day after day. */
export const dailyQuest = (day: number): Quest => ({
  id: 1,
  cid: "daily",
  title: "A little of everything",
  giver: "trainer",
  repeats: "daily",
  intro:
    "Train, work, fight and eat before midnight! Tomorrow's prize is better for those who don't miss a day.",
  thanks: "That was a day well spent. Come back tomorrow for more!",
  conditions: [
    { title: said("quest:Train"), of: "trained", needed: 1 },
    { title: said("quest:Work"), of: "worked", needed: 1 },
    { title: said("quest:Fight"), of: "fought", needed: 3 },
    { title: said("quest:Eat"), of: "ate", needed: 1 },
  ],
  gifts: [
    { kind: "zd", amount: 100 * Math.min(day, 7) },
    { kind: "drink", amount: 1 },
  ],
  experience: 50,
});
