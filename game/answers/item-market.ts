/*
 * Maps the requests of the trade centre to the functions that build their replies, with the player
 * acting as both trader and reader. Only buying, putting up and changing the price of a lot alter
 * the world; the rest are lists.
 */
import { named } from "../words/said";
import { corporationOf } from "../world/market/on-behalf";
import type { Player } from "../world/player";
import { type Answers, told, whole } from "./answer";
import {
  bought,
  itemsOnSale,
  lotsOnOffer,
  ownLots,
  putUp,
  sellableItems,
  sellableShelves,
  shelfNames,
} from "./item-lots";
import { priceIn } from "./lots";

/**
 * The key for shares differs between the buying and the selling list, so the caller passes it in.
 */
const otherMarkets = (shares: string, { locale }: Player) => ({
  categories: {
    [named("Money and shares", locale)]: {
      currencies: named("Currency", locale),
      [shares]: named("Shares", locale),
    },
  },
});

/** Where players buy and sell things. */
export const itemMarket: Answers = {
  "tradeCenter.itemGroups": (_, player) => shelfNames(player),

  "tradeCenter.businessGroups": (_, player) => otherMarkets("shares", player),

  "tradeCenter.lotsList": ({ category }, player) => itemsOnSale(player, player, category),

  "tradeCenter.lotsOffer": (choice, player) => lotsOnOffer(player, player, choice),

  "tradeCenter.buyLot"({ exchangeId, number, corporationId }, player) {
    const id = whole(corporationId);
    // Zero means that players buy for themselves; a higher id goes through corporationOf, and that
    // corporation becomes the buyer.
    const buyer = id > 0 ? corporationOf(player, id) : player;
    const count = whole(number);
    const { type } = player.world.itemMarket.buy(buyer, whole(exchangeId), count);
    return told(bought(buyer, count, type));
  },

  "tradeCenter.userLots": (_, player) => ownLots(player, player.world),

  "tradeCenter.availableItemGroups": (_, player) => sellableShelves(player),

  "tradeCenter.availableBusinessGroups": (_, player) => otherMarkets("stocks", player),

  "tradeCenter.availableItems": ({ category }, player) => sellableItems(player, category),

  "tradeCenter.createLot": (lot, player) => putUp(player, player.world, lot),

  "tradeCenter.editLot"({ exchangeId, ...asked }, player) {
    // What is left of the request after exchangeId is taken out holds the new price and its
    // currency.
    player.world.itemMarket.change(player, whole(exchangeId), priceIn(asked));
    return {};
  },
};
