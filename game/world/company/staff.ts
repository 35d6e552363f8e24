import { said, withFacts } from "../../words/said";
import type { Company } from "../company";
import type { Player } from "../player";
import { inWords, type Price } from "../purse";
import { Refusal } from "../refusal";
import { type Profession, professionOf } from "../trades";
import { ForeignWorker, type Kind } from "./foreign-workers";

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

type Terms = Pick<Vacancy, "profession" | "level" | "salary">;

/** The city lets nobody pay less for a production point, in dAdizuro. */
export const minSalary = 10;

/** How many workplaces each level adds. */
export const workplacesPerLevel = 5;

/** Who works for a company, and whom it looks for. */
export class Staff {
  level = 1;
  isHiring = false;
  vacancies: readonly Vacancy[] = [];
  foreigners: readonly ForeignWorker[] = [];

  readonly #company: Company;
  /** What everybody new is offered; without it each vacancy has terms of its own. */
  #terms: Terms | undefined;
  #lastId = 0;

  constructor(company: Company) {
    this.#company = company;
  }

  /** How many people have a place to work at. */
  get workplaces(): number {
    return workplacesPerLevel * this.level;
  }

  get hasRoom(): boolean {
    return this.employees.length + this.foreigners.length < this.workplaces;
  }

  get isAtWork(): boolean {
    return this.employees.length + this.foreigners.length > 0;
  }

  /** What more workplaces cost. */
  get growth(): Price {
    const { level } = this;
    return level < 4 ? { currency: "zd", amount: 1_500 * level } : { currency: "zg", amount: 10 };
  }

  get employees(): readonly Player[] {
    return this.vacancies.flatMap(({ worker }) => worker ?? []);
  }

  /** Whether the owner has let people know what they would get. */
  get isAdvertising(): boolean {
    return this.isHiring && this.#terms !== undefined;
  }

  /** The jobs that anybody good enough can have. */
  get open(): readonly Vacancy[] {
    return this.isHiring && this.hasRoom ? this.vacancies.filter(({ worker }) => !worker) : [];
  }

  /** What whoever comes next is offered. */
  get terms(): Terms {
    const profession = professionOf[this.#company.type];
    const [vacancy = { profession, level: 1, salary: minSalary }] = this.open;
    return this.#terms ?? vacancy;
  }

  /** Looks for one more. */
  lookFor(terms: Terms): void {
    this.#lastId += 1;
    const id = this.#company.id * 1000 + this.#lastId;
    const vacancy = { ...terms, id, company: this.#company, worker: undefined };
    this.vacancies = [...this.vacancies, vacancy];
    this.isHiring = true;
  }

  /** Looks for as many as there is room for, all on the same terms. */
  advertise(terms: Terms): void {
    if (!(terms.salary >= minSalary))
      throw new Refusal(
        withFacts(said("VACANCIES_MIN_SALARY"), inWords({ currency: "zd", amount: minSalary })),
      );
    this.#terms = terms;
    this.vacancies = this.vacancies.filter(({ worker }) => worker);
    this.lookFor(terms);
  }

  hire(worker: Player, vacancy: Vacancy): void {
    vacancy.worker = worker;
    if (this.#terms) this.lookFor(this.#terms);
  }

  release(vacancy: Vacancy): void {
    vacancy.worker = undefined;
    if (this.#terms) this.vacancies = this.vacancies.filter((one) => one !== vacancy);
  }

  hireAbroad(kind: Kind, until: number): void {
    if (!this.hasRoom) throw new Refusal(said("COMPANIES_FULL_WORKERS"));
    this.#lastId += 1;
    this.foreigners = [...this.foreigners, new ForeignWorker(this.#lastId, kind, until)];
  }

  sendHome(id: number): void {
    if (!this.foreigners.some((one) => one.id === id))
      throw new Refusal(said("FOREIGN_WORKERS_DELETED"));
    this.foreigners = this.foreigners.filter((one) => one.id !== id);
  }
}
