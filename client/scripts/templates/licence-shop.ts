/*
 * Draws the licences on sale, each as a card with a picture, its properties and one button. The
 * gate is shared by all the offers: while there is one, each card has a locked button that still
 * shows the cost, and without it each can be bought.
 */
import { html } from "lit-html";
import type { Currency } from "../requests/contract";
import { tr } from "../texts";
import { actions } from "./parts/actions";
import { card, panel } from "./parts/card";
import { itemTile } from "./parts/item-tile";
import type { LevelGate } from "./parts/level-gate";
import { isGold, money } from "./parts/money";
import { lockedButton, payButton } from "./parts/price";
import { row } from "./parts/row";
import { type StatLine, statLines } from "./parts/stat-lines";

/** A licence on sale. */
export interface LicenceOffer {
  readonly id: number;
  readonly name: string;
  readonly price: number;
  readonly currency: Currency;
  /** How much it allows, where the picture tells that. */
  readonly count?: number;
  /**
   * Drawn in the order given, above the button.
   */
  readonly lines: readonly StatLine[];
}

interface Shown {
  readonly offers: readonly LicenceOffer[];
  /** What still keeps the player from them. */
  readonly gate: LevelGate | undefined;
}

/**
 * Gold gives licence-zg.png and any other currency licence-zd.png. The same path is used on the
 * card and in the data of the buying button.
 */
export const licencePicture = ({ currency }: LicenceOffer) =>
  `./images/icons/licence-${isGold(currency) ? "zg" : "zd"}.png`;

/**
 * Used by the locked and the buying button alike, so an offer's cost looks the same in both
 * states.
 */
const cost = ({ price, currency }: LicenceOffer) => money(price, currency);

/**
 * The button's data carries the name, price, currency and picture beside the id, so the handler of
 * js-buy-license can read the offer from the button itself.
 */
function acquire(offer: LicenceOffer) {
  const { id, name, price, currency } = offer;
  return payButton({
    hook: "js-buy-license",
    text: tr("Acquire"),
    currency,
    cost: cost(offer),
    data: { "license-id": id, currency, name, price, img: licencePicture(offer) },
  });
}

const licence = (offer: LicenceOffer, { gate }: Shown) =>
  card([
    row({
      picture: itemTile({ src: licencePicture(offer), name: "", count: offer.count }),
      title: offer.name,
      text: tr("License"),
    }),
    panel([
      statLines(offer.lines),
      actions(gate ? lockedButton({ cost: cost(offer), gate }) : acquire(offer)),
    ]),
  ]);

export const licenceShop = (shown: Shown) =>
  html`${shown.offers.map((offer) => licence(offer, shown))}`;
