import type { RequestDescription } from "./contract";

export const quests = {
  quests: { url: "/quests/quests/user_quests.json", cache: false },
  "quests.info": {
    url: "/quests/quests/info/{questId}.json",
    required: ["questId"],
    cacheValidityInMs: 300_000,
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
  },
} as const satisfies Record<string, RequestDescription>;
