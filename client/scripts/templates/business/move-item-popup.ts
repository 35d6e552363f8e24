/*
 * Builds the popup that asks how many of one item to move: the item's description on top, the
 * count field below it, then one button to close and one to confirm.
 */
import { html, nothing } from "lit-html";
import type { MovedItem } from "../../requests/replies/storage";
import { tr } from "../../texts";
import { aboutItem } from "../inventory/about-item";
import { movedItemStats } from "../inventory/item-stats";
import { button } from "../parts/button";
import { type Counted, countField } from "../parts/count-field";
import { popup } from "../parts/popup";

interface Shown extends MovedItem {
  /**
   * Where the count field stands at the moment; `most` is the highest number it takes.
   */
  readonly count: Counted;
  readonly most: number;
}

/**
 * Strength shows only for items that have it. The test is for undefined, so a worn-out item still
 * reads 0 / 10.
 */
export const moveItemPopup = ({ itemInfo, count, most, ...item }: Shown) =>
  popup({
    content: [
      aboutItem(itemInfo.ItemType, {
        category: itemInfo.ItemTypeCategory.name,
        stats: movedItemStats(itemInfo.ItemType),
        strength:
          item.itemStrength === undefined
            ? nothing
            : html`<p><strong>${item.itemStrength} / ${item.strengthStart}</strong> ${tr("strength")}</p>`,
      }),
      countField({ name: "number", hook: "js-items-number", count, max: most }),
    ],
    actions: [
      button({ hook: "js-back", text: tr("Close"), kind: "secondary" }),
      button({ hook: "js-confirm", text: tr("Move") }),
    ],
  });
