import { type Answers, text } from "./answer";

export const feed: Answers = {
  groupFeed: ({ group, subgroup }, { news }) => ({
    events: news.read(text(group), text(subgroup)).map((item) => ({
      type_str: item.topic,
      additional_info: String(item.postId ?? ""),
      event: item.text,
      created: Math.floor(item.time / 1000),
    })),
    counters: news.unreadByGroup,
    feedNewMessagesCount: news.unread,
  }),
};
