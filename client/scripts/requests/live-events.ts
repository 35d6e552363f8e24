import { questFields } from "./quests";
import {
  list,
  maybe,
  number,
  optional,
  partsOf,
  type Read,
  record,
  text,
  type Value,
} from "./read";

/** Tells only that something has happened. */
const news = record({});

const count = record({ data: record({ body: record({ value: number }) }) });

/** A quest as live events tell of it. */
const liveQuest = record({ ...questFields, name: text });
export type LiveQuest = Value<typeof liveQuest>;

const questNews = record({ data: record({ quest: liveQuest }) });

const questProgress = record({
  title: text,
  subcondition: text,
  prev_value: optional(number),
  current_value: number,
  need_value: number,
});
export type QuestProgress = Value<typeof questProgress>;

/** What the game server tells over the long poll, by type. */
const liveEvents = {
  execute_script: record({ data: record({ script: text, signature: text, until: number }) }),
  ot_notify: news,
  bb_notify: news,
  levelup_notify: news,
  mayor_election_notify: news,
  parliament_election_notify: news,
  areas_notify: news,
  energy_notify: record({ level: number }),
  health_notify: record({ level: number }),
  areas_takeovers_rounds_notify: record({ roundsIds: list(number), fight_points: number }),
  "User.messages.UnreadCount.update": count,
  "User.Friends.RequestCount.update": count,
  "User.Feed.newMessageCount.update": count,
  quest_finished: questNews,
  quest_available: questNews,
  quest_popup: record({ data: maybe(questProgress) }),
  areas_takeovers_round_fight_start: news,
  areas_takeovers_round_fight_end: news,
  areas_takeovers_post_fight: record({ postId: number }),
} satisfies Readonly<Record<string, Read<object>>>;

export type LiveEventType = keyof typeof liveEvents;

export type LiveEventOf<Type extends LiveEventType> = { readonly type: Type } & Value<
  (typeof liveEvents)[Type]
>;

export type LiveEvent = { [Type in LiveEventType]: LiveEventOf<Type> }[LiveEventType];

/** Gives nothing for an event of a type that nobody knows. */
export function readLiveEvent(sent: unknown): LiveEvent | undefined {
  const type = text(partsOf(sent).type);
  if (!Object.hasOwn(liveEvents, type)) return undefined;
  return liveEvents[type as LiveEventType](sent) as LiveEvent;
}
