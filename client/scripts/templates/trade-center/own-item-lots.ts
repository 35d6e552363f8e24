import { formatCurrency } from "../../formats/money";
import { onServer } from "../../models/server-address";
import type { OwnLot } from "../../requests/replies/trade-center";
import { tr } from "../../texts";
import { plain } from "../inventory/stored-item";
import { itemTile } from "../parts/item-tile";
import { shortMoney } from "../parts/money";
import { priceTag } from "../parts/price";
import { ownLot } from "./own-lot";

/** Lots of things that belong to the player, or to a company. */
export const ownItemLots = (lots: readonly OwnLot[]) =>
  lots.map((lot) =>
    ownLot({
      lot,
      tile: itemTile({
        src: onServer(lot.image),
        name: plain(lot.name),
        count: formatCurrency(lot.number),
      }),
      price: priceTag({
        now: shortMoney(lot.price, lot.currency, 2),
        unit: `/ ${tr("peaces")}`,
      }),
      hook: "js-lot-settings",
    }),
  );
