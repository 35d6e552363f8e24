import { type CallError, firstFlash, wordsOf } from "../server/call";
import { signInCover } from "../templates/sign-in-cover";
import { loadPhoneTexts, tr } from "../texts";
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
    const { credentials, session } = this.app;
    const auth = credentials.get("auth");
    const token = credentials.get("auth_token");
    if (!auth && !token) return this.#openLogin();

    const { reply, error } = auth
      ? await this.outcomeOf("auth", auth)
      : await this.outcomeOf("auth_token", { auth_token: token });
    if (reply) session.enter(reply, { profile: auth && this.options.user_id, isAutomatic: true });
    else if (error)
      await this.#refused(error, auth ? "Incorrect login or password" : "Session expired");
  }

  async #refused(error: CallError, fallback: string) {
    const { page, screens, session } = this.app;
    if (error.isConnectionError) {
      page.hideCover();
      screens.modal("common/info-popup", {
        msg: tr("Failed to connect to server"),
        trouble: "failed",
        btnText: tr("Try again"),
        callback: () => this.autoLogin(),
      });
    } else if (firstFlash(error) === "INCORRECT_CLIENT_VERSION") {
      screens.main("app_incorrect_version");
    } else {
      session.forgetPlayer();
      await this.#openLogin();
      this.showMessage(wordsOf(error, fallback), "refused");
    }
  }

  /** The texts of the phone's language come first: nobody is signed in to choose another. */
  async #openLogin() {
    await loadPhoneTexts();
    this.app.screens.main("login", this.options);
  }
}
