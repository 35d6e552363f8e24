import { flag, list, number, record, text, type Value } from "../read";

const goods = record({
  id: number,
  item_type_id: number,
  title: text,
  description: text,
  /** The picture's path on the game server. */
  image: text,
  /** How many pieces there are in one purchase. */
  quantity: number,
  price: number,
  /** Before the discount. */
  full_price: number,
  /** In percent; 0 without one. */
  discount: number,
  is_special: flag,
  /** In Unix seconds; 0 where the offer doesn't end. */
  published_end: number,
});
export type Goods = Value<typeof goods>;

/** What a shop sells, be it the one of the city or the one of the army. */
export const goodsOnSale = record({ goods: list(goods) });

/** Only the status "success" lets the player go on. */
const order = { status: text, id: number, quantity: number };

/** What may be bought: the game server can change what was asked for. */
export const permission = record(order);

export const purchase = record({ ...order, price: number });
export type Purchase = Value<typeof purchase>;
