/*
 * Answers for what cities buy: the orders that sellers see, the sales that fill them, and the
 * proposals that players make and mayors manage. The handlers turn received text into numbers,
 * find the trader who acts, and leave the rules to the world's `cityOrders`, whose refusals end a
 * request before it answers. A player and a company are both a `Trader`, so the two kinds of sale
 * share `ordersFor` and `fill`. An empty object is the answer for success.
 */
import type {
  CityPurchases,
  CityOrder as SentOrder,
} from "../../client/scripts/requests/replies/city-orders";
import { lotCurrencies } from "../../client/scripts/requests/replies/lots";
import { named, said, translated } from "../words/said";
import { type ItemType, itemTypes } from "../world/item-types";
import type { CityOrder } from "../world/market/city-orders";
import { materials } from "../world/materials";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import type { Trader } from "../world/trader";
import type { World } from "../world/world";
import { type Answers, whole } from "./answer";
import { ownCompany } from "./company-reply";
import { itemTypeReply } from "./inventory";
import { isOn, titleOf } from "./item-lots";
import { priceIn } from "./lots";

/** Whatever there is, be it on sale or not. */
const everything: readonly ItemType[] = [...Object.values(itemTypes), ...materials];

export const cityOrders: Answers = {
  "tradeCenter.lotsListCityHall": (_, player) => ({
    ...ordersFor(player, player.world),
    seller: player.name,
  }),

  "tradeCenter.lotsListCityHallCompany"({ companyId }, player) {
    // The company must be the player's to run. From here on it is the seller: its city decides
    // which orders are shown, and its stock what can be sold.
    const company = ownCompany(player, companyId);
    return {
      ...ordersFor(company, player.world),
      seller: { Company: { id: company.id, name: company.name } },
    };
  },

  "tradeCenter.itemTypesList": ({ category }, player) => ({
    type: titleOf(category, player),
    exchanges: everything.filter(isOn(category)).map((type) => ({
      ...itemTypeReply(type),
      type_str: named(type.category.name, player.locale),
    })),
  }),

  "cityHall.buyout"({ itemTypeId, amount, ...offered }, { world, city }) {
    // The search covers goods that nobody offers at the moment, so a city can ask for those as
    // well.
    const type = everything.find(({ id }) => id === whole(itemTypeId));
    if (!type) throw new Refusal(said("ITEMS_NO_SUCH_ITEM"));
    // This only hands in a proposal. Sellers see an order once the council has dealt with it.
    world.cityOrders.propose(city, { type, need: whole(amount), price: priceIn(offered) });
    return {};
  },

  "tradeCenter.sellToCity"({ cityLotId, number }, player) {
    player.world.cityOrders.order(whole(cityLotId)).fill(whole(number), player);
    return {};
  },

  "tradeCenter.sellToCityCompany"({ cityLotId, companyId, number }, player) {
    const company = ownCompany(player, companyId);
    // Passing the company instead of the player takes the goods from its storage and puts the
    // money in its purse.
    player.world.cityOrders.order(whole(cityLotId)).fill(whole(number), company);
    return {};
  },

  "cityHall.cityItemProposals": (_, player) => ({
    is_mayor: player.city.government.mayor === player,
    cityItemProposals: player.world.cityOrders
      .of(player.city)
      .toReversed()
      .map((order) => purchaseReply(order, player)),
  }),

  "cityHall.pauseCityItemProposal"({ cityItemProposalId }, player) {
    // The player goes along because the right to pause belongs to the mayor; the same call resumes
    // a paused purchase.
    player.world.cityOrders.pause(player, whole(cityItemProposalId));
    return {};
  },

  "cityHall.deleteCityItemProposal"({ cityItemProposalId }, player) {
    player.world.cityOrders.cancel(player, whole(cityItemProposalId));
    return {};
  },
};

const statusOf = ({ wanted, isPaused }: CityOrder) => {
  // Nothing left to buy comes before the pause, so an order that was paused after its last
  // delivery still reads as bought.
  if (wanted === 0) return said("purchase:Bought");
  return said(isPaused ? "purchase:Paused" : "purchase:Active");
};

/**
 * `need` stays the full amount and `quantity` is what has arrived, so an order for 300 with 120
 * delivered sends 300 and 120. The type turns from "buy" to "finish" when nothing is wanted any
 * more, paused or not.
 */
const purchaseReply = (
  order: CityOrder,
  { locale }: Player,
): CityPurchases["cityItemProposals"][number] => ({
  ItemType: { name: order.type.name, image: order.type.image },
  status: translated(statusOf(order), locale),
  paused: order.isPaused,
  CityItemProposal: {
    id: order.id,
    need: order.need,
    quantity: order.delivered,
    proposal_type: order.wanted === 0 ? "finish" : "buy",
    price: order.price.amount,
    currency: lotCurrencies[order.price.currency],
  },
});

/**
 * Paused orders drop out here because they aren't open. The city is the seller's, which for a
 * company is where the company stands, whatever city its owner lives in.
 */
const ordersFor = (seller: Trader, { cityOrders }: World) => ({
  city: seller.city.name,
  exchanges: cityOrders
    .of(seller.city)
    .filter(({ isOpen }) => isOpen)
    .map((order) => orderReply(order, seller)),
});

/**
 * `user_count` is what the seller can spare, not capped at what the city still wants. Asking for
 * too much is left to `fill`, which refuses it.
 */
const orderReply = (order: CityOrder, { stock }: Trader): SentOrder => ({
  id: order.id,
  name: order.type.name,
  type: order.type.type,
  image: order.type.image,
  price: order.price.amount,
  currency: lotCurrencies[order.price.currency],
  need: order.need,
  quantity: order.delivered,
  user_count: stock.spare(order.type),
});
