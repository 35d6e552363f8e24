/*
 * Builds the popup for using a blueprint, with the item it produces and a row that leads to the
 * choice of a company.
 */
import type { ItemType } from "../../requests/replies/items";
import { tr, withColon } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { popup } from "../parts/popup";
import { row } from "../parts/row";
import { aboutItem } from "./about-item";

interface Shown {
  readonly item: ItemType;
  /** The name of the company that was chosen. */
  readonly company: string | undefined;
}

/**
 * The company changes only how things look: undefined gives the SelectCompany text and a secondary
 * Use button, which is still rendered, while a name is shown in the row and makes the button
 * primary.
 */
export const useBlueprint = ({ item, company }: Shown) =>
  popup({
    title: withColon(tr("Use blueprint to produce")),
    content: [
      aboutItem(item, { stats: [] }),
      card(row({ title: company ?? tr("SelectCompany"), hook: "js-select-company" })),
    ],
    actions: [
      button({ hook: "js-back", text: tr("Close"), kind: "secondary" }),
      button({ hook: "js-use", text: tr("Use"), kind: company ? "primary" : "secondary" }),
    ],
  });
