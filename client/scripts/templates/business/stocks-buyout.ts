/*
 * Extends the share price form with a row for the price of all stocks, in the currency chosen
 * there.
 */
import { tr } from "../../texts";
import { money } from "../parts/money";
import { row } from "../parts/row";
import { type SharePrice, sharePrice } from "./share-price";

interface Shown extends SharePrice {
  /**
   * Undefined leaves the value blank, while 0 still shows as an amount.
   */
  readonly total: number | undefined;
}

export const stocksBuyout = ({ total, ...price }: Shown) =>
  sharePrice(
    price,
    row({
      title: tr("All stocks price"),
      value: total === undefined ? null : money(total, price.currency),
    }),
  );
