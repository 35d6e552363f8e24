import { html, nothing } from "lit-html";
import { isNoSum } from "../../models/amount";
import type { Currency } from "../../requests/contract";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import type { Content } from "../parts/content";
import { currencyChoice } from "../parts/currency-choice";
import { sumField } from "../parts/field";
import { payButton } from "../parts/price";
import { screenFooter } from "../parts/screen-layout";

export interface Funds {
  /** As it was typed. */
  readonly amount: string;
  readonly currency: Currency;
  /** False: there are only dAdizuro to move. */
  readonly takesGold?: boolean;
  /** How much there is of each, where the form knows. */
  readonly balances?: Readonly<Record<Currency, Content>> | undefined;
}

interface Parts {
  readonly label: string;
  /** What the sum costs or comes to. */
  readonly result?: Content;
  readonly action: string;
  readonly busyText: string;
  /** What the button tells of the sum. */
  readonly cost?: Content;
}

/** Moves money between two purses: how much, and of which currency. */
export const fundsForm = (
  { amount, currency, takesGold = true, balances }: Funds,
  parts: Parts,
) => [
  card(
    panel([
      html`<div class="c-price-field">${[
        sumField({
          label: tr(parts.label),
          hook: "js-amount amount",
          input: { name: "amount" },
          value: amount,
          error: isNoSum(amount) ? tr("The amount may consist only of digits") : undefined,
        }),
        takesGold
          ? currencyChoice({
              selected: currency,
              ...(balances && { balances }),
            })
          : nothing,
      ]}</div>`,
      parts.result,
    ]),
  ),
  screenFooter(
    payButton({
      hook: "js-apply",
      text: tr(parts.action),
      busyText: tr(parts.busyText),
      isBig: true,
      currency,
      cost: parts.cost,
    }),
  ),
];
