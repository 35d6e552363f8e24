import { labelled, type Said, said } from "../../words/said";
import type { Company } from "../company";
import type { Player } from "../player";
import { Refusal } from "../refusal";
import type { World } from "../world";
import type { ForeignWorker } from "./foreign-workers";

const minute = 60_000;

/** How often everybody works whom nobody plays, and what that takes. */
export const shiftEvery = 5 * minute;
const energy = 50;

/** The production points that a foreign worker makes in a shift. */
export const pointsOf = ({ level }: Pick<ForeignWorker, "level">) => (energy * (9 + level)) / 100;

/** For less, in dAdizuro for each production point, nobody comes who is as good as that. */
const fairSalary = (level: number) => 8 + 4 * level;

/** Lets the companies that belong to somebody find people, and these work. */
export function openForWork(world: World): void {
  /** Those that have told why they can't go on. */
  const idle = new Set<Company>();
  const owned = () => world.companies.filter(({ owner }) => owner);

  world.calendar.every(minute, () => {
    for (const company of owned()) {
      const { staff, manager, name } = company;
      const newcomer = staff.isAdvertising && findSomebody(company, world);
      if (newcomer)
        manager?.news.tell(
          "company_hired_user",
          said("COMPANY_{{company}}_HIRED_USER_{{user}}", { company: name, user: newcomer.name }),
        );
    }
  });
  world.calendar.every(shiftEvery, () => {
    for (const company of owned()) {
      const { staff, manager, name } = company;
      staff.foreigners = staff.foreigners.filter(({ until }) => until > world.now());
      const obstacle = obstacleOf(company);
      if (!obstacle) letWork(company, world);
      else if (!idle.has(company) && staff.isAtWork)
        manager?.news.tell("company_not_enough_resources", labelled(name, obstacle));
      if (obstacle) idle.add(company);
      else idle.delete(company);
    }
  });
}

/** What each of those at work costs in a shift, in dAdizuro. */
function wagesOf({ staff }: Company): readonly number[] {
  const employees = staff.employees.flatMap(({ career }) => {
    if (!career.job) return [];
    const { salary, taxes } = career.shift(career.job, energy);
    return salary + taxes;
  });
  return [...employees, ...staff.foreigners.map((one) => pointsOf(one) * one.kind.salary)];
}

/** Whether there is enough for one of them at least. */
export function paysWages(company: Company): boolean {
  const wages = wagesOf(company);
  return (
    wages.length === 0 || wages.some((amount) => company.purse.has({ currency: "zd", amount }))
  );
}

const obstacleOf = (company: Company): Said | undefined =>
  paysWages(company) ? company.production.obstacle : said("COMPANIES_NOT_ENOUGH_FUNDS");

/** One of the townspeople takes a job, if it pays well enough for them. */
export function findSomebody({ staff, city }: Company, { townspeople }: World): Player | undefined {
  for (const job of staff.open.filter(({ level, salary }) => salary >= fairSalary(level))) {
    const applicant = townspeople.find(
      ({ career, city: home }) =>
        !career.job && home === city && career.skillFor(job).level >= job.level,
    );
    applicant?.career.take(job.id);
    if (applicant) return applicant;
  }
  return undefined;
}

function letWork(company: Company, world: World): void {
  const isPlayed = (worker: Player) => world.players.includes(worker);
  const { staff, manager } = company;
  for (const worker of staff.employees)
    if (!isPlayed(worker)) attempt(() => worker.career.work(company.id, energy));
  if (manager && !isPlayed(manager)) attempt(() => manager.career.help(company, energy));
  for (const worker of staff.foreigners) attempt(() => letForeignerWork(worker, company, world));
}

/** Goes on where the game says no: nobody is there to be told. */
function attempt(action: () => void): void {
  try {
    action();
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
  }
}

/** They take their wages home. */
function letForeignerWork(worker: ForeignWorker, company: Company, { bank }: World): void {
  company.demandMeans();
  const points = pointsOf(worker);
  const wage = points * worker.kind.salary;
  company.purse.pay(bank, { currency: "zd", amount: wage });
  worker.earned += wage;
  company.produce(worker, points);
}
