import { tr } from "../../texts";
import type { QMItemView } from "../base/item-view";

/** Whether a typed price is in whole cents; if not, the player is told. */
export function precisionCheck(
  price: number | string,
  screen: Pick<QMItemView, "showMessage">,
): boolean {
  const isInCents = /^\d*(\.\d{0,2})?$/.test(String(price));
  if (!isInCents) screen.showMessage(tr("PRICES_ONLY_CENTS_ALLOWED"));
  return isInCents;
}
