/*
 * Builds the popup in which a type and a city are picked before an item is used. It keeps no
 * choice itself: the caller passes the chosen names in, and each row shows Choose until it has
 * one.
 */
import type { ItemDetails } from "../../requests/replies/items";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { popup } from "../parts/popup";
import { row } from "../parts/row";
import { aboutItem } from "./about-item";

interface Shown {
  readonly itemInfo: ItemDetails;
  /**
   * Left undefined until a type is picked, which is what makes the row fall back to Choose.
   */
  readonly typeName?: string;
  readonly cityName?: string;
}

export const selectUse = ({ itemInfo, typeName, cityName }: Shown) =>
  popup({
    content: [
      aboutItem(itemInfo.ItemType, { category: itemInfo.ItemTypeCategory.name, stats: [] }),
      card([
        row({ title: tr("Type"), value: typeName ?? tr("Choose"), hook: "js-select-type" }),
        row({ title: tr("City"), value: cityName ?? tr("Choose"), hook: "js-select-city" }),
      ]),
    ],
    actions: [
      button({ hook: "js-back", text: tr("Cancel"), kind: "secondary" }),
      button({ hook: "js-ok", text: tr("Ok") }),
    ],
  });
