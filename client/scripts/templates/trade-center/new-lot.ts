import { tr } from "../../texts";
import { amountField } from "../parts/amount-field";
import { button } from "../parts/button";
import { screenFooter } from "../parts/screen-layout";

type Amount = Pick<
  Parameters<typeof amountField>[0],
  "value" | "max" | "step" | "tapStep" | "error"
>;

/** How much of what the seller has goes into a new lot. */
export const amountOnSale = (amount: Amount) =>
  amountField({
    ...amount,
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
