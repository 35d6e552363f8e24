/*
 * Builds the popup for donating to the owner of a newspaper: two amount fields, then a line each
 * for what the owner, the commission and the city get of both currencies. The shares are worked
 * out from the typed strings at each call, so the popup must be rendered again for the lines to
 * follow the typing.
 */
import { html } from "lit-html";
import { numberFormat } from "../../formats/numbers";
import { sharesOf } from "../../models/donation";
import type { DonateTax } from "../../requests/replies/news";
import { tr, withColon } from "../../texts";
import { amountField } from "../parts/amount-field";
import { button } from "../parts/button";
import { currencyIcon, currencyName } from "../parts/money";
import { popup } from "../parts/popup";
import { sum } from "../parts/sum";

interface Shown {
  /** As they were typed. */
  readonly amounts: { readonly zgold: string; readonly zdollar: string };
  readonly tax: DonateTax;
  /**
   * One flag serves both amounts, and its message is handed to the second field.
   */
  readonly isWrong: boolean;
}

/**
 * The keys are the names of the shares that sharesOf returns; the values are text keys for tr.
 */
const shares = { owner: "Owner will get", commission: "Comission", city: "City tax" } as const;

export function donatePopup({ amounts: { zgold, zdollar }, tax, isWrong }: Shown) {
  const [ofGold, ofDollars] = [sharesOf(zgold, tax), sharesOf(zdollar, tax)];
  // Both fields have this hook in common and differ by name. Their steps differ too: 0.01 for
  // zgold, 0.1 for zdollar.
  const amount = { hook: "js-amount", tapStep: 1 };
  const error = isWrong ? tr("Wrong number format") : undefined;
  return popup({
    title: tr("Donate to newspaper owner"),
    content: html`
      <p>${tr("Donate taxed")}</p>
      ${amountField({
        ...amount,
        label: html`${currencyIcon("zg")} ${currencyName("zg")}`,
        name: "zgold",
        value: zgold,
        step: 0.01,
      })}
      ${amountField({
        ...amount,
        label: html`${currencyIcon("zd")} ${currencyName("zd")}`,
        name: "zdollar",
        value: zdollar,
        step: 0.1,
        error,
      })}
      ${(["owner", "commission", "city"] as const).map((share) =>
        sum(
          withColon(tr(shares[share])),
          `${numberFormat(ofGold[share])}zg, ${numberFormat(ofDollars[share])}zd`,
        ),
      )}
    `,
    actions: [
      button({ hook: "js-back", text: tr("Cancel"), kind: "secondary" }),
      button({ hook: "js-donate", text: tr("Donate") }),
    ],
  });
}
