/*
 * Starts signing in as soon as the view is initialized, with the stored `auth` if there is one and
 * the stored token otherwise. A reply enters the session, while an error leads to a retry, the
 * version screen or the login.
 */
import { type CallError, firstFlash, wordsOf } from "../server/call";
import { signInCover } from "../templates/sign-in-cover";
import { tr } from "../texts";
import { QMItemView } from "./base/item-view";
import type { SignInOptions } from "./login";

/** Signs a returning player in with what the last sign-in left behind. */
export default class AutoLoginView extends QMItemView<SignInOptions> {
  override className = "sign-in-layout";
  override hidesFrame = true;

  protected template() {
    return signInCover();
  }

  override initialize() {
    super.initialize();
    this.autoLogin();
  }

  async autoLogin() {
    const { credentials, screens, session } = this.app;
    const auth = credentials.get("auth");
    const token = credentials.get("auth_token");
    if (!auth && !token) return screens.main("login", this.options);

    const { reply, error } = auth
      ? await this.outcomeOf("auth", auth)
      : await this.outcomeOf("auth_token", { auth_token: token });
    // A moot error changes neither the session nor the screen.
    if (reply) session.enter(reply, { profile: auth && this.options.user_id, isAutomatic: true });
    else if (error && !error.isMoot)
      this.#refused(error, auth ? "Incorrect login or password" : "Session expired");
  }

  #refused(error: CallError, fallback: string) {
    const { page, screens, session } = this.app;
    // A failed connection says nothing about the credentials, so they are kept and the button
    // tries them again.
    if (error.isConnectionError) {
      page.hideCover();
      screens.modal("common/info-popup", {
        msg: tr("Failed to connect to server"),
        trouble: "failed",
        btnText: tr("Try again"),
        // Reads the stored credentials afresh on each try.
        callback: () => this.autoLogin(),
      });
    } else if (firstFlash(error) === "INCORRECT_CLIENT_VERSION") {
      screens.main("app_incorrect_version");
    } else {
      session.forgetPlayer();
      screens.main("login", this.options);
      this.showMessage(wordsOf(error, fallback), "refused");
    }
  }
}
