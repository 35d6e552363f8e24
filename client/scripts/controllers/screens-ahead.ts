import type { App } from "../app";
import { savesData } from "../platform/device";
import { pause } from "../platform/pause";
import type { ScreenClasses } from "./screen-classes";

/** How soon to look again whether the player has everything they wait for. */
const lookAgainAfter = 300;

/** Browsers open few connections to a server, and the player's next tap must find one free. */
const atOnce = 3;

/**
 * Fetches the code of the screens that may open next while the player reads, so that a tap waits for their
 * data alone.
 */
export class ScreensAhead {
  readonly #app: App;
  readonly #classes: ScreenClasses;
  /** What fails comes with the player's tap. */
  readonly #tried = new Set<string>();
  #isFetching = false;

  constructor(app: App, classes: ScreenClasses) {
    this.#app = app;
    this.#classes = classes;
  }

  async fetch(): Promise<void> {
    if (this.#isFetching) return;
    this.#isFetching = true;
    // What the screen brings with it, such as its pictures, has yet to be asked for.
    await pause(lookAgainAfter);
    while (this.#app.userId && navigator.onLine && !savesData() && this.#next.length > 0) {
      if (this.#isPlayerReading) await this.#fetchNext();
      else await pause(lookAgainAfter);
    }
    this.#isFetching = false;
  }

  async #fetchNext(): Promise<void> {
    const next = this.#next.slice(0, atOnce);
    for (const id of next) this.#tried.add(id);
    await Promise.all(next.map((id) => this.#classes.fetchAhead(id)));
  }

  /** What the player's screen and the side menu lead to, and the popups that any screen may open. */
  get #next(): readonly string[] {
    const { menu, screens } = this.#app;
    const { id = "", leadsTo = [] } = screens.current ?? {};
    const [place = ""] = id.split("/");
    const group = (name: string) => this.#classes.ids.filter((one) => one.startsWith(`${name}/`));
    const all = [...leadsTo, ...group(place), ...(menu.view?.leadsTo ?? []), ...group("common")];
    return all.filter((one) => !this.#tried.has(one));
  }

  /** Nothing that the player waits for is on its way. */
  get #isPlayerReading(): boolean {
    const { page, server, tutorial } = this.#app;
    if (!page.busy.hidden || server.isAsked || tutorial.isStarting) return false;
    const pictures = document.querySelectorAll<HTMLImageElement>("img:not([loading=lazy])");
    return [...pictures].every(({ complete }) => complete);
  }
}
