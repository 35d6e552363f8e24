/*
 * Gives each kind of notification a panel with a switch, in the order received. `isActive` sets
 * both the class and the state of the switch, so the two agree.
 */
import type { NotificationSettings } from "../../requests/replies/account";
import { card, panel } from "../parts/card";
import { switchControl } from "../parts/switch-control";

export const notifications = (kinds: NotificationSettings["types"]) =>
  card(
    kinds.map(({ type, title, isActive }) =>
      panel(
        switchControl({
          hook: `js-settings-toggle ${isActive ? "o-switcher-small--active" : ""}`,
          text: title,
          on: isActive,
          data: { type },
        }),
      ),
    ),
  );
