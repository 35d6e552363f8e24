import { html } from "lit-html";
import { isInCents } from "../../models/lot-sums";
import type { Currency } from "../../requests/contract";
import { tr } from "../../texts";
import { currencyChoice } from "../parts/currency-choice";
import { field } from "../parts/field";

interface Price {
  /** As it was typed. */
  readonly price: string;
  readonly currency: Currency;
  readonly disabled: boolean;
}

/** What a piece of a lot is to cost. */
export const priceField = ({ price, currency, disabled }: Price) => html`
  <div class="c-price-field">
    ${field({
      label: tr("Price per piece"),
      hook: "js-items-price",
      // A field for numbers would hide what can't be read as one, such as "1,5".
      input: { name: "price", type: "text", inputmode: "decimal", autocomplete: "off", disabled },
      value: price,
      error: isInCents(price) ? undefined : tr("PRICES_ONLY_CENTS_ALLOWED"),
    })}
    ${currencyChoice({ selected: currency, disabled })}
  </div>
`;
