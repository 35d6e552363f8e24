import { html } from "lit-html";
import { tr } from "../../texts";
import { type AmountField, amountField } from "./amount-field";

/** How many the player has typed; a screen keeps a `Count`. */
export interface Counted {
  readonly text: string;
  /** True: it should have been a whole number. */
  readonly isWrong?: boolean;
}

export type CountField = Omit<AmountField, "value" | "error" | "label"> & {
  /** "Number", if not given. */
  readonly label?: AmountField["label"] | undefined;
  readonly count: Counted;
};

/** Asks how many of these. */
export const countField = ({ count, label = tr("Number"), ...field }: CountField) =>
  amountField({
    min: 1,
    ...field,
    label,
    value: count.text,
    error: count.isWrong
      ? html`<span class="js-int-error">${tr("Input int number")}</span>`
      : undefined,
  });
