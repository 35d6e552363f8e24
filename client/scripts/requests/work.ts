/*
 * Describes the requests about jobs, vacancies and licences, together with the readers of most of
 * their replies. A reply first passes `readReply`; unless it is a refusal, the reader named here
 * then picks and converts its fields. The types are derived from those readers, so a changed field
 * changes both at once. Taking or leaving a job, working and changing a licence each name the
 * cached replies that they make stale.
 */
import { company } from "./changes";
import { currency, type RequestDescription } from "./contract";
import {
  byKey,
  flag,
  lazy,
  list,
  maybe,
  number,
  optional,
  type Read,
  record,
  text,
  type Value,
} from "./read";

/**
 * The raw job, read the same way whether or not the player has one; only `worker` tells the two
 * cases apart, which is why `currentWork` wraps this reader.
 */
const job = record({
  worker: flag,
  company_id: number,
  company_name: text,
  company_type: text,
  company_worker_id: number,
  profession_type_id: number,
  profession_name: text,
  /** The pay for each amount of energy on offer. */
  actual_salary: byKey(number),
});
/** Where the player works, and what that pays. */
export type Job = Value<typeof job>;

/** The player's job; without one, what else the server tells means nothing. */
export type CurrentWork = Partial<Job>;

/**
 * Passes the job on only when `worker` is on. For a player without work the server's other fields
 * are dropped, so `{ worker: 0, salary: 5 }` becomes `{}` and nobody can mistake leftovers for a
 * real job.
 */
const currentWork: Read<CurrentWork> = (sent) => {
  const work = job(sent);
  return work.worker ? work : {};
};

/**
 * Narrows to a full `Job`, which holds because `currentWork` gives either a whole job or an empty
 * object. `worker` is missing from the empty one, so the comparison gives false there.
 */
export const isEmployed = (work: CurrentWork): work is Job => work.worker === true;

/**
 * Shared by the effects of the city, the player and the company. The values stay text, as they are
 * sent, and are not meant for sums without conversion.
 */
const effects = list(record({ description: text, value: text }));

/**
 * The details behind the pay of one piece of work. `CompanyEffects` alone may be missing, so check
 * it before going through it.
 */
const workReport = record({
  user_production_coefficient: number,
  user_energy_spent: number,
  CityEffects: effects,
  UserEffects: effects,
  CompanyEffects: optional(effects),
  user_production_points: number,
  salary_per_production_point: number,
  /** In percent. */
  tax: number,
  salary: number,
});
export type WorkReport = Value<typeof workReport>;

/** What the player's work has brought. */
const workDone = record({
  short_work_report: record({
    company_id: number,
    today_production_points: number,
    exp: number,
    profession_exp: number,
    salary: number,
  }),
  work_report: workReport,
});
export type WorkDone = Value<typeof workDone>;

/** Names of the professions by their type id. */
const professionOptions = record({ professionOptions: byKey(text) });
export type ProfessionOptions = Value<typeof professionOptions>;

/**
 * Keeps the server's nesting. `CompanyVacancy.id` is what `work.vacancies.accept` posts as
 * `vacancyId`; `Company.id` names the employer instead, so the two must not be swapped.
 */
const vacancy = record({
  Company: record({ id: number, name: text, company_type_id: number }),
  CompanyVacancy: record({ id: number, company_id: number, level: number, salary: number }),
  ProfessionType: record({ name: text }),
});
export type Vacancy = Value<typeof vacancy>;

/**
 * The full answer for one profession. It repeats the names of the professions, which
 * `work.vacancies` gives on its own, and adds the open jobs. `CompanyWorker` may be empty, for a
 * player without a job.
 */
const vacancies = record({
  professionOptions: byKey(text),
  /** Names of the company types by their id. */
  companyTypes: byKey(text),
  vacancies: list(vacancy),
  /** The job that the player has already. */
  userWork: record({ CompanyWorker: maybe(record({ id: number, company_id: number })) }),
});
export type Vacancies = Value<typeof vacancies>;

/** A licence to treat or to train others. */
const licenceFields = {
  /** 0 when the player has none. */
  id: number,
  licence_type_info: record({ name: text }),
  licence_level: number,
  licence_experience: number,
  nextLevelExp: number,
  can_extend: flag,
  renew_cost: number,
  renew_currency: currency,
  price: number,
  currency: optional(currency),
};

/**
 * The fields that both kinds of licence have in common, for code that need not know which kind it
 * holds.
 */
const licence = record(licenceFields);
export type Licence = Value<typeof licence>;

/**
 * Each kind adds what is left of it and whether it is in use, under different names:
 * `patients_left` and `is_active` for the doctor, `licence_energy_left` and `active` for the
 * coach.
 */
const licences = record({
  doctor: record({ ...licenceFields, patients_left: number, is_active: flag }),
  coach: record({ ...licenceFields, licence_energy_left: number, active: flag }),
});
export type Licences = Value<typeof licences>;

/**
 * Only the licence shop and the purchases read through this module; the readers above are at hand
 * without loading.
 */
const replies = lazy(() => import("./replies/licences"));

/**
 * Several entries share an address. `work.vacancies` fetches the professions and stays valid for
 * 10,000 ms, or 10 seconds, while `work.vacancies.forProfession` posts a profession to the same
 * place and may be repeated, since it only searches. Starting and stopping a trainer's licence and
 * changing its price all post to `update_program.json`; the constant "true" or "false" for
 * `active` sets the first two apart. `work.work` and `work.beginWork` send the same fields and
 * read the same report, but the second also invalidates the company's replies.
 */
export const work = {
  "work.current": { url: "/users/user_work.json", cache: false, reply: currentWork },
  "work.current.resign": {
    url: "/company_workers/resign_from_work.json",
    method: "POST",
    data: { "data[CompanyWorker][worker_id]": "workerId" },
    required: ["workerId"],
    invalidate: [
      "work.current",
      "work.vacancies",
      "work.vacancies.forProfession",
      "user.info.profession",
    ],
    showLoader: false,
  },
  "work.vacancies": {
    url: "/vacancies/index.json",
    cacheValidityInMs: 10_000,
    reply: professionOptions,
  },
  "work.vacancies.forProfession": {
    url: "/vacancies/index.json",
    method: "POST",
    isRepeatable: true,
    data: { "data[CompanyVacancy][profession_type_id]": "professionId" },
    required: ["professionId"],
    googleAnalyticsIgnore: true,
    reply: vacancies,
  },
  "work.vacancies.accept": {
    url: "/vacancies/work_vacancy.json",
    method: "POST",
    data: { "data[CompanyVacancy][id]": "vacancyId" },
    required: ["vacancyId"],
    invalidate: ["work.current", "user.info.profession", "work.vacancies.forProfession"],
  },
  "work.licenses": {
    url: "/libraries/licenses.json",
    cacheValidityInMs: 30_000,
    reply: replies("shop"),
  },
  "work.licenses.info": {
    url: "/libraries/licences_info.json",
    cache: false,
    reply: licences,
  },
  "work.licenses.updateSettings": {
    url: "/sport_activities/update_program.json",
    method: "POST",
    data: {
      "data[CoachProgram][licence_id]": "licenseId",
      "data[CoachProgram][price]": "price",
      "data[CoachProgram][currency]": "currency",
    },
    required: ["licenseId", "currency", "price"],
    invalidate: ["work.licenses", "work.licenses.info"],
  },
  "work.licenses.buyDoctorLicense": {
    url: "/libraries/buy_medical_license.json",
    method: "POST",
    data: { "data[DoctorLicenseType][id]": "licenseId", "data[DoctorLicense][confirm]": "confirm" },
    required: ["licenseId", "confirm"],
    invalidate: ["work.licenses", "work.licenses.info"],
    after: { menu: "busy", header: "busy" },
    reply: replies("bought"),
  },
  "work.licenses.buyTrainerLicense": {
    url: "/libraries/buy_license.json",
    method: "POST",
    data: { "data[GrantType][id]": "licenseId", "data[License][confirm]": "confirm" },
    required: ["licenseId", "confirm"],
    invalidate: ["work.licenses", "work.licenses.info"],
    after: { menu: "busy", header: "busy" },
    reply: replies("bought"),
  },
  "work.doctorLicense.start": {
    url: "/hospitals/start_license.json",
    method: "POST",
    invalidate: ["work.licenses.info"],
    showLoader: false,
  },
  "work.doctorLicense.stop": {
    url: "/hospitals/stop_license.json",
    method: "POST",
    invalidate: ["work.licenses.info"],
    showLoader: false,
  },
  "work.doctorLicense.renew": {
    url: "/hospitals/renew.json",
    method: "POST",
    invalidate: ["work.licenses.info"],
    after: { header: "quiet" },
  },
  "work.trainerLicense.start": {
    url: "/sport_activities/update_program.json",
    method: "POST",
    data: {
      "data[CoachProgram][licence_id]": "licenseId",
      "data[CoachProgram][active]": { constant: "true" },
    },
    required: ["licenseId"],
    invalidate: ["work.licenses.info"],
    showLoader: false,
  },
  "work.trainerLicense.stop": {
    url: "/sport_activities/update_program.json",
    method: "POST",
    data: {
      "data[CoachProgram][licence_id]": "licenseId",
      "data[CoachProgram][active]": { constant: "false" },
    },
    required: ["licenseId"],
    invalidate: ["work.licenses.info"],
    showLoader: false,
  },
  "work.trainerLicense.renew": {
    url: "/sport_activities/renew.json",
    method: "POST",
    invalidate: ["work.licenses.info"],
    after: { header: "quiet" },
  },
  "work.work": {
    url: "/users/begin_work.json",
    method: "POST",
    data: { "data[User][energy]": "energy", "data[Company][id]": "companyId" },
    required: ["energy", "companyId"],
    invalidate: ["work.current", "user.info.profession", "user.info"],
    after: { menu: "quiet", energy: "energy", header: "quiet" },
    showLoader: false,
    reply: workDone,
  },
  "work.beginWork": {
    url: "/users/begin_work_master.json",
    method: "POST",
    data: { "data[User][energy]": "energy", "data[Company][id]": "companyId" },
    required: ["energy", "companyId"],
    invalidate: [...company, "user.info", "user.info.profession"],
    after: { menu: "busy", energy: "energy", header: "busy" },
    reply: workDone,
  },
} as const satisfies Record<string, RequestDescription>;
