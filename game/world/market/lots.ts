import { said } from "../../words/said";
import { Refusal } from "../refusal";
import type { Trader } from "../trader";
import type { World } from "../world";

const week = 7 * 24 * 60 * 60_000;

export interface Lot {
  id: number;
  /** Those that it had with other prices; its seller may still know it by them. */
  readonly earlierIds: Set<number>;
  readonly seller: Trader;
  /** From then on nobody sees it but its seller, in milliseconds since 1970. */
  end: number;
}

export function demandPrice(amount: number): void {
  if (!(amount > 0)) throw new Refusal(said("EXCHANGES_FILL_PRICE"));
}

/** What has been put up on one of the markets. */
export class Lots<Kind extends Lot> {
  readonly #world: World;
  #all: readonly Kind[] = [];
  #lastId = 0;

  constructor(world: World) {
    this.#world = world;
  }

  /** What others can buy. */
  get onOffer(): readonly Kind[] {
    return this.#all.filter(({ end }) => end > this.#world.now());
  }

  /** What nobody has bought in time. */
  get over(): readonly Kind[] {
    return this.#all.filter(({ end }) => end <= this.#world.now());
  }

  /** Nobody buys of themselves. */
  onOfferTo(buyer: Trader): readonly Kind[] {
    return this.onOffer.filter(({ seller }) => seller !== buyer);
  }

  of(seller: Trader): readonly Kind[] {
    return this.#all.filter((lot) => lot.seller === seller);
  }

  add(lot: Omit<Kind, "id" | "earlierIds" | "end">): void {
    const fresh = { id: this.#nextId(), earlierIds: new Set<number>(), end: this.#inAWeek() };
    const added = { ...lot, ...fresh } as Kind;
    this.#all = [...this.#all, added];
  }

  /** A lot with a new price has a week of its own, and an id: nobody buys at a price that they haven't seen. */
  renew(lot: Kind): void {
    lot.earlierIds.add(lot.id);
    lot.id = this.#nextId();
    lot.end = this.#inAWeek();
  }

  remove(lot: Kind): void {
    this.#all = this.#all.filter((one) => one !== lot);
  }

  toBuy(id: number, buyer: Trader): Kind {
    const lot = this.onOffer.find((one) => one.id === id);
    if (!lot) throw new Refusal(said("EXCHANGES_NO_LOT"));
    if (lot.seller === buyer) throw new Refusal(said("EXCHANGES_ITS_YOU_STOCK"));
    return lot;
  }

  toChange(id: number, seller: Trader): Kind {
    const lot = this.of(seller).find((one) => one.id === id || one.earlierIds.has(id));
    if (!lot) throw new Refusal(said("EXCHANGES_NO_LOT"));
    return lot;
  }

  #nextId(): number {
    this.#lastId += 1;
    return this.#lastId;
  }

  #inAWeek(): number {
    return this.#world.now() + week;
  }
}
