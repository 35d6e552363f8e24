/*
 * Draws a card for each thing that the player can sell, with the number held and a row that leads
 * on to its lot. An empty list gives one card with a text instead of an array of cards.
 */
import { counted } from "../../formats/counts";
import type { SellableItems } from "../../requests/replies/trade-center";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { row } from "../parts/row";
import { goodsCard } from "./goods-card";

export const sellableItems = (items: SellableItems["items"]) =>
  items.length === 0
    ? card(emptyText(tr("You have nothing of this left")))
    : items.map((item) =>
        goodsCard({
          item,
          content: row({
            title: counted(item.count, "{count} pcs"),
            value: tr("Sell"),
            hook: "js-items-lot",
            data: { "item-type-id": item.id },
          }),
        }),
      );
