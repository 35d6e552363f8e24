import { html, nothing } from "lit-html";
import { paidFor, soldBy } from "../../models/money-lots";
import type { MoneyOffer } from "../../requests/replies/exchange";
import { tr } from "../../texts";
import { amountField } from "../parts/amount-field";
import { button } from "../parts/button";
import { priced } from "../parts/money";
import { picture } from "../parts/picture";
import { popup } from "../parts/popup";
import { payButton, priceTag } from "../parts/price";
import { poster } from "../parts/reward";
import { currencyNames, moneyPicture } from "./money-tile";

interface Shown {
  readonly lot: MoneyOffer;
  /** As it was typed. */
  readonly amount: string;
  readonly payment: string;
}

export function purchaseCurrency({ lot, amount, payment }: Shown) {
  const [sold, paid] = [soldBy(lot), paidFor(lot)];
  return popup({
    icon: poster(picture({ src: moneyPicture(sold), size: 112 })),
    title: tr(currencyNames[sold]),
    content: html`
      <p class="c-purchase__text">${tr("Currency")}</p>
      ${amountField({
        label: tr("You will get"),
        name: "number",
        hook: "js-items-number",
        maxHook: "js-choose-all-items",
        value: amount,
        max: lot.number,
        step: 0.01,
        tapStep: 1,
        result: priceTag({
          now: priced(html`<span class="js-payment-amount">${payment}</span>`, paid),
        }),
      })}
      ${
        lot.buyer
          ? html`<p class="c-purchase__text">${tr("Customer")} <strong>${lot.buyer}</strong></p>`
          : nothing
      }
    `,
    actions: [
      button({ hook: "js-back", text: tr("Cancel"), kind: "secondary" }),
      payButton({ hook: "js-confirm js-back", text: tr("Acquire"), currency: paid }),
    ],
  });
}
