import { wordsOf } from "../../server/call";
import { changeEmail } from "../../templates/settings/email";
import { load } from "../base/data-map";
import { typedIn } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

export default class ChangeEmailView extends QMItemView {
  override title = "Change E-mail";
  override readonly data = load({ email: "user.email", info: "user.info.short" });
  override get events(): EventMap {
    return { "submit js-email": this.changeEmail };
  }

  protected template() {
    return changeEmail(this.loaded.email);
  }

  /** The address changes once the player has followed the link in the server's mail. */
  async changeEmail(tap: Tap) {
    const email = typedIn(tap, "email");
    const reply = await this.send("user.changeEmail", { email });
    if (!reply) return;
    // The next silent sign-in must not fail for an address that has gone by then.
    const { credentials } = this.app;
    const auth = credentials.get("auth");
    const { username } = this.loaded.info.user.User;
    if (auth?.login.includes("@")) {
      credentials.set("auth", { ...auth, login: username });
      credentials.share();
    }
    this.back();
    this.showMessage(wordsOf(reply, "Activation request sent to new email"));
  }
}
