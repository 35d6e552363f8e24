import { said } from "../words/said";
import type { Player } from "./player";
import type { Price } from "./purse";
import { Refusal } from "./refusal";
import type { World } from "./world";

export const logotypeGroups = {
  expendables: "Expendables",
  equipment: "Equipment",
  arms: "Arms",
  furniture: "Furniture",
} as const;

export type LogotypeGroup = keyof typeof logotypeGroups;

export const logotypeRules = {
  minPrice: 1,
  /** The share of each sale that the game keeps. */
  commission: 0.3,
  creation: { currency: "zg", amount: 5 } as const satisfies Price,
};

const minute = 60_000;
/** Moderators look at a picture first, and then it stays unpublished for a while. */
const [checkedAfter, publishedAfter] = [2 * minute, 3 * minute];

/** In the numbers of the game server. */
export const logotypeStatus = { onModeration: 0, approved: 1, rejected: 2, deleted: 3 } as const;

interface Facts {
  readonly author: Player;
  /** The picture's path on the game server. */
  readonly image: string;
  readonly group: string;
  /** Of one use, in zGold. */
  readonly price: number;
  /** How often it can be used; 0 for as often as anybody likes. */
  readonly quantity: number;
  /** Only who knows it can use the logotype; empty where everybody may. */
  readonly code: string;
}

/** A picture that players put on what they design. */
export interface Logotype extends Facts {
  readonly id: number;
  left: number;
  status: (typeof logotypeStatus)[keyof typeof logotypeStatus];
  /** In milliseconds since 1970; 0 before it has been approved. */
  published: number;
}

export class Logotypes {
  all: readonly Logotype[] = [];
  readonly #world: World;

  constructor(world: World) {
    this.#world = world;
  }

  /** One of the townspeople designs something, and takes a player's logotype for it. */
  sellOne(): void {
    const { players, townspeople, oneOf } = this.#world;
    const offers = this.onOffer.filter(({ author, code }) => players.includes(author) && !code);
    const offer = oneOf(offers);
    const buyer = townspeople.find(({ purse }) => offer && purse.zg >= offer.price);
    if (offer && buyer) this.use(offer.id, "", buyer);
  }

  /** Those that anybody can take now. */
  get onOffer(): readonly Logotype[] {
    const { approved } = logotypeStatus;
    return this.all.filter(
      ({ status, published, quantity, left }) =>
        status === approved && published <= this.#world.now() && (quantity === 0 || left > 0),
    );
  }

  add(facts: Facts): Logotype {
    const { onModeration } = logotypeStatus;
    const id = this.all.length + 1;
    const added = { ...facts, id, left: facts.quantity, status: onModeration, published: 0 };
    this.all = [...this.all, added];
    return added;
  }

  /** Takes a player's picture for money, and lets moderators look at it. */
  create(facts: Facts): void {
    const { author, group, price, quantity, code } = facts;
    if (!Object.hasOwn(logotypeGroups, group))
      throw new Refusal(said("Select valid category for logotype"));
    if (!(price >= logotypeRules.minPrice)) throw new Refusal(said("Set valid price for logotype"));
    if (!(quantity >= 0)) throw new Refusal(said("Set valid quantity for logotype"));
    if (!/^([A-Za-z\d]{4,8})?$/.test(code))
      throw new Refusal(said("Code must contain only digits and latin characters"));
    author.pay(logotypeRules.creation);
    const created = this.add(facts);
    const { calendar, now } = this.#world;
    const checked = now() + checkedAfter;
    calendar.at(checked, () => this.approve(created, checked + publishedAfter));
  }

  approve(logotype: Logotype, published: number): void {
    logotype.status = logotypeStatus.approved;
    logotype.published = published;
  }

  /** Whether a code opens a logotype. */
  opens(id: number, code: string): boolean {
    const logotype = this.onOffer.find((one) => one.id === id);
    return logotype !== undefined && logotype.code.toLowerCase() === code.toLowerCase();
  }

  /** Puts a logotype on a product: its author gets most of the price, and pays only the rest. */
  use(id: number, code: string, user: Player): Logotype {
    const logotype = this.onOffer.find((one) => one.id === id);
    if (!logotype) throw new Refusal(said("No logo found"));
    const { author, price } = logotype;
    const commission = commissionOf(logotype);
    if (author !== user) {
      if (!this.opens(id, code)) throw new Refusal(said("Invalid logotype code"));
      user.purse.pay(author.purse, { currency: "zg", amount: price });
    }
    author.pay({ currency: "zg", amount: commission });
    if (logotype.quantity > 0) logotype.left -= 1;
    return logotype;
  }
}

export const commissionOf = ({ price }: Pick<Logotype, "price">): number =>
  Math.max(0.01, Math.round(price * logotypeRules.commission * 100) / 100);
