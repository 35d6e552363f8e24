/*
 * Builds the card of things that the city buys from the player. `cityOrders` turns each order into
 * an offer line through `order`, giving the same `place` to all of them, and fills the card with
 * an explaining text when there are no orders.
 */
import { html } from "lit-html";
import { counted } from "../../formats/counts";
import { formatCurrency } from "../../formats/money";
import { onServer } from "../../models/server-address";
import type { CityOrder } from "../../requests/replies/city-orders";
import { tr, withColon } from "../../texts";
import { plain } from "../inventory/stored-item";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { itemTile } from "../parts/item-tile";
import { shortMoney } from "../parts/money";
import { offerLine } from "../parts/offer";
import { priceTag } from "../parts/price";

interface Shown {
  readonly orders: readonly CityOrder[];
  /** Says where the seller's things lie. */
  readonly place: string;
}

/**
 * The tile counts what is still wanted and not the whole order: with a `need` of 500 and a
 * `quantity` of 120, it formats 380. `held` is how many the player has; below 1 the button turns
 * secondary, but it keeps its hook and the lot's id.
 */
const order = (
  { id, name, image, need, quantity, price, currency, user_count: held }: CityOrder,
  place: string,
) =>
  offerLine({
    tile: itemTile({
      src: onServer(image),
      name: "",
      count: formatCurrency(need - quantity),
    }),
    price: priceTag({
      now: shortMoney(price, currency, 2),
      unit: `/ ${tr("peaces")}`,
    }),
    about: html`
      <p class="c-offer__about">
        <b>${plain(name)}</b>
        <span>${withColon(place)} ${counted(held, "{count} pcs")}</span>
      </p>
    `,
    action: button({
      hook: "js-sell-to-city",
      text: tr("Sell"),
      kind: held < 1 ? "secondary" : "primary",
      data: { "lot-id": id },
    }),
  });

/** What the city buys, each for its price. */
export const cityOrders = ({ orders, place }: Shown) =>
  card(
    orders.length > 0
      ? orders.map((one) => order(one, place))
      : emptyText(tr("The city buys nothing at the moment"), tr("New ones come every day")),
  );
