/*
 * Answers the market requests of companies and corporations. Each handler first finds the holder
 * that trades, through ownCompany or corporationOf, so an id the player may not use stops the call
 * before anything on the market is touched. The holder then goes to the same helpers whichever
 * kind it is, and what differs is mostly the names of the reply's fields. Numbers from the request
 * pass through whole before they are used.
 */
import { corporationOf } from "../world/market/on-behalf";
import { type Answers, told, whole } from "./answer";
import { ownCompany } from "./company-reply";
import {
  bought,
  itemsOnSale,
  lotsOnOffer,
  ownLots,
  putUp,
  shelfNames,
  storedGoods,
} from "./item-lots";
import { priceIn } from "./lots";

/** Where companies and corporations buy and sell things. */
export const companyMarket: Answers = {
  "tradeCenter.companyItemGroups": (_, player) => shelfNames(player),

  "tradeCenter.lotsListCompany": ({ companyId, category }, player) =>
    itemsOnSale(ownCompany(player, companyId), player, category),

  "tradeCenter.lotsOfferCompany": ({ companyId, ...choice }, player) =>
    lotsOnOffer(ownCompany(player, companyId), player, choice),

  "tradeCenter.buyLotCompany"({ companyId, exchangeId, number }, player) {
    const company = ownCompany(player, companyId);
    // Read once, so that the number bought and the number told in the reply are the same.
    const count = whole(number);
    const { type } = player.world.itemMarket.buy(company, whole(exchangeId), count);
    return told(bought(company, count, type));
  },

  "tradeCenter.lotsCompany"({ companyId }, player) {
    const company = ownCompany(player, companyId);
    return { ...ownLots(company, player.world), city: company.city.name };
  },

  "tradeCenter.editCompanyLot"({ companyId, exchangeId, ...asked }, player) {
    const company = ownCompany(player, companyId);
    // What is left in asked after both ids are taken out holds the new price.
    player.world.itemMarket.change(company, whole(exchangeId), priceIn(asked));
    return {};
  },

  "tradeCenter.companyItemsToSell"({ companyId }, player) {
    // The helper calls the stored goods held; here they become CompanyItem, so { held: x, ...rest
    // } leaves as { ...rest, CompanyItem: x }.
    const { items, ...sales } = storedGoods(ownCompany(player, companyId), player);
    return {
      ...sales,
      companyItemsArray: items.map(({ held, ...item }) => ({ ...item, CompanyItem: held })),
    };
  },

  "tradeCenter.corporationItemsToSell"({ corporationId }, player) {
    // The same goods as for a company, but under the names corporationItemsArray and
    // CorporationItem.
    const corporation = corporationOf(player, whole(corporationId));
    const { items, ...sales } = storedGoods(corporation, player);
    return {
      ...sales,
      corporationItemsArray: items.map(({ held, ...item }) => ({ ...item, CorporationItem: held })),
    };
  },

  "tradeCenter.createLotCompany": ({ companyId, ...lot }, player) =>
    putUp(ownCompany(player, companyId), player.world, lot),

  "tradeCenter.createLotCorporation": ({ corporationId, ...lot }, player) =>
    putUp(corporationOf(player, whole(corporationId)), player.world, lot),
};
