import type { EventScript } from "../platform/signed-script";
import type { Quest } from "./quests";

/** A quest as live events tell of it. */
export interface LiveQuest extends Quest {
  readonly name: string;
}

interface Count {
  readonly data: { readonly body: { readonly value: number } };
}

interface Level {
  readonly level: number;
}

/** What the game server tells over the long poll, by type. */
interface LiveEvents {
  execute_script: { readonly data: EventScript };
  ot_notify: object;
  bb_notify: object;
  levelup_notify: object;
  mayor_election_notify: object;
  parliament_election_notify: object;
  areas_notify: object;
  energy_notify: Level;
  health_notify: Level;
  areas_takeovers_rounds_notify: {
    readonly roundsIds: readonly number[];
    readonly fight_points: number;
  };
  "User.messages.UnreadCount.update": Count;
  "User.Friends.RequestCount.update": Count;
  "User.Feed.newMessageCount.update": Count;
  quest_finished: { readonly data: { readonly quest: LiveQuest } };
  quest_available: { readonly data: { readonly quest: LiveQuest } };
  quest_popup: { readonly data?: QuestProgress };
  areas_takeovers_round_fight_start: object;
  areas_takeovers_round_fight_end: object;
  areas_takeovers_post_fight: { readonly postId: number };
}

export interface QuestProgress {
  readonly title: string;
  readonly subcondition: string;
  readonly prev_value?: number;
  readonly current_value: number;
  readonly need_value: number;
}

export type LiveEventType = keyof LiveEvents;

export type LiveEventOf<Type extends LiveEventType> = { readonly type: Type } & LiveEvents[Type];

export type LiveEvent = { [Type in LiveEventType]: LiveEventOf<Type> }[LiveEventType];
