function area(id: string): HTMLElement {
  const element = document.getElementById(id);
  if (!element) throw new Error(`The start page has no element ${id}`);
  return element;
}

/** Above this width, cards stand two to a row. */
const tabletWidth = 625;

/** No phone is wider than this; held sideways it is wide, yet too low for what a tablet shows. */
const phoneWidth = 480;

/** Marks the canvas while it is wide, for the style sheet. */
export function watchWidth(canvas: HTMLElement): void {
  new ResizeObserver(([changed]) => {
    // The screen keeps its size while a keyboard takes room from the window.
    const isPhone = Math.min(screen.width, screen.height) <= phoneWidth;
    const isWide = changed !== undefined && changed.contentRect.width > tabletWidth;
    canvas.classList.toggle("tablet", isWide && !isPhone);
  }).observe(canvas);
}

/** The fixed areas of the start page, which outlive every screen. */
export class Page {
  readonly header = area("js-short-info");
  readonly menu = area("js-menu");
  readonly canvas = area("js-canvas");
  readonly modalLayer = area("js-modal-container");
  readonly #cover = area("startup-loader");
  /** Takes the taps while the client is busy. */
  readonly busy = area("ajax-loader");
  /** Grows while the player pulls a screen down to load it anew. */
  readonly swipeLoader = area("swipe-loader");
  readonly questProgress = area("q-popup");

  constructor() {
    // The cover never outstays a start that went wrong.
    setTimeout(() => this.hideCover(), 15_000);
    watchWidth(this.canvas);
  }

  hideCover(): void {
    this.#cover.hidden = true;
  }
}
