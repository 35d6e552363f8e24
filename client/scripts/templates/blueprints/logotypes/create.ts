/*
 * Draws the form for making a logotype: its image and group, then quantity, price and code, and
 * the fee for creating it. The typed values come in as a form object and the hints are worked out
 * from them and the config, so the commission follows the price at each drawing. Buttons and rows
 * only carry hooks, and the create button submits the form.
 */
import { html, nothing } from "lit-html";
import { percent } from "../../../formats/punctuation";
import { type LogotypeForm, payout, priceIn } from "../../../models/blueprints/logotype";
import { currencyByNumber } from "../../../models/currency-by-number";
import type { LogotypeConfig } from "../../../requests/replies/blueprints";
import { tr, withColon } from "../../../texts";
import { button } from "../../parts/button";
import { card, panel } from "../../parts/card";
import { field, sumField } from "../../parts/field";
import { icon } from "../../parts/icon";
import { emptyTile, itemTile } from "../../parts/item-tile";
import { currencyIcon, priced } from "../../parts/money";
import { row } from "../../parts/row";
import { screenFooter } from "../../parts/screen-layout";
import { inFull } from "../cost";

interface Shown {
  readonly config: LogotypeConfig;
  /**
   * Used as it is for the tile, without onServer, so it has to be a complete address. Undefined
   * until an image is picked.
   */
  readonly imageUrl: string | undefined;
  readonly category: string;
  readonly typed: LogotypeForm;
}

/**
 * Each row doubles as the button for changing its choice. A category that the config doesn't know
 * shows the general group title.
 */
const picked = ({ config, imageUrl, category }: Shown) =>
  card([
    row({
      picture: imageUrl ? itemTile({ src: imageUrl, name: "" }) : emptyTile(icon("add-amount")),
      title: tr("Logo Image"),
      text: tr("Select logo image (maximum 1MB size)"),
      hook: "js-select-image",
    }),
    row({
      title: config.categories[category] ?? tr("Logo Group"),
      hook: "js-select-group",
    }),
  ]);

/**
 * A maximum of 0 means that the config sets none, and the hint then explains how to ask for an
 * endless quantity.
 */
const quantityHint = ({ create_max_quantity: most }: LogotypeConfig) =>
  most ? `${withColon(tr("max"))} ${most}` : tr("Set to 0 for infinite quantity");

/**
 * Without a price there is nothing to take a share of, so the least price is told instead. The
 * rate is a fraction: 0.07 becomes 7 percent, and rounding removes the tail that 100 * 0.07 has in
 * floating point.
 */
function priceHint({ config: { min_price: least, comission: rate }, typed }: Shown) {
  const price = priceIn(typed);
  if (price === 0) return `${withColon(tr("min"))} ${least}.`;
  const commission = `${tr("Comission")} ${percent(Math.round(100 * rate))}.`;
  return `${commission} ${tr("You will get")} ${payout(price, rate)}`;
}

/**
 * The inputs share the js-user-data hook, so the names quantity, price and code are what tells
 * them apart.
 */
const fields = (shown: Shown) => {
  const { config, typed } = shown;
  return card([
    panel(
      field({
        label: tr("Logo quantity"),
        hook: "js-user-data",
        input: {
          name: "quantity",
          type: "number",
          inputmode: "numeric",
          min: 0,
          step: 1,
          autocomplete: "off",
        },
        value: typed.quantity,
        hint: quantityHint(config),
      }),
    ),
    panel(
      sumField({
        label: html`${tr("Logo price")} ${currencyIcon("zg")}`,
        hook: "js-user-data",
        input: { name: "price" },
        value: typed.price,
        hint: priceHint(shown),
      }),
    ),
    panel(
      field({
        label: tr("Logo password"),
        hook: "js-user-data",
        input: { name: "code", maxlength: 8, autocomplete: "off", autocapitalize: "off" },
        value: typed.code,
        hint: tr("Leave empty for no restrictions"),
      }),
    ),
  ]);
};

/**
 * Creating for free shows no card at all.
 */
const price = ({ create_price: amount, create_currency: currency }: LogotypeConfig) =>
  amount > 0
    ? card(
        row({
          title: tr("Price"),
          value: priced(inFull(amount), currencyByNumber(currency)),
        }),
      )
    : nothing;

/**
 * With novalidate the browser doesn't hold back a submit over min or step, so these limits have to
 * be checked by whoever handles the form.
 */
export const createLogotype = (shown: Shown) => html`
  <form class="c-form js-logo-form" novalidate>
    ${picked(shown)} ${fields(shown)} ${price(shown.config)}
    ${screenFooter([
      button({ hook: "js-reset", text: tr("Reset"), kind: "secondary" }),
      button({ hook: "js-create", text: tr("Create"), type: "submit" }),
    ])}
  </form>
`;
