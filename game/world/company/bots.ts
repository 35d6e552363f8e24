import { said } from "../../words/said";
import type { Company } from "../company";
import { Corporation } from "../corporation";
import type { Purse } from "../purse";
import { Refusal } from "../refusal";
import { Accountant } from "./accountant";
import { Logistician } from "./logistician";

/** In zGold. */
export const botPrices = { accountant: 25, logistician: 30, secondLevel: 60 } as const;

/** The bots that a corporation has hired for one of its companies. */
export class Bots {
  accountant: Accountant | undefined;
  logistician: Logistician | undefined;

  readonly #company: Company;
  readonly #bank: Purse;

  constructor(company: Company, bank: Purse) {
    this.#company = company;
    this.#bank = bank;
  }

  /** Small companies get their logistician for nothing, but can't send it to school. */
  get areCheap(): boolean {
    return this.#company.staff.level === 1;
  }

  hireAccountant(): void {
    if (this.accountant) throw new Refusal(said("YOU_ALREADY_HAVE_THIS_BOT"));
    this.#pay(botPrices.accountant);
    this.accountant = new Accountant();
  }

  hireLogistician(): void {
    if (this.logistician) throw new Refusal(said("YOU_ALREADY_HAVE_THIS_BOT"));
    this.#pay(this.areCheap ? 0 : botPrices.logistician);
    this.logistician = new Logistician();
  }

  teachLogistician(): void {
    if (this.logistician?.level !== 1 || this.areCheap) throw new Refusal();
    this.#pay(botPrices.secondLevel);
    this.logistician.level = 2;
  }

  /** Brings the balance up to this sum now, and whenever it has fallen. */
  keepBalance(sum: number): void {
    if (!this.accountant) throw new Refusal(said("YOU DONT HAVE THIS BOT"));
    this.accountant.sum = sum;
    this.work();
  }

  /** Sees to it that there are so many of each thing, by the ids of their types. */
  keepResources(minimums: ReadonlyMap<number, number>): void {
    if (this.logistician?.level !== 2) throw new Refusal(said("YOU DONT HAVE THIS BOT"));
    const all = [...minimums.values()].reduce((sum, count) => sum + count, 0);
    if (all > this.#company.stock.capacity) throw new Refusal(said("EXCHANGES_NOT_ENOUGH_SPACE"));
    this.logistician.minimums = minimums;
    this.work();
  }

  work(): void {
    const { owner } = this.#company;
    if (!(owner instanceof Corporation)) return;
    for (const bot of [this.accountant, this.logistician])
      if (bot?.isActive) bot.work(this.#company, owner);
  }

  #pay(amount: number): void {
    const { owner } = this.#company;
    if (!(owner instanceof Corporation)) throw new Refusal("Only corporations have bots");
    owner.purse.pay(this.#bank, { currency: "zg", amount }, said("NOT_ENOUGH_MONEY"));
  }
}
