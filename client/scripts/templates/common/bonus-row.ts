/*
 * Shows a bonus as a row with its picture, title and amount, which can be tapped if a hook is
 * given.
 */
import { onServer } from "../../models/server-address";
import type { Bonus } from "../../requests/bonuses";
import { badge } from "../parts/badge";
import { picture } from "../parts/picture";
import { row } from "../parts/row";

/**
 * Having the `image` key is enough to use it, whatever the type. Otherwise energy has its own
 * icon, and "money" shows gold unless the currency is "dadizuro".
 */
function pictureOf(bonus: Bonus): string {
  if ("image" in bonus) return onServer(bonus.image);
  if (bonus.type === "energy") return "./images/icons/action/energy.png";
  const isGold = bonus.type === "money" && bonus.currency !== "dadizuro";
  return `./images/icons/action/${isGold ? "zgold" : "money"}.png`;
}

/** Something that the player gets; a tap with the hook finds its id in `data-bonus-id`. */
export const bonusRow = (bonus: Bonus, hook?: string) =>
  row({
    picture: picture({ src: pictureOf(bonus) }),
    title: bonus.title,
    value: badge(bonus.text),
    ...(hook && { hook }),
    data: { "bonus-id": bonus.id },
  });
