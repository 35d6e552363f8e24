/*
 * Runs urlOf over the real descriptions, with one row for each pointer, set of options and
 * expected address. A changed template therefore shows up here as a changed address. The rows
 * dwell on the edges: absent, null, zero and empty options, and characters that need escaping.
 */
import { describe, expect, it } from "vitest";
import { urlOf } from "./address";
import type { RequestValues } from "./contract";
import { descriptions, type Pointer } from "./index";

/**
 * Zero is not treated alike everywhere: user.info drops a userId of 0, while
 * business.company.effects keeps a companyId of 0 and goes to effects/0.json. A page of 0 in
 * user.search falls back to 1. For blueprints.logo.list, no group removes the whole piece with its
 * ampersand and leaves page=1, while "arms" gives group=arms&page=1. The text "a&b/ü" is escaped
 * to a%26b%2F%C3%BC, but the tab of ratings.profile_rating brings its own query and has to pass
 * unescaped.
 */
const cases: [Pointer, RequestValues, string][] = [
  ["translations.rules", {}, "/translations/getRulesPage.json"],
  ["translations.rules", { locale: "eng" }, "/translations/getRulesPage/eng.json"],
  ["user.info", { userId: 0 }, "/users/infos.json"],
  ["user.info", { userId: 7 }, "/users/infos/7.json"],
  ["user.search", { page: 0 }, "/users/search.json?page=1&name=-"],
  ["user.search", { page: 2, onlineOnly: true }, "/users/search.json?page=2&name=-&online=1"],
  ["friends.requests", { name: "" }, "/user_friends/requests.json?type=all&name=-"],
  ["military.pve.gangs", { bandId: 0 }, "/military/pve/gangs"],
  ["military.pve.gangs", { bandId: 3 }, "/military/pve/gangs/3"],
  ["groupFeed", { group: "war", subgroup: "" }, "/feed/get.json?group=war"],
  [
    "messages.usersSearch",
    { query: "a&b/ü", onlyOnline: false },
    "/users/ajax_search_user.json?query=a%26b%2F%C3%BC&onlyOnline=false",
  ],
  ["tradeCenter.stocksByCorporation", {}, "/stock_exchanges/grouped_by_corporation.json"],
  [
    "tradeCenter.stocksByCorporation",
    { itemName: "" },
    "/stock_exchanges/grouped_by_corporation.json?corporationName=",
  ],
  ["tradeCenter.currencyLotsByType", { type: 1 }, "/currency/lots/zg.json"],
  ["tradeCenter.currencyLotsByType", { type: "1" }, "/currency/lots/zd.json"],
  [
    "tradeCenter.lotsOffer",
    { currency: "zgold", itemTypeId: 5 },
    "/exchanges/lot_offers/zgold/5/price/asc.json",
  ],
  ["tradeCenter.itemsToBuy", { categoryId: null }, "/exchanges/item_buy.json"],
  ["tradeCenter.itemsToBuy", { categoryId: 4 }, "/exchanges/by_type/4.json"],
  ["tradeCenter.buyLot", { corporationId: 0 }, "/exchanges/user_buy.json"],
  ["tradeCenter.buyLot", { corporationId: 9 }, "/exchanges/corporation_buy.json"],
  [
    "news.postSearch",
    { title: "50% off?" },
    "/newspaper_posts/post_search_ajax/50%25%20off%3F.json",
  ],
  ["business.companyList", { page: 0, limit: 0 }, "/companies/user_companies_list/page:1.json"],
  ["business.companyList", { limit: 50 }, "/companies/user_companies_list/page:1/limit:50.json"],
  ["business.company.effects", { companyId: 0 }, "/companies/effects/0.json"],
  ["business.company.effects", {}, "/companies/effects.json"],
  ["party.members", { partyId: null, userName: "Ann" }, "/parties/members.json"],
  ["party.members", { partyId: 2, userName: "Ann" }, "/parties/members/2.json?userName=Ann"],
  ["party.unfriendly", {}, "/parties/unfriendly.json"],
  ["party.unfriendly", { name: "Left" }, "/parties/unfriendly/Left.json"],
  ["party.unfriendly", { partyId: 2, name: "" }, "/parties/unfriendly/2/.json"],
  ["shop.check_can_buy", { id: 8 }, "/shop/check_can_buy.json?id=8&quantity=1&currency=1"],
  ["ratings.player", { timeFilter: 0, usersFilter: 0 }, "/ratings/players.json"],
  [
    "ratings.companies",
    { timeFilter: 0, cityFilter: 0 },
    "/ratings/companies.json?timeFilter=0&cityFilter=0&productionType=0",
  ],
  [
    "ratings.profile_rating",
    { tab: "cities.json?timeFilter=2" },
    "/ratings/cities.json?timeFilter=2",
  ],
  ["blueprints.logo.list", {}, "/blueprints/logo/list.json?page=1"],
  ["blueprints.logo.list", { group: "arms" }, "/blueprints/logo/list.json?group=arms&page=1"],
];

describe("urlOf", () => {
  it.each(cases)("%s with %j goes to %s", (pointer, options, url) => {
    // Some descriptions hold two addresses, and urlOf picks one by comparing options strictly.
    // That is why a currency type of 1 leads to zg.json and the text "1" to zd.json, and why
    // corporationId 0 and 9 lead to different purchases.
    expect(urlOf(descriptions[pointer], options)).toBe(url);
  });
});
