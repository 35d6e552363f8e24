/*
 * Attaches the gestures that work across the whole page; the double-tap guard hears clicks in the
 * capture phase, before the buttons' own handlers.
 */
import type { App } from "../../app";
import { selectAmounts } from "./amounts";
import { guardDoubleTaps } from "./double-taps";
import { menuSwipe } from "./menu-swipe";
import { swipe2refresh } from "./swipe2refresh";

/** What fingers do anywhere on the page. */
export function hearGestures(app: App): void {
  guardDoubleTaps(app);
  menuSwipe(app);
  swipe2refresh(app);
  selectAmounts();
}
