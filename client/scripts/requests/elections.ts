import type { RequestDescription } from "./contract";
import { lazy } from "./read";

const replies = lazy(() => import("./replies/elections"));

export const elections = {
  "cityHall.mayorElection.info": {
    url: "/city_mayor_elections/info.json",
    cacheValidityInMs: 30_000,
    invalidate: [],
    reply: replies("mayorElection"),
  },
  "cityHall.mayorElection.candidates": {
    url: "/city_mayor_elections/candidate_list.json",
    cacheValidityInMs: 30_000,
    invalidate: [],
    reply: replies("mayorCandidates"),
  },
  "cityHall.snapElection.vote": {
    url: "/city_elections/snap_election.json",
    method: "POST",
    data: { "data[Election][type]": "type" },
    required: ["type"],
    invalidate: ["cityHall.government"],
  },
  "cityHall.mayorElectionAddCandidate": {
    url: "/city_mayor_elections/add.json",
    method: "POST",
    invalidate: ["cityHall.mayorElection.candidates", "cityHall.mayorElection.info"],
    after: { header: "quiet" },
  },
  "cityHall.mayorElection.vote": {
    url: "/city_mayor_elections/vote.json",
    method: "POST",
    data: { "data[CityMayorElection][candidate_id]": "candidateId" },
    required: ["candidateId"],
    invalidate: ["cityHall.mayorElection.candidates", "cityHall.mayorElection.info"],
  },
  "parliament.election.candidates": {
    url: "/city_elections/candidates.json",
    reply: replies("parliamentCandidates"),
  },
  "parliament.election.result": {
    url: "/city_elections/result/{direction=desc}.json",
    reply: replies("parliamentResult"),
  },
  "parliament.election.vote": {
    url: "/city_elections/vote.json",
    method: "POST",
    data: { "data[Party][id]": "partyId" },
    required: ["partyId"],
    invalidate: ["parliament.election.candidates"],
  },
} as const satisfies Record<string, RequestDescription>;
