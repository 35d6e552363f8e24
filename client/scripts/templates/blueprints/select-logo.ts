/*
 * Draws the shop of logotypes that can be put on an item. One that needs a code shows a field for
 * it first, and the buy button takes the place of its price once the code is among the accepted
 * ones.
 */
import { html } from "lit-html";
import { currencyByNumber } from "../../models/currency-by-number";
import type { Logotype } from "../../requests/replies/blueprints";
import { tr, withColon } from "../../texts";
import { card, panel } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { field } from "../parts/field";
import { type Pages, pagedList } from "../parts/paged-list";
import { payButton, priceTag } from "../parts/price";
import { logotype, priceOf } from "./logotypes/logotype";

interface Shown {
  readonly list: Pages<Logotype>;
  /** The codes that the server has accepted, by the ids of their logotypes. */
  readonly codes: ReadonlyMap<number, string>;
}

/**
 * The logotype's id travels on the input itself, so that a typed code can be matched to its
 * logotype.
 */
const codeField = ({ id }: Logotype) =>
  field({
    label: withColon(tr("Logo Code")),
    hook: "js-logo-code",
    input: { maxlength: 8, autocomplete: "off", autocapitalize: "off", "data-id": id },
  });

/**
 * The code goes along with the purchase, and is undefined for a logotype that needs none.
 */
const buyButton = (one: Logotype, code: string | undefined) => html`
  <span class="c-logotype-offer">
    ${priceTag({ now: priceOf(one) })}
    ${payButton({
      hook: "js-buy-logo",
      text: tr("Buy"),
      currency: currencyByNumber(one.currency),
      data: { id: one.id, code },
    })}
  </span>
`;

/**
 * Only undefined counts as not yet accepted.
 */
const offer = (one: Logotype, code: string | undefined) =>
  one.hasCode && code === undefined
    ? [logotype(one), panel(codeField(one))]
    : logotype(one, { value: buyButton(one, code) });

export const selectLogo = ({ list, codes }: Shown) =>
  card(
    pagedList(list, {
      // Map keys are compared without conversion, so the ids in codes must be numbers too.
      item: (one) => offer(one, codes.get(one.id)),
      shows: codes,
      none: emptyText(tr("No logo found")),
    }),
  );
