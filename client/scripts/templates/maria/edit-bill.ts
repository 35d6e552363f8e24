/*
 * Draws the form for changing a bill: the law's text, its present value, and fields for an
 * explanation and a new value. The fields are a part of their own that takes the present value as
 * ready content, so it doesn't depend on the shape of a bill. What was typed is passed in from
 * outside and put back into the inputs.
 */
import { html } from "lit-html";
import { measured } from "../../formats/punctuation";
import type { DiscussedBill } from "../../requests/replies/city-bills";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import type { Content } from "../parts/content";
import { field, sumField } from "../parts/field";
import { screenFooter } from "../parts/screen-layout";
import { sum } from "../parts/sum";

export interface BillForm {
  /** Both as they were typed. */
  readonly amount: string;
  /**
   * The player's explanation, not the text of the law, which is the description of the bill
   * itself.
   */
  readonly description: string;
}

interface Fields extends BillForm {
  /** What the law says now. */
  readonly now: Content;
  /** Why the explanation can't be taken. */
  readonly error?: string | undefined;
}

/** What a law is to be, and why. */
export const billFields = ({ amount, description, now, error }: Fields) =>
  panel([
    field({
      label: tr("Description"),
      hook: "js-description",
      input: {
        name: "description",
        autocomplete: "off",
        placeholder: tr("Not more than 50 symbols"),
      },
      value: description,
      error,
    }),
    sum(tr("Now is"), now),
    sumField({
      label: tr("The new value"),
      hook: "js-new-value",
      input: { name: "value" },
      value: amount,
    }),
  ]);

interface Shown extends BillForm {
  readonly bill: DiscussedBill["Bill"];
}

/**
 * The rest, form, holds the typed amount and description. No error is passed on here, so the
 * description field gets undefined for it.
 */
export const editBill = ({ bill, ...form }: Shown) => [
  card([
    panel(html`
      <p class="c-bill__kind">${tr("The project")}</p>
      <h3 class="c-bill__text">${bill.description}</h3>
    `),
    billFields({ ...form, now: measured(bill.value, bill.measure) }),
  ]),
  screenFooter(button({ hook: "js-save", text: tr("Edit bill"), isBig: true })),
];
