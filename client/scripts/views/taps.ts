/** Something that the player did to an element that carries one of a screen's hook classes. */
export interface Tap {
  /** The element that carries the hook; its `data-` attributes tell what was meant. */
  readonly element: HTMLElement;
  readonly event: Event;
}

const heard = ["click", "submit", "input", "change", "keydown", "touchend"] as const;

/** What a screen does on which event of which hook class: `{ "click js-work": this.work }`. */
export type EventMap = Readonly<
  Partial<Record<`${(typeof heard)[number]} ${string}`, (tap: Tap) => unknown>>
>;

interface Screen {
  readonly element: HTMLElement;
  /** The screen's own hooks first, then those that every screen has. */
  readonly eventMaps: readonly EventMap[];
  readonly lockedUI: boolean;
  readonly signal: AbortSignal;
  onTapError(error: unknown): void;
}

interface Handler {
  readonly element: HTMLElement;
  run(): unknown;
}

/**
 * Collects what an event asks for before any of it runs: one tap may carry a hook of the screen and
 * one of the base, and the first usually locks the screen. Inner elements come before outer ones.
 */
function handlersOf(screen: Screen, event: Event): Handler[] {
  const handlers: Handler[] = [];
  let at = event.target instanceof Element ? event.target : null;
  for (; at && screen.element.contains(at); at = at.parentElement) {
    if (!(at instanceof HTMLElement)) continue;
    const element = at;
    for (const map of screen.eventMaps)
      for (const name of element.classList) {
        const handle = map[`${event.type as (typeof heard)[number]} ${name}`];
        if (handle) handlers.push({ element, run: () => handle.call(screen, { element, event }) });
      }
  }
  return handlers;
}

/** Forms and links would reload or leave the page; everything else keeps its own effect. */
const wouldLeavePage = ({ type, target }: Event) =>
  type === "submit" || (type === "click" && target instanceof Element && !!target.closest("a"));

/** Hears a screen's events at its root, so that a redraw has nothing to bind. */
export function listenToTaps(screen: Screen): void {
  const hear = (event: Event) => {
    const handlers = handlersOf(screen, event);
    if (handlers.length > 0 && wouldLeavePage(event)) event.preventDefault();
    if (screen.lockedUI) return;
    let previous: HTMLElement | undefined;
    for (const { element, run } of handlers) {
      // A stopped event ends at the element that stopped it, as it would on its way up the page.
      if (event.cancelBubble && element !== previous) return;
      previous = element;
      try {
        Promise.resolve(run()).catch((error: unknown) => screen.onTapError(error));
      } catch (error) {
        screen.onTapError(error);
      }
    }
  };
  for (const type of heard) screen.element.addEventListener(type, hear, { signal: screen.signal });
}
