/*
 * Answers requests about professions, vacancies and work. The rules live in player.career; the
 * code here turns ids into names and results into replies. Professions and company types are known
 * to the client by their position in the shared lists, so reordering those lists would change what
 * an id means. A shift goes through career.work first and then workDone, which reports on it.
 */
import { energyAmounts } from "../../client/scripts/models/energy";
import type { Job, WorkDone } from "../../client/scripts/requests/work";
import { named, percent, said, translated } from "../words/said";
import type { Shift } from "../world/career";
import type { Vacancy } from "../world/company/staff";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { experienceFor } from "../world/skill";
import { companyTypes, professions } from "../world/trades";
import { type Answers, whole } from "./answer";

export const work: Answers = {
  "work.current": (_, player) =>
    player.career.job ? jobOf(player, player.career.job) : { worker: false },

  "user.info.profession": (_, { energy, career }) => ({
    user: {
      User: { energy: energy.level },
      UserProfession: [...career.skills].map(([profession, skill]) => ({
        ...skill,
        type_id: idIn(professions, profession),
        nextLevelExp: experienceFor(skill.level),
      })),
    },
  }),

  "business.getCompanyTypeList": (_, player) => ({ companyTypes: byId(companyTypes, player) }),

  "work.vacancies": (_, player) => ({ professionOptions: byId(professions, player) }),

  "work.vacancies.forProfession"({ professionId }, player) {
    const { career } = player;
    // Turns an id back into a list entry: id 1 is index 0. An id outside the list gives undefined,
    // which no vacancy's profession equals, so the reply has an empty list of vacancies.
    const profession = professions[whole(professionId) - 1];
    return {
      professionOptions: byId(professions, player),
      companyTypes: byId(companyTypes, player),
      vacancies: career.offers
        .filter((vacancy) => vacancy.profession === profession)
        .map(({ id, company, level, salary, profession: wanted }) => ({
          Company: {
            id: company.id,
            name: company.name,
            company_type_id: idIn(companyTypes, company.type),
          },
          CompanyVacancy: { id, company_id: company.id, level, salary },
          ProfessionType: { name: named(wanted, player.locale) },
        })),
      userWork: career.job
        ? { CompanyWorker: { id: career.job.id, company_id: career.job.company.id } }
        : {},
    };
  },

  "work.vacancies.accept"({ vacancyId }, { career }) {
    // Takes the id of a vacancy, which then becomes the worker's id for as long as the job lasts.
    career.take(whole(vacancyId));
    return {};
  },

  "work.current.resign"({ workerId }, { career }) {
    // Also covers a player without a job: the id is then undefined and equals no number. The check
    // comes before resign, so a stale id cannot end a different job.
    if (career.job?.id !== whole(workerId)) throw new Refusal(said("USERS_YOU_NOT_WORK"));
    career.resign();
    return {};
  },

  "work.work"({ energy, companyId }, player) {
    const amount = whole(energy);
    // career.work runs while the arguments are evaluated, so the report is built after the shift
    // and pointsToday already includes it. If the work is refused with a throw, no report is made.
    return workDone(player, player.career.work(whole(companyId), amount), amount);
  },
};

/** Lists that the client knows by ids, which count from 1. */
const idIn = (names: readonly string[], name: string) => names.indexOf(name) + 1;
/**
 * Builds an object from id to translated name, numbering entries from 1 through idIn. A name that
 * is not in its list would get 0 from idIn, which no entry uses.
 */
const byId = (names: readonly string[], { locale }: Player) =>
  Object.fromEntries(names.map((name) => [idIn(names, name), named(name, locale)]));

/** Whoever has a job is known to the company by the id of what was vacant. */
const jobOf = (player: Player, job: Vacancy): Job => ({
  worker: true,
  company_id: job.company.id,
  company_name: job.company.name,
  company_type: named(job.company.type, player.locale),
  company_worker_id: job.id,
  profession_type_id: idIn(professions, job.profession),
  profession_name: named(job.profession, player.locale),
  actual_salary: Object.fromEntries(
    energyAmounts.map((amount) => [amount, player.career.shift(job, amount).salary]),
  ),
});

/**
 * Describes a shift already worked and changes nothing itself. The energy is passed in separately
 * and shown as spent, so it must be the amount given to career.work.
 */
export function workDone(
  { career, injuries, locale }: Player,
  shift: Shift,
  energy: number,
): WorkDone {
  // This salary belongs to the job and is paid per production point; shift.salary is what the
  // whole shift brought.
  const { company, salary } = shift.job;
  const cityHelp = company.city.effects.sum("work");
  // Effects are shown just when above zero, but their absence looks different: CityEffects and
  // UserEffects become empty lists, while CompanyEffects is left out altogether. Injuries are held
  // as a positive number, and the minus sign is added for display.
  return {
    short_work_report: {
      company_id: company.id,
      today_production_points: career.pointsToday,
      exp: shift.experience,
      profession_exp: shift.professionExperience,
      salary: shift.salary,
    },
    work_report: {
      user_production_coefficient: shift.efficiency,
      user_energy_spent: energy,
      CityEffects:
        cityHelp > 0
          ? [
              {
                description: named("City effects", locale),
                value: translated(["+", percent(cityHelp)], locale),
              },
            ]
          : [],
      UserEffects:
        injuries.effect > 0
          ? [
              {
                description: named("Injuries", locale),
                value: translated(["-", percent(injuries.effect)], locale),
              },
            ]
          : [],
      ...(company.machines > 0 && {
        CompanyEffects: [
          {
            description: named("Machines of the company", locale),
            value: translated(["+", percent(company.machines)], locale),
          },
        ],
      }),
      user_production_points: shift.points,
      salary_per_production_point: salary,
      tax: shift.tax,
      salary: shift.salary,
    },
  };
}
