/*
 * Forms the body of a proposal that sets an amount per share: a sum field, the choice of currency
 * and, below them, whatever result the caller passes. It keeps no state, so the result has to be
 * worked out anew by the caller for each redraw.
 */
import type { Currency } from "../../requests/contract";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import type { Content } from "../parts/content";
import { currencyChoice } from "../parts/currency-choice";
import { sumField } from "../parts/field";
import { proposalForm } from "./proposal-form";

export interface SharePrice {
  /** As it was typed. */
  readonly price: string;
  readonly currency: Currency;
}

/** Proposes an amount for each share; `result` tells what it comes to. */
export const sharePrice = ({ price, currency }: SharePrice, result?: Content) =>
  proposalForm(
    card([
      panel([
        sumField({
          label: tr("Amount per 1 share"),
          hook: "js-price",
          input: { name: "price" },
          value: price,
        }),
        currencyChoice({ selected: currency }),
      ]),
      result,
    ]),
  );
