import { list, number, partsOf, type Read, record, text, type Value } from "../read";
import { itemType } from "./items";

export const categories = list(record({ id: number, name: text }));

/** `image` is a file among the pictures of items. */
const goods = list((sent) => ({ ...itemType(sent), price: number(partsOf(sent).price) }));

export interface RebelGoods {
  /** The name of their category; the game server may leave it out. */
  readonly type: string;
  readonly goods: Value<typeof goods>;
}

/** The game server sends the goods bare: a list, or a map in which the category's name may stand. */
export const rebelGoods: Read<RebelGoods> = (sent) => {
  const { type, goods: all, ...bare } = partsOf(sent);
  return { type: text(type), goods: goods(all ?? bare) };
};
