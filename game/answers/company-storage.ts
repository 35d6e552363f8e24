/*
 * Shows what a company's storage holds, moves goods between it and the company's owner, and
 * enlarges it for money. Requests that name a user, a corporation or a city share the same
 * handlers, because ownerOf finds the real other side from the company itself. The company is
 * looked up anew for each request, and goods change hands only through deliver. goodsOf and
 * itemAmong work for any holder with a stock, so corporations' answers use them too.
 */
import type { ItemDetails } from "../../client/scripts/requests/replies/items";
import type { CompanyStorage } from "../../client/scripts/requests/replies/storage";
import type { ReceivedOptions } from "../http/match";
import type { Received } from "../http/read-form";
import { said, translated } from "../words/said";
import type { Warehouse } from "../world/company/warehouse";
import { deliver } from "../world/deliveries";
import type { Player } from "../world/player";
import { currencyNames } from "../world/purse";
import { Refusal } from "../world/refusal";
import type { Stock } from "../world/stock";
import type { Trader } from "../world/trader";
import { type Answers, told, whole } from "./answer";
import { ownCompany, ownerOf } from "./company-reply";
import { categorySortWeight, details, itemTypeReply } from "./inventory";

/** What companies hold, and what comes in and goes out. */
export const companyStorage: Answers = {
  "business.storage": ({ companyId }, player) =>
    storageReply(ownCompany(player, companyId).stock, player.locale),

  "business.itemInfo": ({ itemTypeId }, player) =>
    itemAmong(player.world.companies, itemTypeId, player),

  "business.moveItemsToCompany": bringIn,
  "business.moveItemsFromCorporation": bringIn,
  "business.moveItemsFromCityToCompany": bringIn,
  "business.moveItemsToUser": takeOut,
  "business.moveItemsToCorporation": takeOut,
  "business.moveItemsToCity": takeOut,

  "business.upStorageLevel": enlarge,
  "business.corporative_company.upStorageLevel": enlarge,
  "cityHall.company.upStorageLevel": enlarge,
};

/**
 * One shape serves all six requests that move goods.
 */
type Move = ReceivedOptions<"business.moveItemsToCompany">;

/** Goods come from whoever owns the company, and go back there. */
function bringIn({ companyId, itemTypeId, quantity }: Move, player: Player) {
  const company = ownCompany(player, companyId);
  // The source comes before the target. Both numbers and the owner are settled before deliver
  // starts, so a refusal there leaves both stocks as they were.
  deliver(whole(itemTypeId), whole(quantity), ownerOf(company, player).stock, company.stock);
  return {};
}

/**
 * The mirror of bringIn: the two stocks change places.
 */
function takeOut({ companyId, itemTypeId, quantity }: Move, player: Player) {
  const company = ownCompany(player, companyId);
  deliver(whole(itemTypeId), whole(quantity), company.stock, ownerOf(company, player).stock);
  return {};
}

function enlarge({ companyId }: ReceivedOptions<"business.upStorageLevel">, player: Player) {
  const company = ownCompany(player, companyId);
  const { stock } = company;
  // No growth means that the storage has its largest size, and there is no price to pay.
  if (!stock.growth) throw new Refusal(largest);
  // The owner pays, not the company's purse. Paying comes before the level rises, so a payment
  // that throws leaves the size alone; the price also has to be read while growth still describes
  // the next level.
  ownerOf(company, player).purse.pay(player.world.bank, stock.growth.price);
  stock.level += 1;
  return told(said("COMPANIES_STORAGE_LEVEL_UP_SUCCESS"));
}

/**
 * Used both to refuse an enlargement and as the text shown in place of the question about buying
 * one.
 */
const largest = said("ALREADY MAX LVL");

function storageReply(stock: Warehouse, locale: string): CompanyStorage {
  const { growth } = stock;
  const confirmation = growth
    ? said(
        "YOU_SURE_BUY_%s_PROD_SPACE_FOR_%s_%s",
        growth.capacity,
        growth.price.amount,
        currencyNames[growth.price.currency],
      )
    : largest;
  // At the largest size growth is undefined, so max_prod is left out of next_storage_level
  // altogether and only the confirmation text remains.
  return {
    storage: goodsOf(stock).map(([type, quantity]) => ({
      ItemType: itemTypeReply(type),
      CompanyItem: { quantity },
    })),
    storageLevel: { prod_load: stock.load, max_prod: stock.capacity },
    next_storage_level: {
      ...(growth && { max_prod: growth.capacity }),
      confirmation: translated(confirmation, locale),
    },
    categorySortWeight,
  };
}

/** What there is to know of an item that somebody of these has. */
export function itemAmong(
  holders: readonly Pick<Trader, "stock">[],
  itemTypeId: Received | undefined,
  reader: Player,
): { readonly itemInfo: ItemDetails } {
  // Turned into a number once, outside the search, so a bad id fails even when nobody holds a
  // thing.
  const id = whole(itemTypeId);
  const things = holders.flatMap(({ stock }) => stock.things);
  // The first match will do, whoever holds it, since the reply describes the type and not that one
  // thing.
  const thing = things.find(({ type }) => type.id === id);
  if (!thing) throw new Refusal(said("ITEMS_NO_SUCH_ITEM"));
  return { itemInfo: details(thing.type, reader) };
}

/** Everything that lies in a stock, by its type: things wear out, but stay the same goods. */
export const goodsOf = (stock: Stock) =>
  [...new Set(stock.things.map(({ type }) => type))].map(
    (type) => [type, stock.spare(type)] as const,
  );
