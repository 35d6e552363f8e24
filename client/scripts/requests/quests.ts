/*
 * Defines the shapes of quest replies and the requests that fetch, take and complete quests. The
 * readers build on one another while the module loads, so each has to stand before its first use.
 * As player.ts imports questGivers from here, importing player.ts in return would make a cycle in
 * which one side could be read too early.
 */
import { backpack } from "./changes";
import type { RequestDescription } from "./contract";
import { byKey, flag, list, maybe, number, optional, record, text, type Value } from "./read";

/**
 * Kept as plain fields, not a record, so that the card below can spread them and add period_type.
 */
export const questFields = {
  id: number,
  /** The quest's code, the same on every server. */
  cid: text,
  title: text,
  npc_id: number,
};
const quest = record(questFields);
export type Quest = Value<typeof quest>;

const condition = record({ title: text, currentValue: number, completeValue: number });
export type QuestCondition = Value<typeof condition>;

const questCard = record({
  /** Repeats daily (1), weekly (2), monthly (3) or never (0). */
  Quest: record({ ...questFields, period_type: number }),
  conditions: list(condition),
});
export type QuestCard = Value<typeof questCard>;

/** A part of what a day asks for. */
const dailyGoal = record({
  /** Such as "userWorked". */
  name: text,
  completed: flag,
  currentValue: number,
  completeValue: number,
});
export type DailyGoal = Value<typeof dailyGoal>;

/**
 * Its own shape, not a card: the quest has just an id and a title, and the goals may be missing
 * altogether.
 */
const dailyQuest = record({
  Quest: record({ id: number, title: text }),
  /** Which day of the series it is. */
  day: number,
  conditions: maybe(list(dailyGoal)),
  toEnd: text,
});
export type DailyQuest = Value<typeof dailyQuest>;

/** Pictures of the quest givers by their id. */
export const questGivers = byKey(text);

/**
 * Any of the three lists may be absent, not merely empty. The npc_id of a listed quest is the key
 * to its giver's picture in npcs.
 */
const questList = record({
  daily: maybe(dailyQuest),
  completedQuests: optional(list(questCard)),
  newQuests: optional(list(questCard)),
  npcQuestsInProgress: optional(list(questCard)),
  npcs: questGivers,
});
export type QuestList = Value<typeof questList>;

const prize = record({ image: text, title: text });
export type QuestPrize = Value<typeof prize>;

const words = record({ description: text });

/**
 * Conditions carry the target but no current value here, unlike those on a card, so progress can't
 * be shown from this reply.
 */
const questInfo = record({
  quest: record({
    Quest: quest,
    QuestDescription: record({ intro: words, task: words, task_completed: maybe(words) }),
    QuestPrize: record({ startPrizes: list(prize), finishPrizes: list(prize) }),
    conditions: list(record({ title: text, completeValue: number })),
    /** The conditions are met and the prize waits. */
    completion: flag,
    taken: flag,
  }),
  npcs: questGivers,
});
export type QuestInfo = Value<typeof questInfo>;

/** Whether the player has completed a quest, else what to tell them. */
const questCheck = record({ completed: flag, message: optional(text) });

/**
 * A query slot may be missing when match.ts reads an address: check_completed.json?cid=a gives cid
 * "a", and without the query the request still matches, with no options.
 */
export const quests = {
  quests: { url: "/quests/quests/user_quests.json", cache: false, reply: questList },
  "quests.info": {
    url: "/quests/quests/info/{questId}.json",
    required: ["questId"],
    cache: false,
    reply: questInfo,
  },
  "quests.takeQuest": {
    url: "/quests/quests/take/{questId}.json",
    method: "POST",
    required: ["questId"],
    invalidate: ["quests", "quests.info", ...backpack],
    after: { menu: "busy", header: "busy" },
  },
  "quests.completeQuest": {
    url: "/quests/quests/complete/{questId}.json",
    method: "POST",
    required: ["questId"],
    invalidate: ["quests", "quests.info", ...backpack],
    after: { menu: "busy", header: "busy" },
    vpageUrl: "/api/quests/quests/complete/{questId}",
  },
  "quests.check_completed": {
    url: "/quests/quests/check_completed.json?cid={cid}",
    required: ["cid"],
    reply: questCheck,
  },
} as const satisfies Record<string, RequestDescription>;
