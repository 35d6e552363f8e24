/*
 * Describes the requests about a player's companies as data: lists and details, money, bots,
 * workers, storage, production, reports and founding. Reads carry a reader that types the reply;
 * actions are POSTs that name the keys they make stale. Two shared lists keep those names in step:
 * `company` for the screens that show a company, and `backpack` for what the player carries, both
 * spread into `invalidate` where an action touches them. Actions that need a narrower or wider set
 * write the keys out themselves.
 */
import { backpack, company } from "./changes";
import type { RequestDescription } from "./contract";
import { byKey, lazy, number, record, text } from "./read";

/**
 * Reads `business.companyListShort`, which requires no option and so can be answered from a fresh
 * reply for 30 seconds. The shared `company` list does not contain that key. Transferring,
 * renaming and founding a company therefore each name it themselves, and a new action that alters
 * what the short list shows must do the same, or the old list may be served until its time runs
 * out.
 */
const names = lazy(() => import("./replies/businesses"));
/**
 * Reads the company list, the full and short details, and the effects. The brackets in the address
 * of `business.company.effects` make the company optional: with `companyId` 5 the path ends in
 * `effects/5.json`, without it in `effects.json`. In `business.companyList`, page 2 with limit 20
 * gives `page:2/limit:20.json`, and a limit of 0 drops its part and leaves `page:2.json`.
 */
const replies = lazy(() => import("./replies/companies"));
/**
 * Reads workers, foreign workers and the candidates for manager. In `business.searchManager` an
 * absent or empty `name` is sent as `-`, so page 1 without a name asks for `page=1&name=-`. Hiring
 * foreign workers has no form: company 5, worker 2 and quantity 10 travel in the path as `5/2/10`,
 * in that order, so the order of the placeholders matters.
 */
const staff = lazy(() => import("./replies/staff"));
/**
 * Reads a company's storage and the details of an item to be moved. A move changes two places, and
 * its `invalidate` covers both: moves to or from the player spread `company` and `backpack` around
 * `business.storage`, which makes 4 + 1 + 6 = 11 keys, while moves to or from the city name
 * `cityHall.storage` instead of the backpack, which makes 6.
 */
const storage = lazy(() => import("./replies/storage"));
/**
 * Reads a new report and the archive of earlier ones. `business.generateReport` is a POST with a
 * reader, so its reply has members of its own besides those of `Reply`. It lists the archive and
 * the company details as stale, and its `after` adds `user.info.short`, three keys in all; the
 * header then loads anew without the busy overlay.
 */
const reports = lazy(() => import("./replies/company-reports"));
/**
 * Reads the reply to `business` and the reply to founding a company. `business.createCompany`
 * requires `type` and `name`, while `currency` and `itemId` are optional to the caller's type. It
 * outdates both lists of companies, and through `after` also `user.info.short`, but not the
 * details of a company, since it names its keys instead of spreading `company`.
 */
const founding = lazy(() => import("./replies/founding"));
/**
 * Reads what a company can produce and what the types of company can. Adding a blueprint sends the
 * item as `userItemId` and outdates the production list together with the whole `backpack`.
 * `business.setProduction` spreads `company` alone, so choosing another product leaves the
 * production list as it was.
 */
const production = lazy(() => import("./replies/production"));

/**
 * The two currencies have separate addresses instead of a currency option, so a change to
 * `business.addFundsZd` usually has a counterpart in `business.addFundsZg`. Adding sends the sum
 * as `amount_add` and taking as `amount_take`, though callers pass `amount` for both. These four
 * set `showLoader` to false and reload menu and header quietly, whereas raising a level shows the
 * busy overlay on both. Small replies, such as `sum_spent` or the company types, are read by a
 * `record` written in place. `as const` must stay, as option names and reply types are read off
 * these literals.
 */
export const companies = {
  business: {
    url: "/companies/user_companies_list.json",
    cacheValidityInMs: 30_000,
    reply: founding("catalogue"),
  },
  "business.generateReport": {
    url: "/company_reports/generate_report.json",
    method: "POST",
    data: {
      "data[CompanyReport][companyId]": "companyId",
      "data[CompanyReport][reportType]": "reportType",
    },
    required: ["companyId", "reportType"],
    invalidate: ["business.getReports", "business.companyInfo"],
    after: { header: "quiet" },
    reply: reports("generated"),
  },
  "business.getReports": {
    url: "/company_reports/get_reports/{companyId}.json",
    required: ["companyId"],
    reply: reports("archive"),
  },
  "business.hireBot": {
    url: "/company_bots/hire_bot.json",
    method: "POST",
    data: { "data[CompanyBot][companyId]": "companyId", "data[CompanyBot][botType]": "botType" },
    required: ["companyId", "botType"],
    invalidate: ["business.companyInfo", "business.corporationInfo"],
    showLoader: false,
  },
  "business.updateAccountant": {
    url: "/company_bots/update_accountant.json",
    method: "POST",
    data: { "data[CompanyBot][companyId]": "companyId", "data[CompanyBot][sum]": "sum" },
    required: ["companyId", "sum"],
    invalidate: ["business.companyInfo", "business.corporationInfo"],
    showLoader: false,
  },
  "business.updateLogistican": {
    url: "/company_bots/update_logistican.json",
    method: "POST",
    data: { "data[CompanyBot][companyId]": "companyId", "data[CompanyBot][values]": "values" },
    required: ["companyId", "values"],
    invalidate: ["business.companyInfo", "business.corporationInfo"],
    showLoader: false,
  },
  "business.toggleActive": {
    url: "/company_bots/toggle_active.json",
    method: "POST",
    data: { "data[CompanyBot][companyId]": "companyId", "data[CompanyBot][botType]": "botType" },
    required: ["companyId", "botType"],
    invalidate: ["business.companyInfo"],
    showLoader: false,
  },
  "business.botLvlUp": {
    url: "/company_bots/lvl_up.json",
    method: "POST",
    data: { "data[CompanyBot][companyId]": "companyId", "data[CompanyBot][botType]": "botType" },
    required: ["companyId", "botType"],
    invalidate: ["business.companyInfo", "business.corporationInfo"],
    showLoader: false,
  },
  "business.addBlueprintToProduction": {
    url: "/companies/add_blueprint_to_production.json",
    method: "POST",
    data: { "data[Company][id]": "companyId", "data[Company][user_item_id]": "userItemId" },
    required: ["companyId", "userItemId"],
    invalidate: [...backpack, "business.getProductionList"],
  },
  "business.companyList": {
    url: "/companies/user_companies_list/page:{page=1}[/limit:{limit!}].json",
    required: ["page"],
    reply: replies("companyList"),
  },
  "business.companyListShort": {
    url: "/companies/user_companies_list_short.json",
    cacheValidityInMs: 30_000,
    reply: names("ownCompanies"),
  },
  "business.companyInfo": {
    url: "/companies/info/{companyId}.json",
    required: ["companyId"],
    cacheValidityInMs: 30_000,
    reply: replies("companyInfo"),
  },
  "business.companyShortInfo": {
    url: "/companies/short_info/{companyId}.json",
    required: ["companyId"],
    cacheValidityInMs: 30_000,
    reply: replies("companyShortInfo"),
  },
  // The letter after the dot of these two names is the Cyrillic "с", here and for every caller.
  "business.сompanyWorkersInfo": {
    url: "/company_workers/workers_info/{companyId}.json",
    cache: false,
    reply: staff("workersInfo"),
  },
  "business.сompanyWorkersList": {
    url: "/company_workers/list_workers/{companyId}.json",
    required: ["companyId"],
    reply: staff("workersList"),
  },
  "business.companyForeignWorkers": {
    url: "/company_foreign_workers/available/{companyId}.json",
    required: ["companyId"],
    reply: staff("foreignWorkers"),
  },
  "business.companyForeignWorkersMaxSalary": {
    url: "/company_foreign_workers/max_foreign_worker_salary/{companyId}.json",
    required: ["companyId"],
    reply: staff("foreignSalary"),
  },
  "business.hireForeignWorkers": {
    url: "/company_foreign_workers/add/{companyId}/{workerId}/{quantity}.json",
    method: "POST",
    required: ["companyId", "workerId", "quantity"],
    invalidate: [...company, "business.сompanyWorkersInfo", "business.companyForeignWorkers"],
    showLoader: false,
  },
  "business.saveVacancy": {
    url: "/vacancies/save_vacancy.json",
    method: "POST",
    data: {
      "data[CompanyVacancy][company_id]": "companyId",
      "data[CompanyVacancy][salary]": "salary",
      "data[CompanyVacancy][level]": "level",
      "data[CompanyVacancy][is_hiring]": "is_hiring",
    },
    required: ["companyId", "salary", "level", "is_hiring"],
    invalidate: [...company, "business.сompanyWorkersInfo"],
    showLoader: false,
  },
  "business.addFundsZd": {
    url: "/companies/add_funds_zd.json",
    method: "POST",
    data: { "data[Company][id]": "companyId", "data[Company][amount_add]": "amount" },
    required: ["companyId", "amount"],
    invalidate: ["business.companyInfo", "business.companyList"],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
  },
  "business.addFundsZg": {
    url: "/companies/add_funds_zg.json",
    method: "POST",
    data: { "data[Company][id]": "companyId", "data[Company][amount_add]": "amount" },
    required: ["companyId", "amount"],
    invalidate: ["business.companyInfo", "business.companyList"],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
  },
  "business.company.transfer": {
    url: "/companies/transfer.json",
    method: "POST",
    data: { "data[Corporation][id]": "corporationId", "data[Company][id]": "companyId" },
    required: ["corporationId", "companyId"],
    invalidate: [...company, "business.companyListShort"],
  },
  "business.editCompanyName": {
    url: "/companies/edit_company_name.json",
    method: "POST",
    data: { "data[Company][id]": "companyId", "data[Company][name]": "name" },
    required: ["companyId", "name"],
    invalidate: [...company, "business.companyListShort"],
  },
  "business.takeFundsZd": {
    url: "/companies/take_funds_zd.json",
    method: "POST",
    data: { "data[Company][id]": "companyId", "data[Company][amount_take]": "amount" },
    required: ["companyId", "amount"],
    invalidate: ["business.companyInfo", "business.companyList"],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
  },
  "business.takeFundsZg": {
    url: "/companies/take_funds_zg.json",
    method: "POST",
    data: { "data[Company][id]": "companyId", "data[Company][amount_take]": "amount" },
    required: ["companyId", "amount"],
    invalidate: ["business.companyInfo", "business.companyList"],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
  },
  "business.upLevel": {
    url: "/companies/up_level/{companyId}.json",
    method: "POST",
    required: ["companyId"],
    invalidate: [...company, "business.сompanyWorkersInfo"],
    after: { menu: "busy", header: "busy" },
  },
  "business.upStorageLevel": {
    url: "/companies/up_storage_level/{companyId}.json",
    method: "POST",
    required: ["companyId"],
    invalidate: [...company, "business.storage"],
    after: { menu: "busy", header: "busy" },
  },
  "business.deleteWorker": {
    url: "/company_workers/delete_worker/{workerId}.json",
    method: "POST",
    required: ["workerId"],
    invalidate: [...company, "business.сompanyWorkersInfo"],
  },
  "business.deleteForeignWorker": {
    url: "/company_foreign_workers/delete/{companyId}/{workerTypeId}/{workerId}/{quantity}.json",
    method: "POST",
    required: ["companyId", "workerId", "quantity"],
    invalidate: [...company, "business.сompanyWorkersInfo"],
  },
  "business.ForeignWorkerTotalSallary": {
    url: "/company_foreign_workers/total_worker_sallary/{companyId}/{workerTypeId}/{workerId}.json",
    required: ["companyId", "workerId"],
    reply: record({ sum_spent: number }),
  },
  "business.storage": {
    url: "/company_items/storage/{companyId}.json",
    required: ["companyId"],
    reply: storage("companyStorage"),
  },
  "business.moveItemsToCompany": {
    url: "/user_items/move_items_to_company/{companyId}/{itemTypeId}/{quantity}.json",
    method: "POST",
    required: ["companyId", "itemTypeId", "quantity"],
    invalidate: [...company, "business.storage", ...backpack],
  },
  "business.moveItemsToUser": {
    url: "/company_items/move_items_to_user/{companyId}/{itemTypeId}/{quantity}.json",
    method: "POST",
    required: ["companyId", "itemTypeId", "quantity"],
    invalidate: [...company, "business.storage", ...backpack],
  },
  "business.moveItemsFromCityToCompany": {
    url: "/city_items/move_items_to_company/{companyId}/{itemTypeId}/{quantity}.json",
    method: "POST",
    required: ["companyId", "itemTypeId", "quantity"],
    invalidate: [...company, "business.storage", "cityHall.storage"],
  },
  "business.moveItemsToCity": {
    url: "/company_items/move_items_to_city/{companyId}/{itemTypeId}/{quantity}.json",
    method: "POST",
    required: ["companyId", "itemTypeId", "quantity"],
    invalidate: [...company, "business.storage", "cityHall.storage"],
  },
  "business.searchManager": {
    url: "/companies/search_manager.json?page={page=1}&name={name=-}",
    required: ["page"],
    reply: staff("candidates"),
  },
  "business.setManager": {
    url: "/companies/set_manager.json",
    method: "POST",
    data: { "data[Company][manager_id]": "managerId", "data[Company][id]": "companyId" },
    required: ["managerId", "companyId"],
    invalidate: ["business.сompanyWorkersInfo", "business.companyInfo"],
  },
  "business.setProduction": {
    url: "/companies/set_production.json",
    method: "POST",
    data: { "data[Company][id]": "companyId", "data[Company][current_production]": "itemId" },
    required: ["companyId", "itemId"],
    invalidate: [...company],
  },
  "business.getProductionList": {
    url: "/companies/production_list/{companyId}.json",
    required: ["companyId"],
    reply: production("productionList"),
  },
  "business.getCompanyTypeList": {
    url: "/companies/getCompanyTypes.json",
    cache: false,
    reply: record({ companyTypes: byKey(text) }),
  },
  "business.getProductionListCompanyType": {
    url: "/companies/production_list_company_type.json",
    reply: production("productionOfTypes"),
  },
  "business.createCompany": {
    url: "/companies/create_new.json",
    method: "POST",
    data: {
      "data[CompanyType][type]": "type",
      "data[CompanyType][name]": "name",
      "data[CompanyType][currency]": "currency",
      "data[CompanyType][itemId]": "itemId",
    },
    required: ["type", "name"],
    invalidate: ["business.companyList", "business.companyListShort"],
    after: { header: "busy" },
    reply: founding("founded"),
  },
  "business.itemInfo": {
    url: "/company_items/get_info/{itemTypeId}.json",
    required: ["itemTypeId"],
    reply: storage("movedItem"),
  },
  "business.company.effects": {
    url: "/companies/effects[/{companyId}].json",
    cache: false,
    reply: replies("companyEffects"),
  },
} as const satisfies Record<string, RequestDescription>;
