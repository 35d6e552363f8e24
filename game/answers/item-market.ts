import { corporationOf } from "../world/market/on-behalf";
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

/** Where players buy and sell things. */
export const itemMarket: Answers = {
  "tradeCenter.itemGroups": () => shelfNames(),

  "tradeCenter.businessGroups": () => ({
    categories: { "Money and shares": { currencies: "Currency", shares: "Shares" } },
  }),

  "tradeCenter.lotsList": ({ category }, player) => itemsOnSale(player, player.world, category),

  "tradeCenter.lotsOffer": (choice, player) => lotsOnOffer(player, player.world, choice),

  "tradeCenter.buyLot"({ exchangeId, number, corporationId }, player) {
    const id = whole(corporationId);
    const buyer = id > 0 ? corporationOf(player, id) : player;
    const count = whole(number);
    const { type } = player.world.itemMarket.buy(buyer, whole(exchangeId), count);
    return told(bought(buyer, count, type));
  },

  "tradeCenter.userLots": (_, player) => ownLots(player, player.world),

  "tradeCenter.availableItemGroups": (_, player) => sellableShelves(player),

  "tradeCenter.availableBusinessGroups": () => ({
    categories: { "Money and shares": { currencies: "Currency", stocks: "Shares" } },
  }),

  "tradeCenter.availableItems": ({ category }, player) =>
    sellableItems(player, player.world, category),

  "tradeCenter.createLot": (lot, player) => putUp(player, player.world, lot),

  "tradeCenter.editLot"({ exchangeId, ...asked }, player) {
    player.world.itemMarket.change(player, whole(exchangeId), priceIn(asked));
    return {};
  },
};
