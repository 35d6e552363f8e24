/*
 * Builds the amount field and the footer button for creating a lot.
 */
import { tr } from "../../texts";
import { button } from "../parts/button";
import { type CountField, countField } from "../parts/count-field";
import { screenFooter } from "../parts/screen-layout";

/**
 * Callers choose only these four. The lower limit, the name and the hooks are set after the
 * spread, so they hold for each such field.
 */
type Amount = Pick<CountField, "count" | "max" | "step" | "tapStep">;

/** How much of what the seller has goes into a new lot. */
export const amountOnSale = (amount: Amount) =>
  countField({
    ...amount,
    min: 0,
    label: tr("The number of items"),
    name: "amount",
    hook: "js-items-amount",
    maxHook: "js-choose-all-items",
  });

export const createLotButton = () =>
  screenFooter(
    button({
      hook: "js-create-lot",
      text: tr("Create a lot"),
      busyText: tr("Selling"),
      isBig: true,
    }),
  );
