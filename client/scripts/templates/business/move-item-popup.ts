import { html, nothing } from "lit-html";
import type { MovedItem } from "../../requests/replies/storage";
import { tr } from "../../texts";
import { aboutItem } from "../inventory/about-item";
import { movedItemStats } from "../inventory/item-stats";
import { amountField } from "../parts/amount-field";
import { button } from "../parts/button";
import { popup } from "../parts/popup";

interface Shown extends MovedItem {
  /** As it was typed. */
  readonly number: string;
  readonly most: number;
  readonly isWrong: boolean;
}

export const moveItemPopup = ({ itemInfo, number, most, isWrong, ...item }: Shown) =>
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
      amountField({
        label: tr("Number"),
        name: "number",
        hook: "js-items-number",
        value: number,
        min: 1,
        max: most,
        error: isWrong
          ? html`<span class="js-int-error">${tr("Input int number")}</span>`
          : undefined,
      }),
    ],
    actions: [
      button({ hook: "js-back", text: tr("Close"), kind: "secondary" }),
      button({ hook: "js-confirm", text: tr("Move") }),
    ],
  });
