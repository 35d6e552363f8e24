import { type Flag, json, type Numeric, type RequestDescription } from "./contract";

/** Where an event stands; several may be on at once. */
export interface EventPhases {
  readonly is_announce: Flag;
  readonly is_fight: Flag;
  readonly is_wait: Flag;
  readonly is_result: Flag;
}

export interface PrestigeWarState {
  readonly active: Flag;
  readonly PrestigeWar?: EventPhases;
}

export interface BigFightState {
  readonly active: Flag;
  readonly bigFight?: { readonly BigFight: EventPhases };
}

interface ElectionStatus {
  readonly status: "participate" | "vote" | "result";
}

/** The elections of the player's city; 1 marks those that are on. */
export interface ElectionState {
  readonly active: Numeric;
  readonly mayor: Numeric;
  readonly mayor_election_status: ElectionStatus;
  readonly parliament: Numeric;
  readonly parliament_election_status: ElectionStatus;
}

export const events = {
  "events.ot": { url: "/prestige_wars/view.json", cache: false },
  "events.ot.silent": {
    url: "/prestige_wars/silent_view.json",
    cacheValidityInMs: 300_000,
    reply: json<PrestigeWarState>,
  },
  "events.ot.kick": {
    url: "/prestige_wars/kick.json",
    method: "POST",
    data: { "data[PrestigeWarTeam][id]": "teamId" },
    required: ["teamId"],
    invalidate: ["events.ot", "house.info"],
    after: { menu: "busy", header: "busy" },
  },
  "events.bb": { url: "/big_fights/view.json", cache: false },
  "events.bb.silent": {
    url: "/big_fights/silent_view.json",
    cacheValidityInMs: 300_000,
    reply: json<BigFightState>,
  },
  "events.bb.kick": {
    url: "/big_fights/kick.json",
    method: "POST",
    data: { "data[BigFight][id]": "bbId" },
    required: ["bbId"],
    invalidate: ["events.bb", "house.info"],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
  },
  "events.election.silent": {
    url: "/city_elections/silent_view.json",
    cacheValidityInMs: 120_000,
    reply: json<ElectionState>,
  },
} as const satisfies Record<string, RequestDescription>;
