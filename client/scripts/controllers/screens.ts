import type { App } from "../app";
import { onServer } from "../models/server-address";
import { options as build } from "../options";
import { Events } from "../platform/events";
import { log } from "../platform/log";
import { loadSigned } from "../platform/signed-script";
import type { OptionsOfScreen, ScreenId, ViewClass } from "../screens";
import type { QMItemView } from "../views/item-view";

export type ScreenKind = "main" | "dialog" | "modal";

/** Where the classes of screens come from, by screen id; `null` for a screen that is not open yet. */
export type ScreenSource = Readonly<
  Record<string, (() => { default: unknown } | Promise<{ default: unknown }>) | null>
>;

interface ScreenRecord {
  readonly id: string;
  readonly kind: ScreenKind;
  readonly region: HTMLElement;
  readonly view: QMItemView;
}

/** A screen on its way: its module may still be loading. */
interface Opening {
  readonly id: string;
  readonly kind: ScreenKind | "tab";
  readonly options: object;
  readonly opened: (() => void) | undefined;
  /** Screens opened in one go have the same turn and stack in the order of the calls. */
  turn?: number;
  view?: ViewClass | "failed";
}

interface StackEvents {
  /** A screen has drawn what it loaded, or has failed to load it. */
  "view:ready": QMItemView;
  "view:render": QMItemView;
}

interface BackOptions {
  /** The screen that leaves; the top one when absent. */
  view?: QMItemView;
  /** Whether the screen below rechecks its data; when absent that screen decides. */
  needReload?: boolean;
}

type OpenOptions<Id extends ScreenId> =
  object extends OptionsOfScreen<Id>
    ? [options?: OptionsOfScreen<Id>, opened?: () => void]
    : [options: OptionsOfScreen<Id>, opened?: () => void];

/** The server's newer module for a screen; the packaged one when that may not run. */
async function loadPatched(id: string, packaged: NonNullable<ScreenSource[string]>) {
  const address = onServer(`/mobile/${build.version.value}/views/${id}.js`);
  const patch = (await loadSigned(address)) as { default: unknown } | undefined;
  return patch ?? packaged();
}

/**
 * The stack of open screens. What is visible, which region is the current one and how the page body
 * looks all follow from the stack, after every change of it.
 */
export class ScreensController extends Events<StackEvents> {
  stack: readonly ScreenRecord[] = [];

  readonly #app: App;
  readonly #canvas: HTMLElement;
  readonly #source: ScreenSource;
  readonly #classes = new Map<string, ViewClass>();
  #openings: readonly Opening[] = [];
  #turn = 0;
  #isSettling = false;

  constructor(app: App, canvas: HTMLElement, source: ScreenSource) {
    super();
    this.#app = app;
    this.#canvas = canvas;
    this.#source = source;
  }

  get current(): QMItemView | undefined {
    return this.stack.at(-1)?.view;
  }

  /** Whether a screen with this id is open. */
  check(id: ScreenId): boolean {
    return this.stack.some((record) => record.id === id);
  }

  /** Opens a screen in place of all others. */
  main<Id extends ScreenId>(id: Id, ...[options, opened]: OpenOptions<Id>): void {
    this.#open({ id, kind: "main", options: options ?? {}, opened });
  }

  /** Opens a screen that hides the one below until it goes back. */
  dialog<Id extends ScreenId>(id: Id, ...[options, opened]: OpenOptions<Id>): void {
    this.#open({ id, kind: "dialog", options: options ?? {}, opened });
  }

  /** Opens a popup over the current screen. */
  modal<Id extends ScreenId>(id: Id, ...[options, opened]: OpenOptions<Id>): void {
    this.#open({ id, kind: "modal", options: options ?? {}, opened });
  }

  /** Opens a screen in place of the current one, whose kind it takes. */
  tab<Id extends ScreenId>(id: Id, ...[options, opened]: OpenOptions<Id>): void {
    this.#open({ id, kind: "tab", options: options ?? {}, opened });
  }

  /** Leaves a screen and returns to the one below, which rechecks its data. */
  back({ view = this.current, needReload }: BackOptions = {}): void {
    const wasTop = view === this.current;
    if (!this.#leave(view) || !wasTop) return;
    const top = this.current;
    if (!top) return;
    top.unlockUI();
    top.resetContentScrollPosition();
    top.trigger("screens:back");
    if (needReload ?? top.reloadOnScreensBack) top.checkDataCacheAndReload();
  }

  /** Leaves a popup quietly: the screen below is as it was. */
  close(view = this.current): void {
    if (this.#leave(view)) this.unlockUIAll();
  }

  closeCurrentModals(): void {
    while (this.stack.length > 1 && this.stack.at(-1)?.kind === "modal") this.close();
  }

  unlockUIAll(): void {
    for (const { view } of this.stack) view.unlockUI();
  }

  /** The class of a screen that is shown elsewhere than on the stack. */
  classOf(id: ScreenId): Promise<ViewClass> {
    return new Promise((resolve, reject) => {
      const source = this.#source[id];
      if (!source) reject(new Error(`There is no screen ${id}`));
      else this.#fetch(id, source, (view) => (view === "failed" ? reject(view) : resolve(view)));
    });
  }

  /** Takes one screen off the stack; a screen that has gone already changes nothing. */
  #leave(view: QMItemView | undefined): boolean {
    const record = this.stack.find((open) => open.view === view);
    if (!record) return false;
    if (this.stack.length < 2) {
      this.#app.menu.open();
      return false;
    }
    this.#remove([record]);
    this.#arrange();
    return true;
  }

  #open(opening: Opening): void {
    const { id } = opening;
    const source = Object.hasOwn(this.#source, id) ? this.#source[id] : null;
    if (!source) {
      this.#app.hideLoader();
      this.current?.unlockUI();
      this.#app.menu.view?.unlockUI();
      this.#app.tellComingSoon();
      return;
    }
    opening.turn = this.#turn;
    queueMicrotask(() => {
      this.#turn += 1;
    });
    this.#openings = [...this.#openings, opening];
    this.#fetch(id, source, (view) => {
      opening.view = view;
      this.#settle();
    });
  }

  /** Gives a screen's class: at once when it is here already. */
  #fetch(
    id: string,
    source: NonNullable<ScreenSource[string]>,
    give: (view: ViewClass | "failed") => void,
  ): void {
    const patched = build.patcher === true && this.#app.patchedViews.hasPatch(id);
    const key = patched ? `patched/${id}` : id;
    const known = this.#classes.get(key);
    if (known) {
      give(known);
      return;
    }
    const keep = (module: { default: unknown }) => {
      const view = module.default as ViewClass;
      this.#classes.set(key, view);
      give(view);
    };
    const module = patched ? loadPatched(id, source) : source();
    if (module instanceof Promise)
      module.then(keep, (error: unknown) => {
        log.error(`screen ${id} could not be loaded`, error);
        give("failed");
      });
    else keep(module);
  }

  /** Enters every screen whose turn has come; one that opens others is entered first itself. */
  #settle(): void {
    if (this.#isSettling) return;
    this.#isSettling = true;
    try {
      for (let next = this.#next(); next?.view; next = this.#next()) {
        const { view } = next;
        this.#openings = this.#openings.filter((opening) => opening !== next);
        if (view === "failed") this.#fail();
        else this.#enter(next, view);
      }
    } finally {
      this.#isSettling = false;
    }
  }

  #next(): Opening | undefined {
    const firstOf = (turn?: number) => this.#openings.find((opening) => opening.turn === turn);
    return this.#openings.find((opening) => opening.view && firstOf(opening.turn) === opening);
  }

  #fail(): void {
    this.#app.hideLoader();
    this.current?.unlockUI();
    this.#app.menu.view?.unlockUI();
    this.#app.shortInfo.view?.unlockUI();
    this.#app.showConnectionError();
  }

  #enter({ id, kind, options, opened }: Opening, View: ViewClass): void {
    const replaced = this.stack.at(-1);
    const type = kind === "tab" ? (replaced?.kind ?? "main") : kind;
    const view = new View(this.#app, { id, type }, options);
    const region = document.createElement("div");
    region.append(view.element);

    if (kind === "main") this.#remove(this.stack);
    else if (kind === "tab") this.#remove(replaced ? [replaced] : []);
    else replaced?.view.saveContentScrollPosition();
    this.stack = [...this.stack, { id, kind: type, region, view }];
    this.#canvas.append(region);
    this.#arrange();

    view.on("ready", () => this.trigger("view:ready", view));
    view.on("render", () => this.trigger("view:render", view));
    view.initialize();

    this.#app.menu.close();
    this.#app.menu.view?.unlockUI();
    this.#app.shortInfo.view?.unlockUI();
    opened?.();
  }

  #remove(records: readonly ScreenRecord[]): void {
    this.stack = this.stack.filter((record) => !records.includes(record));
    for (const { view, region } of records) {
      view.destroy();
      region.remove();
    }
  }

  /** Popups lie over the last full screen; only the topmost popup shows. */
  #arrange(): void {
    const top = this.stack.at(-1);
    const screen = this.stack.findLast(({ kind }) => kind !== "modal");
    for (const record of this.stack) {
      const { region, kind } = record;
      region.classList.toggle("js-current-screen", record === top);
      region.classList.toggle("js-modal", kind === "modal");
      region.hidden = record !== top && record !== screen;
    }
    for (const name of ["u-ov-h", "o-body-modal"])
      document.body.classList.toggle(name, top?.kind === "modal");
    for (const name of ["hide-short-info", "no-swipe"])
      document.body.classList.toggle(name, screen?.view.hidesFrame === true);
  }
}
