/*
 * Draws the card of one home on offer. A flat can be paid for in a currency of the player's
 * choice, and that choice decides whether the card asks the price of the home type or that of
 * another player's lot. Other homes have no choice and keep the price of their type.
 */
import { html } from "lit-html";
import type { Currency } from "../../requests/contract";
import type { Homes, HomeType } from "../../requests/replies/house";
import { tr } from "../../texts";
import { actions } from "../parts/actions";
import { card, panel } from "../parts/card";
import { currencyChoice } from "../parts/currency-choice";
import { head } from "../parts/head";
import { money } from "../parts/money";
import { picture } from "../parts/picture";
import { payButton } from "../parts/price";
import { statLines } from "../parts/stat-lines";

type Lot = Homes["flatExchange"];

interface Offer {
  readonly offer: HomeType;
  readonly lot: Lot;
  /** What the player has chosen to pay a flat with. */
  readonly flatCurrency: Currency;
}

/** What the card of a home asks for it, or for another player's flat. */
export const priceOf = ({ price, currency }: HomeType, lot: Lot) =>
  lot ? { price: lot.price, currency: "zd" } : { price, currency: currency === "zg" ? "zg" : "zd" };

export function offerCard({ offer, lot, flatCurrency }: Offer) {
  const isFlat = offer.type_name === "flat";
  // The lot sets the price only for a flat and only with "zd" chosen. Say a flat costs 4 zg and
  // the lot 900: "zd" shows 900 zd, "zg" shows 4 zg. Without a lot, even "zd" leads back to the
  // type's own price and currency.
  const chosenLot = isFlat && flatCurrency === "zd" ? lot : undefined;
  const { price, currency } = priceOf(offer, chosenLot);
  return card([
    head({
      picture: picture({ src: `./images${offer.icon}`, size: 88 }),
      name: offer.name,
      text: tr("Housing"),
    }),
    panel([
      statLines([{ icon: "prestige", value: `+${offer.prestige}`, label: tr("to prestige") }]),
      html`<p>${offer.description}</p>`,
      isFlat ? currencyChoice({ selected: flatCurrency }) : null,
      actions(
        payButton({
          hook: "js-buy",
          text: tr("Acquire"),
          currency,
          cost: money(price, currency),
          isBig: true,
          data: { "home-type-id": offer.id, "exchange-id": (isFlat && lot?.id) || "" },
        }),
      ),
    ]),
  ]);
}
