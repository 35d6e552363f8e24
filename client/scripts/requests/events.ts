import type { RequestDescription } from "./contract";
import { flag, lazy, maybe, record, type Value, word } from "./read";

const replies = lazy(() => import("./replies/events"));

/** Where an event stands; several may be on at once. */
const phases = record({ is_announce: flag, is_fight: flag, is_wait: flag, is_result: flag });
export type EventPhases = Value<typeof phases>;

const prestigeWarState = record({ active: flag, PrestigeWar: maybe(phases) });

const bigFightState = record({ active: flag, bigFight: maybe(record({ BigFight: phases })) });

const electionStatus = record({ status: word<"participate" | "vote" | "result"> });

/** The elections of the player's city. */
const electionState = record({
  active: flag,
  mayor: flag,
  mayor_election_status: electionStatus,
  parliament: flag,
  parliament_election_status: electionStatus,
});

export const events = {
  "events.ot": { url: "/prestige_wars/view.json", cache: false, reply: replies("prestigeWar") },
  "events.ot.silent": {
    url: "/prestige_wars/silent_view.json",
    cacheValidityInMs: 300_000,
    reply: prestigeWarState,
  },
  "events.ot.kick": {
    url: "/prestige_wars/kick.json",
    method: "POST",
    data: { "data[PrestigeWarTeam][id]": "teamId" },
    required: ["teamId"],
    invalidate: ["events.ot", "house.info"],
    after: { menu: "busy", header: "busy" },
    reply: replies("prestigeWarKick"),
  },
  "events.bb": { url: "/big_fights/view.json", cache: false, reply: replies("bigFight") },
  "events.bb.silent": {
    url: "/big_fights/silent_view.json",
    cacheValidityInMs: 300_000,
    reply: bigFightState,
  },
  "events.bb.kick": {
    url: "/big_fights/kick.json",
    method: "POST",
    data: { "data[BigFight][id]": "bbId" },
    required: ["bbId"],
    invalidate: ["events.bb", "house.info"],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
    reply: replies("bigFightKick"),
  },
  "events.election.silent": {
    url: "/city_elections/silent_view.json",
    cacheValidityInMs: 120_000,
    reply: electionState,
  },
} as const satisfies Record<string, RequestDescription>;
