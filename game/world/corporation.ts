import type { City } from "./city";
import type { Company } from "./company";
import type { Player } from "./player";
import { Purse } from "./purse";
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

/** So many shares are issued when a corporation is founded. */
export const firstShares = 1_000;

/** Owns companies, and belongs to its shareholders. */
export class Corporation implements Trader {
  readonly id: number;
  name: string;
  logo: string;
  readonly city: City;
  readonly purse = new Purse();
  readonly stock = new Stock();
  /** Run it for the shareholders. */
  managers: readonly Player[];

  readonly #world: World;
  readonly #shares: Map<Player, number>;

  constructor(world: World, { id, name, logo, city, founder }: Facts) {
    this.#world = world;
    this.id = id;
    this.name = name;
    this.logo = logo;
    this.city = city;
    this.managers = [founder];
    this.#shares = new Map([[founder, firstShares]]);
  }

  get companies(): readonly Company[] {
    return this.#world.companies.filter(({ owner }) => owner === this);
  }

  get shares(): number {
    return this.shareholders.reduce((sum, [, shares]) => sum + shares, 0);
  }

  /** Those with the most shares come first. */
  get shareholders(): readonly (readonly [holder: Player, shares: number])[] {
    return [...this.#shares].toSorted(([, one], [, other]) => other - one);
  }

  sharesOf(holder: Player): number {
    return this.#shares.get(holder) ?? 0;
  }

  moveShares(count: number, from: Player, to: Player): void {
    if (count > this.sharesOf(from)) throw new Refusal("You don't have as many shares");
    this.#shares.set(from, this.sharesOf(from) - count);
    this.#shares.set(to, this.sharesOf(to) + count);
    if (this.sharesOf(from) === 0) this.#shares.delete(from);
  }
}
