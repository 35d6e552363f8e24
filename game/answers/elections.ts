/*
 * Answers requests about the mayor and parliament elections of the player's own city. Handlers
 * find the election through the player's city, let it judge whether standing or voting is allowed,
 * and turn its candidates and outcomes into replies. Parliament is taken as always there, while a
 * mayor election may be missing, so those handlers go through mayorElectionOf, which refuses in
 * that case. Votes stay hidden until the result stage in the list of mayor candidates.
 */
import type { PartyVotes } from "../../client/scripts/requests/replies/elections";
import { said } from "../words/said";
import type { Outcome } from "../world/elections/election";
import type { Party } from "../world/parties/party";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { type Answers, text, told, whole } from "./answer";

export const elections: Answers = {
  "cityHall.mayorElection.info"(_, player) {
    const election = mayorElectionOf(player);
    return {
      status: election.step,
      voted: election.hasVoted(player),
      isCandidate: election.candidates.includes(player),
      candidates: election.candidates.length,
      price: election.price.amount,
      user: { User: { avatar: player.avatar } },
      currentLevel: player.level,
    };
  },

  "cityHall.mayorElection.candidates"(_, player) {
    const { candidates, outcomes, step } = mayorElectionOf(player);
    const sent = (one: Player, votes: number) => ({
      User: { username: one.name, avatar: one.avatar, party_name: partyNameOf(one) },
      Election: { id: one.id, votes },
    });
    // Before the result, candidates are sent with 0 votes, so clients can't follow the count.
    if (step !== "result") return { candidates: candidates.map((one) => sent(one, 0)) };
    // The first outcome is sent as the winner, so outcomes must come with the most votes first.
    // Without any outcomes the winner key is left out.
    const results = outcomes.map(({ candidate, voters }) => sent(candidate, voters.length));
    return { candidates: results, ...(results[0] && { winner: results[0] }) };
  },

  "cityHall.mayorElectionAddCandidate"(_, player) {
    mayorElectionOf(player).stand(player);
    return told(said("CITY_HALL_SUCCESS_CANDIDATE"));
  },

  "cityHall.mayorElection.vote"({ candidateId }, player) {
    const election = mayorElectionOf(player);
    // An unknown id gives undefined, which is passed on: refusing it is left to vote.
    const candidate = election.candidates.find(({ id }) => id === whole(candidateId));
    election.vote(player, candidate);
    return told(said("CITY_HALL_SUCCESS_VOTED"));
  },

  "cityHall.snapElection.vote"({ type }, player) {
    const { parliament } = player.world.elections.in(player.city);
    // Any type but "mayor" means the parliament. The mayor election is looked up only when asked
    // for, as a city without one would otherwise refuse the parliament request too.
    const election = type === "mayor" ? mayorElectionOf(player) : parliament;
    // True if this player's demand was the one that started a new election, false if it was merely
    // counted.
    const hasBegun = election.demandAnother(player);
    return told(said(hasBegun ? "The city elects anew!" : "Too few voters want this so far"));
  },

  "parliament.election.candidates"(_, player) {
    const { parliament } = player.world.elections.in(player.city);
    const { candidates, step } = parliament;
    // Outside the voting step, is_voted is true for everybody, whether they voted or not.
    return {
      count: candidates.length,
      is_voted: step !== "vote" || parliament.hasVoted(player),
      candidates: candidates.map((party) => ({ Party: standing(party) })),
    };
  },

  "parliament.election.vote"({ partyId }, player) {
    const party = player.world.parties.party(whole(partyId));
    player.world.elections.in(player.city).parliament.vote(player, party);
    return told(said("PARTY_ELECTION_VOTE_ADDED"));
  },

  "parliament.election.result"({ direction }, { city, world }) {
    const { outcomes, passed } = world.elections.in(city).parliament;
    // The stored order serves for any direction but "asc". toReversed makes a copy, so the
    // election's own list keeps its order.
    const sorted = text(direction) === "asc" ? outcomes.toReversed() : outcomes;
    // Compares by identity, so passed has to hold the same objects as outcomes, not copies. Both
    // groups keep the order chosen above.
    const seated = sorted.filter((outcome) => passed.includes(outcome));
    const others = sorted.filter((outcome) => !passed.includes(outcome));
    return {
      parliament_count: seated.length,
      parliament: seated.map((outcome) => ({
        Party: standing(outcome.candidate),
        CityParliamentaryParty: votesIn(outcome),
      })),
      candidates_count: others.length,
      candidates: others.map((outcome) => ({
        Party: standing(outcome.candidate),
        PartyParliamentaryRequest: votesIn(outcome),
      })),
    };
  },
};

/**
 * Throws a Refusal where the city has no mayor election, so callers can use the result without
 * checking.
 */
function mayorElectionOf({ city, world }: Player) {
  const { mayor } = world.elections.in(city);
  if (!mayor) throw new Refusal(said("{city} is content with its mayor", { city: city.name }));
  return mayor;
}

/** In the game server's words where there is none. */
export const partyNameOf = (player: Player): string =>
  player.world.parties.of(player)?.name ?? "NO_PARTY";

const standing = ({ id, looks, leader }: Party) => ({
  id,
  name: looks.name,
  party_file_name: looks.logo,
  party_info: looks.motto,
  Master: { id: leader.id, username: leader.name },
});

/**
 * Counts how many of a party's voters are members of each friendly party. With 5 voters, 2 of them
 * from one friend and none from another, it sends 5 votes and a single entry with count 2. A voter
 * who belongs to two friendly parties would count for both.
 */
const votesIn = ({ candidate, voters }: Outcome<Party>): PartyVotes => ({
  votes: voters.length,
  friend_party_votes: [...candidate.friends]
    .map((friend) => ({
      party_name: friend.name,
      count: voters.filter((voter) => friend.memberNamed(voter)).length,
    }))
    .filter(({ count }) => count > 0),
});
