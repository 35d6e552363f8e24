/*
 * Builds the popup in which a player says how many of an item to use.
 */
import type { ItemDetails } from "../../requests/replies/items";
import { tr, withColon } from "../../texts";
import { button } from "../parts/button";
import { type Counted, countField } from "../parts/count-field";
import { popup } from "../parts/popup";
import { aboutItem } from "./about-item";

interface Shown extends ItemDetails {
  readonly count: Counted;
  /** How many the player has, where that is known. */
  readonly stock: number | undefined;
  /** What "Max" fills in; without it there is none. */
  readonly most: number | undefined;
}

/**
 * `most` and `stock` are independent: the first limits the field, the second only gives the hint
 * below it. With a stock of 5 the hint is the word for "Available", a colon and 5; an undefined
 * stock leaves it out.
 */
export const energyDrinks = ({ ItemType, ItemTypeCategory, count, stock, most }: Shown) =>
  popup({
    content: [
      aboutItem(ItemType, { category: ItemTypeCategory.alias }),
      countField({
        name: "count",
        hook: "js-count",
        count,
        max: most,
        hint: stock && `${withColon(tr("Available"))} ${stock}`,
      }),
    ],
    actions: [
      button({ hook: "js-close", text: tr("Close"), kind: "secondary" }),
      button({ hook: "js-use", text: tr("Use") }),
    ],
  });
