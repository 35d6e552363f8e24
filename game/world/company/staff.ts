import type { Company } from "../company";
import type { Player } from "../player";
import type { Profession } from "../trades";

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

export type Terms = Pick<Vacancy, "profession" | "level" | "salary">;

/** Who works for a company, and whom it looks for. */
export class Staff {
  /** Each level has room for five more. */
  level = 1;
  isHiring = false;
  vacancies: readonly Vacancy[] = [];

  readonly #company: Company;
  /** What everybody new is offered; without it each vacancy has terms of its own. */
  #terms: Terms | undefined;
  #lastId = 0;

  constructor(company: Company) {
    this.#company = company;
  }

  /** How many people have a place to work at. */
  get workplaces(): number {
    return 5 * this.level;
  }

  get employees(): readonly Player[] {
    return this.vacancies.flatMap(({ worker }) => worker ?? []);
  }

  /** The jobs that anybody good enough can have. */
  get open(): readonly Vacancy[] {
    const hasRoom = this.employees.length < this.workplaces;
    return this.isHiring && hasRoom ? this.vacancies.filter(({ worker }) => !worker) : [];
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
}
