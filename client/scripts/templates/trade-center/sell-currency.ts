/*
 * Draws the form for selling one of the two moneys for the other. The caller passes both the typed
 * text, which fills the fields, and the numbers made of it, which feed the price and the summary.
 */
import { formatCurrency } from "../../formats/money";
import type { Currency } from "../../requests/contract";
import { tr, withColon } from "../../texts";
import { card, panel } from "../parts/card";
import { head } from "../parts/head";
import { currencyName } from "../parts/money";
import { lotSummary } from "./lot-summary";
import { moneyTile } from "./money-tile";
import { amountOnSale, createLotButton } from "./new-lot";
import { rateField } from "./price-field";
import { sumLine } from "./sum-line";

interface Shown {
  readonly currency: Currency;
  readonly available: number;
  // As they were typed.
  readonly amount: string;
  readonly price: string;
  /** What the form makes of them. */
  readonly sold: number;
  /**
   * How many zd go for one zg, whichever of the two is sold.
   */
  readonly rate: number;
}

/** In the other currency; no amount at all where nothing is typed. */
const lotPrice = ({ currency, amount, price, sold, rate }: Shown) => {
  // Undefined keeps the line awaited; a 0 would look like a result.
  if (!amount && !price) return undefined;
  // At a rate of 50, selling 10 zg brings 10 * 50 = 500 zd, and selling 500 zd brings 500 / 50 =
  // 10 zg.
  const value = currency === "zg" ? sold * rate : sold / rate;
  // A rate of 0 makes the division Infinity, or NaN when sold is 0 too; both are shown as 0.
  return Number.isFinite(value) ? value : 0;
};

export function sellCurrency(shown: Shown) {
  const { currency, available, amount, price, sold, rate } = shown;
  return [
    card([
      head({
        picture: moneyTile(currency),
        name: currencyName(currency),
        text: `${withColon(tr("Available"))} ${formatCurrency(available, 2)}`,
      }),
      panel([
        amountOnSale({ count: { text: amount }, max: available, step: 0.01, tapStep: 1 }),
        rateField(price),
      ]),
    ]),
    card(
      panel([
        sumLine("Lot price", lotPrice(shown), {
          currency: currency === "zg" ? "zd" : "zg",
          hook: "js-lot-price",
          isMain: true,
        }),
        lotSummary(currency, sold, rate),
      ]),
    ),
    createLotButton(),
  ];
}
