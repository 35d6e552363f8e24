/*
 * Lists the kinds of notices with a switch for each. A tap sends the opposite of what the switch
 * shows, and the screen changes after the server has replied. Agreed changes are kept in a map
 * laid over the loaded list, which is itself left untouched.
 */
import { wordsOf } from "../../server/call";
import { notifications } from "../../templates/settings/notifications";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** Of what the server may send the player notices. */
export default class NotificationsView extends QMItemView {
  override title = "Change notifications settings";
  override readonly data = load({ settings: "user.notificationSettings" });
  override get events(): EventMap {
    return { "click js-settings-toggle": this.toggle };
  }

  /** What was switched since the list was loaded. */
  readonly #switched = new Map<string, boolean>();

  protected template() {
    return notifications(
      this.loaded.settings.types.map((kind) => ({
        ...kind,
        isActive: this.#switched.get(kind.type) ?? kind.isActive,
      })),
    );
  }

  /** The switch turns once the server has agreed. */
  async toggle({ element }: Tap) {
    const { type = "" } = element.dataset;
    // Taken from what the player sees: a switch reading "true" is to go off, and one with any
    // other value is to go on.
    const isOn = element.getAttribute("aria-checked") !== "true";
    // Only the tapped kind is sent, such as { fights: 1 }.
    const settings = { [type]: isOn ? 1 : 0 };
    const reply = await this.send("user.setNotificationSettings", { settings });
    // Without a reply nothing is recorded, so the switch stays where it was.
    if (!reply) return;
    this.#switched.set(type, isOn);
    this.render();
    this.showMessage(wordsOf(reply, "Notification settings updated"));
  }
}
