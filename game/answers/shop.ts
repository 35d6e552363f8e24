/*
 * Answers the calls that list goods, check an order and carry it out, for two shops. The received
 * currency picks the shop, and that shop's own object decides, first in the check and then in the
 * purchase. Both calls read the order in the same way, so that the two can be matched.
 */
import type { Goods as GoodsReply } from "../../client/scripts/requests/replies/shop";
import type { ReceivedOptions } from "../http/match";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import type { Goods, Shop } from "../world/shop";
import { type Answers, inSeconds, whole } from "./answer";

export const shop: Answers = {
  "shop.list": (_, { world }) => ({ goods: world.shop.goods.map(listed) }),
  "shop.militarylist": (_, { world }) => ({ goods: world.armyShop.goods.map(listed) }),

  "shop.check_can_buy"(options, player) {
    const order = ordered(options);
    shopFor(options, player).allow(player, order);
    return { status: "success", id: order.id, quantity: order.count };
  },

  "shop.buy"(options, player) {
    const order = ordered(options);
    const price = shopFor(options, player).buy(player, order);
    return { status: "success", id: order.id, quantity: order.count, price };
  },
};

type Order = ReceivedOptions<"shop.buy">;

const ordered = ({ id, quantity }: Order) => ({ id: whole(id), count: whole(quantity) });

/** Each shop takes a currency of its own. */
function shopFor({ currency }: Order, { world }: Player): Shop {
  // Options are compared as received, as text; any other currency, or none, is refused.
  if (currency === "1") return world.shop;
  if (currency === "3") return world.armyShop;
  throw new Refusal();
}

/**
 * The stored price is already reduced, so the full one is worked back: 80 at a discount of 20
 * gives 80 / 0.8 = 100.
 */
const listed = ({ id, type, count, price, discount = 0, visits, end = 0 }: Goods): GoodsReply => ({
  id,
  item_type_id: type.id,
  title: type.name,
  description: type.description,
  image: type.image,
  quantity: count,
  price,
  full_price: price / (1 - discount / 100),
  discount,
  is_special: visits !== undefined,
  published_end: inSeconds(end),
});
