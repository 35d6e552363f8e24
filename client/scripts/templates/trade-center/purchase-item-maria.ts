/*
 * Lays out an order form as a list of two parts: a card with the thing's head above the amount and
 * price fields, and a footer with the button. It keeps no state of its own: what was typed comes
 * in as text and goes back into the fields.
 */
import type { Currency } from "../../requests/contract";
import type { ItemToOrder } from "../../requests/replies/trade-center";
import { tr } from "../../texts";
import { itemPicture, plain } from "../inventory/stored-item";
import { amountField } from "../parts/amount-field";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { head } from "../parts/head";
import { itemTile } from "../parts/item-tile";
import { screenFooter } from "../parts/screen-layout";
import { priceField } from "./price-field";

interface Shown {
  readonly item: ItemToOrder;
  // As they were typed.
  readonly amount: string;
  /**
   * Kept as text, since a number would lose what is half typed: "1." would come back as "1".
   */
  readonly price: string;
  readonly currency: Currency;
}

/** Asks how many of a thing the city is to buy, and for how much. */
export const newOrder = ({ item, amount, price, currency }: Shown) => [
  card([
    head({
      picture: itemTile({ src: itemPicture(item), name: "" }),
      name: plain(item.name),
      text: tr(item.type_str),
    }),
    panel([
      amountField({
        label: tr("The number of items"),
        name: "amount",
        hook: "js-items-amount",
        value: amount,
      }),
      priceField({ price, currency }),
    ]),
  ]),
  screenFooter(button({ hook: "js-create-purchase", text: tr("Create purchase"), isBig: true })),
];
