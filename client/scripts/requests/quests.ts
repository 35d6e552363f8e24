import { type Flag, json, type RequestDescription } from "./contract";

export interface Quest {
  readonly id: number;
  /** The quest's code, the same on every server. */
  readonly cid: string;
  readonly title: string;
  readonly npc_id: number;
}

export interface QuestCondition {
  readonly title: string;
  readonly currentValue: number;
  readonly completeValue: number;
}

export interface QuestCard {
  /** Repeats daily (1), weekly (2), monthly (3) or never (0). */
  readonly Quest: Quest & { readonly period_type: 0 | 1 | 2 | 3 };
  readonly conditions: readonly QuestCondition[];
}

/** A part of what a day asks for. */
export interface DailyGoal extends Omit<QuestCondition, "title"> {
  /** Such as "userWorked". */
  readonly name: string;
  readonly completed: Flag;
}

export interface DailyQuest {
  readonly Quest: Pick<Quest, "id" | "title">;
  /** Which day of the series it is. */
  readonly day: number;
  readonly conditions?: readonly DailyGoal[];
  readonly toEnd: string;
}

/** Pictures of the quest givers by their id. */
export type QuestGivers = Readonly<Record<string, string>>;

export interface QuestList {
  readonly daily?: DailyQuest;
  readonly completedQuests?: readonly QuestCard[];
  readonly newQuests?: readonly QuestCard[];
  readonly npcQuestsInProgress?: readonly QuestCard[];
  readonly npcs: QuestGivers;
}

export interface QuestPrize {
  readonly image: string;
  readonly title: string;
}

type QuestPrizes = readonly QuestPrize[] | Readonly<Record<string, QuestPrize>>;

interface QuestText {
  readonly description: string;
}

export interface QuestInfo {
  readonly quest: {
    readonly Quest: Quest;
    readonly QuestDescription: {
      readonly intro: QuestText;
      readonly task: QuestText;
      readonly task_completed?: QuestText;
    };
    readonly QuestPrize: { readonly startPrizes: QuestPrizes; readonly finishPrizes: QuestPrizes };
    readonly conditions: readonly Pick<QuestCondition, "title" | "completeValue">[];
    /** The conditions are met and the prize waits. */
    readonly completion: Flag;
    readonly taken: Flag;
  };
  readonly npcs: QuestGivers;
}

/** Whether the player has completed a quest, else what to tell them. */
export interface QuestCheck {
  readonly completed?: Flag;
  readonly message?: string;
}

export const quests = {
  quests: { url: "/quests/quests/user_quests.json", cache: false, reply: json<QuestList> },
  "quests.info": {
    url: "/quests/quests/info/{questId}.json",
    required: ["questId"],
    cache: false,
    reply: json<QuestInfo>,
  },
  "quests.takeQuest": {
    url: "/quests/quests/take/{questId}.json",
    method: "POST",
    required: ["questId"],
    invalidate: ["quests", "quests.info", "inventory"],
    after: { menu: "busy", header: "busy" },
  },
  "quests.completeQuest": {
    url: "/quests/quests/complete/{questId}.json",
    method: "POST",
    required: ["questId"],
    invalidate: ["quests", "quests.info", "inventory"],
    after: { menu: "busy", header: "busy" },
    vpageUrl: "/api/quests/quests/complete/{questId}",
  },
  "quests.check_completed": {
    url: "/quests/quests/check_completed.json?cid={cid}",
    required: ["cid"],
    reply: json<QuestCheck>,
  },
} as const satisfies Record<string, RequestDescription>;
