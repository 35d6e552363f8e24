/*
 * Reads the replies about two elections, the mayor's and the parliament's. A mayor's candidates
 * are single players, a parliament's are parties. Small readers for a candidate, a party and its
 * votes are nested in the readers of whole replies, and the types are derived from the readers by
 * `Value`, so a field changed in a reader changes in its type too.
 */
import { flag, list, maybe, number, record, text, type Value, word } from "../read";

export const mayorElection = record({
  status: word<"participate" | "vote" | "result">,
  /** What the player has done: voted, registered. */
  voted: flag,
  isCandidate: flag,
  /** How many have registered. */
  candidates: number,
  /** What the registration costs, in dAdizuro. */
  price: number,
  user: record({ User: record({ avatar: text }) }),
  currentLevel: number,
});
export type MayorElection = Value<typeof mayorElection>;

const candidate = record({
  User: record({ username: text, avatar: text, party_name: text }),
  Election: record({ id: number, votes: number }),
});
export type MayorCandidate = Value<typeof candidate>;

/**
 * The winner has the shape of a list entry and may be absent, so check it before use.
 */
export const mayorCandidates = record({
  candidates: list(candidate),
  winner: maybe(candidate, "User"),
});
export type MayorCandidates = Value<typeof mayorCandidates>;

const party = record({
  id: number,
  name: text,
  party_file_name: text,
  /** The motto. */
  party_info: text,
  /** The leader. */
  Master: record({ id: number, username: text }),
});
export type CandidateParty = Value<typeof party>;

export const parliamentCandidates = record({
  count: number,
  is_voted: flag,
  candidates: list(record({ Party: party })),
});
export type ParliamentCandidates = Value<typeof parliamentCandidates>;

const votes = record({
  votes: number,
  /** Those that came from the members of friendly parties. */
  friend_party_votes: list(record({ party_name: text, count: number })),
});
export type PartyVotes = Value<typeof votes>;

/**
 * Both lists pair a party with its votes, but under different keys: `CityParliamentaryParty` in
 * `parliament`, `PartyParliamentaryRequest` in `candidates`.
 */
export const parliamentResult = record({
  parliament_count: number,
  parliament: list(record({ Party: party, CityParliamentaryParty: votes })),
  candidates_count: number,
  candidates: list(record({ Party: party, PartyParliamentaryRequest: votes })),
});
export type ParliamentResult = Value<typeof parliamentResult>;
