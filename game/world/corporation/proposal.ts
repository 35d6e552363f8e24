import { type Said, said } from "../../words/said";
import type { Corporation } from "../corporation";
import type { Player } from "../player";
import { type Price, Purse } from "../purse";
import { Refusal } from "../refusal";

const second = 1000;
const votingTime = 10 * 60 * second;

/** An offer to buy all shares of one shareholder. */
export interface Offer {
  readonly holder: Player;
  /** For each share. */
  readonly price: Price;
}

/** What somebody wants to be done. */
export interface Plan {
  readonly description: Said;
  /** What it takes, set aside until there is a decision; what is left then goes back. */
  readonly cost?: { readonly payer: Purse; readonly price: Price };
  /** An offer is for its holder alone to answer, all else is for all shareholders to vote on. */
  readonly offer?: Offer;
  /** Whether townspeople are for it; without this it depends on their mood. */
  readonly pleases?: () => boolean;
  carryOut(reserve: Purse): void;
}

/** In shares. */
interface Tally {
  readonly yes: number;
  readonly no: number;
}

/** A plan until it is decided and, if it was approved, carried out. */
export class Proposal {
  readonly id: number;
  readonly author: Player;
  readonly plan: Plan;
  isApproved: boolean | undefined;

  readonly #corporation: Corporation;
  readonly #reserve = new Purse();
  readonly #votes = new Map<Player, boolean>();
  #result: Tally | undefined;

  constructor(id: number, corporation: Corporation, author: Player, plan: Plan) {
    this.id = id;
    this.#corporation = corporation;
    this.author = author;
    this.plan = plan;
    const { cost } = plan;
    cost?.payer.pay(this.#reserve, cost.price, said("NOT_ENOUGH_MONEY"));
    const { calendar, now } = author.world;
    calendar.at(now() + votingTime, () => this.#close());
    this.#askTownspeople();
  }

  get tally(): Tally {
    if (this.#result) return this.#result;
    const votes = [...this.#votes];
    const shares = (side: boolean) =>
      votes.reduce((sum, [voter, vote]) => sum + (vote === side ? this.#weightOf(voter) : 0), 0);
    return { yes: shares(true), no: shares(false) };
  }

  mayVote(player: Player): boolean {
    const isOpen = this.isApproved === undefined;
    return isOpen && !this.#votes.has(player) && this.#weightOf(player) > 0;
  }

  /** The decision falls as soon as those who have not voted yet can't change it. */
  vote(player: Player, isFor: boolean): void {
    if (!this.mayVote(player))
      throw new Refusal(
        said(this.#votes.has(player) ? "CITY_HALL_ALREADY_VOTED" : "CITY_EVOLUTIONS_VOTING_END"),
      );
    this.#votes.set(player, isFor);
    const { yes, no } = this.tally;
    const half = this.#weights / 2;
    if (yes > half || no >= half) this.#close();
  }

  #weightOf(player: Player): number {
    const { offer } = this.plan;
    return offer ? Number(player === offer.holder) : this.#corporation.sharesOf(player);
  }

  get #weights(): number {
    return this.plan.offer ? 1 : this.#corporation.shares;
  }

  /** Those who live here without anybody playing them take a while to make up their minds. */
  #askTownspeople(): void {
    const { calendar, luck, now, townspeople } = this.author.world;
    const { pleases = () => luck() < 0.75 } = this.plan;
    for (const person of townspeople)
      if (this.#weightOf(person) > 0)
        calendar.at(now() + (20 + 60 * luck()) * second, () => {
          if (this.mayVote(person)) this.vote(person, pleases());
        });
  }

  #close(): void {
    if (this.isApproved !== undefined) return;
    const { yes, no } = this.tally;
    this.#result = { yes, no };
    this.isApproved = yes > no && this.#carryOut();
    const { cost } = this.plan;
    if (cost) this.#reserve.empty(cost.payer);
    const text = said(
      this.isApproved
        ? "CORPORATION_{{corporation}}_VOTING_ENDED_FOR_{{solution}}_ACCEPTED"
        : "CORPORATION_{{corporation}}_VOTING_ENDED_FOR_{{solution}}_REJECTED",
      { corporation: this.#corporation.name, solution: this.plan.description },
    );
    for (const [holder] of this.#corporation.shareholders)
      holder.news.tell("corporation_solution_voting_ended", text);
  }

  /** What has become impossible meanwhile is not done, and counts as rejected. */
  #carryOut(): boolean {
    try {
      this.plan.carryOut(this.#reserve);
      return true;
    } catch (failure) {
      if (failure instanceof Refusal) return false;
      throw failure;
    }
  }
}
