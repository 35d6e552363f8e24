/*
 * Describes the shop's requests as plain data, from address and parameters to the reader of the
 * reply. Both lists of goods share one reader, and a purchase names the cached replies that it
 * makes stale.
 */
import { backpack } from "./changes";
import type { RequestDescription } from "./contract";
import { lazy } from "./read";

const replies = lazy(() => import("./replies/shop"));

/**
 * The check and the purchase both require only `id` and both carry `=1` for quantity and currency,
 * so a change to one of them belongs in the other too.
 */
export const shop = {
  "shop.list": { url: "/shop/index.json", cache: false, reply: replies("goodsOnSale") },
  "shop.militarylist": {
    url: "/shop/military.json",
    cache: false,
    reply: replies("goodsOnSale"),
  },
  "shop.check_can_buy": {
    url: "/shop/check_can_buy.json?id={id}&quantity={quantity=1}&currency={currency=1}",
    required: ["id"],
    reply: replies("permission"),
  },
  "shop.buy": {
    url: "/shop/buy.json",
    method: "POST",
    data: {
      "data[ShopGoods][id]": "id",
      "data[ShopGoods][quantity]": "quantity=1",
      "data[ShopGoods][currency]": "currency=1",
    },
    required: ["id"],
    invalidate: [...backpack, "military.info"],
    after: { header: "quiet" },
    reply: replies("purchase"),
  },
} as const satisfies Record<string, RequestDescription>;
