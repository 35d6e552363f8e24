import { type Said, said } from "../../words/said";
import type { City } from "../city";
import type { Player } from "../player";
import { Refusal } from "../refusal";
import type { World } from "../world";

const second = 1000;
const votingTime = 120 * second;

export interface Tally {
  readonly yes: number;
  readonly no: number;
}

interface Question {
  /** Whose mayor and members of parliament are asked. */
  readonly city: City;
  /** For how many milliseconds townspeople only talk about it. */
  readonly talk?: number;
  /** Whether most townspeople are for it. */
  readonly pleases: () => boolean;
  /** Runs once, when all have voted or the time is up; those who stayed away may leave it undecided. */
  readonly onDecision: (isAccepted: boolean, isUndecided: boolean) => void;
}

/** A question that those who govern a city decide. */
export class Ballot {
  readonly #city: City;
  readonly #votes = new Map<Player, boolean>();
  readonly #onDecision: Question["onDecision"];
  #isOpen = true;

  constructor(world: World, { city, talk = 0, pleases, onDecision }: Question) {
    this.#city = city;
    this.#onDecision = onDecision;
    const { calendar, luck, now, townspeople } = world;
    const start = now() + talk;
    calendar.at(start + votingTime, () => this.#close());
    const voters = this.#voters.filter((one) => townspeople.includes(one));
    // One of them is always against the others, so that players' votes count.
    const rebel = voters.length > 1 ? voters.at(-1) : undefined;
    for (const voter of voters)
      calendar.at(start + (10 + 40 * luck()) * second, () => {
        if (this.mayVote(voter)) this.vote(voter, pleases() !== (voter === rebel));
      });
  }

  get #voters(): readonly Player[] {
    return this.#city.government.members;
  }

  get tally(): Tally {
    const votes = [...this.#votes.values()];
    const yes = votes.filter(Boolean).length;
    return { yes, no: votes.length - yes };
  }

  hasVoted(player: Player): boolean {
    return this.#votes.has(player);
  }

  mayVote(player: Player): boolean {
    return !this.#obstacleFor(player);
  }

  /** Why somebody can't vote. */
  #obstacleFor(player: Player): Said | undefined {
    if (!this.#isOpen) return said("CITY_EVOLUTIONS_VOTING_END");
    if (!this.#voters.includes(player)) return said("CITY_HALL_NOT_COUNCIL");
    return this.hasVoted(player) ? said("CITY_HALL_ALREADY_VOTED") : undefined;
  }

  vote(player: Player, isFor: boolean): void {
    const obstacle = this.#obstacleFor(player);
    if (obstacle) throw new Refusal(obstacle);
    this.#votes.set(player, isFor);
    if (this.#voters.every((voter) => this.hasVoted(voter))) this.#close();
  }

  /** It takes more votes for it than against it. */
  #close(): void {
    if (!this.#isOpen) return;
    this.#isOpen = false;
    const { yes, no } = this.tally;
    this.#onDecision(yes > no, yes === no && yes + no < this.#voters.length);
  }
}
