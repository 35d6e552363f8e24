/*
 * Puts both name fields and, where the price is known, its row into one card above the propose
 * button.
 */
import { card, panel } from "../parts/card";
import { type Names, nameFields } from "./name-fields";
import { type Cost, procedureCosts, proposalForm } from "./proposal-form";

interface Shown {
  readonly names: Names;
  readonly price: Cost | undefined;
}

export const renameCorporation = ({ names, price }: Shown) =>
  proposalForm(card([panel(nameFields(names)), procedureCosts(price)]));
