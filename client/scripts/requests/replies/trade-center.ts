import { byKey, list, number, optional, record, text, type Value } from "../read";
import { itemTypeFields } from "./items";
import { timeLeft } from "./lots";

/** Category names by their keys, under the titles of their groups; all in the order to show. */
export const categories = record({ categories: byKey(byKey(text)) });
export type Categories = Value<typeof categories>;

// Prices are told as they were sent, such as "12.50".

/** The item types of a category that are on sale, with the lots of each by currency. */
export const itemsOnSale = record({
  /** The category's title. */
  type: text,
  exchanges: list(
    record({ ...itemTypeFields, lots: byKey(record({ min_price: text, count: number })) }),
  ),
});
export type ItemsOnSale = Value<typeof itemsOnSale>;

const itemInfo = record({
  name: text,
  /** The path on the game server. */
  image: text,
  type: text,
  /** The key of its category. */
  type_alias: text,
});

const lotOnOffer = record({
  id: number,
  item_type_id: number,
  number,
  price: text,
  currency: text,
  seller: text,
  // Who sells: a player, a company or a corporation. Only one of them is set.
  user_id: optional(number),
  company_id: optional(number),
  corporation_id: optional(number),
  city: text,
});
export type LotOnOffer = Value<typeof lotOnOffer>;

/** The lots of one item type in one currency. */
export const lotsOnOffer = record({
  item_info: itemInfo,
  /** The name of whoever would buy. */
  buyer: text,
  offers: list(lotOnOffer),
});
export type LotsOnOffer = Value<typeof lotsOnOffer>;

const ownLot = record({
  id: number,
  name: text,
  image: text,
  number,
  price: text,
  currency: text,
  ...timeLeft,
});
export type OwnLot = Value<typeof ownLot>;

const ownLotsFields = {
  /** What it costs to put up a lot, in percent of its price. */
  commission: number,
  exchanges: list(ownLot),
};
export const ownLots = record(ownLotsFields);

/** `city` is where the company is. Without `exchanges` nobody knows whether it sells anything. */
export const companyLots = record({
  ...ownLotsFields,
  exchanges: optional(ownLotsFields.exchanges),
  city: text,
});

/** What others ask for the same, by currency; missing where nobody sells it. */
export const marketPrices = optional(byKey(record({ min_price: text, max_price: text })));
export type MarketPrices = Value<typeof marketPrices>;

/** What the player could sell of one category. */
export const sellableItems = record({
  type: text,
  commission: number,
  items: list(record({ ...itemTypeFields, count: number, lots: marketPrices })),
});
export type SellableItems = Value<typeof sellableItems>;

const storedItem = { ItemType: record(itemTypeFields), lots: marketPrices };
const held = record({ quantity: number });

const salesFields = {
  /** Which categories of items come first, by their ids: those of little weight. */
  categorySortWeight: byKey(number),
  commission: number,
};

/** What companies and corporations could sell from their storages. */
export const companyGoods = record({
  ...salesFields,
  companyItemsArray: list(record({ ...storedItem, CompanyItem: held })),
});
export const corporationGoods = record({
  ...salesFields,
  corporationItemsArray: list(record({ ...storedItem, CorporationItem: held })),
});

/** Things of one category, be they on sale or not. */
export const itemsToOrder = record({
  /** The category's title. */
  type: text,
  exchanges: list(record({ ...itemTypeFields, type_str: text })),
});
export type ItemToOrder = Value<typeof itemsToOrder>["exchanges"][number];
