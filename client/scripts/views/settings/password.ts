/*
 * Changes the password from a form that needs no loaded data. The old password, the new one and
 * its confirmation are sent as typed. Without a reply the form stays open; otherwise it closes and
 * a message tells of the change.
 */
import { wordsOf } from "../../server/call";
import { changePassword } from "../../templates/settings/password";
import { typedIn } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

export default class PasswordChangeView extends QMItemView {
  override title = "Change password";
  override get events(): EventMap {
    return { "submit js-password": this.changePassword };
  }

  protected template() {
    return changePassword();
  }

  async changePassword(tap: Tap) {
    const passwords = {
      old_password: typedIn(tap, "old_password"),
      passwd: typedIn(tap, "passwd"),
      passwd_confirm: typedIn(tap, "passwd_confirm"),
    };
    const reply = await this.send("user.changePassword", passwords);
    if (!reply) return;
    // The form goes first, so that the message stands over the settings.
    this.back();
    this.showMessage(wordsOf(reply, "Changed password"));
  }
}
