/*
 * Draws the settings of a money lot: its tile and amount, the field for its rate with a summary
 * below, and the save button in the footer. Only the rate can be typed.
 */
import { priceIn } from "../../models/lot-sums";
import { soldBy } from "../../models/money-lots";
import type { OwnMoneyLot } from "../../requests/replies/exchange";
import { tr, withColon } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { head } from "../parts/head";
import { currencyName } from "../parts/money";
import { screenFooter } from "../parts/screen-layout";
import { lotSummary } from "./lot-summary";
import { moneyTile } from "./money-tile";
import { rateField } from "./price-field";

interface Shown {
  readonly lot: OwnMoneyLot;
  /** As it was typed. */
  readonly price: string;
}

/**
 * `price` stays a string for the field, while `priceIn` makes the summary's number from it. The
 * summary is empty until amount and rate are both above zero.
 */
export function currencyLotSettings({ lot, price }: Shown) {
  const currency = soldBy(lot);
  return [
    card([
      head({
        picture: moneyTile(currency),
        name: currencyName(currency),
        text: `${withColon(tr("The number of items"))} ${lot.number.toFixed(2)}`,
      }),
      panel([rateField(price), lotSummary(currency, lot.number, priceIn(price))]),
    ]),
    screenFooter(button({ hook: "js-save-lot", text: tr("Save lot"), isBig: true })),
  ];
}
