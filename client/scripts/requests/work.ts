import { type Currency, type Flag, json, type Numeric, type RequestDescription } from "./contract";

/** Where the player works, and what that pays. */
export interface Job {
  readonly worker: Flag;
  readonly company_id: number;
  readonly company_name: string;
  readonly company_type: string;
  readonly company_worker_id: number;
  readonly profession_type_id: number;
  readonly profession_name: string;
  /** The pay for each amount of energy on offer. */
  readonly actual_salary: Readonly<Record<string, number>>;
}

/** The player's job; without one `worker` is 0 and the rest is missing or means nothing. */
export type CurrentWork = Partial<Job>;

export const isEmployed = (work: CurrentWork): work is Job => Boolean(work.worker);

export interface WorkEffect {
  readonly description: string;
  readonly value: Numeric;
}

export interface WorkReport {
  readonly user_production_coefficient: number;
  readonly user_energy_spent: number;
  readonly CityEffects: readonly WorkEffect[];
  readonly UserEffects: readonly WorkEffect[];
  readonly CompanyEffects?: readonly WorkEffect[];
  readonly user_production_points: number;
  readonly salary_per_production_point: number;
  /** In percent. */
  readonly tax: number;
  readonly salary: number;
}

/** What the player's work has brought. */
export interface WorkDone {
  readonly short_work_report: {
    readonly company_id: number;
    readonly today_production_points: number;
    readonly exp: number;
    readonly profession_exp: number;
    readonly salary: number;
  };
  readonly work_report: WorkReport;
}

/** Names of the professions by their type id. */
export interface ProfessionOptions {
  readonly professionOptions: Readonly<Record<string, string>>;
}

export interface Vacancy {
  readonly Company: {
    readonly id: number;
    readonly name: string;
    readonly company_type_id: number;
  };
  readonly CompanyVacancy: {
    readonly id: number;
    readonly company_id: number;
    readonly level: number;
    readonly salary: number;
  };
  readonly ProfessionType: { readonly name: string };
}

export interface Vacancies extends ProfessionOptions {
  /** Names of the company types by their id. */
  readonly companyTypes: Readonly<Record<string, string>>;
  readonly vacancies: readonly Vacancy[];
  /** The job that the player has already. */
  readonly userWork: {
    readonly CompanyWorker?: { readonly id: number; readonly company_id: number };
  };
}

/** A licence to treat or to train others; `id` is 0 or empty when the player has none. */
export interface Licence {
  readonly id: Numeric;
  readonly licence_type_info: { readonly name: string };
  readonly licence_level: number;
  readonly licence_experience: number;
  readonly nextLevelExp: number;
  readonly can_extend: Flag;
  readonly renew_cost: number;
  readonly renew_currency: Currency;
  readonly price: number;
  readonly currency?: Currency;
}

export interface DoctorLicence extends Licence {
  readonly patients_left: number;
  readonly is_active: Flag;
}

export interface CoachLicence extends Licence {
  readonly licence_energy_left: number;
  readonly active: Flag;
}

export interface Licences {
  readonly doctor: DoctorLicence;
  readonly coach: CoachLicence;
}

export const work = {
  "work.current": { url: "/users/user_work.json", cache: false, reply: json<CurrentWork> },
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
    reply: json<ProfessionOptions>,
  },
  "work.vacancies.forProfession": {
    url: "/vacancies/index.json",
    method: "POST",
    isRepeatable: true,
    data: { "data[CompanyVacancy][profession_type_id]": "professionId" },
    required: ["professionId"],
    googleAnalyticsIgnore: true,
    reply: json<Vacancies>,
  },
  "work.vacancies.accept": {
    url: "/vacancies/work_vacancy.json",
    method: "POST",
    data: { "data[CompanyVacancy][id]": "vacancyId" },
    required: ["vacancyId"],
    invalidate: ["work.current", "user.info.profession", "work.vacancies.forProfession"],
  },
  "work.licenses": { url: "/libraries/licenses.json", cacheValidityInMs: 30_000 },
  "work.licenses.info": {
    url: "/libraries/licences_info.json",
    cache: false,
    reply: json<Licences>,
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
  },
  "work.licenses.buyTrainerLicense": {
    url: "/libraries/buy_license.json",
    method: "POST",
    data: { "data[GrantType][id]": "licenseId", "data[License][confirm]": "confirm" },
    required: ["licenseId", "confirm"],
    invalidate: ["work.licenses", "work.licenses.info"],
    after: { menu: "busy", header: "busy" },
  },
  "work.doctorLicense.start": {
    url: "/hospitals/start_license.json",
    method: "POST",
    invalidate: ["work.licenses.info"],
  },
  "work.doctorLicense.stop": {
    url: "/hospitals/stop_license.json",
    method: "POST",
    invalidate: ["work.licenses.info"],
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
    invalidate: ["work.current", "user.info.profession"],
    after: { menu: "quiet", energy: "energy", header: "quiet" },
    showLoader: false,
    reply: json<WorkDone>,
  },
  "work.beginWork": {
    url: "/users/begin_work_master.json",
    method: "POST",
    data: { "data[User][energy]": "energy", "data[Company][id]": "companyId" },
    required: ["energy", "companyId"],
    invalidate: ["business.companyInfo", "user.info", "user.info.short"],
    after: { menu: "busy", energy: "energy", header: "busy" },
    reply: json<WorkDone>,
  },
} as const satisfies Record<string, RequestDescription>;
