/*
 * Builds the popup for one item of the player: its description, its strength and the buttons for
 * what can be done with it. The item's state and type pick the first button, while throwing away
 * and closing are offered for every item.
 */
import { html, nothing } from "lit-html";
import { slotsFor } from "../../models/item-slots";
import type { ItemInfo } from "../../requests/replies/inventory";
import type { ItemDetails, ItemType } from "../../requests/replies/items";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { popup } from "../parts/popup";
import { aboutItem } from "./about-item";

interface Shown {
  readonly item: ItemInfo;
  readonly itemType: { readonly itemInfo: ItemDetails };
}

/** The one thing that fits the item best, apart from throwing it away. */
function actionFor({ itemInfo, currentItem }: ItemInfo) {
  const { ItemType: type } = itemInfo;
  // Being worn is tested first, since an equipped item could also pass the wearable test and be
  // offered Wear again.
  if (currentItem.UserItem.equipped) return { hook: "js-put-off", text: tr("Undress") };
  if (isWearable(type)) return { hook: "js-put-on js-tutor-wear", text: tr("Wear") };
  if (type.type === "receipt" || type.can_use)
    return { hook: "js-use js-tutor-use", text: tr("Use") };
  return type.type === "food" ? { hook: "js-eat", text: tr("Eat") } : undefined;
}

/**
 * Receipts and usable items are ruled out even when they have slots, so that actionFor goes on to
 * offer Use for them.
 */
const isWearable = (type: ItemType) =>
  type.type !== "receipt" && !type.can_use && slotsFor(type).length > 0;

export function itemPopup({ item, itemType }: Shown) {
  // A strength of 0 is still shown, for example as 0 / 50; only undefined leaves the line out.
  const { itemInfo, itemStrength, strengthStart } = item;
  const action = actionFor(item);
  return popup({
    content: aboutItem(itemInfo.ItemType, {
      category: itemType.itemInfo.ItemTypeCategory.alias,
      strength:
        itemStrength === undefined
          ? nothing
          : html`<p><strong>${itemStrength} / ${strengthStart}</strong> ${tr("strength")}</p>`,
    }),
    actions: [
      action ? button(action) : null,
      button({ hook: "js-throw", text: tr("Throw"), kind: "secondary" }),
      button({ hook: "js-close", text: tr("Close"), kind: "quiet" }),
    ],
  });
}
