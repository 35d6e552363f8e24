/*
 * Keeps count of who holds how many shares, and gives effect to what the holders decide. A plan
 * enters through propose, which puts a new Proposal first in the list and tells the other
 * shareholders. Once approved, the plan calls back into issueShares, payDividend or moveShares, or
 * sets the name or the managers itself. Votes by share, dividends and new issues are all counted
 * from the one map of shares, so a change there affects them at once.
 */
import { round } from "../../client/scripts/formats/numbers";
import { said } from "../words/said";
import type { City } from "./city";
import type { Company } from "./company";
import { type Plan, Proposal } from "./corporation/proposal";
import type { Player } from "./player";
import { type Price, Purse } from "./purse";
import { Refusal } from "./refusal";
import { Stock } from "./stock";
import type { Trader } from "./trader";
import type { World } from "./world";

interface Facts {
  readonly id: number;
  readonly name: string;
  /** The file of its picture. */
  readonly logo: string;
  readonly city: City;
  readonly founder: Player;
}

/** What was paid to the shareholders at one time. */
interface Dividend {
  /** In milliseconds since 1970. */
  readonly time: number;
  readonly forShare: Price;
  readonly total: number;
}

/** So many decided proposals are kept. */
const remembered = 20;

/** So many dividends are listed. */
const mostListed = 50;

/** So many shares are issued when a corporation is founded. */
const firstShares = 1_000;

const dividendPaid = {
  zd: "CORPORATION_{{corporation}}_PAYED_DIVIDENS_{{amount}}_OF_ZD",
  zg: "CORPORATION_{{corporation}}_PAYED_DIVIDENS_{{amount}}_OF_ZG",
} as const;

/** Owns companies, and belongs to its shareholders. */
export class Corporation implements Trader {
  readonly world: World;
  readonly id: number;
  name: string;
  logo: string;
  readonly city: City;
  readonly purse = new Purse();
  readonly stock = new Stock();
  /** Run it for the shareholders. */
  managers: readonly Player[];
  /** The latest come first. */
  proposals: readonly Proposal[] = [];
  dividends: readonly Dividend[] = [];

  readonly #shares: Map<Player, number>;

  constructor(world: World, { id, name, logo, city, founder }: Facts) {
    this.world = world;
    this.id = id;
    this.name = name;
    this.logo = logo;
    this.city = city;
    this.managers = [founder];
    this.#shares = new Map([[founder, firstShares]]);
  }

  /**
   * Looked up by owner each time, so setting a company's owner is enough to bring it in or let it
   * go.
   */
  get companies(): readonly Company[] {
    return this.world.companies.filter(({ owner }) => owner === this);
  }

  get shares(): number {
    return this.shareholders.reduce((sum, [, shares]) => sum + shares, 0);
  }

  /** Those with the most shares come first. */
  get shareholders(): readonly (readonly [holder: Player, shares: number])[] {
    // Sorts a copy, so issueShares can change the map while it walks through this list. Holders
    // with equally many stay in the order of the map.
    return [...this.#shares].toSorted(([, one], [, other]) => other - one);
  }

  sharesOf(holder: Player): number {
    return this.#shares.get(holder) ?? 0;
  }

  moveShares(count: number, from: Player, to: Player): void {
    if (count > this.sharesOf(from)) throw new Refusal(said("ITEMS_DONT_HAVE_SO_MUCH"));
    this.#shares.set(from, this.sharesOf(from) - count);
    this.#shares.set(to, this.sharesOf(to) + count);
    // Comes last so that moving everything to oneself works: 1,000 shares go down to 0 and back up
    // to 1,000 before this looks.
    if (this.sharesOf(from) === 0) this.#shares.delete(from);
  }

  /** Everybody gets new shares for those that they have, so that all keep their part. */
  issueShares(count: number): void {
    // Taken before the loop, because the getter would count the shares already handed out. With 10
    // new shares for holders of 630, 250 and 120, the whole parts are 6, 2 and 1, which leaves a
    // rest of 1.
    const before = this.shares;
    let rest = count;
    const remainders = new Map<Player, number>();
    for (const [holder, shares] of this.shareholders) {
      const part = Math.floor((count * shares) / before);
      this.#shares.set(holder, shares + part);
      remainders.set(holder, (count * shares) % before);
      rest -= part;
    }
    // What rounding down left over goes singly to the largest remainders. In the example these are
    // 300, 500 and 200, so the holder of 250 gets the last share and the parts are 6, 3 and 1.
    const mostDue = [...remainders].toSorted(([, one], [, other]) => other - one).slice(0, rest);
    for (const [holder] of mostDue) this.#shares.set(holder, this.sharesOf(holder) + 1);
  }

  payDividend(reserve: Purse, forShare: Price): void {
    const { currency, amount } = forShare;
    const total = round(amount * this.shares);
    // The reserve was filled for the number of shares at the time of the proposal. Had 500 been
    // added to 1,000 since, 12.5 for each would take 18,750 out of 12,500; refusing here, before
    // the loop, means that nobody is paid while others go without.
    if (!reserve.has({ currency, amount: total })) throw new Refusal("There are more shares now");
    for (const [holder, shares] of this.shareholders) {
      reserve.pay(holder.purse, { currency, amount: amount * shares });
      const paid = { corporation: this.name, amount: round(amount * shares) };
      holder.news.tell("corporation_dividends_payed", said(dividendPaid[currency], paid));
    }
    const paid = { time: this.world.now(), forShare, total };
    this.dividends = [paid, ...this.dividends].slice(0, mostListed);
  }

  propose(author: Player, plan: Plan): Proposal {
    if (this.sharesOf(author) === 0) throw new Refusal(said("YOU_NOT_HAVE_ENOUGH_STOCKS_QUANTITY"));
    // Setting the cost aside happens in this constructor and may be refused, so it comes before
    // anybody is told or the list changes. The newest proposal is first and is never among the
    // forgotten, so its id plus one is unused.
    const proposal = new Proposal(1 + (this.proposals[0]?.id ?? 0), this, author, plan);
    const text = said("CORPORATION_{{corporation}}_VOTING_STARTED_FOR_{{solution}}", {
      corporation: this.name,
      solution: plan.description,
    });
    for (const [holder] of this.shareholders)
      if (holder !== author) holder.news.tell("corporation_solution_voting_started", text);
    const decided = this.proposals.filter(({ isApproved }) => isApproved !== undefined);
    // Only decided ones beyond the latest twenty go; those still being voted on stay, however old.
    const forgotten = decided.slice(remembered);
    this.proposals = [proposal, ...this.proposals.filter((one) => !forgotten.includes(one))];
    return proposal;
  }
}
