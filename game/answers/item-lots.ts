/*
 * Answers requests about the market of items by turning lots and a trader's stock into plain
 * replies. Most functions take two parties: the trader decides which lots or goods count, and the
 * player who reads decides the language. A category in a request is the key of a shelf, and types
 * are matched to it through shelfOf. Everything here only reads the world except putUp, which
 * hands a new lot to the market.
 */
import { lotCurrencies } from "../../client/scripts/requests/replies/lots";
import type { Received } from "../http/read-form";
import { named, type Said, said, withFacts } from "../words/said";
import { Company } from "../world/company";
import { Corporation } from "../world/corporation";
import type { ItemType } from "../world/item-types";
import { type ItemLot, leftOf } from "../world/market/item-market";
import { addressed } from "../world/market/on-behalf";
import { allShelves, type Shelf, shelfOf } from "../world/market/shelves";
import { usualPrice } from "../world/market/usual-prices";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import type { Trader } from "../world/trader";
import type { World } from "../world/world";
import { text, whole } from "./answer";
import { itemTypeReply } from "./inventory";
import { type Asked, currencyNamed, priceIn, pricesByCurrency, timeLeft } from "./lots";

// What the market of items tells to whoever trades there: a player, a company or a corporation.

function ownType({ stock }: Trader, id: Received | undefined): ItemType {
  // The type is looked up among the trader's own things, so an id that exists in the world but
  // isn't in this stock is refused like an unknown one.
  const thing = stock.things.find(({ type }) => type.id === whole(id));
  if (!thing) throw new Refusal(said("EXCHANGES_SELECT_ITEM"));
  return thing.type;
}

/** Shelves under the titles of their groups. */
export function shelfNames({ locale }: Player, shelves: readonly Shelf[] = allShelves) {
  const categories: Record<string, Record<string, string>> = {};
  for (const { group, key, name } of shelves) {
    const title = named(group, locale);
    // Several shelves can share a group, so the shelves gathered so far are spread in first;
    // without that each shelf would replace the one before it.
    categories[title] = { ...categories[title], [key]: named(name, locale) };
  }
  return { categories };
}

/**
 * An unknown category gives an empty title instead of a refusal, so the lists built on it come
 * back empty but well formed.
 */
export function titleOf(category: Received | undefined, { locale }: Player) {
  const shelf = allShelves.find(({ key }) => key === text(category));
  return shelf ? named(shelf.name, locale) : "";
}

/**
 * Takes the category first and returns the test, so that it can be handed straight to filter. A
 * category that is no shelf's key matches nothing.
 */
export const isOn = (category: Received | undefined) => (type: ItemType) =>
  shelfOf(type).key === text(category);

/**
 * The order matters: the translated category name comes after the spread and so wins over a type
 * that itemTypeReply may have set.
 */
const goodsReply = (type: ItemType, { locale }: Player) => ({
  ...itemTypeReply(type),
  type: named(type.category.name, locale),
});

/**
 * Compares the usual prices of types, not what sellers ask at the moment, so the order of the list
 * doesn't jump with each new lot.
 */
const byPrice = (one: ItemType, other: ItemType) => usualPrice(one) - usualPrice(other);

export function itemsOnSale(buyer: Trader, reader: Player, category: Received | undefined) {
  const lots = reader.world.itemMarket.lots.onOfferTo(buyer);
  // Many lots can hold the same type; the set keeps one entry for each, and the lots are gathered
  // under it again below.
  const types = new Set(lots.map(({ type }) => type).filter(isOn(category)));
  return {
    type: titleOf(category, reader),
    // What everybody can afford comes first.
    exchanges: [...types].toSorted(byPrice).map((type) => ({
      ...goodsReply(type, reader),
      lots: pricesByCurrency(lots.filter((lot) => lot.type === type)),
    })),
  };
}

interface Choice {
  readonly currency?: Received;
  readonly itemTypeId?: Received;
  readonly sort?: Received;
  readonly direction?: Received;
}

/**
 * Only lots in one currency are listed, because the sorting compares bare amounts.
 */
export function lotsOnOffer(buyer: Trader, { world, locale }: Player, choice: Choice) {
  const type = world.itemMarket.typeWith(whole(choice.itemTypeId));
  const currency = currencyNamed(choice.currency);
  // Sorting by "created" compares lot ids in place of a time; whatever else is asked for sorts by
  // price.
  const value = ({ id, price }: ItemLot) => (text(choice.sort) === "created" ? id : price.amount);
  // Anything but "desc" means rising. For prices 4 and 3 the difference is 1, which puts 3 first;
  // times -1 it puts 4 first.
  const way = text(choice.direction) === "desc" ? -1 : 1;
  const { key, name } = shelfOf(type);
  return {
    item_info: {
      name: type.name,
      image: type.image,
      type: named(name, locale),
      type_alias: key,
    },
    buyer: buyer.name,
    offers: world.itemMarket.lots
      .onOfferTo(buyer)
      .filter((lot) => lot.type === type && lot.price.currency === currency)
      .toSorted((one, other) => way * (value(one) - value(other)))
      .map((lot) => ({
        ...lotReply(lot),
        item_type_id: type.id,
        seller: lot.seller.name,
        ...sellerId(lot.seller),
        city: lot.seller.city.name,
      })),
  };
}

/** Players, companies and corporations are numbered each on their own. */
function sellerId(seller: Trader) {
  // Just one of the three keys is sent, since the same number can belong to a player, a company
  // and a corporation at once.
  if (seller instanceof Corporation) return { corporation_id: seller.id };
  return seller instanceof Company ? { company_id: seller.id } : { user_id: seller.id };
}

/**
 * Shared by the buyer's and the seller's lists. The number is what is left of the lot, and the
 * price goes out as text with two decimals: 4 becomes "4.00".
 */
const lotReply = (lot: ItemLot) => ({
  id: lot.id,
  number: leftOf(lot),
  price: lot.price.amount.toFixed(2),
  currency: lotCurrencies[lot.price.currency],
});

export const ownLots = (seller: Trader, world: World) => ({
  commission: seller.city.laws.tradeFee,
  exchanges: world.itemMarket.lots.of(seller).map((lot) => ({
    ...lotReply(lot),
    name: lot.type.name,
    image: lot.type.image,
    ...timeLeft(lot, world),
  })),
});

/**
 * Works from types, not single things, and drops those with nothing to spare, such as something
 * held only because it is worn.
 */
const typesIn = ({ stock }: Trader) =>
  [...new Set(stock.things.map(({ type }) => type))].filter((type) => stock.spare(type) > 0);

/**
 * Filters the full list of shelves by the keys held, which keeps the usual order and leaves out
 * groups with nothing to sell.
 */
export function sellableShelves(seller: Player) {
  const held = new Set(typesIn(seller).map((type) => shelfOf(type).key));
  return shelfNames(
    seller,
    allShelves.filter(({ key }) => held.has(key)),
  );
}

export const sellableItems = (seller: Player, category: Received | undefined) => ({
  type: titleOf(category, seller),
  commission: seller.city.laws.tradeFee,
  items: typesIn(seller)
    .filter(isOn(category))
    .map((type) => ({
      ...goodsReply(type, seller),
      count: seller.stock.spare(type),
      ...pricesOf(type, seller.world),
    })),
});

/** What others ask for the same; nothing where nobody sells it. */
function pricesOf(type: ItemType, { itemMarket }: World) {
  const lots = itemMarket.lots.onOffer.filter((lot) => lot.type === type);
  return lots.length > 0 ? { lots: pricesByCurrency(lots) } : {};
}

/** Everything that lies in the storage of a company or a corporation. */
export function storedGoods(seller: Trader, reader: Player) {
  // What is stored comes from the seller, words from the reader. Types of the same category write
  // the same key in categorySortWeight, so each category appears there once.
  const types = typesIn(seller);
  return {
    commission: seller.city.laws.tradeFee,
    categorySortWeight: Object.fromEntries(
      types.map(({ category }) => [category.id, category.weight]),
    ),
    items: types.map((type) => ({
      ItemType: goodsReply(type, reader),
      held: { quantity: seller.stock.spare(type) },
      ...pricesOf(type, reader.world),
    })),
  };
}

interface NewLot extends Asked {
  readonly itemTypeId?: Received;
  readonly amount?: Received;
}

export function putUp(seller: Trader, world: World, { itemTypeId, amount, ...asked }: NewLot) {
  // The type, amount and price are read before offer is called, so a refusal in reading them
  // leaves the market untouched.
  world.itemMarket.offer(seller, ownType(seller, itemTypeId), whole(amount), priceIn(asked));
  return {};
}

/** What a buyer has got. */
export const bought = (buyer: Trader, count: number, { name }: ItemType): Said =>
  addressed(buyer, withFacts(said("EXCHANGES_BOUGHT_SUCCESS"), `${count} × ${name}`));
