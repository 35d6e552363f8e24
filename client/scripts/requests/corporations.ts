/*
 * Describes the requests of corporations as data: their lists and details, proposals and the votes
 * on them, share buyouts, investments, storage, and the companies a corporation owns. A proposal
 * is a POST that outdates the corporation's details and, for most kinds, its votes; a vote then
 * goes out with `solutionId` and `corporationId` in the path and outdates the same screens again.
 * Actions on an owned company use addresses of their own, yet they outdate keys such as
 * `business.companyInfo` and `business.storage` that are described with the ordinary companies, so
 * the two tables have to agree on those names.
 */
import type { RequestDescription } from "./contract";
import { later } from "./read";

/**
 * Serves `business.corporationList` from the module that also reads the short list of a player's
 * companies. Neither `page` nor `limit` is required there, so a call with no options is valid and
 * asks for `page:1.json`; page 2 with limit 10 asks for `page:2/limit:10.json`. A GET that
 * requires nothing may be answered by a fresh earlier reply, and `cache: false` turns that off
 * here. An entry with a reader gets the reader's members and those of `Reply` in its type, an
 * entry without one just `Reply`, so adding a reader widens what callers can use.
 */
const replies = later(() => import("./replies/businesses"));
/**
 * Reads the candidates for manager of an owned company with the reader that
 * `business.searchManager` uses, so both searches must keep replies of one shape. Here `companyId`
 * is required and the page is not: company 12 alone gives `company_id=12&page=1&name=-`. The
 * chosen person then goes out as `managerId` in `business.corporative_company.setManager`. The
 * workers key which that action outdates starts, after its dot, with the Cyrillic letter used in
 * the companies table; copy it instead of typing it, because a Latin letter makes a different
 * string that matches no entry there.
 */
const staff = later(() => import("./replies/staff"));
/**
 * Reads an item's details for `corporation.itemInfo` with the reader that the city and company
 * tables use for the same purpose. The moves carry everything in the path: company 3, item type 8
 * and quantity 50 become `3/8/50`, in that order for both directions, and the part of the path
 * before it tells which way the items go. Both moves are addressed by company and not by
 * corporation, and they outdate `business.corporationStorage.byCompany`, which is likewise asked
 * for by `companyId`, along with the company's details and storage.
 */
const storage = later(() => import("./replies/storage"));

/**
 * Option names often differ from form fields: `userId` goes out as `stockholder` when promoting a
 * manager and as `manager` when demoting one, and in `business.createCorporationCompany` `type`
 * goes out as `id`. Accepting a buyout has `after`, so `outdatedBy` gives its three keys plus
 * `user.info.short`; rejecting has none and gives just its two.
 * `business.corporative_company.upStorageLevel` has no `after` either and therefore lists
 * `user.info.short` itself. The rename and emission prices require nothing and stay valid for
 * 3_000_000 ms, which is 50 minutes, so a changed price can go unnoticed that long.
 */
export const corporations = {
  "corporation.corporationItemInfo": {
    url: "/corporation_items/get_info_corporation/{itemId}.json",
    required: ["itemId"],
  },
  "corporation.use": {
    url: "/corporation_items/use_item.json",
    method: "POST",
    data: {
      "data[CorporationItem][item_type_id]": "itemId",
      "data[CorporationItem][city_id]": "cityId",
      "data[CorporationItem][type]": "typeId",
      "data[CorporationItem][corporationId]": "corporationId",
    },
    required: ["itemId", "cityId", "typeId", "corporationId"],
    invalidate: ["business.corporationStorage", "business.corporationInfo"],
    showLoader: false,
  },
  "corporation.useForm": {
    url: "/corporation_items/get_use_form/{itemId}.json",
    required: ["itemId"],
  },
  "business.corporationList": {
    url: "/corporations/corporation_list/page:{page=1}[/limit:{limit!}].json",
    cache: false,
    reply: replies("ownCorporations"),
  },
  "business.corporationOpenPrice": {
    url: "/corporations/get_corporation_open_price.json",
    cache: false,
  },
  "business.corporative_company.addFundsZd": {
    url: "/corporation_companies/add_funds_zd.json",
    method: "POST",
    data: { "data[Company][id]": "companyId", "data[Company][amount_add]": "amount" },
    required: ["companyId", "amount"],
    invalidate: ["business.companyInfo", "business.corporationInfo"],
    after: { menu: "busy", header: "busy" },
  },
  "business.corporative_company.addFundsZg": {
    url: "/corporation_companies/add_funds_zg.json",
    method: "POST",
    data: { "data[Company][id]": "companyId", "data[Company][amount_add]": "amount" },
    required: ["companyId", "amount"],
    invalidate: ["business.companyInfo", "business.corporationInfo"],
    after: { menu: "busy", header: "busy" },
  },
  "business.proposeDividents": {
    url: "/corporations/propose_dividends.json",
    method: "POST",
    data: {
      "data[Corporation][dividend_per_share]": "amount",
      "data[Corporation][currency]": "currency",
      "data[Corporation][id]": "corporationId",
    },
    required: ["amount", "currency", "corporationId"],
    invalidate: ["business.corporationInfo", "business.corporationVotes"],
  },
  "business.proposeEmmision": {
    url: "/corporations/propose_emission.json",
    method: "POST",
    data: { "data[Corporation][id]": "corporationId", "data[Corporation][emission]": "amount" },
    required: ["corporationId", "amount"],
    invalidate: ["business.corporationInfo", "business.corporationVotes"],
  },
  "business.proposeCorpRename": {
    url: "/corporations/rename_corporation.json",
    method: "POST",
    data: {
      "data[Corporation][id]": "corporationId",
      "data[Corporation][new_name_ru]": "name_ru",
      "data[Corporation][new_name_en]": "name_en",
    },
    required: ["corporationId", "name_ru", "name_en"],
    invalidate: [
      "business.corporationInfo",
      "business.corporationVotes",
      "business.corporationList",
    ],
  },
  "business.proposeChangeManagerUp": {
    url: "/corporations/change_manager_up.json",
    method: "POST",
    data: { "data[Corporation][id]": "corporationId", "data[Corporation][stockholder]": "userId" },
    required: ["corporationId", "userId"],
    invalidate: ["business.corporationInfo", "business.corporationVotes"],
  },
  "business.proposeChangeManagerDown": {
    url: "/corporations/change_manager_down.json",
    method: "POST",
    data: { "data[Corporation][id]": "corporationId", "data[Corporation][manager]": "userId" },
    required: ["corporationId", "userId"],
    invalidate: ["business.corporationInfo", "business.corporationVotes"],
  },
  "business.proposeCorpCompanyClose": {
    url: "/corporation_companies/close.json",
    method: "POST",
    data: {
      "data[Corporation][id]": "corporationId",
      "data[Corporation][company_id]": "companyId",
    },
    required: ["corporationId", "companyId"],
    invalidate: [
      "business.corporationInfo",
      "business.corporationVotes",
      "business.corporationList",
    ],
  },
  "business.stocksBuyoutAccept": {
    url: "/corporations/buyout_stocks_accept/{solutionId}/{corporationId}.json",
    method: "POST",
    required: ["solutionId", "corporationId"],
    invalidate: ["business.corporationInfo", "business.corporationList", "user.info"],
    after: { header: "busy" },
    showLoader: false,
  },
  "business.stocksBuyoutReject": {
    url: "/corporations/buyout_stocks_reject/{solutionId}/{corporationId}.json",
    method: "POST",
    required: ["solutionId", "corporationId"],
    invalidate: ["business.corporationInfo", "business.corporationList"],
    showLoader: false,
  },
  "business.proposeStocksBuyout": {
    url: "/corporations/propose_stocks_buyout/{corporationId}/{shareholderId}.json",
    method: "POST",
    data: {
      "data[Corporation][currency]": "currency",
      "data[Corporation][price_per_stock]": "price",
      "data[Corporation][stock_count]": "stockCount",
    },
    required: ["corporationId", "currency", "price"],
    invalidate: ["business.corporationInfo", "business.corporationList", "user.info"],
    after: { header: "busy" },
  },
  "business.proposeVotePositive": {
    url: "/corporations/vote_positive/{solutionId}/{corporationId}.json",
    method: "POST",
    required: ["solutionId", "corporationId"],
    invalidate: [
      "business.corporationInfo",
      "business.corporationVotes",
      "business.corporationList",
    ],
    showLoader: false,
  },
  "business.proposeVoteNegative": {
    url: "/corporations/vote_negative/{solutionId}/{corporationId}.json",
    method: "POST",
    required: ["solutionId", "corporationId"],
    invalidate: [
      "business.corporationInfo",
      "business.corporationVotes",
      "business.corporationList",
    ],
    showLoader: false,
  },
  "business.getCorpRenamePrice": {
    url: "/corporations/get_rename_price.json",
    cacheValidityInMs: 3_000_000,
  },
  "business.getEmissionPrice": {
    url: "/corporations/get_emission_price.json",
    cacheValidityInMs: 3_000_000,
  },
  "business.corporative_company.takeFundsZd": {
    url: "/corporation_companies/take_funds_zd.json",
    method: "POST",
    data: { "data[Company][id]": "companyId", "data[Company][amount_take]": "amount" },
    required: ["companyId", "amount"],
    invalidate: ["business.companyInfo", "business.corporationInfo"],
  },
  "business.corporative_company.takeFundsZg": {
    url: "/corporation_companies/take_funds_zg.json",
    method: "POST",
    data: { "data[Company][id]": "companyId", "data[Company][amount_take]": "amount" },
    required: ["companyId", "amount"],
    invalidate: ["business.companyInfo", "business.corporationInfo"],
  },
  "business.corporative_company.upLevel": {
    url: "/corporation_companies/up_level/{companyId}.json",
    method: "POST",
    required: ["companyId"],
    invalidate: [
      "business",
      "business.companyInfo",
      "business.сompanyWorkersInfo",
      "business.corporationInfo",
    ],
    after: { menu: "busy", header: "busy" },
  },
  "business.corporative_company.upStorageLevel": {
    url: "/corporation_companies/up_storage_level/{companyId}.json",
    method: "POST",
    required: ["companyId"],
    invalidate: ["business.companyInfo", "business.storage", "user.info.short"],
  },
  "business.moveItemsFromCorporation": {
    url: "/corporation_items/move_items_to_company/{companyId}/{itemTypeId}/{quantity}.json",
    method: "POST",
    required: ["companyId", "itemTypeId", "quantity"],
    invalidate: [
      "business.companyInfo",
      "business.storage",
      "business.corporationStorage.byCompany",
    ],
  },
  "business.moveItemsToCorporation": {
    url: "/company_items/move_items_to_corporation/{companyId}/{itemTypeId}/{quantity}.json",
    method: "POST",
    required: ["companyId", "itemTypeId", "quantity"],
    invalidate: [
      "business.companyInfo",
      "business.storage",
      "business.corporationStorage.byCompany",
    ],
  },
  "business.corporationInfo": {
    url: "/corporations/corporation_office/{corporationId}.json?page={page=1}[&limit={limit!}]",
    required: ["corporationId"],
    cacheValidityInMs: 300_000,
  },
  "business.corporationDividends": {
    url: "/corporations/corporation_dividends/{corporationId}/{limit}.json",
    required: ["corporationId"],
    cacheValidityInMs: 300_000,
  },
  "business.corporationShortInfo": {
    url: "/corporations/corporation_short_info/{corporationId}.json",
    required: ["corporationId"],
    cacheValidityInMs: 300_000,
  },
  "business.corporationVotes": {
    url: "/corporations/corporation_votes/{corporationId}.json",
    required: ["corporationId"],
  },
  "business.corporationStorage": {
    url: "/corporation_items/storage/{corporationId}.json",
    required: ["corporationId"],
  },
  "business.corporationStorage.byCompany": {
    url: "/corporation_items/storage_by_company/{companyId}.json",
    required: ["companyId"],
  },
  "business.shareHolders": {
    url: "/corporations/corporation_stockholders/{corporationId}.json",
    required: ["corporationId"],
    cacheValidityInMs: 300_000,
  },
  "business.corporative_company.searchManager": {
    url: "/corporation_companies/search_manager.json?company_id={companyId}&page={page=1}&name={name=-}",
    required: ["companyId"],
    reply: staff("candidates"),
  },
  "business.corporative_company.setManager": {
    url: "/corporation_companies/set_manager.json",
    method: "POST",
    data: { "data[Company][manager_id]": "managerId", "data[Company][id]": "companyId" },
    required: ["managerId", "companyId"],
    invalidate: ["business.сompanyWorkersInfo"],
  },
  "business.createCorporationCompany": {
    url: "/corporation_companies/create.json",
    method: "POST",
    data: {
      "data[CompanyType][corporation_master]": "corporationId",
      "data[CompanyType][id]": "type",
      "data[CompanyType][name]": "name",
      "data[CompanyType][currency]": "currency",
      "data[CompanyType][itemId]": "itemId",
    },
    required: ["corporationId", "type", "name"],
    invalidate: ["business.corporationInfo", "business.corporationList"],
  },
  "business.createCorporation": {
    url: "/corporations/create.json",
    method: "POST",
    data: {
      "data[Corporation][name_ru]": "name_ru",
      "data[Corporation][name_en]": "name_en",
      "data[Corporation][logo]": "logo",
    },
    required: ["name_ru", "name_en", "logo"],
    invalidate: ["business.corporationList"],
  },
  "business.corporationInvestZd": {
    url: "/corporations/invest_zd.json",
    method: "POST",
    data: { "data[Corporation][id]": "corporationId", "data[Corporation][zd_invest]": "amount" },
    required: ["corporationId", "amount"],
    invalidate: ["business.corporationInfo"],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
  },
  "business.corporationInvestZg": {
    url: "/corporations/invest_zg.json",
    method: "POST",
    data: { "data[Corporation][id]": "corporationId", "data[Corporation][zg_invest]": "amount" },
    required: ["corporationId", "amount"],
    invalidate: ["business.corporationInfo"],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
  },
  "corporation.itemInfo": {
    url: "/corporation_items/get_info/{itemTypeId}.json",
    required: ["itemTypeId"],
    reply: storage("movedItem"),
  },
} as const satisfies Record<string, RequestDescription>;
