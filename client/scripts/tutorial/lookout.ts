import { autoUpdate } from "@floating-ui/dom";
import type { App } from "../app";

/** How soon to look again for what has not come. */
const soon = 100;

/** Says when to look at the page anew, so that nobody has to while nothing moves there. */
export class Lookout {
  readonly #app: App;
  readonly #look: () => void;
  #followed: readonly (Element | undefined)[] | undefined;
  #life = new AbortController();

  constructor(app: App, look: () => void) {
    this.#app = app;
    this.#look = look;
  }

  /** Looks whenever one of these may have moved, or something has been drawn. */
  follow(...elements: readonly (Element | undefined)[]): void {
    if (this.#followed?.every((element, nth) => element === elements[nth])) return;
    const signal = this.#begin();
    this.#followed = elements;

    let frame = 0;
    const lookOnce = () => {
      cancelAnimationFrame(frame);
      frame = requestAnimationFrame(this.#look);
    };
    signal.addEventListener("abort", () => cancelAnimationFrame(frame));
    const { menu, page, screens, shortInfo } = this.#app;
    for (const element of elements) {
      if (!element) continue;
      const stop = autoUpdate(element, page.modalLayer, lookOnce);
      signal.addEventListener("abort", stop);
    }
    screens.on("view:render", lookOnce, { signal });
    for (const view of [menu.view, shortInfo.view]) view?.on("render", lookOnce, { signal });
    for (const end of ["animationend", "transitionend"])
      addEventListener(end, lookOnce, { signal });
  }

  /** Looks again in a moment: the end of a wait, such as that of a lock, tells nobody. */
  wait(): void {
    const signal = this.#begin();
    const timer = setTimeout(this.#look, soon);
    signal.addEventListener("abort", () => clearTimeout(timer));
  }

  rest(): void {
    this.#followed = undefined;
    this.#life.abort();
  }

  #begin(): AbortSignal {
    this.rest();
    this.#life = new AbortController();
    return this.#life.signal;
  }
}
