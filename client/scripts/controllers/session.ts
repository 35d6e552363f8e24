import type { App } from "../app";
import { options } from "../options";
import { analytics } from "../platform/analytics";
import { store } from "../platform/store";
import type { ReplyOf } from "../requests";
import type { ScreenId } from "../screens";
import { isAllowed } from "./tutorial";

interface SignIn {
  /** The client has signed the player in by itself. */
  readonly isAutomatic?: boolean;
  /** Another player whose profile the start address asked for. */
  readonly profile?: number | undefined;
}

/** Brings the game up around a player who has signed in, and takes it down again. */
export class SessionController {
  readonly #app: App;
  #stopWaitingForHome = () => {};

  constructor(app: App) {
    this.#app = app;
  }

  enter(reply: ReplyOf<"auth">, { profile, isAutomatic = false }: SignIn = {}): void {
    const { chat, ga, menu, pushNotifications, screens, server, shortInfo, vent } = this.#app;
    this.setUserId(reply.userId);
    void analytics.setUserRegistrationSource(reply.registration_source ?? "");
    ga("set", "dimension", "2", String(reply.level));
    ga("set", "dimension", "3", reply.cityName);
    vent.trigger("auth:login", { user_id: reply.userId });
    this.#stopWaitingForHome();
    this.#welcomeAtHome(reply, isAutomatic);

    // In the order in which the player sees them.
    shortInfo.init();
    if (reply.quick_reg_lock) server.trigger("app:quick_reg_lock");
    else if (profile) screens.main("users/profile", { userId: profile });
    else this.#openHome();
    menu.init();
    pushNotifications.init();
    chat.start();
  }

  /** Debug builds may start on any screen, to see a change at once: `quests/quest {"questId":7}`. */
  #openHome(): void {
    const start = options.debug ? store.get("redirect") : undefined;
    const [id = "quests", screenOptions = "{}"] = start?.split(/ (.*)/) ?? [];
    this.#app.screens.main(id as ScreenId, JSON.parse(screenOptions));
  }

  setUserId(userId: number): void {
    const { ga, quests } = this.#app;
    if (userId !== this.#app.userId) quests.forget();
    this.#app.userId = userId;
    ga("set", "userId", userId);
    this.sendAttribution();
  }

  /** The server can tell whose install it was only while somebody is signed in. */
  sendAttribution(): void {
    const { attribution, server, userId } = this.#app;
    if (!userId || !attribution.latest) return;
    // The player has no part in it, so a failure stays silent.
    server.call("setAttribution", { attribution: attribution.latest }, { error: () => {} });
  }

  /** Signs in to an account that has just been made. */
  begin(login: string, password: string): void {
    const { attribution, credentials, screens } = this.#app;
    attribution.milestone("registration");
    store.remove("tutorial_skipped");
    credentials.set("auth", { login, password });
    screens.main("auto_login");
  }

  /** Signs in with what the server gives for an account at a network, in place of a password. */
  beginWithToken(token: string): void {
    const { credentials, screens } = this.#app;
    credentials.remove("auth");
    credentials.set("auth_token", token);
    screens.main("auto_login");
  }

  /** After a sign-in that was refused for good. */
  forgetPlayer(): void {
    this.#app.credentials.remove("auth");
    this.#app.credentials.remove("auth_token");
  }

  /** Another tab has signed in or out: this one goes on in the same session, which may be another player's. */
  follow(isChanged: boolean): void {
    const { screens, server, userEvents, userId } = this.#app;
    if (isChanged) {
      server.newSession();
      this.leave();
      screens.main("auto_login");
    } else if (userId) {
      // What was sent before knows only the session that is over.
      server.invalidateAllCache();
      userEvents.startNodeConnect();
    }
  }

  /** Nothing of a player's game goes on outside it. */
  leave(): void {
    const { chat, menu, paymentsService, shortInfo, tutorial, userEvents } = this.#app;
    this.#stopWaitingForHome();
    tutorial.stop();
    userEvents.nodeDisconnect();
    chat.stop();
    paymentsService.leave();
    menu.remove();
    shortInfo.remove();
    store.remove("mbLastBandId");
    this.#app.userId = 0;
  }

  /** The home screen may come later than the sign-in: the bonus waits for it, and so does the tutorial. */
  #welcomeAtHome(reply: ReplyOf<"auth">, isAutomatic: boolean): void {
    const { screens, tutorial } = this.#app;
    const isLearning =
      reply.trigger_tutorial || (isAutomatic && reply.in_tutorial) || tutorial.hasUnfinishedSteps();
    this.#stopWaitingForHome = screens.on("view:ready", ({ id }) => {
      if (id !== "quests") return;
      this.#stopWaitingForHome();
      if (reply.registration_bonus) screens.modal("common/registration-bonus");
      // The guide makes way for the bonus, however that is left.
      if (isLearning && isAllowed(reply)) void tutorial.start();
    });
  }
}
