import type { App } from "../app";
import { Events } from "../platform/events";
import { log } from "../platform/log";
import type { OptionsOfScreen, ScreenId, ViewClass } from "../screens";
import { tr } from "../texts";
import type { CommonOptions, QMItemView } from "../views/base/item-view";
import { ScreenClasses, type ScreenSource } from "./screen-classes";
import { type ScreenKind, type ScreenRecord, ScreenStack } from "./screen-stack";
import { Turns } from "./screen-turns";
import { ScreensAhead } from "./screens-ahead";

/** A screen that was asked for; its module may still be loading. */
interface Opening {
  readonly id: string;
  readonly kind: ScreenKind | "tab";
  readonly options: CommonOptions;
  readonly opened: (() => void) | undefined;
  /** What was open when it was asked for. */
  readonly earlier: readonly ScreenRecord[];
  /** The full screen then, unless another one was to take its place. */
  readonly home: QMItemView | undefined;
}

interface ScreensEvents {
  /** A screen has drawn what it loaded, or has failed to load it. */
  "view:ready": QMItemView;
  "view:loaded": QMItemView;
  "view:render": QMItemView;
}

type OpenOptions<Id extends ScreenId> =
  object extends OptionsOfScreen<Id>
    ? [options?: OptionsOfScreen<Id>, opened?: () => void]
    : [options: OptionsOfScreen<Id>, opened?: () => void];

/** Opens screens by their ids, one over the other, and leaves them again. */
export class ScreensController extends Events<ScreensEvents> {
  readonly #app: App;
  readonly #classes: ScreenClasses;
  readonly #stack: ScreenStack;
  readonly #turns = new Turns();
  /** What was asked for and is not here yet, in the order of the calls. */
  readonly #openings = new Set<Opening>();

  constructor(app: App, source: ScreenSource) {
    super();
    this.#app = app;
    this.#classes = new ScreenClasses(source, app.patchedViews);
    this.#stack = new ScreenStack(app);
    const ahead = new ScreensAhead(app, this.#classes);
    this.on("view:ready", () => void ahead.fetch());
  }

  get stack(): readonly ScreenRecord[] {
    return this.#stack.records;
  }

  get current(): QMItemView | undefined {
    return this.stack.at(-1)?.view;
  }

  /** The full screen that shows, popups over it or not. */
  get fullScreen(): QMItemView | undefined {
    return this.stack.findLast(({ kind }) => kind !== "modal")?.view;
  }

  /** Whether the player stays on a full screen, and has asked for no other one. */
  isAt(place: QMItemView | undefined): boolean {
    return this.fullScreen === place && [...this.#openings].every(({ kind }) => kind === "modal");
  }

  /** Whether a screen with this id is open or about to open; perhaps just the one with these options. */
  check(id: ScreenId, options?: object): boolean {
    const screens = [...this.stack.map(({ view }) => view), ...this.#openings];
    return screens.some((one) => one.id === id && (!options || one.options === options));
  }

  /** Opens a screen in place of all others. */
  main<Id extends ScreenId>(id: Id, ...[options, opened]: OpenOptions<Id>): void {
    this.#open("main", id, options, opened);
  }

  /** Opens a screen that hides the one below until it goes back. */
  dialog<Id extends ScreenId>(id: Id, ...[options, opened]: OpenOptions<Id>): void {
    this.#open("dialog", id, options, opened);
  }

  /**
   * Opens a screen that can be reached from anywhere, as `dialog` does. Where it is open already, it comes up
   * from there: however often players go that way, "Back" leads them through it once.
   */
  shortcut<Id extends ScreenId>(id: Id, ...options: OpenOptions<Id>): void {
    const { fullScreen } = this;
    if (fullScreen?.id === id) {
      this.#app.menu.close();
      fullScreen.checkDataCacheAndReload();
      return;
    }
    const at = this.stack.findIndex((screen) => screen.id === id && screen.kind === "dialog");
    // Its popups leave with it.
    const next = this.stack.findIndex(({ kind }, nth) => nth > at && kind !== "modal");
    if (at > 0 && next > 0) this.#stack.change(at, next - at);
    this.dialog(id, ...options);
  }

  /** Opens a popup over the current screen. */
  modal<Id extends ScreenId>(id: Id, ...[options, opened]: OpenOptions<Id>): void {
    this.#open("modal", id, options, opened);
  }

  /** Opens a screen in place of the current one, whose kind it takes. */
  tab<Id extends ScreenId>(id: Id, ...[options, opened]: OpenOptions<Id>): void {
    this.#open("tab", id, options, opened);
  }

  /** The full screen and the popups over it load again where an action or a live event has changed what they show. */
  reloadOutdated(showLoader = true): void {
    const { fullScreen, current } = this;
    const from = this.stack.findIndex(({ view }) => view === fullScreen);
    for (const { view } of this.stack.slice(from))
      view.reloadOutdated(showLoader && view === current);
  }

  /** Leaves a screen and returns to the one below, which rechecks its data; below a popup, age doesn't count. */
  back(view = this.current): void {
    const below = this.#leave(view);
    if (!below) return;
    below.trigger("screens:back");
    below.reloadOutdated();
    // What has merely grown old still serves, and takes taps until the new is in.
    if (view?.type !== "modal" && below.reloadOnScreensBack) below.checkDataCacheAndReload(false);
  }

  /** Leaves a popup quietly: the screen below is as it was. */
  close(view = this.current): void {
    this.#leave(view);
  }

  closeCurrentModals(): void {
    while (this.stack.length > 1 && this.stack.at(-1)?.kind === "modal") this.close();
  }

  /** Whatever the player can reach. */
  get #views(): (QMItemView | undefined)[] {
    const { menu, shortInfo } = this.#app;
    return [...this.stack.map(({ view }) => view), menu.view, shortInfo.view];
  }

  /** Ends the locks that opening a screen has set. */
  unlockUIAll(): void {
    for (const view of this.#views) view?.unlockUI();
  }

  /** The class of a screen that is shown elsewhere than on the stack. */
  async classOf(id: ScreenId): Promise<ViewClass> {
    return this.#classes.get(id);
  }

  /** Takes a screen off the stack, unless it has gone already, and gives the one below it. */
  #leave(view: QMItemView | undefined): QMItemView | undefined {
    const at = this.stack.findIndex((record) => record.view === view);
    if (at === 0 && this.stack.length === 1) this.#app.menu.open();
    if (at < 1) return undefined;
    this.#stack.change(at, 1);
    this.unlockUIAll();
    return this.stack[at - 1]?.view;
  }

  #open(kind: Opening["kind"], id: string, options: object = {}, opened?: () => void): void {
    // The game server may name screens that only a newer client has.
    if (!this.#classes.has(id)) {
      this.#app.tellComingSoon();
      return;
    }
    const isLeaving = [...this.#openings].some(({ kind }) => kind === "main");
    const home = isLeaving ? undefined : this.fullScreen;
    const opening = { id, kind, options, opened, earlier: this.stack, home };
    if (!isLeaving && !this.#isWelcome(opening)) return;
    // A second tap would open the screen twice; in the menu, the player may think again.
    for (const view of this.#views) if (view !== this.#app.menu.view) view?.lockUI();
    if (kind === "main") this.#dropFullScreens();
    this.#openings.add(opening);
    const ready = this.#turns.take();
    const enter = (View: ViewClass) => ready(() => this.#enter(opening, View));
    const View = this.#classes.get(id);
    if (View instanceof Promise) {
      this.#app.showLoader();
      View.then(enter, (error: unknown) => ready(() => this.#miss(opening, error)));
    } else enter(View);
  }

  /** The module of a screen has not come. The popup that says so may be open already, and would not end the wait. */
  #miss(opening: Opening, error: unknown): void {
    log.error(`screen ${opening.id} could not be loaded`, error);
    if (!this.#openings.delete(opening)) return;
    this.#endWait();
    // What was to follow a popup comes all the same.
    if (opening.kind === "modal") opening.options.onBack?.();
    this.#app.showConnectionError();
  }

  #enter(opening: Opening, View: ViewClass): void {
    if (!this.#openings.has(opening)) return;
    this.#openings.delete(opening);
    try {
      this.#show(opening, View);
    } catch (error) {
      log.error(`exception while opening ${opening.id}`, error);
      this.modal("common/info-popup", { msg: tr("Something went wrong") });
    }
  }

  /** No full screen that was asked for before a main one may come before or over it. */
  #dropFullScreens(): void {
    for (const opening of this.#openings)
      if (opening.kind !== "modal") this.#openings.delete(opening);
  }

  #show(opening: Opening, View: ViewClass): void {
    const [at, replaced] = this.#placeOf(opening);
    const { home } = opening;
    const hasLeft = home !== undefined && !this.stack.some(({ view }) => view === home);
    // The player has left the screen from which it was to open, or the game has stopped.
    if (at < 0 || (opening.kind === "dialog" && hasLeft) || !this.#isWelcome(opening)) {
      this.#endWait();
      return;
    }
    const { id, options } = opening;
    const kind = opening.kind === "tab" ? (opening.earlier.at(-1)?.kind ?? "main") : opening.kind;
    const view = new View(this.#app, { id, type: kind }, options);
    view.on("ready", () => this.trigger("view:ready", view));
    view.on("render", () => this.trigger("view:render", view));
    view.on("data:loaded", () => this.trigger("view:loaded", view));

    this.#app.menu.close();
    const popups = opening.kind === "main" && !view.hidesFrame ? this.#popups : [];
    this.#stack.change(at, replaced - popups.length, { id, kind, view });
    // News stays, even if something else has come over it, and so does what was told since.
    for (const popup of popups)
      if (!popup.view.isNews && opening.earlier.includes(popup)) this.close(popup.view);
    this.unlockUIAll();
    view.initialize();
    opening.opened?.();
  }

  /** Nothing opens. */
  #endWait(): void {
    this.unlockUIAll();
    this.#app.hideLoader();
  }

  /** What was to open over a screen has no place where the game has stopped. */
  #isWelcome({ kind, earlier }: Opening): boolean {
    const opener = earlier.at(-1);
    const popups = this.fullScreen?.popups ?? "all";
    if (kind === "main" || kind === "tab" || popups === "all") return true;
    return popups === "own" && opener !== undefined && this.stack.includes(opener);
  }

  /** Those over the full screen. */
  get #popups(): readonly ScreenRecord[] {
    return this.stack.slice(this.stack.findLastIndex(({ kind }) => kind !== "modal") + 1);
  }

  /** Where on the stack a screen comes, and how many others it replaces there. */
  #placeOf({ kind, earlier }: Opening): [at: number, replaced: number] {
    const opener = earlier.at(-1);
    const { length } = this.stack;
    if (kind === "main") return [0, length];
    if (kind === "tab") return [opener ? this.stack.indexOf(opener) : -1, 1];
    return [length, 0];
  }
}
