/*
 * Lists the things that can be ordered for the city, each in a card whose row starts the purchase.
 * `itemsToOrder` prepares the cards, and `goodsList` puts the search field and the title around
 * them. The cards are keyed by item id, so an id must not occur twice. When a typed name finds
 * nothing, `goodsList` shows its own card instead of the empty text from here.
 */
import { html } from "lit-html";
import { repeat } from "lit-html/directives/repeat.js";
import type { ItemToOrder } from "../../requests/replies/trade-center";
import { tr } from "../../texts";
import { goodsStats } from "../inventory/item-stats";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { row } from "../parts/row";
import { goodsCard } from "./goods-card";
import { goodsList } from "./goods-list";

interface Shown {
  readonly items: readonly ItemToOrder[];
  /** What the player looks for. */
  readonly name: string;
}

const words = { duration: "Duration", strength: "strength", maxEnergy: "" };

/** Of one category, all that the city could buy. */
export const itemsToOrder = ({ items, name }: Shown) =>
  goodsList({
    name,
    count: items.length,
    cards: html`${
      items.length === 0
        ? card(emptyText(tr("Nothing found")))
        : repeat(
            items,
            ({ id }) => id,
            (item) =>
              goodsCard({
                item,
                stats: goodsStats(item, words),
                content: row({
                  title: tr("Arrange purchase"),
                  hook: "js-arrange-purchase",
                  data: { "item-type-id": item.id },
                }),
              }),
          )
    }`,
  });
