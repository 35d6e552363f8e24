/*
 * Sells fixed lists of wares in two steps: a player's order is first checked and noted, and then
 * only that very order can be paid for and handed over. Both steps look the order up among the
 * goods on sale at that moment, so an offer that ends in between can no longer be bought. What is
 * on sale follows from the clock passed in and the moment the shop was made. The till decides what
 * is paid with, so the same class works for gold and for combat tokens.
 */
import { type Said, said } from "../words/said";
import { type ItemType, itemTypes } from "./item-types";
import type { Player } from "./player";
import { Refusal } from "./refusal";

const hour = 60 * 60_000;

interface Ware {
  readonly type: ItemType;
  /** How many come together. */
  readonly count: number;
  /** For all of them. */
  readonly price: number;
  /** In percent. */
  readonly discount?: number;
  /** It is on sale now and then: how often, and for how long each time. */
  readonly visits?: { readonly every: number; readonly last: number };
}

const { energyDrink, vitamins, firstAid, permit, freshStart, advertisement, watch } = itemTypes;
const { bullets, grenade, baton, mask, helmet, vest, rifle } = itemTypes;

/** Takes what a shop is paid with. */
interface Till {
  /**
   * What the player is told when has says no. Ask has before take: the token till subtracts
   * without checking, so the balance could fall below zero.
   */
  readonly refusal: Said;
  has(player: Player, amount: number): boolean;
  take(player: Player, amount: number): void;
}

export const forGold: Till = {
  refusal: said("AT_SCOUTING_LOW_ZG"),
  has: ({ purse }, amount) => purse.has({ currency: "zg", amount }),
  take: (player, amount) => player.pay({ currency: "zg", amount }),
};

/** The army sells for what players win in fights. */
export const forTokens: Till = {
  refusal: said("You don't have enough combat tokens: win fights against other players"),
  has: ({ combatTokens }, amount) => combatTokens >= amount,
  take(player, amount) {
    player.combatTokens -= amount;
  },
};

/**
 * The place in the list gives a ware its id, here 1 for the rifle and 2 for the bullets, so
 * putting one in between renumbers those after it.
 */
export const armyWares: readonly Ware[] = [
  {
    type: rifle,
    count: 1,
    price: 60,
    discount: 25,
    visits: { every: 3 * hour, last: 2 * hour },
  },
  { type: bullets, count: 50, price: 3 },
  { type: firstAid, count: 2, price: 4 },
  { type: grenade, count: 2, price: 6 },
  { type: baton, count: 1, price: 8 },
  { type: mask, count: 1, price: 15 },
  { type: helmet, count: 1, price: 20, discount: 20 },
  { type: vest, count: 1, price: 35 },
  { type: energyDrink, count: 1, price: 10 },
];

export const cityWares: readonly Ware[] = [
  { type: energyDrink, count: 1, price: 2 },
  { type: energyDrink, count: 5, price: 8, discount: 20 },
  {
    type: watch,
    count: 1,
    price: 25,
    discount: 50,
    visits: { every: 30 * hour, last: 26.5 * hour },
  },
  { type: vitamins, count: 3, price: 1.5 },
  {
    type: energyDrink,
    count: 20,
    price: 24,
    discount: 40,
    visits: { every: 3 * hour, last: hour },
  },
  { type: firstAid, count: 2, price: 3 },
  { type: advertisement, count: 1, price: 4 },
  { type: freshStart, count: 1, price: 12, discount: 20 },
  { type: permit, count: 1, price: 60 },
];

export interface Goods extends Ware {
  readonly id: number;
  /** When they leave, in milliseconds since 1970. */
  readonly end: number | undefined;
}

interface Order {
  readonly id: number;
  readonly count: number;
}

/** Sells things of the game's own. */
export class Shop {
  readonly #now: () => number;
  readonly #wares: readonly Ware[];
  readonly #till: Till;
  readonly #opened: number;
  /** What each player may buy, once. */
  readonly #allowed = new Map<Player, Order>();

  constructor(now: () => number, wares: readonly Ware[], till: Till) {
    this.#now = now;
    this.#wares = wares;
    this.#till = till;
    // Visits are counted from here, so wares that come and go are on sale when the shop opens.
    this.#opened = now();
  }

  get goods(): readonly Goods[] {
    // Ids are given before the filter, so a ware keeps its id while others are away.
    return this.#wares
      .map((ware, index) => ({ ...ware, id: index + 1, end: this.#endOf(ware) }))
      .filter(({ end }) => end === undefined || end > this.#now());
  }

  /** Whoever can have and pay so many may buy them afterwards. */
  allow(player: Player, order: Order): void {
    const { type, price } = this.#ordered(order);
    player.belongings.demandRoom(type);
    if (!this.#till.has(player, price)) throw new Refusal(this.#till.refusal);
    // A later order replaces the earlier one; a player has at most one waiting.
    this.#allowed.set(player, order);
  }

  /** Gives what was paid. An order that arrives twice is paid once. */
  buy(player: Player, order: Order): number {
    const allowed = this.#allowed.get(player);
    // Without a noted order the id is undefined and matches nothing, so this refuses too.
    if (allowed?.id !== order.id || allowed.count !== order.count)
      throw new Refusal(said("Purchase failed"));
    const { type, pieces, price } = this.#ordered(order);
    // Room and money may have changed since the order was allowed, so both are checked again
    // before anything is taken.
    player.belongings.demandRoom(type);
    if (!this.#till.has(player, price)) throw new Refusal(this.#till.refusal);
    this.#till.take(player, price);
    // Forgetting the order is what makes a second arrival fail above instead of being paid again.
    this.#allowed.delete(player);
    player.belongings.add(type, pieces);
    return price;
  }

  #ordered({ id, count }: Order) {
    const goods = this.goods.find((one) => one.id === id);
    if (!goods) throw new Refusal(said("This offer has ended"));
    if (count < 1 || count > 100) throw new Refusal("You can buy from 1 to 100 at once");
    // Three times the army's bullets, sold by 50 for 3, are 150 pieces for 9.
    return { type: goods.type, pieces: count * goods.count, price: count * goods.price };
  }

  #endOf({ visits }: Ware): number | undefined {
    if (!visits) return undefined;
    // The rifle comes every 3 hours for 2. Seven hours after opening, the latest visit began 1
    // hour ago and ends in 1 hour. After 8.5 hours it began 2.5 hours ago, so the end is half an
    // hour past and goods leaves it out.
    const sinceLatest = (this.#now() - this.#opened) % visits.every;
    return this.#now() - sinceLatest + visits.last;
  }
}
