import { html, render, type TemplateResult } from "lit-html";
import type { App } from "../app";
import { options as build } from "../options";
import { Events } from "../platform/events";
import { log } from "../platform/log";
import type { OptionsOf, Pointer, ReplyOf } from "../requests";
import type { Reply } from "../requests/contract";
import type { ScreenId } from "../screens";
import { type CallError, firstFlash } from "../server/call";
import { notice } from "../templates/parts/notice";
import { screenFrame } from "../templates/parts/screen-frame";
import { tr } from "../texts";
import { DataLoad } from "./data-load";
import type { DataMap, Loaded } from "./data-map";
import { restoreTabs, storeTabs } from "./tab-strip";
import { type EventMap, listenToTaps, type Tap } from "./taps";

/** How a view stands in the page: the screen kinds, the two parts of the frame, and the overlay. */
export type ViewKind = "main" | "dialog" | "modal" | "menu" | "short-info" | "overlay";

/** Options that any screen takes from the one that opens it. */
export interface CommonOptions {
  /** Runs after the screen has gone back. */
  readonly onBack?: () => void;
  /** Runs after the screen was closed. */
  readonly onClose?: () => void;
  /** Performs the player's last action again. */
  readonly repeat?: () => void;
  readonly screen_options?: string;
}

/** Results that a screen hands to the one below when it goes back. */
export interface Results {
  "refresh:company": string;
  "refresh:balance": number;
  "company:created": undefined;
  "corporation:created": undefined;
}

interface ViewEvents extends Results {
  ready: undefined;
  render: undefined;
  "screens:back": undefined;
  "data:loaded": undefined;
}

interface Sending {
  /** The key of the button that shows the loader meanwhile; see the shared `button`. */
  readonly busy?: string;
  readonly doesNotReload?: boolean;
  readonly skipAfter?: boolean;
}

const unlockAfter = 20_000;

/**
 * The base of every screen, of the side menu and of the status header. A screen declares what it
 * loads (`data`), what its taps do (`events`) and what it shows (`template`); handlers change its
 * fields and call `render`, which redraws in place what differs.
 */
export abstract class QMItemView<Extra extends object = object> extends Events<ViewEvents> {
  readonly element = document.createElement("div");
  readonly app: App;
  readonly id: string;
  readonly type: ViewKind;
  readonly options: CommonOptions & Extra;

  /** What to load, by the names under which `loaded` holds the replies. */
  readonly data?: DataMap;
  readonly events: EventMap = {};
  /** The text key in the header of a main or dialog screen; none gives the screen the whole page. */
  readonly title: string | undefined = undefined;
  readonly className: string = "";
  /** True: the screen stands outside the game, without status header, menu swipes and back key. */
  readonly hidesFrame: boolean = false;
  /** False: going back to the screen rechecks its data only when the one above asks for it. */
  readonly reloadOnScreensBack: boolean = true;
  /** True: the template itself shows replies that the server refused. */
  readonly showsRefusals: boolean = false;

  lockedUI = false;
  /** The key of the button whose action is under way. */
  protected busy: string | undefined;

  readonly #life = new AbortController();
  #load: DataLoad | undefined;
  #unlockTimer: ReturnType<typeof setTimeout> | undefined;
  #scrollTop = 0;

  constructor(app: App, place: { id: string; type: ViewKind }, options: CommonOptions & Extra) {
    super();
    this.app = app;
    this.id = place.id;
    this.type = place.type;
    this.options = options;
  }

  /** What the screen shows once its data is in: a pure function of `loaded` and its own fields. */
  protected abstract template(): TemplateResult;

  /** Runs once, when the view has its place in the page. */
  initialize(): void {
    this.element.id = this.id;
    this.element.className = this.className;
    listenToTaps(this);
    this.sendGAView();
    if (this.data) this.loadData();
    this.render();
    // The hook that opened the screen may have shown the overlay for its data.
    if (!this.data) this.app.hideLoader();
  }

  /** Ends with the view: for listeners, timers and requests that belong to it. */
  get signal(): AbortSignal {
    return this.#life.signal;
  }

  get isDestroyed(): boolean {
    return this.signal.aborted;
  }

  destroy(): void {
    clearTimeout(this.#unlockTimer);
    this.#life.abort();
    this.element.remove();
  }

  // Data and drawing

  /** The replies of the last completed load. */
  get loaded(): Loaded<NonNullable<this["data"]>> {
    return this.#load?.replies as Loaded<NonNullable<this["data"]>>;
  }

  get isLoaded(): boolean {
    return !this.data || this.#load?.replies !== undefined;
  }

  /** Loads the data map anew; what the screen shows stays until all of it is in. */
  loadData(showLoader = true): void {
    if (!this.data) return;
    this.#load ??= new DataLoad(this.app.server);
    if (showLoader) this.app.showLoader();
    this.#load.start(this.data, {
      completed: () => this.onDataLoaded(),
      failed: (error) => this.onDataLoadError(error),
    });
  }

  protected onDataLoaded(): void {
    this.trigger("data:loaded");
    this.app.vent.trigger(`${this.id}:dataLoaded`);
    this.app.hideLoader();
    if (this.type === "modal" && this.#refusal) this.#giveUp(this.#refusal);
    else this.render();
  }

  /** A popup without its content helps nobody: it leaves before the reason is told. */
  #giveUp(reason: Reply): void {
    this.close();
    this.showMessage(firstFlash(reason) ?? tr("Something went wrong"));
  }

  get #refusal(): Reply | undefined {
    return this.showsRefusals ? undefined : this.#load?.refusal;
  }

  protected onDataLoadError(error: CallError): void {
    this.app.hideLoader();
    if (this.type === "modal" && !this.isLoaded) this.close();
    else this.render();
    if (error.isConnectionError) this.app.showConnectionError(firstFlash(error));
  }

  reload(showLoader = true): void {
    if (this.data) this.loadData(showLoader);
    else this.render();
  }

  /** Loads again when a reply that the screen shows is out of date. */
  checkDataCacheAndReload(showLoader = true): void {
    if (this.#load?.isStale) this.loadData(showLoader);
  }

  invalidateCacheAndReload(): void {
    this.#load?.invalidate();
    this.loadData();
  }

  render(): void {
    if (this.isDestroyed) return;
    // A popup appears with its data in it, never as an empty card.
    if (this.type === "modal" && !this.isLoaded) return;
    try {
      render(this.frame(this.#content()), this.element);
    } catch (error) {
      log.error(`Exception while rendering ${this.id} template`, error);
      if (build.debug) throw error;
    }
    restoreTabs(this.element, this.id);
    this.trigger("render");
    if (this.isLoaded || this.#load?.error) this.trigger("ready");
  }

  /** Puts the content in the frame that all main and dialog screens share. */
  protected frame(content: TemplateResult): TemplateResult {
    if (!this.title) return content;
    const { app, type, title } = this;
    const unread = app.userId ? app.chat.unread : undefined;
    return screenFrame({ type, title: tr(title), unread, content });
  }

  #content(): TemplateResult {
    const problem = this.#refusal ?? (this.isLoaded ? undefined : this.#load?.error);
    if (problem) {
      const text = firstFlash(problem) ?? tr("Something went wrong");
      return notice({ text, action: tr("Try again"), hook: "js-load-again" });
    }
    return this.isLoaded ? this.template() : html``;
  }

  // The player's actions

  /**
   * Sends what the player asked for, and ends in exactly one way: with the accepted reply, or with
   * nothing after the player was told why.
   */
  protected async send<P extends Pointer>(
    pointer: P,
    options: OptionsOf<P>,
    { fallback = "Something went wrong", ...how }: Sending & { readonly fallback?: string } = {},
  ): Promise<ReplyOf<P> | undefined> {
    const { reply, error } = await this.ask(pointer, options, how);
    if (error) this.showMessage(firstFlash(error) ?? tr(fallback));
    if (!reply || this.isDestroyed) return undefined;
    // What was typed has served; until now every redraw has kept it.
    for (const form of this.element.querySelectorAll("form")) form.reset();
    return reply;
  }

  /** Like `send`, for a screen that tells failures in its own way. Locks the screen meanwhile. */
  protected async ask<P extends Pointer>(
    pointer: P,
    options: OptionsOf<P>,
    { busy, ...callbacks }: Sending = {},
  ): Promise<{ reply?: ReplyOf<P>; error?: CallError }> {
    this.lockUI();
    this.busy = busy;
    this.render();
    const outcome = await new Promise<{ reply?: ReplyOf<P>; error?: CallError }>((resolve) => {
      this.app.server.call(pointer, options, {
        ...callbacks,
        // A refusal runs `error` first, which then is the outcome.
        error: (error) => resolve({ error }),
        success: (reply) => resolve(reply?.error === 1 ? {} : { reply }),
      });
    });
    this.busy = undefined;
    this.unlockUI();
    this.render();
    return outcome;
  }

  /** Tells the player something in a popup. */
  showMessage(msg: string): void {
    this.app.screens.modal("common/info-popup", { msg });
  }

  onTapError(error: unknown): void {
    log.error(`exception in ${this.id}`, error);
    this.busy = undefined;
    this.unlockUI();
    this.render();
    this.showMessage(tr("Something went wrong"));
  }

  /** Guards against double taps: no hook answers until the screen is unlocked again. */
  lockUI(): void {
    this.lockedUI = true;
    clearTimeout(this.#unlockTimer);
    this.#unlockTimer = setTimeout(() => this.unlockUI(), unlockAfter);
  }

  unlockUI(): void {
    this.lockedUI = false;
    clearTimeout(this.#unlockTimer);
  }

  // Moving between screens

  /** What the back hook and the phone's back key do. */
  jsBack(tap?: Tap): void {
    const { resetEnergy, closePopup } = tap?.element.dataset ?? {};
    if (this.type === "main") this.app.menu.open();
    else if (this.type === "dialog" || this.type === "modal") {
      if (resetEnergy === "1") this.app.userEvents.trigger("popup:closed");
      if (closePopup === "1") this.close();
      else this.back();
    }
    this.options.onBack?.();
  }

  /** Leaves the screen; the one below shows again and rechecks its data. */
  protected back(how: { needReload?: boolean } = {}): void {
    this.app.screens.back({ view: this, ...how });
  }

  /** Leaves the screen quietly, as popups do: nothing reloads. */
  protected close(): void {
    this.app.screens.close(this);
  }

  /** Keeps the place in a long list while another screen covers this one. */
  saveContentScrollPosition(): void {
    this.#scrollTop = this.element.querySelector(".c-content-wrapper")?.scrollTop ?? 0;
  }

  resetContentScrollPosition(): void {
    this.element.querySelector(".c-content-wrapper")?.scrollTo(0, this.#scrollTop);
  }

  protected sendGAView(): void {
    this.app.ga("send", "pageview", { page: `/scr/${this.id}`, title: "" });
  }

  get eventMaps(): readonly EventMap[] {
    return [this.events, this.#baseEvents];
  }

  readonly #baseEvents: EventMap = {
    "click js-goto-main": ({ element }) => {
      this.app.showLoader();
      this.#open("main", element);
    },
    "click js-goto-tab": ({ element }) => this.#open("tab", element),
    "click js-goto-dialog": ({ element }) => this.#open("dialog", element),
    "click js-goto-modal": ({ element }) => this.#open("modal", element),
    "click js-close": () => {
      this.lockUI();
      if (this.type !== "dialog" && this.type !== "modal") return;
      this.close();
      this.options.onClose?.();
    },
    "click js-back": (tap) => this.jsBack(tap),
    "click js-repeat": (tap) => {
      this.jsBack(tap);
      this.options.repeat?.();
    },
    "click js-load-again": () => this.loadData(),
    "click js-profile": ({ element }) => this.#openCard("users/profile", "userId", element),
    "click js-company-overview": ({ element }) =>
      this.#openCard("business/company-overview", "companyId", element),
    "click js-corporation-overview": ({ element }) =>
      this.#openCard("business/corporation-overview", "corporationId", element),
    "click js-chat": () => this.#openChat(),
    "touchend c-tabs": ({ element }) => storeTabs(element, this.id),
  };

  #open(kind: "main" | "tab" | "dialog" | "modal", { dataset }: HTMLElement): void {
    this.lockUI();
    const options = dataset.screenOptions ? { screen_options: dataset.screenOptions } : {};
    this.app.screens[kind](dataset.screenId as ScreenId, options);
  }

  /** The chat window covers the screen, whose hooks rest until a double tap is over. */
  #openChat(): void {
    this.lockUI();
    this.app.chat.show();
    setTimeout(() => this.unlockUI(), 2000);
  }

  #openCard(screen: ScreenId, option: string, { dataset }: HTMLElement): void {
    this.lockUI();
    this.app.screens.dialog(screen, { [option]: dataset[option] });
  }
}
