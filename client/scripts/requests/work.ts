import { json, type RequestDescription } from "./contract";

/** The player's job; `actual_salary` gives the pay for each amount of energy on offer. */
export interface CurrentJob {
  readonly company_id: number;
  readonly profession_type_id: number;
  readonly actual_salary: Readonly<Record<string, number>>;
}

export const work = {
  "work.current": { url: "/users/user_work.json", cache: false, reply: json<CurrentJob> },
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
  "work.vacancies": { url: "/vacancies/index.json", cacheValidityInMs: 10_000 },
  "work.vacancies.forProfession": {
    url: "/vacancies/index.json",
    method: "POST",
    data: { "data[CompanyVacancy][profession_type_id]": "professionId" },
    required: ["professionId"],
    googleAnalyticsIgnore: true,
  },
  "work.vacancies.accept": {
    url: "/vacancies/work_vacancy.json",
    method: "POST",
    data: { "data[CompanyVacancy][id]": "vacancyId" },
    required: ["vacancyId"],
    invalidate: ["work.current", "user.info.profession", "work.vacancies.forProfession"],
  },
  "work.licenses": { url: "/libraries/licenses.json", cacheValidityInMs: 30_000 },
  "work.licenses.info": { url: "/libraries/licences_info.json", cache: false },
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
  },
  "work.work": {
    url: "/users/begin_work.json",
    method: "POST",
    data: { "data[User][energy]": "energy", "data[Company][id]": "companyId" },
    required: ["energy", "companyId"],
    invalidate: ["work.current", "user.info.profession"],
    after: { menu: "quiet", energy: "energy", header: "quiet" },
    showLoader: false,
  },
  "work.beginWork": {
    url: "/users/begin_work_master.json",
    method: "POST",
    data: { "data[User][energy]": "energy", "data[Company][id]": "companyId" },
    required: ["energy", "companyId"],
    invalidate: ["business.companyInfo", "user.info", "user.info.short"],
    after: { menu: "busy", energy: "energy", header: "busy" },
  },
} as const satisfies Record<string, RequestDescription>;
