import type { City } from "./city";
import type { Corporation } from "./corporation";
import type { Player } from "./player";
import { Purse } from "./purse";
import { Refusal } from "./refusal";
import { Stock } from "./stock";
import type { Trader } from "./trader";
import type { CompanyType, Profession } from "./trades";
import type { World } from "./world";

export interface Vacancy {
  readonly id: number;
  readonly company: Company;
  readonly profession: Profession;
  /** How good at the profession its worker must be. */
  readonly level: number;
  /** In dAdizuro, for each production point. */
  readonly salary: number;
  worker: Player | undefined;
}

interface Facts {
  readonly id: number;
  readonly name: string;
  readonly type: CompanyType;
  readonly city: City;
  /** By how many percent its machines make work easier. */
  readonly machines: number;
}

/** What a worker has made, and what that costs the company in dAdizuro. */
interface Earnings {
  readonly points: number;
  readonly wage: number;
  readonly taxes: number;
}

/** What customers pay for a production point, on average: more than any worker gets for it. */
const worthOfPoint = 40;

export class Company implements Trader {
  readonly id: number;
  name: string;
  readonly type: CompanyType;
  readonly city: City;
  readonly machines: number;
  readonly purse = new Purse();
  readonly stock = new Stock();
  /** Missing for what belongs to the city. */
  owner: Player | Corporation | undefined;
  vacancies: readonly Vacancy[] = [];

  readonly #world: World;
  /** Production points whose outcome is not sold yet. */
  #unsold = 0;

  constructor(world: World, { id, name, type, city, machines }: Facts) {
    this.#world = world;
    this.id = id;
    this.name = name;
    this.type = type;
    this.city = city;
    this.machines = machines;
  }

  /** Takes what a worker has made, and pays for it: the worker, and taxes to the worker's city. */
  pay({ purse, city }: Player, { wage, taxes, points }: Earnings): void {
    const zd = (amount: number) => ({ currency: "zd", amount }) as const;
    if (!this.purse.has(zd(wage + taxes)))
      throw new Refusal("The company can't pay you before it has sold something");
    this.purse.pay(purse, zd(wage));
    this.purse.pay(city.purse, zd(taxes));
    this.#unsold += points;
  }

  sell(): void {
    this.#world.bank.pay(this.purse, { currency: "zd", amount: this.#unsold * worthOfPoint });
    this.#unsold = 0;
  }
}
