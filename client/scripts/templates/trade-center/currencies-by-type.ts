/*
 * Lists lots of money in a card, under a title that says how many there are. The title takes
 * `count` from the reply, while the card goes by the length of `offers`.
 */
import { counted } from "../../formats/counts";
import { paidFor, soldBy } from "../../models/money-lots";
import type { MoneyOffer, MoneyOffers } from "../../requests/replies/exchange";
import { card } from "../parts/card";
import { offer } from "../parts/offer";
import { section } from "../parts/section";
import { exchangeRate } from "./exchange-rate";
import { moneyTile } from "./money-tile";
import { nothingOnSale } from "./nothing-on-sale";

/**
 * The rate is written from the buyer's side, so what the buyer gets comes first in it.
 */
const lot = (one: MoneyOffer) =>
  offer({
    id: one.id,
    tile: moneyTile(soldBy(one), one.number),
    price: exchangeRate(one, "buyer"),
    currency: paidFor(one),
    seller: one.username,
    sellerHook: "js-profile",
    sellerData: { "user-id": one.user_id },
    city: one.city,
  });

export const currenciesByType = ({ count, offers }: MoneyOffers) =>
  section(
    counted(count, "{count} lots of money"),
    card(offers.length > 0 ? offers.map(lot) : nothingOnSale()),
  );
