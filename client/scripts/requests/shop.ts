import type { RequestDescription } from "./contract";

export const shop = {
  "shop.list": { url: "/shop/index.json", cache: false },
  "shop.militarylist": { url: "/shop/military.json", cache: false },
  "shop.check_can_buy": {
    url: "/shop/check_can_buy.json?id={id}&quantity={quantity=1}&currency={currency=1}",
    required: ["id"],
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
  },
} as const satisfies Record<string, RequestDescription>;
