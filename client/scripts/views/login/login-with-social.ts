import type { ReplyOf } from "../../requests";
import type { Linked } from "../../requests/replies/social";
import { wordsOf } from "../../server/call";
import type { SocialUser } from "../../services/social/network";
import { loginWithSocial } from "../../templates/login/login-with-social";
import { typedIn } from "../base/forms";
import type { EventMap, Tap } from "../base/taps";
import { LinkingView } from "./linking-view";

/** Somebody whom a network knows, and the game does not know yet. */
export interface Newcomer {
  readonly user: SocialUser & { readonly username: string | null; readonly avatar_id: number };
  /** The type of the network. */
  readonly provider: string;
  readonly token: string;
}

/** Links an account at a network to one of the game, or leads to a new one. */
export default class LoginWithSocialView extends LinkingView<Newcomer> {
  override className = "sign-in-layout";
  override hidesFrame = true;
  override get events(): EventMap {
    return {
      "click js-show-form-btn": this.onShowFormBtnClick,
      "click js-register-btn": this.onRegisterBtnClick,
      "submit js-login-form": this.onLoginBtnClick,
    };
  }

  #hasAccount = false;
  #signedIn: ReplyOf<"auth"> | undefined;

  protected template() {
    return loginWithSocial({ hasAccount: this.#hasAccount });
  }

  onShowFormBtnClick() {
    this.#hasAccount = true;
    this.render();
  }

  onRegisterBtnClick() {
    const { user, provider, token } = this.options;
    this.app.screens.dialog("login/sign-up-social", { user, provider, token });
  }

  async onLoginBtnClick(tap: Tap) {
    const attempt = { login: typedIn(tap, "login"), password: typedIn(tap, "password") };
    const { reply, error } = await this.outcomeOf("auth", attempt);
    if (error && !error.isMoot) {
      this.app.session.forgetPlayer();
      this.leadOn(() => this.showMessage(wordsOf(error, "Incorrect login or password")));
    }
    if (!reply || this.isDestroyed) return;
    this.#signedIn = reply;
    const { user, provider, token } = this.options;
    await this.link({ provider, token, socialUser: { ...user } });
  }

  /** The game starts with the sign-in that has just taken place; what the link tells is newer. */
  protected onLinked(linked: Linked) {
    const signedIn = this.#signedIn;
    if (!signedIn) return;
    const userId = linked.userId ?? signedIn.userId;
    this.leadOn(() =>
      this.app.session.enter({ ...signedIn, ...linked, userId, quick_reg_lock: false }),
    );
  }
}
