/*
 * Shows what is on sale in one category. `cardsOf` flattens the items into pairs of item and
 * currency, `repeat` draws a card for each pair, and `goodsList` adds the search field and the
 * title. The title counts items and not cards: one item sold in both currencies counts as 1 but
 * has two cards.
 */
import { html } from "lit-html";
import { repeat } from "lit-html/directives/repeat.js";
import { counted } from "../../formats/counts";
import type { ItemsOnSale } from "../../requests/replies/trade-center";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { shortMoney } from "../parts/money";
import { priceTag } from "../parts/price";
import { row } from "../parts/row";
import { goodsCard } from "./goods-card";
import { goodsList } from "./goods-list";
import { nothingOnSale } from "./nothing-on-sale";

type Item = ItemsOnSale["exchanges"][number];

/**
 * `cheapest` is compared by identity, so it must be the very object from `items` and not a copy.
 * Its tutorial hook goes on each card of that item.
 */
interface Shown {
  readonly items: readonly Item[];
  /** The one with the lowest price. */
  readonly cheapest: Item | undefined;
  /** What the player looks for. */
  readonly name: string;
}

/**
 * These are the keys of `item.lots`, and they also set the order of an item's cards.
 */
const currencies = ["dadizuro", "zgold"];

/** The same thing has a card for each currency in which it is sold. */
const cardsOf = (items: readonly Item[]) =>
  items.flatMap((item) =>
    currencies.flatMap((currency) => {
      // Without lots in this currency the result is an empty array, which `flatMap` drops.
      const lots = item.lots[currency];
      return lots ? [{ item, currency, lots }] : [];
    }),
  );

/** What others sell of one category. */
export const itemsOnSale = ({ items, cheapest, name }: Shown) =>
  goodsList({
    name,
    count: items.length,
    cards: html`${
      items.length === 0
        ? card(nothingOnSale())
        : // What is found anew must not take the place of what a finger is on.
          repeat(
            cardsOf(items),
            ({ item, currency }) => `${item.id} ${currency}`,
            ({ item, currency, lots }) =>
              goodsCard({
                item,
                kind: tr(item.type),
                content: row({
                  title: priceTag({
                    now: shortMoney(lots.min_price, currency, 2),
                    unit: `/ ${tr("peaces")}`,
                  }),
                  value: counted(lots.count, "{count} lots"),
                  hook: `js-items-lot ${item === cheapest ? "js-tutor-lot" : ""}`,
                  data: { "item-type-id": item.id, currency },
                }),
              }),
          )
    }`,
  });
