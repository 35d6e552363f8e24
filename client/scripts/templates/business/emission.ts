import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { field } from "../parts/field";
import { priced } from "../parts/money";
import { row } from "../parts/row";
import { proposalForm } from "./proposal-form";

interface Shown {
  /** As it was typed. */
  readonly amount: string;
  readonly cost: number;
  readonly busy: string | undefined;
}

export const emission = ({ amount, cost, busy }: Shown) =>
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
      row({ title: tr("The procedure costs"), value: priced(cost, "zd") }),
    ]),
    busy,
  );
