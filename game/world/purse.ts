import type { Currency } from "../../client/scripts/requests/contract";
import { type Said, said } from "../words/said";
import { Refusal } from "./refusal";

export interface Price {
  readonly currency: Currency;
  readonly amount: number;
}

/** What players call them. */
export const currencyNames: Readonly<Record<Currency, Said>> = {
  zd: said("dAdizuro"),
  zg: said("zGold"),
};

export const inWords = ({ currency, amount }: Price): Said => [
  `${amount.toFixed(2)} `,
  currencyNames[currency],
];

/**
 * Somebody's money. It only ever moves from one purse to another, so that none appears or is lost;
 * the game itself gives and takes through the bank of the world.
 */
export class Purse {
  /** Whole cents: sums of fractions would drift apart. */
  readonly #cents: Record<Currency, number> = { zd: 0, zg: 0 };
  readonly #mayOwe: boolean;

  constructor({ mayOwe = false } = {}) {
    this.#mayOwe = mayOwe;
  }

  get zd(): number {
    return this.#cents.zd / 100;
  }

  get zg(): number {
    return this.#cents.zg / 100;
  }

  has({ currency, amount }: Price): boolean {
    return this.#mayOwe || this.#cents[currency] >= centsOf(amount);
  }

  /** Refuses where the money does not suffice, in the payer's words. */
  pay(to: Purse, price: Price, refusal: Said = said("NOT_ENOUGHT_MONEY")): void {
    const cents = centsOf(price.amount);
    if (!(cents >= 0)) throw new Refusal();
    if (!this.has(price)) throw new Refusal(refusal);
    this.#cents[price.currency] -= cents;
    to.#cents[price.currency] += cents;
  }

  /** Hands over all that is left. */
  empty(to: Purse): void {
    for (const currency of ["zd", "zg"] as const)
      this.pay(to, { currency, amount: this.#cents[currency] / 100 });
  }
}

const centsOf = (amount: number) => Math.round(amount * 100);
