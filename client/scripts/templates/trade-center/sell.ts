/*
 * Gathers a player's own lots of three kinds and hands them to sales as one list. Money and shares
 * are drawn here through ownLot, each with its own tile, price and settings hook, while things go
 * to ownItemLots. The kinds keep a fixed order: things, money, shares. No city is passed, so the
 * heading in sales stands without a name.
 */
import { formatCurrency } from "../../formats/money";
import { corporationPicture } from "../../formats/pictures";
import { soldBy } from "../../models/money-lots";
import type { OwnMoneyLot, OwnShareLot } from "../../requests/replies/exchange";
import type { OwnLot } from "../../requests/replies/trade-center";
import { tr } from "../../texts";
import { itemTile } from "../parts/item-tile";
import { to } from "../parts/links";
import { money } from "../parts/money";
import { priceTag } from "../parts/price";
import { exchangeRate } from "./exchange-rate";
import { moneyTile } from "./money-tile";
import { ownItemLots } from "./own-item-lots";
import { ownLot } from "./own-lot";
import { sales } from "./sales";

/**
 * Empty lists of money and shares vanish in flat, which matters because sales goes by the length
 * of the joined list.
 */
interface Shown {
  readonly items: readonly OwnLot[];
  readonly money: readonly OwnMoneyLot[];
  readonly shares: readonly OwnShareLot[];
}

/**
 * The tile shows the money that is sold, with the lot's number as its amount; the price is the
 * rate from the seller's side.
 */
const moneyLot = (lot: OwnMoneyLot) =>
  ownLot({
    lot,
    tile: moneyTile(soldBy(lot), lot.number),
    price: exchangeRate(lot, "seller"),
    hook: "js-currency-lot-settings",
  });

/**
 * The price is that of one share, as the unit says, and not of the whole lot.
 */
const shareLot = (lot: OwnShareLot) =>
  ownLot({
    lot,
    tile: itemTile({
      src: corporationPicture(lot.logo),
      name: lot.name,
      count: formatCurrency(lot.number),
    }),
    price: priceTag({
      now: money(Number(lot.price), lot.currency),
      unit: `/ ${tr("peaces")}`,
    }),
    hook: "js-stock-lot-settings",
  });

/** What the player sells, and who buys at once. */
export const ownSales = ({ items, money, shares }: Shown) =>
  sales({
    toOrders: to("trade-center/lots-cityHall"),
    toNewLot: to("trade-center/lot-categories"),
    lots: [ownItemLots(items), money.map(moneyLot), shares.map(shareLot)].flat(),
  });
