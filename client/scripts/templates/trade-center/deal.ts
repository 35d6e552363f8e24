import { html, nothing } from "lit-html";
import { tr } from "../../texts";
import { plain } from "../inventory/stored-item";
import { type Button, button } from "../parts/button";
import { type Counted, countField } from "../parts/count-field";
import { priced } from "../parts/money";
import { picture } from "../parts/picture";
import { popup } from "../parts/popup";
import { payButton, priceTag } from "../parts/price";
import { poster } from "../parts/reward";

interface Deal {
  /** Of the field and of the sum. */
  readonly ids?: { readonly count: string; readonly sum: string };
  readonly thing: { readonly name: string; readonly type: string };
  /** The address of its picture. */
  readonly src: string;
  readonly count: Counted;
  readonly max: number;
  /** For what is not counted by the piece. */
  readonly steps?: { readonly min: number; readonly step: number; readonly tapStep: number };
  /** What so many cost or bring. */
  readonly sum: number;
  readonly currency: string;
  /** Text keys: what the count is, what the sum is, where that needs words, and whose deal it is. */
  readonly label?: string;
  readonly about?: string;
  readonly role?: string;
  readonly trader?: string;
  /** The button that closes the deal. */
  readonly text: string;
  readonly hook: string;
  /** The one that leaves all as it is. */
  readonly cancel?: Pick<Button, "hook" | "data">;
}

/** Asks how many of a thing change hands, for how much. */
export const deal = ({
  ids = { count: "number", sum: "payment" },
  thing,
  src,
  count,
  max,
  steps,
  sum,
  currency,
  cancel = { hook: "js-close" },
  ...words
}: Deal) =>
  popup({
    icon: poster(picture({ src, size: 112 })),
    title: plain(thing.name),
    content: html`
      <p class="c-purchase__text">${tr(thing.type)}</p>
      ${countField({
        label: words.label && tr(words.label),
        name: ids.count,
        hook: "js-items-number",
        maxHook: "js-choose-all-items",
        count,
        max,
        ...steps,
        result: [
          words.about ? html`<small>${tr(words.about)}</small>` : nothing,
          priceTag({
            now: priced(
              html`<span id=${ids.sum} class="js-payment-amount">${sum.toFixed(2)}</span>`,
              currency,
            ),
          }),
        ],
      })}
      ${
        words.role && words.trader
          ? html`<p class="c-purchase__text">${tr(words.role)} <strong>${words.trader}</strong></p>`
          : nothing
      }
    `,
    actions: [
      button({ ...cancel, text: tr("Cancel"), kind: "secondary" }),
      payButton({ hook: words.hook, text: tr(words.text), currency }),
    ],
  });
