import type { Goods as GoodsReply } from "../../client/scripts/requests/replies/shop";
import type { ReceivedOptions } from "../http/match";
import { Refusal } from "../world/refusal";
import type { Goods } from "../world/shop";
import { type Answers, whole } from "./answer";

export const shop: Answers = {
  "shop.list": (_, { world }) => ({ goods: world.shop.goods.map(listed) }),

  "shop.check_can_buy"(options, player) {
    const order = ordered(options);
    player.world.shop.allow(player, order);
    return { status: "success", id: order.id, quantity: order.count };
  },

  "shop.buy"(options, player) {
    const order = ordered(options);
    const price = player.world.shop.buy(player, order);
    return { status: "success", id: order.id, quantity: order.count, price };
  },
};

const zGold = "1";

function ordered({ id, quantity, currency }: ReceivedOptions<"shop.buy">) {
  if (currency !== zGold) throw new Refusal("The shop takes zGold alone");
  return { id: whole(id), count: whole(quantity) };
}

const listed = ({ id, type, count, price, discount = 0, visits, end = 0 }: Goods): GoodsReply => ({
  id,
  item_type_id: type.id,
  title: type.name.replace("%%", "%"),
  description: type.description,
  image: type.image,
  quantity: count,
  price,
  full_price: price / (1 - discount / 100),
  discount,
  is_special: visits !== undefined,
  published_end: Math.floor(end / 1000),
});
