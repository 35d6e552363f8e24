import type { LiveEventType } from "../../../client/scripts/requests/live-events";
import { type Said, said } from "../../words/said";
import type { City } from "../city";
import type { Player } from "../player";
import { Refusal } from "../refusal";
import type { World } from "../world";

const minute = 60_000;

/** How long each step takes, in the words of the game server; after the last comes the next election. */
const steps = {
  participate: { lasts: 4 * minute, next: "vote" },
  vote: { lasts: 3 * minute, next: "result" },
  result: { lasts: 5 * minute, next: "participate" },
} as const;

type Step = keyof typeof steps;

/** What has come of a vote for one of those who stood. */
export interface Outcome<Candidate> {
  readonly candidate: Candidate;
  readonly voters: readonly Player[];
}

/** An office for which the citizens vote every few minutes. */
export abstract class Election<Candidate> {
  readonly world: World;
  readonly city: City;
  step: Step = "participate";
  /** When the next step begins, in milliseconds since 1970. */
  ends = 0;
  /** Of the latest vote, the winner first. */
  outcomes: readonly Outcome<Candidate>[] = [];

  /** Says that it is under way. */
  protected abstract readonly beginning: Said;
  protected abstract readonly event: Extract<LiveEventType, `${string}_election_notify`>;
  #registered: readonly Candidate[] = [];
  readonly #votes = new Map<Player, Candidate>();
  readonly #demanding = new Set<Player>();
  #cancel = () => {};

  constructor(world: World, city: City) {
    this.world = world;
    this.city = city;
  }

  /** Those of the townspeople who stand. */
  protected abstract nominate(): readonly Candidate[];
  /** How much one of the townspeople likes a candidate, from 1 up; luck decides the rest. */
  protected abstract appeal(candidate: Candidate, voter: Player): number;
  /** Whether somebody who stands can still win. */
  protected abstract isEligible(candidate: Candidate): boolean;
  protected abstract takeOffice(): void;

  get candidates(): readonly Candidate[] {
    return this.#registered.filter((candidate) => this.isEligible(candidate));
  }

  protected set candidates(candidates: readonly Candidate[]) {
    this.#registered = candidates;
  }

  /** When citizens can register for the next vote, in milliseconds since 1970. */
  get registrationBegins(): number {
    return this.step === "vote" ? this.ends + steps.result.lasts : this.ends;
  }

  begin(step: Step, time = this.world.now()): void {
    const { calendar, players } = this.world;
    const { lasts, next } = steps[step];
    this.#cancel();
    this.step = step;
    this.ends = time + lasts;
    this.#cancel = calendar.at(this.ends, () => this.begin(next, this.ends));
    if (step === "participate") this.#callForCandidates();
    if (step === "result") this.#count();
    for (const player of players)
      if (player.city === this.city) player.notify({ type: this.event });
  }

  hasVoted(player: Player): boolean {
    return this.#votes.has(player);
  }

  vote(player: Player, candidate: Candidate | undefined): void {
    if (this.step !== "vote") throw new Refusal(said("CITY_HALL_NOT_ELECTIONS"));
    if (player.city !== this.city) throw new Refusal("Only citizens vote");
    if (this.hasVoted(player)) throw new Refusal(said("CITY_HALL_ALREADY_VOTED"));
    if (!candidate || !this.candidates.includes(candidate))
      throw new Refusal(said("CITY_HALL_NOT_CANDIDATE"));
    this.#votes.set(player, candidate);
  }

  canDemandAnother(player: Player): boolean {
    return this.step === "result" && this.hasVoted(player);
  }

  /** Whether the player has asked for another election before its time. */
  hasDemanded(player: Player): boolean {
    return this.#demanding.has(player);
  }

  /**
   * A voter wants another election at once, and the townspeople who have lost this one join in. Tells
   * whether they are more than half of those who voted: then it has begun.
   */
  demandAnother(player: Player): boolean {
    if (this.step !== "result") throw new Refusal(this.beginning);
    if (!this.hasVoted(player)) throw new Refusal(said("SUGGESTION_NOT_VOTED"));
    if (this.hasDemanded(player)) throw new Refusal(said("CITY_HALL_ALREADY_VOTED"));
    const winner = this.outcomes[0]?.candidate;
    this.#demanding.add(player);
    for (const [voter, candidate] of this.#votes)
      if (this.world.townspeople.includes(voter) && candidate !== winner)
        this.#demanding.add(voter);
    const isEnough = this.#demanding.size > this.#votes.size / 2;
    if (isEnough) this.begin("participate");
    return isEnough;
  }

  #callForCandidates(): void {
    this.#votes.clear();
    this.#demanding.clear();
    this.candidates = this.nominate();
  }

  /** The townspeople have waited until the end. */
  #count(): void {
    const { luck, townspeople } = this.world;
    for (const voter of townspeople) {
      if (voter.city !== this.city) continue;
      const liking = this.candidates.map((one) => ({ one, by: luck() * this.appeal(one, voter) }));
      const [best] = liking.toSorted((a, b) => b.by - a.by);
      if (best) this.#votes.set(voter, best.one);
    }
    this.outcomes = this.candidates
      .map((candidate) => ({ candidate, voters: this.#votersOf(candidate) }))
      .toSorted((one, other) => other.voters.length - one.voters.length);
    this.takeOffice();
  }

  #votersOf(candidate: Candidate): readonly Player[] {
    return [...this.#votes].filter(([, choice]) => choice === candidate).map(([voter]) => voter);
  }
}
