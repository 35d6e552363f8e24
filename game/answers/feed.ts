import { type Answers, inSeconds, text } from "./answer";

export const feed: Answers = {
  groupFeed: ({ group, subgroup }, { news }) => ({
    events: news.read(text(group), text(subgroup)).map((item) => ({
      type_str: item.topic,
      additional_info: String(item.postId ?? ""),
      event: item.text,
      created: inSeconds(item.time),
    })),
    counters: news.unreadByGroup,
    feedNewMessagesCount: news.unread,
  }),
};
