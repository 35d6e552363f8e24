import type { QMItemView } from "../base/item-view";
import type { Tap } from "../base/taps";

/** A face leads to the profile of whoever has one; what lies below the face hears nothing of it. */
export const openProfile =
  (screen: QMItemView) =>
  ({ element: { dataset }, event }: Tap) => {
    event.stopPropagation();
    if (dataset.userHasProfile !== "true") return;
    screen.lockUI();
    screen.app.screens.dialog("users/profile", { userId: Number(dataset.userId) });
  };
