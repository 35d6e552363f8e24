import { isInCents } from "../../models/lot-sums";
import { tr } from "../../texts";
import type { QMItemView } from "../base/item-view";

/** Whether a typed price is in whole cents; if not, the player is told. */
export function precisionCheck(
  price: number | string,
  screen: Pick<QMItemView, "showMessage">,
): boolean {
  if (isInCents(price)) return true;
  screen.showMessage(tr("PRICES_ONLY_CENTS_ALLOWED"));
  return false;
}
