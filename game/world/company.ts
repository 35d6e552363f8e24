import { type Said, said } from "../words/said";
import type { City } from "./city";
import { Bots } from "./company/bots";
import { Ledger, type Specialist } from "./company/ledger";
import { Production } from "./company/production";
import { Report, type ReportType, reportTypes } from "./company/report";
import { Staff, type Vacancy } from "./company/staff";
import { Warehouse } from "./company/warehouse";
import { Corporation } from "./corporation";
import type { Player } from "./player";
import { type Price, Purse } from "./purse";
import { Refusal } from "./refusal";
import type { Trader } from "./trader";
import { type CompanyType, professionOf } from "./trades";
import type { World } from "./world";

interface Facts {
  readonly id: number;
  readonly name: string;
  readonly type: CompanyType;
  readonly city: City;
  /** By how many percent its machines make work easier. */
  readonly machines?: number;
}

/** Companies get money and supplies from their owner. */
export type Owner = Player | Corporation | City;

/** What a worker has made, and what that costs the company in dAdizuro. */
interface Earnings {
  readonly points: number;
  readonly wage: number;
  readonly taxes: number;
}

/** What the city gives for a production point: more than any worker gets for it. */
const worthOfPoint = 40;

/** Makes products of what lies in its storage and of people's work. */
export class Company implements Trader {
  readonly id: number;
  name: string;
  readonly type: CompanyType;
  readonly city: City;
  readonly machines: number;
  readonly purse = new Purse();
  readonly stock = new Warehouse();
  readonly staff = new Staff(this);
  readonly ledger: Ledger;
  readonly production: Production;
  readonly bots: Bots;
  /** The latest come first. */
  reports: readonly Report[] = [];
  /** Missing for what looks after itself. */
  owner: Owner | undefined;

  readonly #world: World;
  #manager: Player | undefined;

  constructor(world: World, { id, name, type, city, machines = 0 }: Facts) {
    this.#world = world;
    this.id = id;
    this.name = name;
    this.type = type;
    this.city = city;
    this.machines = machines;
    this.ledger = new Ledger(world.now);
    this.production = new Production(type, this.stock, this.ledger);
    this.bots = new Bots(this, world.bank);
  }

  /** Who decides about it: its owner, the managers of its corporation, or the mayor of its city. */
  get bosses(): readonly Player[] {
    const { owner } = this;
    if (!owner) return [];
    if (owner instanceof Corporation) return owner.managers;
    if (!("government" in owner)) return [owner];
    return owner.government.mayor ? [owner.government.mayor] : [];
  }

  /** Nobody plays those who decide about it. */
  get #looksAfterItself(): boolean {
    return !this.bosses.some((boss) => this.#world.players.includes(boss));
  }

  /** Who runs it: the first of those who decide, unless they have found somebody else. */
  get manager(): Player | undefined {
    return this.#manager ?? this.bosses[0];
  }

  set manager(manager: Player | undefined) {
    this.#manager = manager;
  }

  /** Whoever has run it for the former owner goes. */
  handOver(owner: Corporation): void {
    this.owner = owner;
    this.#manager = undefined;
  }

  /** What its manager can do there, for nothing. */
  get managersJob(): Vacancy {
    const profession = professionOf[this.type];
    return { id: 0, company: this, profession, level: 1, salary: 0, worker: this.manager };
  }

  /** Takes what a worker has made, and pays for it: the worker, and taxes to the worker's city. */
  pay(worker: Player, { wage, taxes, points }: Earnings): void {
    this.demandMeans(wage + taxes);
    const zd = (amount: number) => ({ currency: "zd", amount }) as const;
    this.purse.pay(worker.purse, zd(wage));
    this.purse.pay(worker.city.purse, zd(taxes));
    this.produce(worker, points);
  }

  /** Why it has no use for work that costs so much, in dAdizuro. */
  obstacleTo(cost: number): Said | undefined {
    if (this.#looksAfterItself) this.bringSupplies(100);
    const { obstacle } = this.production;
    if (obstacle) return obstacle;
    if (this.purse.has({ currency: "zd", amount: cost })) return undefined;
    return said("USERS_COMPANY_HAVE_NO_FUNDS");
  }

  /** Refuses work that nothing could come of. */
  demandMeans(cost = 0): void {
    const obstacle = this.obstacleTo(cost);
    if (obstacle) throw new Refusal(obstacle);
  }

  /** Makes something of somebody's work. */
  produce(worker: Player | Specialist, points: number): void {
    this.ledger.note({ worker, points });
    this.production.add(points);
  }

  /** Sees to it that there is enough for so many pieces of what the company makes, as far as there is room. */
  bringSupplies(most: number): void {
    const { needs } = this.production.recipe;
    const each = needs.reduce((sum, [, count]) => sum + count, 0);
    const fitting = Math.floor((this.stock.capacity - this.stock.load) / each);
    const pieces = Math.min(most, Math.max(1, fitting));
    for (const [type, count] of needs) {
      const short = pieces * count - this.stock.spare(type);
      if (short > 0) this.stock.add(type, short);
    }
  }

  /** The city looks after what nobody plays: it brings what is needed, and buys what is made. */
  sellToCity(): void {
    if (!this.#looksAfterItself) return;
    for (const { product } of this.production.recipes) {
      const count = this.stock.spare(product);
      const amount = count * product.produce_hours * worthOfPoint;
      this.#world.bank.pay(this.purse, { currency: "zd", amount });
      this.stock.useUp(product, count);
    }
  }

  /** What its city takes of all that leaves the company, in percent. */
  get withdrawalTax(): number {
    const { effects, laws } = this.city;
    return Math.max(0, laws.withdrawalTax + effects.sum("tax"));
  }

  withdraw(price: Price, to: Purse): void {
    const { currency, amount } = price;
    if (!this.purse.has(price)) throw new Refusal(said("COMPANIES_COMPANY_DONT_HAVE_FUNDS"));
    const tax = { currency, amount: Math.round(amount * this.withdrawalTax) / 100 };
    this.purse.pay(this.city.purse, tax);
    this.purse.pay(to, { currency, amount: amount - tax.amount });
    if (tax.amount > 0) this.ledger.note({ tax: "withdrawal", price: tax });
  }

  report(type: ReportType, reader: Player): Report {
    reader.pay({ currency: "zd", amount: reportTypes[type].price });
    const report = new Report(this.ledger, type, this.#world.now());
    this.reports = [report, ...this.reports];
    return report;
  }
}
