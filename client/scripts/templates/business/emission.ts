import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { field } from "../parts/field";
import { procedureCosts, proposalForm } from "./proposal-form";

interface Shown {
  /** As it was typed. */
  readonly amount: string;
  /** Unknown where the server has not told the price. */
  readonly cost: number | undefined;
}

export const emission = ({ amount, cost }: Shown) =>
  proposalForm(
    card([
      panel(
        field({
          label: tr("Number of shares"),
          hook: "js-amount",
          // A field for numbers would hide what can't be read as one.
          input: { name: "amount", type: "text", inputmode: "numeric", autocomplete: "off" },
          value: amount,
        }),
      ),
      procedureCosts(cost === undefined ? undefined : { price: cost, currency: "zd" }),
    ]),
  );
