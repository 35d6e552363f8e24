import { wordsOf } from "../../server/call";
import { passwordRecovery } from "../../templates/login/password-recovery";
import { tr } from "../../texts";
import { typedIn } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** Has the game server mail a link with which a forgotten password can be replaced. */
export default class PasswordRecoveryView extends QMItemView {
  override title = "Password recovery";
  override className = "sign-up-layout";
  override get events(): EventMap {
    return { "submit js-recovery": this.signUpSubmit };
  }

  protected template() {
    return passwordRecovery();
  }

  async signUpSubmit(tap: Tap) {
    const email = typedIn(tap, "email");
    if (!email) return this.showMessage(tr("Email address cannot be empty"));
    // Whoever forgot the password must not go on with what is saved of it; a failure stops nothing.
    await this.outcomeOf("logout", {});
    const fallback = "Something went wrong.";
    const reply = await this.send("user.passwordRecovery", { email }, { fallback });
    if (reply) this.showMessage(wordsOf(reply, "Password was sent to your e-mail."));
  }
}
