/*
 * Draws the form for selling shares of one corporation: a card with its head and the two fields, a
 * card with the lot's price, and the button. The price of the lot is not worked out here but comes
 * in as value, so the caller must keep it in step with count and price.
 */
import { corporationPicture } from "../../formats/pictures";
import type { Currency } from "../../requests/contract";
import { tr, withColon } from "../../texts";
import { card, panel } from "../parts/card";
import type { Counted } from "../parts/count-field";
import { head } from "../parts/head";
import { itemTile } from "../parts/item-tile";
import { amountOnSale, createLotButton } from "./new-lot";
import { priceField } from "./price-field";
import { sumLine } from "./sum-line";

interface Shown {
  readonly name: string;
  /**
   * When undefined or empty, the head gets no picture key at all, so no address is built from a
   * missing logo.
   */
  readonly logo: string | undefined;
  readonly available: number;
  readonly count: Counted;
  /** As it was typed. */
  readonly price: string;
  /**
   * Used by both the price field and the sum, so the two cannot show different currencies.
   */
  readonly currency: Currency;
  /** What the lot would bring; none while nothing is typed. */
  readonly value: number | undefined;
}

export function sellStock({ name, logo, available, count, price, currency, value }: Shown) {
  return [
    card([
      head({
        ...(logo && { picture: itemTile({ src: corporationPicture(logo), name: "" }) }),
        name,
        text: `${withColon(tr("Available"))} ${available}`,
      }),
      panel([amountOnSale({ count, max: available }), priceField({ price, currency })]),
    ]),
    card(
      panel(
        sumLine("Lot price", value, {
          currency,
          hook: "js-lot-price",
          iconHook: "js-lot-currency",
          isMain: true,
        }),
      ),
    ),
    createLotButton(),
  ];
}
