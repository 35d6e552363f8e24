/*
 * Answers with one group of the player's news in their language; the items are read before the
 * unread counts are taken.
 */
import { translated } from "../words/said";
import { type Answers, inSeconds, text } from "./answer";

export const feed: Answers = {
  groupFeed: ({ group, subgroup }, { locale, news }) => ({
    events: news.read(text(group), text(subgroup)).map((item) => ({
      type_str: item.topic,
      additional_info: String(item.postId ?? ""),
      event: translated(item.text, locale),
      created: inSeconds(item.time),
    })),
    counters: news.unreadByGroup,
    feedNewMessagesCount: news.unread,
  }),
};
