/*
 * Builds the popup about a bonus: full details with stats for an item, or just a name and picture
 * for an effect.
 */
import { onServer } from "../../models/server-address";
import type { AboutBonus } from "../../requests/replies/bonuses";
import { tr } from "../../texts";
import { aboutItem } from "../inventory/about-item";
import { bonusItemStats } from "../inventory/item-stats";
import { button } from "../parts/button";
import { message } from "../parts/message";
import { picture } from "../parts/picture";
import { popup } from "../parts/popup";

export function bonusInfo({ type, bonus }: AboutBonus) {
  // A missing bonus leaves both parts undefined, and the popup still opens with its close button.
  const { itemInfo, effectInfo } = bonus ?? {};
  const actions = button({ hook: "js-back", text: tr("Close") });
  // An effect can carry itemInfo too, so the type is checked first; there it only supplies the
  // picture.
  if (type !== "effect" && itemInfo) {
    const { ItemType: item, ItemTypeCategory: category } = itemInfo;
    const stats = bonusItemStats(item);
    return popup({ content: aboutItem(item, { category: category.name, stats }), actions });
  }
  return popup({
    icon:
      itemInfo && picture({ src: onServer(`/img/effects/${itemInfo.ItemType.image}`), size: 96 }),
    title: effectInfo?.Effect.name,
    content: message(effectInfo?.Effect.name),
    actions,
  });
}
