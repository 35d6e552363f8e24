/*
 * Answers the calls about a company's workers, specialists from abroad and manager. Nearly every
 * answer first looks up the company as the player's own, and then reads or changes its staff,
 * where the rules on places and pay are kept. Workers are reached through the vacancies that they
 * fill, so an empty vacancy has to be left out of lists. Ordinary companies and corporations share
 * the code for growing and for appointing, but search for managers among different people.
 */
import type { Employee, Specialist } from "../../client/scripts/requests/replies/staff";
import type { ReceivedOptions } from "../http/match";
import type { Received } from "../http/read-form";
import { named, said, translated } from "../words/said";
import { contractDays, type ForeignWorker, kindsFor } from "../world/company/foreign-workers";
import { appoint, canManage, dismiss } from "../world/company/managers";
import { minSalary, type Vacancy, workplacesPerLevel } from "../world/company/staff";
import { pointsOf, shiftEvery } from "../world/company/working-hours";
import { Corporation } from "../world/corporation";
import { demandSay } from "../world/market/on-behalf";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { type Answers, money, text, told, whole } from "./answer";
import { ownCompany, ownerOf } from "./company-reply";
import { pageOf } from "./page";

const foundPerPage = 10;
const day = 24 * 60 * 60_000;

/** Who works for companies, and who runs them. */
export const staff: Answers = {
  "business.сompanyWorkersInfo"({ companyId }, player) {
    const { staff: people, manager } = ownCompany(player, companyId);
    // Without a manager the reply stays empty, so the client gets no staff figures either.
    if (!manager) return {};
    const { salary, level } = people.terms;
    const { amount, currency } = people.growth;
    return {
      manager: { user_id: manager.id, avatar: manager.avatar, username: manager.name },
      employees: people.employees.length,
      foreign_employees: people.foreigners.length,
      employees_possible: people.workplaces,
      foreign_employees_is_enabled: true,
      employment: { salary, level, is_hiring: people.isHiring },
      expansion: {
        additional_workplaces: workplacesPerLevel,
        currency,
        price: amount,
        has_discount: false,
        old_price: 0,
      },
      min_salary: String(minSalary),
    };
  },

  "business.сompanyWorkersList"({ companyId }, player) {
    // Vacancies without a worker add nothing to the list, so its length fits the number of
    // employees.
    const { staff: people } = ownCompany(player, companyId);
    return {
      employees: people.employees.length,
      foreign_employees: people.foreigners.length,
      currentCompany: {
        CompanyWorker: people.vacancies.flatMap((job) => employeeReply(job, player)),
        UserForeignWorker: people.foreigners.map((worker) => specialistReply(worker, player)),
      },
    };
  },

  "business.upLevel": addWorkplaces,
  "business.corporative_company.upLevel": addWorkplaces,

  "business.saveVacancy"({ companyId, salary, level, is_hiring }, player) {
    const { staff: people } = ownCompany(player, companyId);
    // The client sends no profession, so the present one is carried over into the new terms.
    const { profession } = people.terms;
    people.advertise({ profession, salary: money(salary), level: money(level) });
    // Options arrive as text, where "false" would count as true; anything but "true" stops the
    // hiring.
    people.isHiring = text(is_hiring) === "true";
    return {};
  },

  "business.deleteWorker"({ workerId }, player) {
    // This is the id of the vacancy, as the list of workers gives it, and not that of the person.
    const id = whole(workerId);
    // Looks through all companies, as the client does not say which one is meant.
    const job = player.world.companies
      .flatMap(({ staff: people }) => people.vacancies)
      .find((one) => one.id === id);
    if (!job?.worker) throw new Refusal("They have left already");
    // The lookup of the player's own company is an argument and therefore runs first: if it
    // refuses, nobody is dismissed.
    dismiss(job.worker, ownCompany(player, String(job.company.id)));
    return {};
  },

  "business.companyForeignWorkers"({ companyId }, player) {
    const company = ownCompany(player, companyId);
    // A full company gets no list at all, which differs from an empty one.
    if (!company.staff.hasRoom) return { companyId: company.id };
    return {
      companyId: company.id,
      available: kindsFor(company).map(({ id, profession, level, salary, description }) => ({
        foreign_worker_type_id: id,
        description: translated(description, player.locale),
        profession_name: named(profession, player.locale),
        level,
        salary,
      })),
    };
  },

  "business.companyForeignWorkersMaxSalary"({ companyId }, player) {
    const salaries = kindsFor(ownCompany(player, companyId)).map(({ salary }) => salary);
    return { salary: String(Math.max(...salaries)) };
  },

  "business.hireForeignWorkers"({ companyId, workerId }, player) {
    const company = ownCompany(player, companyId);
    // Searches only the kinds on offer to this company, so the id of any other kind is refused.
    const kind = kindsFor(company).find(({ id }) => id === whole(workerId));
    if (!kind) throw new Refusal();
    // The contract is stored as the moment when it ends, in milliseconds of the world's clock.
    company.staff.hireAbroad(kind, player.world.now() + contractDays * day);
    return {};
  },

  "business.deleteForeignWorker"({ companyId, workerId }, player) {
    ownCompany(player, companyId).staff.sendHome(whole(workerId));
    return {};
  },

  "business.ForeignWorkerTotalSallary"({ companyId, workerId }, player) {
    const { foreigners } = ownCompany(player, companyId).staff;
    // Somebody who is no longer there counts as 0.
    return { sum_spent: foreigners.find(({ id }) => id === whole(workerId))?.earned ?? 0 };
  },

  "business.searchManager"({ name, page }, player) {
    // Townspeople can run a company as well as players.
    const { players, townspeople } = player.world;
    return candidatesAmong([...players, ...townspeople], { name, page, bosses: [player] });
  },

  "business.corporative_company.searchManager"({ companyId, name, page }, player) {
    const { owner, bosses } = ownCompany(player, companyId);
    // Only shareholders are candidates in a corporation; each entry is a pair that starts with the
    // holder. With any other owner the list is empty.
    const holders = owner instanceof Corporation ? owner.shareholders.map(([one]) => one) : [];
    return candidatesAmong(holders, { name, page, bosses });
  },

  "business.setManager": setManager,
  "business.corporative_company.setManager": setManager,
};

/**
 * The owner pays before the level rises, so a refused payment leaves the number of workplaces as
 * it was. The price is read first too, while the level is still the old one. It is the purse of
 * the company's owner that pays, which need not be the player's.
 */
function addWorkplaces({ companyId }: ReceivedOptions<"business.upLevel">, player: Player) {
  const company = ownCompany(player, companyId);
  const { staff: people } = company;
  ownerOf(company, player).purse.pay(player.world.bank, people.growth);
  people.level += 1;
  return told(said("COMPANIES_LEVEL_UP_SUCCESS"));
}

function setManager(
  { companyId, managerId }: ReceivedOptions<"business.setManager">,
  player: Player,
) {
  const company = ownCompany(player, companyId);
  // Has to come before the appointment: if the player has no say, the manager stays the same.
  demandSay(player, company);
  appoint(company, player.world.player(whole(managerId)), player);
  return {};
}

/**
 * How many shifts fit into a day. With a shift every ten minutes it would be 144.
 */
const perDay = day / shiftEvery;

/**
 * A list of one or none, so that flatMap drops empty vacancies. The salary is what the worker has
 * earned today, not what the vacancy offers, and a profession not yet learned counts as level 1.
 */
const employeeReply = ({ id, profession, worker }: Vacancy, reader: Player): Employee[] =>
  worker
    ? [
        {
          id,
          user_id: worker.id,
          avatar: worker.avatar,
          username: worker.name,
          profession_name: named(profession, reader.locale),
          profession_level: worker.career.skills.get(profession)?.level ?? 1,
          salary: worker.career.pointsToday,
        },
      ]
    : [];

/**
 * Here the salary is worked out for a full day, from the points of one shift, whatever has been
 * earned so far.
 */
const specialistReply = ({ id, kind }: ForeignWorker, reader: Player): Specialist => ({
  id,
  foreign_worker_type_id: kind.id,
  profession_name: named(kind.profession, reader.locale),
  profession_level: kind.level,
  salary: pointsOf(kind) * perDay,
});

/**
 * Name and page are still as received and may be missing; the search itself reads them.
 */
interface Search {
  readonly name: Received | undefined;
  readonly page: Received | undefined;
  /** Who decides about the company. */
  readonly bosses: readonly Player[];
}

/** One page of those who could run a company; "-" stands for any name. */
function candidatesAmong(people: readonly Player[], { name, page, bosses }: Search) {
  // Names match from their start and in any case, so "iri" finds Irina; an empty name finds
  // everybody.
  const start = text(name) === "-" ? "" : text(name).toLowerCase();
  const found = people.filter((one) => one.name.toLowerCase().startsWith(start));
  const { items, nextPage } = pageOf(found, page, foundPerPage);
  // People who cannot be appointed are listed too and only marked. Those who already decide about
  // the company count as able, however far they have come.
  return {
    users: items.map((one) => ({
      User: {
        id: one.id,
        username: one.name,
        avatar: one.avatar,
        online: one.mailbox.isRead,
        createCompanyAccess: canManage(one) || bosses.includes(one),
      },
      City: { name: one.city.name },
    })),
    has_next: nextPage,
  };
}
