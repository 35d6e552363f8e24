import { deviceId } from "../platform/device-id";
import type { OptionsOf } from "../requests";
import { partsOf, text } from "../requests/read";
import { type CallError, firstFlash, wordsOf } from "../server/call";
import type { SocialProvider } from "../services/social/provider";
import { login } from "../templates/login";
import { tr } from "../texts";
import { typedIn } from "./base/forms";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";

export interface SignInOptions {
  /** Whose profile opens after the sign-in; it comes from the start address. */
  readonly user_id?: number;
}

const suggestedName = (error: CallError): string | null =>
  text(partsOf(partsOf(error).data).username) || null;

export default class LoginView extends QMItemView<SignInOptions> {
  override className = "sign-in-layout";
  override hidesFrame = true;
  override get events(): EventMap {
    return {
      "submit login-form": this.login,
      "click js-quickstart": this.quickStart,
      "click js-login-external": this.loginExternal,
    };
  }

  protected template() {
    const { bridge, socialService } = this.app;
    return login({ isPhone: bridge.isPhoneShell, networks: socialService.networks });
  }

  override initialize() {
    this.app.session.leave();
    super.initialize();
    this.app.page.hideCover();
    const saved = this.app.credentials.get("auth");
    if (saved) void this.run(() => this.auth(saved));
  }

  async login(tap: Tap) {
    await this.auth({ login: typedIn(tap, "login"), password: typedIn(tap, "password") });
  }

  async auth(attempt: OptionsOf<"auth">) {
    const { reply, error } = await this.outcomeOf("auth", attempt);
    if (reply) this.leadOn(() => this.app.session.enter(reply, { profile: this.options.user_id }));
    else if (error && !error.isMoot) this.#refused(error);
  }

  #refused(error: CallError) {
    const { screens, session } = this.app;
    if (error.isConnectionError)
      return this.showMessage(tr("Failed to connect to server"), "failed");
    if (firstFlash(error) === "INCORRECT_CLIENT_VERSION")
      return screens.main("app_incorrect_version");
    session.forgetPlayer();
    this.showMessage(wordsOf(error, "Incorrect login or password"), "refused");
  }

  /** Whoever has gone on to something else hears no more of an attempt. */
  override showMessage(...told: Parameters<QMItemView["showMessage"]>) {
    this.leadOn(() => super.showMessage(...told));
  }

  async loginExternal({ element }: Tap) {
    this.lockUI();
    const provider = await this.app.socialService.getProvider(element.dataset.type);
    if (!provider) return this.#failAtNetwork();
    // The window stands beside the page, where the player may still choose another way in.
    if (!this.app.bridge.isPhoneShell) this.unlockUI();
    try {
      const isReady = provider.isAuthenticated() || (await provider.auth()).status === "success";
      if (isReady) await this.#exchange(provider);
      else this.#failAtNetwork();
    } finally {
      provider.close();
      this.unlockUI();
    }
  }

  /**
   * The game server gives a token of its own for the network's. One that still looks good may be so no more:
   * then the network is asked for a new one, once.
   */
  async #exchange(provider: SocialProvider, isNew = false): Promise<void> {
    // Somebody may have got in another way while the network's window stood open.
    if (this.isDestroyed) return;
    const { reply, error } = await this.outcomeOf("social.auth", {
      provider: provider.getType(),
      userId: provider.getCurrentUserId(),
      token: provider.getCurrentToken(),
    });
    if (this.isDestroyed || error?.isMoot) return;
    if (reply?.token) return this.app.session.beginWithToken(reply.token);
    if (error?.error_code === "NO_USER") return this.#welcome(provider, error);
    const isBad = error?.error_code === "INVALID_TOKEN";
    if (isBad) provider.forgetToken();
    if (isBad && !isNew) {
      if ((await provider.reauth(true)).status === "success") return this.#exchange(provider, true);
    } else if (!error?.isConnectionError) this.app.credentials.remove("auth_token");
    this.#failAtNetwork();
  }

  /** The network knows the player, and the game does not yet. */
  async #welcome(provider: SocialProvider, error: CallError): Promise<void> {
    const known = await provider.getCurrentUserData();
    if (known.status === "error" || this.isDestroyed) return this.#failAtNetwork();
    const { user } = known;
    this.app.screens.dialog("login/login-with-social", {
      user: {
        ...user,
        username: suggestedName(error),
        avatar_id: user.sex === "male" ? 1 : 4,
      },
      provider: provider.getType(),
      token: provider.getCurrentToken(),
    });
  }

  #failAtNetwork(): void {
    this.showMessage(tr("Authentication failed"));
  }

  /** Plays at once with an account that belongs to this phone. */
  async quickStart() {
    const account = await this.send("quickStart", { device_uuid: deviceId() });
    if (account?.user_login)
      this.leadOn(() => this.app.session.begin(account.user_login, account.user_pass));
  }
}
