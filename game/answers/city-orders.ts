import type { CityOrder as SentOrder } from "../../client/scripts/requests/replies/city-orders";
import type { CityOrder } from "../world/market/city-orders";
import { companyOf } from "../world/market/on-behalf";
import type { Trader } from "../world/trader";
import type { World } from "../world/world";
import { type Answers, whole } from "./answer";

export const cityOrders: Answers = {
  "tradeCenter.lotsListCityHall": (_, player) => ({
    ...ordersFor(player, player.world),
    seller: player.name,
  }),

  "tradeCenter.lotsListCityHallCompany"({ companyId }, player) {
    const company = companyOf(player, whole(companyId));
    return {
      ...ordersFor(company, player.world),
      seller: { Company: { id: company.id, name: company.name } },
    };
  },

  "tradeCenter.sellToCity"({ cityLotId, number }, player) {
    player.world.cityOrders.order(whole(cityLotId)).fill(whole(number), player);
    return {};
  },

  "tradeCenter.sellToCityCompany"({ cityLotId, companyId, number }, player) {
    const company = companyOf(player, whole(companyId));
    player.world.cityOrders.order(whole(cityLotId)).fill(whole(number), company);
    return {};
  },
};

const ordersFor = (seller: Trader, { cityOrders }: World) => ({
  city: seller.city.name,
  exchanges: cityOrders.of(seller.city).map((order) => orderReply(order, seller)),
});

const orderReply = (order: CityOrder, { stock }: Trader): SentOrder => ({
  id: order.id,
  name: order.type.name,
  type: order.type.type,
  image: order.type.image,
  price: order.price.amount,
  currency: order.price.currency === "zg" ? "zgold" : "dadizuro",
  need: order.need,
  quantity: order.delivered,
  user_count: stock.spare(order.type),
});
