/*
 * Draws the popup in which a player sells to the city, with the order itself as the thing.
 */
import { onServer } from "../../models/server-address";
import type { CityOrder } from "../../requests/replies/city-orders";
import type { Counted } from "../parts/count-field";
import { deal } from "./deal";

/** An order of the city, with the name of whoever fills it. */
export type OrderToFill = CityOrder & { readonly seller: string };

interface Shown {
  readonly order: OrderToFill;
  readonly count: Counted;
  /**
   * Set by the caller, not read from the order here.
   */
  readonly max: number;
}

/**
 * A count of "3" at a price of 2.5 gives 7.5; text that is no number gives NaN, which the fallback
 * turns into 0.
 */
export const saleToCity = ({ order, count, max }: Shown) =>
  deal({
    thing: order,
    src: onServer(order.image),
    count,
    max,
    sum: Number(count.text) * order.price || 0,
    currency: order.currency,
    about: "You will receive",
    role: "Seller",
    trader: order.seller,
    text: "Sell",
    hook: "js-confirm",
  });
