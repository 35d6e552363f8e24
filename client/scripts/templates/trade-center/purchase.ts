import { html } from "lit-html";
import { onServer } from "../../models/server-address";
import { tr } from "../../texts";
import { plain } from "../inventory/stored-item";
import { amountField } from "../parts/amount-field";
import { button } from "../parts/button";
import { priced } from "../parts/money";
import { picture } from "../parts/picture";
import { popup } from "../parts/popup";
import { payButton, priceTag } from "../parts/price";
import { poster } from "../parts/reward";

/** A lot as a purchase popup shows it, be it of things or of shares. */
export interface LotToBuy {
  readonly id: number;
  readonly number: number;
  /** For each piece. */
  readonly price: string;
  readonly currency: string;
  readonly item_info: { readonly name: string; readonly image: string; readonly type: string };
  /** The name of whoever will own it. */
  readonly buyer: string;
}

interface Shown {
  readonly lot: LotToBuy;
  /** Its picture is the logo of a corporation. */
  readonly isCorp: boolean;
  /** As it was typed. */
  readonly count: string;
  readonly error: string | undefined;
}

export const corporationLogo = (file: string) => onServer(`/attachments/corporations/${file}`);

/** What so many pieces cost; no price at all counts as none. */
const total = (count: string, price: string) =>
  (Number.parseInt(count, 10) * Number(price) || 0).toFixed(2);

export const purchase = ({ lot, isCorp, count, error }: Shown) => {
  const { item_info: thing, number, price, currency, buyer } = lot;
  const src = isCorp ? corporationLogo(thing.image) : onServer(thing.image);
  return popup({
    icon: poster(picture({ src, size: 112 })),
    title: plain(thing.name),
    content: html`
      <p class="c-purchase__text">${tr(thing.type)}</p>
      ${amountField({
        label: tr("Number"),
        name: "number",
        hook: "js-items-number",
        maxHook: "js-choose-all-items",
        value: count,
        min: 1,
        max: number,
        error,
        result: priceTag({
          now: priced(
            html`<span class="js-payment-amount">${total(count, price)}</span>`,
            currency,
          ),
        }),
      })}
      <p class="c-purchase__text">${tr("Customer")} <strong>${buyer}</strong></p>
    `,
    actions: [
      button({ hook: "js-close", text: tr("Cancel"), kind: "secondary" }),
      payButton({ hook: "js-confirm js-tutor-buy-button", text: tr("Acquire"), currency }),
    ],
  });
};
