import { byKey, list, number, optional, record, text, type Value } from "../read";

const event = record({
  type_str: text,
  /** The post that news of a newspaper are about. */
  additional_info: text,
  event: text,
  /** In seconds since 1970. */
  created: number,
});
export type FeedEvent = Value<typeof event>;

export const feed = record({
  events: list(event),
  /** What is new, by group; missing where nothing has changed. */
  counters: optional(byKey(number)),
  feedNewMessagesCount: optional(number),
});
export type Feed = Value<typeof feed>;
