import { formatCurrency } from "../../formats/money";
import { soldBy } from "../../models/money-lots";
import type { OwnMoneyLot, OwnShareLot } from "../../requests/replies/exchange";
import type { OwnLot } from "../../requests/replies/trade-center";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { itemTile } from "../parts/item-tile";
import { to } from "../parts/links";
import { money } from "../parts/money";
import { picture } from "../parts/picture";
import { priceTag } from "../parts/price";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";
import { exchangeRate } from "./exchange-rate";
import { moneyTile } from "./money-tile";
import { ownItemLots } from "./own-item-lots";
import { ownLot } from "./own-lot";
import { corporationLogo } from "./purchase";

interface Shown {
  readonly items: readonly OwnLot[];
  readonly money: readonly OwnMoneyLot[];
  readonly shares: readonly OwnShareLot[];
}

const moneyLot = (lot: OwnMoneyLot) =>
  ownLot({
    lot,
    tile: moneyTile(soldBy(lot), formatCurrency(lot.number)),
    price: exchangeRate(lot, "seller"),
    hook: "js-currency-lot-settings",
  });

const shareLot = (lot: OwnShareLot) =>
  ownLot({
    lot,
    tile: itemTile({
      src: corporationLogo(lot.logo),
      name: lot.name,
      count: formatCurrency(lot.number),
    }),
    price: priceTag({ now: money(lot.price, lot.currency), unit: `/ ${tr("peaces")}.` }),
    hook: "js-stock-lot-settings",
  });

/** What the player sells, and who buys at once. */
export function ownSales({ items, money, shares }: Shown) {
  const lots = [ownItemLots(items), money.map(moneyLot), shares.map(shareLot)].flat();
  return [
    section(
      tr("Purchasing city hall"),
      card(
        row({
          picture: picture({ src: "./images/menu/menu-maria.png" }),
          title: tr("The list of public procurement"),
          hook: "js-goto-dialog",
          data: to("trade-center/lots-cityHall"),
        }),
      ),
    ),
    section(
      tr("My lots"),
      card(
        lots.length > 0
          ? lots
          : emptyText(tr("You sell nothing now"), tr("Put up what you don't need")),
      ),
    ),
    screenFooter(
      button({
        hook: "js-goto-dialog js-new-lot",
        text: tr("New lot"),
        isBig: true,
        data: to("trade-center/lot-categories"),
      }),
    ),
  ];
}
