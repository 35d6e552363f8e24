import type { App } from "../app";
import type { QMItemView } from "../views/base/item-view";

export type ScreenKind = "main" | "dialog" | "modal";

interface OpenScreen {
  readonly id: string;
  readonly kind: ScreenKind;
  readonly view: QMItemView;
}

export interface ScreenRecord extends OpenScreen {
  /** Its place in the page. */
  readonly region: HTMLElement;
  /** Where the keyboard was when another screen came over this one. */
  focused?: Element | null;
}

const classOfBody = (name: string, isOn: boolean) => document.body.classList.toggle(name, isOn);

/** A popup with one button waits for nothing else, so that the Enter key is enough to go on. */
function firstPlace({ kind, region }: ScreenRecord): HTMLElement {
  const [button, another] = region.querySelectorAll("button");
  return kind === "modal" && button && !another ? button : region;
}

/**
 * The open screens, from the bottom up, and their places in the page. What is visible, what can be
 * reached and how the page body looks follow from the records after every change of them.
 */
export class ScreenStack {
  records: readonly ScreenRecord[] = [];

  readonly #app: App;
  /** The screen that the player has before them. */
  #top: ScreenRecord | undefined;
  /** The next frame, which moves the focus. */
  #focusing = 0;

  constructor(app: App) {
    this.#app = app;
  }

  /** Takes some screens away, and puts another in their place if there is one. */
  change(at: number, removed: number, added?: OpenScreen): void {
    if (this.#top && !this.#focusing) this.#top.focused = document.activeElement;
    const left = this.records.slice(at, at + removed);
    this.records = this.records.toSpliced(at, removed, ...(added ? [this.#place(added)] : []));
    for (const { view, region } of left) {
      view.destroy();
      region.remove();
    }
    this.#arrange();
    this.#moveFocus();
  }

  #place(screen: OpenScreen): ScreenRecord {
    const region = document.createElement("div");
    region.tabIndex = -1;
    region.append(screen.view.element);
    this.#app.page.canvas.append(region);
    return { ...screen, region };
  }

  /** Popups lie over the last full screen. Only the topmost shows, and only the top can be reached. */
  #arrange(): void {
    const top = this.records.at(-1);
    const screen = this.records.findLast(({ kind }) => kind !== "modal");
    for (const record of this.records) {
      const { region, kind } = record;
      region.classList.toggle("js-current-screen", record === top);
      region.classList.toggle("js-modal", kind === "modal");
      region.classList.toggle("is-covered", record !== top && record !== screen);
      region.inert = record !== top;
    }
    this.#app.light.follow(this.records);
    const isPopup = top?.kind === "modal";
    this.#app.page.header.inert = isPopup;
    classOfBody("u-ov-h", isPopup);
    classOfBody("o-body-modal", isPopup);
    // What opens over a screen outside the game is outside it too.
    const isOutside = this.records[0]?.view.hidesFrame === true;
    classOfBody("hide-short-info", isOutside);
    classOfBody("no-swipe", isOutside);
  }

  /** The keyboard goes with the top screen, and back to its place in the one below. */
  #moveFocus(): void {
    const top = this.records.at(-1);
    if (top === this.#top) return;
    this.#top = top;
    // Focus needs a laid out page: at once, each screen would be laid out before it is drawn.
    cancelAnimationFrame(this.#focusing);
    this.#focusing = requestAnimationFrame(() => {
      this.#focusing = 0;
      // Whoever writes in the chat goes on writing, and a screen may have chosen a place itself.
      if (!top || this.#app.chat.isChatOpen || top.region.contains(document.activeElement)) return;
      const place = top.region.contains(top.focused ?? null) ? top.focused : firstPlace(top);
      if (place instanceof HTMLElement) place.focus({ preventScroll: true });
    });
  }
}
