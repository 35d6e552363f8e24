import { ChatController } from "./controllers/chat";
import { MenuController } from "./controllers/menu";
import { ModalController } from "./controllers/modal";
import { PaymentsController } from "./controllers/payments";
import { PushNotificationsController } from "./controllers/push-notifications";
import { type QuestNews, QuestsController } from "./controllers/quests";
import { ScreenLight } from "./controllers/screen-light";
import { ScreensController } from "./controllers/screens";
import { ServerController } from "./controllers/server";
import { serverHost } from "./controllers/server-host";
import { SessionController } from "./controllers/session";
import { ShopController } from "./controllers/shop";
import { ShortInfoController } from "./controllers/short-info";
import { TutorialController } from "./controllers/tutorial";
import { UserEventsController } from "./controllers/user-events";
import { LevelAccessConfig } from "./models/level-access-config";
import { PatchedViews } from "./models/patched-views";
import type { TrainerProgram } from "./models/trainer-program";
import { options } from "./options";
import { Page } from "./page";
import { analytics } from "./platform/analytics";
import { attribution } from "./platform/attribution";
import { bridge } from "./platform/bridge";
import { credentials } from "./platform/credentials";
import { Events } from "./platform/events";
import { partComes } from "./platform/late-part";
import type { ItemInfo } from "./requests/replies/inventory";
import type { Storage } from "./requests/replies/items";
import type { GangFight } from "./requests/replies/military";
import type { LotsOnOffer } from "./requests/replies/trade-center";
import { type ScreenId, screens } from "./screens";
import { Social } from "./services/social";
import { tr, translations } from "./texts";
import { MenuView } from "./views/menu";
import { ShortInfoView } from "./views/short-info";

/** What parts of the client tell each other across their borders. */
export interface AppEvents {
  "auth:login": { readonly user_id: number };
  "app:locked:reauth": undefined;
  "popup:connection_error:close": undefined;
  "modalDialog:show": undefined;
  "levelup:popup": undefined;
  /** There may be other packages of zGold than before. */
  "store:re-refreshed": undefined;
  /** The phone's keyboard takes so many pixels of the page. */
  "keyboard:show": number;
  "keyboard:hide": undefined;
  "job:worked": { readonly data: unknown };
  /** The company has refused the work; the reason comes right after this. */
  "job:worked:error": undefined;
  "job:hired": { readonly data?: unknown };
  "job:fired": { readonly data: unknown };
  "stadium:trainer_chosen": TrainerProgram;
  "stadium:trained": { readonly injured: boolean };
  "hospital:full_healed": { readonly data: unknown };
  "hospital:trauma_healed": { readonly data: unknown };
  "inventory:item_equipped": { readonly data: ItemInfo };
  "inventory:item_unequipped": { readonly data: ItemInfo };
  "inventory:special_item_used": { readonly data: ItemInfo };
  "inventory:item_used": { readonly data: ItemInfo };
  "inventory:item_eaten": { readonly data: ItemInfo };
  "inventory:item_thrown": { readonly data: unknown };
  "inventory:inventory_changed": { readonly data: Storage };
  "military-base:gangs_fought": { readonly data: GangFight };
  "port:fishing_completed": { readonly data: unknown };
  "trade-center:category_selected": { readonly type: number | string };
  "trade-center:item_purchased": { readonly data: LotsOnOffer["item_info"] };
  "trade-center:company_item_purchased": { readonly data: LotsOnOffer["item_info"] };
  "trade-center:item_put_on": { readonly itemType: string };
  /** The player has asked this one to be a friend. */
  "friends:friendship_requested": { readonly user: { readonly User: { readonly id: number } } };
  "quests:quest_available": QuestNews;
  "quests:quest_taken": QuestNews;
  "quests:quest_progressed": undefined;
  "quests:quest_finished": QuestNews;
  "quests:quest_completed": QuestNews;
  "User.messages.UnreadCount.update": number;
  "User.Friends.RequestCount.update": number;
  "User.Feed.newMessageCount.update": number;
  areas_round_start: undefined;
  areas_round_end: undefined;
  areas_post_fight: { readonly postId: number };
  /** A screen, the menu or the header has its data; named by the view's id. */
  [loaded: `${string}:dataLoaded`]: undefined;
}

/** The root of the client: owns every controller for as long as the page lives. */
export class App {
  readonly vent = new Events<AppEvents>();
  readonly page = new Page();
  readonly bridge = bridge;
  readonly credentials = credentials;
  readonly translations = translations;
  readonly attribution = attribution;
  readonly ga = analytics.ga;
  readonly patchedViews = new PatchedViews();
  readonly levelAccessConfig = new LevelAccessConfig();

  readonly light = new ScreenLight();
  readonly screens = new ScreensController(this, screens);
  readonly modalDialog = new ModalController(this);
  readonly server = new ServerController(serverHost(this));
  readonly shortInfo = new ShortInfoController(this, ShortInfoView);
  readonly menu = new MenuController(this, MenuView);
  readonly userEvents = new UserEventsController(this);
  readonly pushNotifications = new PushNotificationsController(this);
  readonly paymentsService = new PaymentsController(this);
  readonly shop = new ShopController(this);
  readonly quests = new QuestsController(this);
  readonly tutorial = new TutorialController(this);
  readonly chat = new ChatController(this);
  readonly session = new SessionController(this);
  readonly socialService = new Social(options.social, bridge, credentials);

  /** True until the first home screen of this run has opened. */
  launch = true;
  /** The names behind the ids that filters of ratings carry. */
  cities: Readonly<Record<string, string>> = {};
  companyTypes: Readonly<Record<string, string>> = {};
  /** 0 while nobody is signed in. */
  userId = 0;

  #busyTimer: ReturnType<typeof setTimeout> | undefined;

  constructor() {
    this.server.on("app:locked", () => this.#stopAt("app_locked"));
    this.server.on("app:need_reauth", () => this.#stopAt("app_need_reauth"));
    this.server.on("app:quick_reg_lock", () => this.#stopAt("quick_reg_lock"));
    this.server.on("app:ban", () => this.#stopAt("app_ban"));
    this.vent.on("auth:login", () => void this.#hearGestures(), { once: true });
    bridge.phone.listen?.({
      back: () => this.#backKey(),
      keyboardShown: (height) => {
        this.chat.triggerKeyBoard(height);
        this.vent.trigger("keyboard:show", height);
      },
      keyboardHidden: () => {
        this.chat.unTriggerKeyBoard();
        this.vent.trigger("keyboard:hide");
      },
    });
    addEventListener("keydown", (event) => {
      const isOnPopup = this.screens.current?.type === "modal";
      if (event.key === "Escape" && !event.isComposing && isOnPopup) this.#backKey();
    });
    // What a screen could not load comes by itself.
    addEventListener("online", () => {
      const { fullScreen } = this.screens;
      const failed = ".js-load-again, .c-stand-in .js-list-load-more";
      if (fullScreen?.element.querySelector(failed)) fullScreen.checkDataCacheAndReload(false);
    });
    // While a number has the focus, the wheel would change it instead of scrolling past it.
    addEventListener("wheel", ({ target }) => {
      if (target instanceof HTMLInputElement && target.type === "number") target.blur();
    });
  }

  /** Begins what no screen waits for. */
  start(): void {
    void analytics.start();
    this.attribution.start(() => this.session.sendAttribution());
    void this.patchedViews.fetch();
    void this.levelAccessConfig.fetch();
  }

  /** The sign-in does without them, and comes sooner. */
  async #hearGestures(): Promise<void> {
    const { hearGestures } = await partComes(() => import("./views/components/gestures"));
    hearGestures(this);
  }

  /**
   * One overlay for the whole client: whoever hides it hides it for all, and it never stays for good. Where only
   * an action is waited for, the player goes on below it: what has sent that is locked by itself.
   */
  showLoader(isPassable = false): void {
    this.page.busy.hidden = false;
    this.page.busy.classList.toggle("is-passable", isPassable);
    clearTimeout(this.#busyTimer);
    this.#busyTimer = setTimeout(() => this.hideLoader(), 20_000);
  }

  hideLoader(): void {
    this.page.busy.hidden = true;
  }

  /** However many requests fail at once, the player is told once; a warning takes the place of the usual words. */
  showConnectionError(msg = tr("Server connection error")): void {
    const id = "common/connection-error-popup";
    const isWarning = msg !== tr("Server connection error");
    if (this.screens.check(id) && !isWarning) return;
    const told = this.screens.stack.find((screen) => screen.id === id);
    if (told) this.screens.close(told.view);
    this.screens.modal(id, { msg });
  }

  /** For ways that lead to a part of the game that is not open yet. */
  tellComingSoon(): void {
    // The way may have begun before the game, where nobody can stay.
    if (this.userId && this.screens.current?.hidesFrame) this.screens.main("quests");
    this.screens.modal("common/info-popup", {
      image: "./images/library/icons/coming-soon.png",
      msg: tr("Comming Soon"),
    });
  }

  /** Several requests may fail for the same reason. */
  #stopAt(screen: ScreenId): void {
    if (this.screens.check(screen)) return;
    // It would cover the way on.
    this.chat.hide();
    this.screens.main(screen);
  }

  #backKey(): void {
    const { current } = this.screens;
    if (this.tutorial.isTeaching) void bridge.phone.goHome?.();
    else if (this.chat.isChatOpen) this.chat.hide();
    else if (this.menu.isOpen) this.menu.close();
    else if (!current?.hidesFrame && current?.answers !== "none")
      void current?.run(() => current.jsBack());
  }
}
