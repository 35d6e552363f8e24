/*
 * Builds the form that sets the price and currency of a doctor's or coach's licence. The licence's
 * id travels in the data of the submit button, not in a field of the form.
 */
import { html } from "lit-html";
import type { Currency } from "../../requests/contract";
import type { Licence } from "../../requests/work";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { currencyChoice } from "../parts/currency-choice";
import { sumField } from "../parts/field";
import { screenFooter } from "../parts/screen-layout";

interface Shown extends Pick<Licence, "id" | "price"> {
  /**
   * Chooses only the label of the price field; the rest of the form is the same for both.
   */
  readonly type: "doctor" | "coach";
  readonly currency: Currency;
}

/** Nobody works for nothing: a licence without a price starts at the least there is. */
export const priceText = (price: number) => (price || 0.01).toFixed(2);

/**
 * The price is filled in through priceText, so 2.5 appears as 2.50 and 0 as 0.01. The novalidate
 * attribute turns off the browser's own checks when the form is submitted.
 */
export const licenseSettings = ({ id, price, type, currency }: Shown) => html`
  <form class="c-form js-license-settings" novalidate>
    ${card([
      panel(
        sumField({
          label: tr(type === "coach" ? "The rate of total exercise" : "The rate of acceptance"),
          hook: "js-price",
          input: { name: "price", value: priceText(price) },
        }),
      ),
      panel(currencyChoice({ selected: currency })),
    ])}
    ${screenFooter(
      button({
        hook: "js-save-changes",
        type: "submit",
        text: tr("Apply changes"),
        isBig: true,
        data: { "license-id": id },
      }),
    )}
  </form>
`;
