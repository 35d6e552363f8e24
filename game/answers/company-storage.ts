import type { CompanyStorage } from "../../client/scripts/requests/replies/storage";
import type { Warehouse } from "../world/company/warehouse";
import { deliver } from "../world/deliveries";
import { Refusal } from "../world/refusal";
import type { Stock } from "../world/stock";
import { type Answers, whole } from "./answer";
import { ownCompany } from "./company-reply";
import { categorySortWeight, details, itemTypeReply } from "./inventory";

/** What companies hold, and what comes in and goes out. */
export const companyStorage: Answers = {
  "business.storage": ({ companyId }, player) => storageReply(ownCompany(player, companyId).stock),

  "business.itemInfo"({ itemTypeId }, { world }) {
    const id = whole(itemTypeId);
    const things = world.companies.flatMap(({ stock }) => stock.things);
    const thing = things.find(({ type }) => type.id === id);
    if (!thing) throw new Refusal("Nobody has this any more");
    return { itemInfo: details(thing.type) };
  },

  "business.moveItemsToCompany"({ companyId, itemTypeId, quantity }, player) {
    const { stock } = ownCompany(player, companyId);
    deliver(whole(itemTypeId), whole(quantity), player.stock, stock);
    return {};
  },

  "business.moveItemsToUser"({ companyId, itemTypeId, quantity }, player) {
    const { stock } = ownCompany(player, companyId);
    deliver(whole(itemTypeId), whole(quantity), stock, player.stock);
    return {};
  },

  "business.upStorageLevel"({ companyId }, player) {
    const { stock } = ownCompany(player, companyId);
    if (!stock.growth) throw new Refusal(largest);
    player.pay(stock.growth.price);
    stock.level += 1;
    return { setFlash: [{ msg: `There is room for ${stock.capacity} things now` }] };
  },
};

const largest = "No storage is larger than this";

function storageReply(stock: Warehouse): CompanyStorage {
  const { growth } = stock;
  return {
    storage: goodsOf(stock).map(([type, quantity]) => ({
      ItemType: itemTypeReply(type),
      CompanyItem: { quantity },
    })),
    storageLevel: { prod_load: stock.load, max_prod: stock.capacity },
    next_storage_level: growth
      ? {
          max_prod: growth.capacity,
          confirmation: `Make room for ${growth.capacity} things for ${growth.price.amount} ${growth.price.currency}?`,
        }
      : { confirmation: largest },
    categorySortWeight,
  };
}

/** Everything that lies in a stock, by its type: things wear out, but stay the same goods. */
export const goodsOf = (stock: Stock) =>
  [...new Set(stock.things.map(({ type }) => type))].map(
    (type) => [type, stock.spare(type)] as const,
  );
