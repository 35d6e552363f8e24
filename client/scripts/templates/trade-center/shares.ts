/*
 * Draws the list of corporations whose shares are on offer, below a search field that keeps the
 * name asked for. Each corporation gives a card for each currency in its lots: the upper row leads
 * to the corporation, the lower one to its lots in that currency.
 */
import { counted } from "../../formats/counts";
import { corporationPicture } from "../../formats/pictures";
import type { SharesOnOffer } from "../../requests/replies/exchange";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { itemTile } from "../parts/item-tile";
import { priced } from "../parts/money";
import { priceTag } from "../parts/price";
import { row } from "../parts/row";
import { searchField } from "../parts/search-field";
import { section } from "../parts/section";
import { nothingFound } from "./nothing-found";
import { nothingOnSale } from "./nothing-on-sale";

interface Shown {
  /**
   * An empty list has two meanings, told apart by name: with a name the search found nothing,
   * without one nothing is on sale.
   */
  readonly exchanges: SharesOnOffer["exchanges"];
  /** Part of a corporation's name, for which the list was asked. */
  readonly name: string;
}

/**
 * Its lots are keyed by currency, and the key goes into the lower row's data, so a handler knows
 * which lots were meant.
 */
type Offer = SharesOnOffer["exchanges"][number];

/** A card for each currency in which the corporation's shares are on offer. */
const corporationCards = ({ corporation, companies_amount, lots }: Offer) =>
  Object.entries(lots).map(([currency, { min_price, count }]) =>
    card([
      row({
        picture: itemTile({ src: corporationPicture(corporation.logo), name: "" }),
        title: corporation.name,
        text: counted(companies_amount, "{count} companies in the composition"),
        hook: "js-corporation-overview",
        data: { "corporation-id": corporation.id },
      }),
      row({
        title: priceTag({ now: priced(min_price, currency), unit: `/ ${tr("share")}` }),
        value: counted(count, "{count} lots"),
        hook: "js-shares-lot",
        data: { "corporation-id": corporation.id, currency },
      }),
    ]),
  );

/**
 * The number beside the heading counts corporations, not cards: one with lots in two currencies
 * gives two cards but adds 1.
 */
export const shares = ({ exchanges, name }: Shown) => [
  searchField({
    label: tr("Enter the name of the corporation"),
    hook: "c-input",
    name: "item-search",
    value: name,
  }),
  section(
    tr("Corporations on the stock exchange"),
    exchanges.length > 0
      ? exchanges.map(corporationCards)
      : card(name ? nothingFound() : nothingOnSale()),
    exchanges.length,
  ),
];
