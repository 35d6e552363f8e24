import { html } from "lit-html";
import { corporationPicture } from "../../formats/pictures";
import type { Currency } from "../../requests/contract";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { head } from "../parts/head";
import { itemTile } from "../parts/item-tile";
import { amountOnSale, createLotButton } from "./new-lot";
import { priceField } from "./price-field";
import { sumLine } from "./sum-line";

interface Shown {
  readonly name: string;
  readonly logo: string | undefined;
  readonly available: number;
  // As they were typed.
  readonly amount: string;
  readonly price: string;
  readonly currency: Currency;
  /** What the lot would bring; none while nothing is typed. */
  readonly value: number | undefined;
  /** What was typed is no number of shares. */
  readonly hasNoCount: boolean;
}

export function sellStock({ name, logo, available, amount, price, currency, ...more }: Shown) {
  const { value, hasNoCount } = more;
  return [
    card([
      head({
        ...(logo && { picture: itemTile({ src: corporationPicture(logo), name: "" }) }),
        name,
        text: `${tr("Available")}: ${available}`,
      }),
      panel([
        amountOnSale({
          value: amount,
          max: available,
          error: hasNoCount
            ? html`<span class="js-int-error">${tr("Input int number")}</span>`
            : undefined,
        }),
        priceField({ price, currency }),
      ]),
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
