import { deviceId } from "../platform/device-id";
import { type CallError, firstFlash, wordsOf } from "../server/call";
import { login } from "../templates/login";
import { tr } from "../texts";
import { typedIn } from "./base/forms";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";

export interface SignInOptions {
  /** Whose profile opens after the sign-in; it comes from the start address. */
  readonly user_id?: string;
}

export default class LoginView extends QMItemView<SignInOptions> {
  override className = "sign-in-layout";
  override hidesFrame = true;
  override get events(): EventMap {
    return {
      "submit login-form": this.login,
      "click js-quickstart": this.quickStart,
    };
  }

  protected template() {
    return login({ busy: this.busy, isPhone: this.app.bridge.isPhoneShell });
  }

  override initialize() {
    this.app.session.leave();
    super.initialize();
    this.app.page.hideCover();
  }

  async login(tap: Tap) {
    const attempt = { login: typedIn(tap, "login"), password: typedIn(tap, "password") };
    const { reply, error } = await this.ask("auth", attempt, { busy: "js-login" });
    if (reply) this.app.session.enter(reply, { profile: this.options.user_id });
    else if (error) this.#refused(error);
  }

  #refused(error: CallError) {
    const { screens, session } = this.app;
    if (error.isConnectionError) return this.showMessage(tr("Failed to connect to server"));
    if (firstFlash(error) === "INCORRECT_CLIENT_VERSION")
      return screens.main("app_incorrect_version");
    session.forgetPlayer();
    this.showMessage(wordsOf(error, "Incorrect login or password"));
  }

  /** Plays at once with an account that belongs to this phone. */
  async quickStart() {
    const account = await this.send(
      "quickStart",
      { device_uuid: deviceId() },
      { busy: "js-quickstart" },
    );
    if (account) this.app.session.begin(account.user_login, account.user_pass);
  }
}
