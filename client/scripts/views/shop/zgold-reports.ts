/*
 * Tells analytics and attribution about an order of zGold, first when it is begun and again when
 * it has succeeded. Both reports take the same `Order`, so id and amount agree between them.
 */
import type { App } from "../../app";
import type { Success, ZgoldPackage } from "../../services/payments/provider";

interface Order {
  readonly id: string;
  readonly zgold: number;
  /**
   * The packages as they were when the order began; the price is looked up here, as the order
   * itself has none.
   */
  readonly packages: readonly ZgoldPackage[];
}

const tell = ({ ga }: App, page: string, action: string, { id, zgold }: Order): void => {
  ga("send", "pageview", { page: `/scr/shop/zgold/${page}/${zgold}`, title: "" });
  ga("send", "event", "shop", action, id, zgold);
};

export function reportOrder(app: App, order: Order): void {
  tell(app, "zgold-purchase", "zgoldbuybutton", order);
  app.attribution.milestone("zgold_chosen");
}

/** A package that is gone by now is known by one with as much in it. */
const boughtOf = ({ id, zgold, packages }: Order) =>
  packages.find((one) => one.id === id) ?? packages.findLast((one) => one.zgold === zgold);

export function reportPurchase(app: App, order: Order, { transaction_id: id }: Success): void {
  const { attribution, ga } = app;
  tell(app, "zgold-success", "zgoldbuy", order);
  const bought = boughtOf(order);
  // If no package matches, the purchase is still reported, with a price of 0 in USD.
  const { price_ga: price = 0, currency_ga: currency = "USD", alias = "" } = bought ?? {};
  ga("ecommerce:addTransaction", { id, revenue: price, currency });
  const sku = bought?.consumable ?? "";
  // One transaction holds one item, joined by the transaction's `id`, and goes out with the `send`
  // below.
  ga("ecommerce:addItem", { id, name: alias, category: "zgold", price, currency, sku });
  ga("ecommerce:send");
  attribution.milestone("zgold_bought", { amount: price, currency });
}
