import type { ItemDetails } from "../../requests/replies/items";
import { tr } from "../../texts";
import { amountField } from "../parts/amount-field";
import { button } from "../parts/button";
import { popup } from "../parts/popup";
import { aboutItem } from "./about-item";

interface Shown extends ItemDetails {
  readonly count: string;
  readonly isWrong: boolean;
}

export const energyDrinks = ({ ItemType, ItemTypeCategory, count, isWrong }: Shown) =>
  popup({
    content: [
      aboutItem(ItemType, { category: ItemTypeCategory.alias }),
      amountField({
        label: tr("Number"),
        name: "count",
        hook: "js-count",
        value: count,
        min: 1,
        error: isWrong ? tr("Input int number") : undefined,
      }),
    ],
    actions: [
      button({ hook: "js-close", text: tr("Close"), kind: "secondary" }),
      button({ hook: "js-use", text: tr("Use") }),
    ],
  });
