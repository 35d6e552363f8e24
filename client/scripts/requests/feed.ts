import type { RequestDescription } from "./contract";
import { lazy } from "./read";

const replies = lazy(() => import("./replies/feed"));

export const feed = {
  feed: { url: "/event_logs/get.json", cacheValidityInMs: 300_000 },
  groupFeed: {
    url: "/feed/get.json?group={group}[&sub_group={subgroup!}]",
    required: ["group"],
    cacheValidityInMs: 300_000,
    invalidate: ["user.notification_badges"],
    reply: replies("feed"),
  },
  countGroupEvents: { url: "/event_logs/count_group_events.json", cache: false },
} as const satisfies Record<string, RequestDescription>;
