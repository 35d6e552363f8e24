import { energyAmounts } from "../../client/scripts/models/energy";
import { said } from "../words/said";
import type { Company } from "./company";
import type { Vacancy } from "./company/staff";
import type { Player } from "./player";
import { periods } from "./quests";
import { Refusal } from "./refusal";
import { beginner, practised, type Skill } from "./skill";
import type { Profession } from "./trades";

/** What some energy makes in a job, and what that brings the player. */
export interface Shift {
  readonly job: Vacancy;
  /** By how much a skilled worker makes more of it. */
  readonly efficiency: number;
  /** Production points. */
  readonly points: number;
  /** In percent of the salary. */
  readonly tax: number;
  /** What the company pays the city, in dAdizuro. */
  readonly taxes: number;
  readonly salary: number;
  readonly experience: number;
  readonly professionExperience: number;
}

/** One player's job, and how good the player has become at each profession. */
export class Career {
  readonly skills = new Map<Profession, Skill>();

  readonly #player: Player;
  #job: Vacancy | undefined;
  #today = { date: 0, points: 0 };

  constructor(player: Player) {
    this.#player = player;
  }

  get job(): Vacancy | undefined {
    return this.#job;
  }

  /** The jobs that nobody has and that the player is good enough for. */
  get #open(): readonly Vacancy[] {
    return this.#player.world.companies
      .flatMap(({ staff }) => staff.open)
      .filter((vacancy) => vacancy.level <= this.skillFor(vacancy).level);
  }

  /** Whoever has never worked sees only companies where they could begin at once. */
  get offers(): readonly Vacancy[] {
    if (this.#player.deeds.worked > 0) return this.#open;
    const [least = 0] = energyAmounts;
    return this.#open.filter((vacancy) => {
      const { salary, taxes } = this.shift(vacancy, least);
      return vacancy.company.obstacleTo(salary + taxes) === undefined;
    });
  }

  /** What all work of this day has made. */
  get pointsToday(): number {
    return this.#today.date === this.#date ? this.#today.points : 0;
  }

  take(vacancyId: number): void {
    if (this.#job) throw new Refusal(said("VACANCIES_ALREADY_HAVE_WORK"));
    const vacancy = this.#open.find(({ id }) => id === vacancyId);
    if (!vacancy) throw new Refusal(said("VACANCIES_NO_SUCH_VACANCY"));
    this.#job = vacancy;
    vacancy.company.staff.hire(this.#player, vacancy);
    this.skills.set(vacancy.profession, this.skillFor(vacancy));
    const { name: company } = vacancy.company;
    this.#player.news.tell(
      "personal_get_job_in_company",
      said("PERSONAL_GET_JOB_IN_{{company}}", { company }),
    );
    this.#player.did({ hired: 1 });
  }

  resign(): void {
    this.#job?.company.staff.release(this.#job);
    this.#job = undefined;
  }

  /** Looks ahead: nothing is done yet. */
  shift(job: Vacancy, energy: number): Shift {
    const tax = this.#player.city.laws.incomeTax;
    const efficiency = (9 + this.skillFor(job).level) / 10;
    const help = this.#helpAt(job.company) - this.#player.injuries.effect;
    const points = (energy * efficiency * (100 + help)) / 1000;
    // Companies pay no small change.
    const salary = Math.round((points * job.salary * (100 - tax)) / 100);
    return {
      job,
      efficiency,
      points,
      tax,
      taxes: (salary * tax) / (100 - tax),
      salary,
      experience: energy / 2,
      professionExperience: energy / 10,
    };
  }

  #helpAt({ machines, city }: Company): number {
    return machines + city.effects.sum("work");
  }

  work(companyId: number, energy: number): Shift {
    const job = this.#job;
    if (job?.company.id !== companyId) throw new Refusal(said("USERS_YOU_NOT_WORK"));
    return this.#work(job, energy);
  }

  /** Whoever runs a company can lend a hand. */
  help(company: Company, energy: number): Shift {
    if (company.manager !== this.#player) throw new Refusal(said("COMPANIES_ACCESS_DENIED"));
    return this.#work(company.managersJob, energy);
  }

  #work(job: Vacancy, energy: number): Shift {
    const player = this.#player;
    if (!energyAmounts.includes(energy)) throw new Refusal();
    player.demandEnergy(energy);

    const shift = this.shift(job, energy);
    const { salary, taxes, points } = shift;
    job.company.pay(player, { wage: salary, taxes, points });
    player.energy.change(-energy);
    this.#today = { date: this.#date, points: this.pointsToday + points };
    this.skills.set(job.profession, practised(this.skillFor(job), shift.professionExperience));
    player.gainExperience(shift.experience);
    player.did({ worked: 1, energySpent: energy });
    return shift;
  }

  /** How good the player is at what a job takes. */
  skillFor({ profession }: Vacancy): Skill {
    return this.skills.get(profession) ?? beginner;
  }

  get #date(): number {
    return periods.daily(this.#player.world.now());
  }
}
