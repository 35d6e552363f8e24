/*
 * Turns a bonus into the data of a gain: its picture, the figure it adds to, its name and amount.
 */
import { actionPicture } from "../../formats/pictures";
import { onServer } from "../../models/server-address";
import type { Bonus } from "../../requests/bonuses";
import type { Figure, Gain } from "../parts/gains";

/**
 * The order decides: an image of its own comes before the type, then energy, then money. Money
 * counts as gold unless its currency is "dadizuro", so a missing currency means gold, too.
 */
function placeOf(bonus: Bonus): { readonly src: string; readonly figure: Figure } {
  if (bonus.image) return { src: onServer(bonus.image), figure: "profile" };
  if (bonus.type === "energy") return { src: actionPicture("energy"), figure: "energy" };
  const isGold = bonus.type === "zg" || (bonus.type === "money" && bonus.currency !== "dadizuro");
  return isGold
    ? { src: actionPicture("zgold"), figure: "zg" }
    : { src: actionPicture("money"), figure: "zd" };
}

/** Something that the player gets; a tap with the hook finds its id in `data-bonus-id`. */
export const bonusGain = (bonus: Bonus, hook?: string): Gain => ({
  ...placeOf(bonus),
  name: bonus.title,
  amount: bonus.text,
  ...(hook && { hook }),
  data: { "bonus-id": bonus.id },
});
