/*
 * Builds the fields for a lot's price: per piece with a choice of currency, or as the rate of
 * zGold, where the currency is fixed. Both go through `centsField`, so they share one hook, one
 * input name and one check.
 */
import { html } from "lit-html";
import { isInCents } from "../../models/lot-sums";
import type { Currency } from "../../requests/contract";
import { tr } from "../../texts";
import type { Content } from "../parts/content";
import { currencyChoice } from "../parts/currency-choice";
import { sumField } from "../parts/field";
import { currencyIcon } from "../parts/money";

/**
 * What was typed is shown again even when `isInCents` refuses it; the error is added, and nothing
 * is rounded or cut.
 */
const centsField = (label: Content, price: string) =>
  sumField({
    label,
    hook: "js-items-price",
    input: { name: "price" },
    value: price,
    error: isInCents(price) ? undefined : tr("PRICES_ONLY_CENTS_ALLOWED"),
  });

interface Price {
  /** As it was typed. */
  readonly price: string;
  readonly currency: Currency;
}

/** What a piece of a lot is to cost. */
export const priceField = ({ price, currency }: Price) => html`
  <div class="c-price-field">
    ${centsField(tr("Price per piece"), price)}
    ${currencyChoice({ selected: currency })}
  </div>
`;

/** What 1 zGold is to cost in dAdizuro. */
export const rateField = (price: string) => html`
  <div class="c-price-field">
    ${centsField([currencyIcon("zd"), " ", tr("Price in ZD per 1ZG")], price)}
  </div>
`;
