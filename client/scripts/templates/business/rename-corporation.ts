import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { priced } from "../parts/money";
import { row } from "../parts/row";
import { type Names, nameFields } from "./name-fields";
import { proposalForm } from "./proposal-form";

interface Shown {
  readonly names: Names;
  readonly price: { readonly price: number; readonly currency: string };
  readonly busy: string | undefined;
}

export const renameCorporation = ({ names, price: { price, currency }, busy }: Shown) =>
  proposalForm(
    card([
      panel(nameFields(names)),
      row({ title: tr("The procedure costs"), value: priced(price, currency) }),
    ]),
    busy,
  );
