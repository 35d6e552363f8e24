/*
 * Lets parties stand for the city's parliament and turns their votes into deputies. During
 * registration a party can be entered for a price and withdrawn again, while nominate enters those
 * led by townspeople free of charge. After the count, takeOffice shares five seats among the
 * parties in passed.
 */
import { said } from "../../words/said";
import type { Party } from "../parties/party";
import type { Player } from "../player";
import type { Price } from "../purse";
import { Refusal } from "../refusal";
import { Election, type Outcome } from "./election";

const seats = 5;
/** The share of all votes that a party needs for a seat. */
const leastShare = 0.1;

/** Which parties make the city's laws. */
export class ParliamentElection extends Election<Party> {
  protected readonly beginning = said("CITY_PARLIAMENTARY_ELECTIONS_STARTED_IN_{{city}}", {
    city: this.city.name,
  });
  protected readonly event = "parliament_election_notify";
  readonly price = { currency: "zg", amount: 10 } as const satisfies Price;
  /** Parties of townspeople stand for nothing. */
  readonly #paid = new Set<Party>();

  stand(by: Player, party: Party): void {
    this.#demandOpen(party);
    party.demand(by, "parliamentary_request");
    if (this.candidates.includes(party))
      throw new Refusal(said("PARTY_PARLIAMENTARY_REQUEST_ADDED"));
    if (party.list.length === 0)
      throw new Refusal(said("Nobody is on the party's parliamentary list"));
    // Spending comes last of the steps that can refuse, so that a party is marked as paid and
    // listed only once the price is met.
    party.spend(by, "election", this.price);
    this.#paid.add(party);
    this.candidates = [...this.candidates, party];
  }

  withdraw(by: Player, party: Party): void {
    this.#demandOpen(party);
    party.demand(by, "parliamentary_request");
    if (!this.candidates.includes(party))
      throw new Refusal(said("PARTY_PARLIAMENTARY_REQUEST_REMOVED"));
    // Deleting tells whether the party had paid, so the price comes back once at most, and a party
    // that nominate entered gets nothing.
    if (this.#paid.delete(party)) this.world.bank.pay(party.purse, this.price);
    this.candidates = this.candidates.filter((one) => one !== party);
  }

  /** Parties that have got seats. */
  get passed(): readonly Outcome<Party>[] {
    const all = this.outcomes.reduce((sum, { voters }) => sum + voters.length, 0);
    // Of 45 votes a tenth is 4.5, so 5 are needed. The minimum of 1 keeps out parties without
    // votes when hardly anybody or nobody has voted.
    return this.outcomes.filter(({ voters }) => voters.length >= Math.max(1, all * leastShare));
  }

  /** One or another sits an election out: its friends get its votes then. */
  protected nominate(): readonly Party[] {
    // Each registration starts with nobody having paid, so an entry for the election before can't
    // be refunded in this one.
    this.#paid.clear();
    const { luck, oneOf, parties, townspeople } = this.world;
    const own = parties.in(this.city).filter(({ leader }) => townspeople.includes(leader));
    // A party stays away only if there are at least three, so two or more of them still stand.
    const absent = luck() < 0.5 && own.length > 2 ? oneOf(own) : undefined;
    return own.filter((party) => party !== absent);
  }

  protected appeal(party: Party, voter: Player): number {
    const own = this.world.parties.of(voter);
    if (own === party) return Number.MAX_VALUE;
    // A friendly party weighs 1000, while another with 8 members weighs 1 + 8 / 4 = 3, so luck
    // seldom turns a voter away from friends when their own party is absent.
    return own && party.friends.has(own) ? 1000 : 1 + party.members.length / 4;
  }

  protected isEligible(party: Party): boolean {
    return this.world.parties.all.includes(party);
  }

  /** Each seat goes to the party with the most votes for every seat that it would have then. */
  protected takeOffice(): void {
    // With 6 and 4 votes the shares are 6, 3, 2 and 4, 2, 1.33, so the five highest give three
    // seats to the first party and two to the second. A list that is too short leaves its seats to
    // other parties, or empty if no names are left.
    this.city.government.deputies = this.passed
      .flatMap(({ candidate, voters }) =>
        candidate.list.map((deputy, index) => ({ deputy, votes: voters.length / (index + 1) })),
      )
      .toSorted((one, other) => other.votes - one.votes)
      .slice(0, seats)
      .map(({ deputy }) => deputy);
  }

  #demandOpen(party: Party): void {
    if (party.city !== this.city) throw new Refusal("Only parties of the city can stand");
    if (this.step !== "participate") throw new Refusal(said("CITY_HALL_NOT_ELECTIONS_PARTICIPATE"));
  }
}
