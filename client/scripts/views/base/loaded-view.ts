import { html, nothing, render } from "lit-html";
import type { App } from "../../app";
import { Events } from "../../platform/events";
import { log } from "../../platform/log";
import { type CallError, wordsOf } from "../../server/call";
import { button } from "../../templates/parts/button";
import { card } from "../../templates/parts/card";
import type { Content } from "../../templates/parts/content";
import { gapNotice, notice } from "../../templates/parts/notice";
import { scene } from "../../templates/parts/scene";
import { screenLayout } from "../../templates/parts/screen-layout";
import { screenBones } from "../../templates/parts/skeleton";
import { screenTabs, type Tab } from "../../templates/parts/tabs";
import { tr } from "../../texts";
import { DataLoad } from "./data-load";
import type { DataMap, Loaded } from "./data-map";
import { restoreTabs } from "./tab-strip";

/** How a view stands in the page: the screen kinds, the two parts of the frame, and the overlay. */
type ViewKind = "main" | "dialog" | "modal" | "menu" | "short-info" | "overlay";

interface ViewEvents {
  /** The view has drawn what it loaded, or why it could not. */
  ready: undefined;
  render: undefined;
  "data:loaded": undefined;
  /** With or without the data. */
  "load:ended": undefined;
  "screens:back": undefined;
  /** So many fight points can still be put into skills. */
  "points:left": number;
}

/** A part of the page that loads its data and draws it, anew whenever something has changed. */
export abstract class LoadedView<Options extends object> extends Events<ViewEvents> {
  readonly element = document.createElement("div");
  readonly app: App;
  readonly id: string;
  readonly type: ViewKind;
  readonly options: Options;

  /** What to load, by the names under which `loaded` holds the replies. */
  readonly data?: DataMap;
  /**
   * The text key in the header of a main or dialog screen, empty where its content names it; without
   * one the screen has the whole page.
   */
  readonly title?: string;
  /** The screens of the group that this one belongs to. */
  readonly tabs?: readonly Tab[];
  /** The screen on which players can change that the server refuses them this one. */
  readonly remedy?: Tab;
  readonly className: string = "";
  /** True: of the place only the horizon shows, above what there is to read. */
  readonly hasLowScene: boolean = false;
  /** Whether the header leads to the chat. */
  readonly hasChat: boolean = true;
  /** True: the template itself shows replies that the server refused. */
  readonly showsRefusals: boolean = false;

  readonly #life = new AbortController();
  #load: DataLoad | undefined;
  /** True: the busy overlay shows for this view. A load that nobody waits for leaves it to others. */
  #isAwaited = false;

  constructor(app: App, place: { id: string; type: ViewKind }, options: Options) {
    super();
    this.app = app;
    this.id = place.id;
    this.type = place.type;
    this.options = options;
  }

  /** What the view shows once its data is in: a pure function of `loaded` and its own fields. */
  protected abstract template(): Content;

  /** What it shows until then: the shapes of what is coming, in their places. */
  protected skeleton(): Content {
    return this.title === undefined ? nothing : screenBones();
  }

  protected abstract onDataLoadError(error: CallError): void;

  /** The template has failed with what the server sent. */
  protected onDrawError(): void {
    this.#draw({ error: 1 });
  }

  /** Runs once, when the view has its place in the page. */
  initialize(): void {
    this.element.id = this.id;
    this.element.className = this.className;
    this.app.translations.on("changed", () => this.render(), { signal: this.signal });
    // Whatever was asked for to open the screen is here. A popup waits for its data, all others stand.
    const standsAtOnce = !this.data || this.type !== "modal";
    if (standsAtOnce) this.app.hideLoader();
    if (this.data) this.loadData(!standsAtOnce);
    this.render();
  }

  /** Ends with the view: for listeners, timers and requests that belong to it. */
  get signal(): AbortSignal {
    return this.#life.signal;
  }

  get isDestroyed(): boolean {
    return this.signal.aborted;
  }

  destroy(): void {
    this.#endWait();
    this.#load?.stop();
    this.#life.abort();
    this.element.remove();
  }

  /** The replies of the last completed load. */
  get loaded(): Loaded<NonNullable<this["data"]>> {
    return this.#load?.replies as Loaded<NonNullable<this["data"]>>;
  }

  get isLoaded(): boolean {
    return !this.data || this.#load?.replies !== undefined;
  }

  /** True: the last load has failed, so that older replies still show. */
  get isBehind(): boolean {
    return this.isLoaded && this.#load?.error !== undefined;
  }

  /** Why there is nothing to show. */
  get problem(): CallError | undefined {
    if (!this.isLoaded) return this.#load?.error;
    return this.showsRefusals ? undefined : this.#load?.refusal;
  }

  /** Loads the data map anew; what the view shows stays until all of it is in. */
  loadData(showLoader = true): void {
    if (!this.data || this.isDestroyed) return;
    this.#load ??= new DataLoad(this.app.server);
    if (showLoader) {
      this.#isAwaited = true;
      this.app.showLoader();
    }
    this.#load.start(this.data, {
      arrived: (name, reply) => this.onReply(name, reply),
      completed: () => {
        this.#endWait();
        if (this.problem) this.onDataLoadError(this.problem);
        else this.onDataLoaded();
        this.trigger("load:ended");
      },
      failed: (error) => {
        this.#endWait();
        this.onDataLoadError(error);
        this.trigger("load:ended");
      },
    });
  }

  #endWait(): void {
    if (this.#isAwaited) this.app.hideLoader();
    this.#isAwaited = false;
  }

  /** Resolves once no load is under way any more, however it has ended. */
  async loadEnds(): Promise<void> {
    if (!this.#load?.isRunning) return;
    await new Promise<void>((end) => {
      this.on("load:ended", end, { once: true });
      this.signal.addEventListener("abort", () => end(), { once: true });
    });
  }

  /** For views that show a reply before all others are there. */
  protected onReply(_name: string, _reply: unknown): void {}

  protected onDataLoaded(): void {
    this.trigger("data:loaded");
    this.app.vent.trigger(`${this.id}:dataLoaded`);
    this.render();
  }

  reload(showLoader = true): void {
    if (this.data) this.loadData(showLoader);
    else this.render();
  }

  /** Loads again when an action or a live event has changed what the view shows. */
  reloadOutdated(showLoader = true): void {
    if (this.#load?.isOutdated) this.loadData(showLoader);
  }

  /** Loads again, for a player who comes back, also what has grown old. */
  checkDataCacheAndReload(showLoader = true): void {
    if (this.#load?.isStale) this.loadData(showLoader);
  }

  invalidateCacheAndReload(showLoader = true): void {
    this.#load?.invalidate();
    this.loadData(showLoader);
  }

  render(): void {
    // A popup appears with its data in it, never as an empty card.
    if (this.isDestroyed || (this.type === "modal" && !this.isLoaded)) return;
    try {
      this.#draw(this.problem);
    } catch (error) {
      log.error(`exception while rendering ${this.id}`, error);
      // "Try again" would only find the same replies in the cache.
      this.#load?.invalidate();
      this.onDrawError();
    }
    restoreTabs(this.element, this.id);
    this.trigger("render");
    if (this.isLoaded || this.#load?.error) this.trigger("ready");
  }

  #draw(problem: CallError | undefined): void {
    let content: Content;
    if (problem)
      content = card(notice({ reason: problem, hook: "js-load-again", wayOn: this.#wayOn() }));
    else if (this.isLoaded) {
      const reasons = new Set(this.#load?.gaps.map((gap) => wordsOf(gap)));
      const isMissing = reasons.size > 0;
      if (this.isBehind) reasons.add(wordsOf(this.#load?.error ?? {}));
      content = [gapNotice([...reasons], "js-load-again", isMissing), this.template()];
    } else content = this.skeleton();
    this.element.ariaBusy = String(!problem && !this.isLoaded);
    render(this.layout(content), this.element, { host: this });
  }

  /** Where players go on whom the server has refused the screen. */
  #wayOn(): Content {
    const { remedy, leadsToMenu } = this;
    return remedy
      ? button({ hook: "js-goto-main", text: tr(remedy.text), data: remedy.to })
      : button({ hook: "js-back", text: tr(leadsToMenu ? "Menu" : "Back") });
  }

  /** The view of the screen's place, above its content. */
  protected scene(): Content {
    return scene({ isLow: this.hasLowScene });
  }

  /** What the header says instead of `title`, for screens whose data has a name for them. */
  protected loadedTitle(): string | undefined {
    return undefined;
  }

  /** True: the button at the beginning of the header opens the side menu, and leads nowhere back. */
  get leadsToMenu(): boolean {
    return this.type === "main";
  }

  /** What is new on the screen, for its header to count. */
  protected newsCount(): number | undefined {
    return undefined;
  }

  /** What else the header offers, such as a `headerButton`. */
  protected tools(): Content {
    return undefined;
  }

  /** `tabs`, for groups whose tabs follow from what is loaded; until then those that are known stand. */
  protected currentTabs(): readonly Tab[] | undefined {
    return this.tabs;
  }

  /** Puts the content below the header that all main and dialog screens have. */
  protected layout(content: Content): Content {
    const { app, id, title } = this;
    if (title === undefined) return content;
    const tabs = this.currentTabs();
    const unread = app.userId && this.hasChat ? app.chat.unread : undefined;
    const hasData = this.isLoaded && !this.problem;
    return screenLayout({
      leadsToMenu: this.leadsToMenu,
      title: (hasData && this.loadedTitle()) || tr(title),
      unread,
      canSkipTutorial: app.tutorial.canSkipTutorial(),
      news: this.newsCount(),
      tools: this.tools(),
      content: html`${this.scene()} ${tabs ? screenTabs(id, tabs) : nothing} ${content}`,
    });
  }
}
