import type { RequestDescription } from "./contract";

export const events = {
  "events.ot": { url: "/prestige_wars/view.json", cache: false },
  "events.ot.silent": { url: "/prestige_wars/silent_view.json", cacheValidityInMs: 300_000 },
  "events.ot.kick": {
    url: "/prestige_wars/kick.json",
    method: "POST",
    data: { "data[PrestigeWarTeam][id]": "teamId" },
    required: ["teamId"],
    invalidate: ["events.ot", "house.info"],
    after: { menu: "busy", header: "busy" },
  },
  "events.bb": { url: "/big_fights/view.json", cache: false },
  "events.bb.silent": { url: "/big_fights/silent_view.json", cacheValidityInMs: 300_000 },
  "events.bb.kick": {
    url: "/big_fights/kick.json",
    method: "POST",
    data: { "data[BigFight][id]": "bbId" },
    required: ["bbId"],
    invalidate: ["events.bb", "house.info"],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
  },
  "events.election.silent": { url: "/city_elections/silent_view.json", cacheValidityInMs: 120_000 },
} as const satisfies Record<string, RequestDescription>;
