/*
 * Describes the requests of the city hall as data: the city's figures, state companies, research
 * and its votes, purchase proposals and the city storage. A GET names the reader that types its
 * reply, if it has one, and often how long that reply stays fresh; a POST names the keys it puts
 * out of date. Those keys reach beyond this table, to bills, companies and the trade center, so
 * the tables depend on each other by key. The shared `company` list is spread into actions that
 * change a state company.
 */
import { company } from "./changes";
import type { RequestDescription } from "./contract";
import { byKey, lazy, record, text } from "./read";

/**
 * Serves `cityHall.evolutionVotes`, whose reader lives with those of the bills. Starting a vote
 * and casting one both outdate that key.
 */
const bills = lazy(() => import("./replies/city-bills"));
/**
 * Reads the list of state companies, from the same module that reads a player's own companies.
 */
const companies = lazy(() => import("./replies/companies"));
/**
 * Reads the city's purchase proposals, which pausing or deleting one puts out of date.
 */
const orders = lazy(() => import("./replies/city-orders"));
/**
 * Holds the readers of the city's own screens, from the summary to the newest citizens.
 */
const replies = lazy(() => import("./replies/city-hall"));
/**
 * Reads research and also `cityHall.effects`, which is why casting a research vote outdates the
 * effects too.
 */
const research = lazy(() => import("./replies/research"));
/**
 * Its `movedItem` reader also serves companies and corporations, so a change to it is felt in all
 * three tables.
 */
const storage = lazy(() => import("./replies/storage"));

/**
 * Validity is in milliseconds: 30_000 keeps the summary for 30 seconds, 300_000 keeps the titles
 * for 5 minutes. An entry with `after` outdates one key more than it lists, because `outdatedBy`
 * appends `user.info.short`: `cityHall.donate` lists `cityHall` and ends with `cityHall` and
 * `user.info.short`. `invalidate` is typed as plain strings, so the compiler does not notice here
 * when a key is renamed; change each list that names it as well.
 */
export const cityHall = {
  cities: { url: "/city_hall/cities.json", cache: false, reply: record({ cities: byKey(text) }) },
  cityHall: {
    url: "/city_hall/info.json",
    cacheValidityInMs: 30_000,
    reply: replies("summary"),
  },
  "cityHall.activeCitizensCount": {
    url: "/city_hall/getActiveCitizensCount.json",
    cacheValidityInMs: 30_000,
  },
  "cityHall.cups": {
    url: "/city_hall/cups.json",
    cacheValidityInMs: 60_000,
    reply: replies("cups"),
  },
  "cityHall.cupsTypes": {
    url: "/city_hall/cups_types.json",
    cacheValidityInMs: 60_000,
    reply: replies("cupTypes"),
  },
  "cityHall.cityStatistics": {
    url: "/city_hall/city_statistics.json",
    cacheValidityInMs: 60_000,
    reply: replies("statistics"),
  },
  "cityHall.titles": {
    url: "/city_hall/titles.json",
    cacheValidityInMs: 300_000,
    reply: replies("titles"),
  },
  "cityHall.government": {
    url: "/city_hall/goverment.json",
    cacheValidityInMs: 300_000,
    reply: replies("government"),
  },
  "cityHall.companies": {
    url: "/state_companies/all.json",
    cacheValidityInMs: 30_000,
    reply: companies("publicCompanies"),
  },
  "cityHall.createCompany": {
    url: "/state_companies/create_new.json",
    method: "POST",
    data: {
      "data[CompanyType][type]": "type",
      "data[CompanyType][name]": "name",
      "data[CompanyType][currency]": "currency",
      "data[CompanyType][itemId]": "itemId",
    },
    required: ["type", "name"],
    invalidate: ["cityHall.companies", "cityHall"],
  },
  "cityHall.company.upStorageLevel": {
    url: "/state_companies/up_storage_level/{companyId}.json",
    method: "POST",
    required: ["companyId"],
    invalidate: [...company, "business.storage", "cityHall"],
    after: { menu: "busy", header: "busy" },
  },
  "cityHall.storage.itemInfo": {
    url: "/city_items/get_item_info/{itemTypeId}.json",
    required: ["itemTypeId"],
    reply: storage("movedItem"),
  },
  "cityHall.companyInfo": { url: "/companies/info/{companyId}.json", required: ["companyId"] },
  "cityHall.donate": {
    url: "/city_hall/donate_money.json",
    method: "POST",
    data: {
      "data[CityHall][id]": "cityId",
      "data[CityHall][amount]": "amount",
      "data[CityHall][currency]": "currency",
    },
    required: ["cityId", "amount", "currency"],
    invalidate: ["cityHall"],
    after: { menu: "busy", header: "busy" },
  },
  "cityHall.addFunds": {
    url: "/state_companies/add_funds.json",
    method: "POST",
    data: { "data[Company][id]": "companyId", "data[StateCompany][amount_add]": "amount" },
    required: ["companyId", "amount"],
    invalidate: [...company, "cityHall"],
  },
  "cityHall.takeFunds": {
    url: "/state_companies/take_funds.json",
    method: "POST",
    data: { "data[Company][id]": "companyId", "data[StateCompany][amount_take]": "amount" },
    required: ["companyId", "amount"],
    invalidate: [...company, "cityHall"],
  },
  "cityHall.evolutionActive": {
    url: "/city_evolutions/active.json",
    cacheValidityInMs: 30_000,
    reply: research("knowledge"),
  },
  "cityHall.evolutionTree": {
    url: "/city_evolutions/tree.json",
    cacheValidityInMs: 300_000,
    reply: research("tree"),
  },
  "cityHall.evolutionInfo": {
    url: "/city_evolutions/info/{evolutionId}.json",
    required: ["evolutionId"],
    reply: research("project"),
  },
  "cityHall.evolutionVotes": {
    url: "/city_evolution_votes/show.json",
    cache: false,
    reply: bills("researchVotes"),
  },
  "cityHall.evolutionStartVoting": {
    url: "/city_evolution_votes/start_voting.json",
    method: "POST",
    data: { "data[Evolution][id]": "evolutionId" },
    required: ["evolutionId"],
    invalidate: ["cityHall.evolutionActive", "cityHall.evolutionTree", "cityHall.evolutionVotes"],
  },
  "cityHall.evolutionVote": {
    url: "/city_evolution_votes/add.json",
    method: "POST",
    data: {
      "data[CityEvolutionVote][city_evolution_id]": "cityEvolutionId",
      "data[CityEvolutionVote][vote]": "vote",
    },
    required: ["cityEvolutionId", "vote"],
    invalidate: [
      "cityHall.evolutionActive",
      "cityHall.evolutionTree",
      "cityHall.evolutionVotes",
      "cityHall.effects",
    ],
  },
  "cityHall.buyout": {
    url: "/city_item_proposals/add.json",
    method: "POST",
    data: {
      "data[CityItemProposal][item_type_id]": "itemTypeId",
      "data[CityItemProposal][need]": "amount",
      "data[CityItemProposal][price]": "price",
      "data[CityItemProposal][currency]": "currency",
    },
    required: ["itemTypeId", "amount", "price", "currency"],
    invalidate: ["cityHall.itemsBills"],
  },
  "cityHall.cityItemProposals": {
    url: "/city_item_proposals/show.json",
    cache: false,
    reply: orders("cityPurchases"),
  },
  "cityHall.deleteCityItemProposal": {
    url: "/city_item_proposals/delete_proposal/{cityItemProposalId}.json",
    method: "POST",
    required: ["cityItemProposalId"],
    invalidate: ["cityHall.cityItemProposals", "tradeCenter.lotsListCityHall"],
  },
  "cityHall.pauseCityItemProposal": {
    url: "/city_item_proposals/pause/{cityItemProposalId}.json",
    method: "POST",
    required: ["cityItemProposalId"],
    invalidate: ["cityHall.cityItemProposals", "tradeCenter.lotsListCityHall"],
  },
  "cityHall.effects": {
    url: "/city_hall/effects.json",
    cacheValidityInMs: 30_000,
    reply: research("effects"),
  },
  "cityHall.storage": {
    url: "/city_items/storage.json",
    cache: false,
    reply: storage("cityStorage"),
  },
  "cityHall.last_signups": {
    url: "/city_hall/last_signups.json",
    cache: false,
    cacheValidityInMs: 60_000,
    reply: replies("newcomers"),
  },
} as const satisfies Record<string, RequestDescription>;
