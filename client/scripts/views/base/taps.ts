/** Something that the player did to an element that carries one of a screen's hook classes. */
export interface Tap {
  /** The element that carries the hook; its `data-` attributes tell what was meant. */
  readonly element: HTMLElement;
  readonly event: Event;
}

const heard = ["click", "submit", "input", "change", "keydown", "pointerup"] as const;

type Hook = `${(typeof heard)[number]} ${string}`;

/** What a screen does on which event of which hook class: `{ "click js-work": this.work }`. */
export type EventMap = Readonly<Partial<Record<Hook, (tap: Tap) => unknown>>>;

interface Screen {
  readonly element: HTMLElement;
  /** The screen's own hooks first, then those that every screen has; the first to know a hook has it. */
  readonly eventMaps: readonly EventMap[];
  readonly lockedUI: boolean;
  readonly signal: AbortSignal;
  /** The element whose tap is being answered. */
  tapped: HTMLElement | undefined;
  onTapError(error: unknown): void;
}

interface Handler {
  readonly element: HTMLElement;
  readonly handle: (tap: Tap) => unknown;
}

function handlersOn(element: HTMLElement, type: string, maps: readonly EventMap[]): Handler[] {
  const found = new Map<string, Handler>();
  for (const map of maps)
    for (const name of element.classList) {
      const handle = map[`${type} ${name}` as Hook];
      if (handle && !found.has(name)) found.set(name, { element, handle });
    }
  return [...found.values()];
}

/**
 * Collects what an event asks for before any of it runs: one tap may carry a hook of the screen and
 * one of the base, and the first usually locks the screen. Inner elements come before outer ones.
 */
function handlersOf({ element: root, eventMaps }: Screen, { target, type }: Event): Handler[] {
  const handlers: Handler[] = [];
  let at = target instanceof Element ? target : null;
  for (; at && root.contains(at); at = at.parentElement)
    if (at instanceof HTMLElement) handlers.push(...handlersOn(at, type, eventMaps));
  return handlers;
}

/** Links and forms would leave the page; everything else keeps its own effect. */
const wouldLeavePage = ({ type }: Event, handlers: readonly Handler[]) =>
  type === "submit" || (type === "click" && handlers.some(({ element }) => element.closest("a")));

/** Hears a screen's events at its root, so that a redraw has nothing to bind. */
export function listenToTaps(screen: Screen): void {
  const hear = (event: Event) => {
    const handlers = handlersOf(screen, event);
    if (wouldLeavePage(event, handlers)) event.preventDefault();
    if (screen.lockedUI) return;
    let previous: HTMLElement | undefined;
    for (const { element, handle } of handlers) {
      // A stopped event ends at the element that stopped it, as it would on its way up the page.
      if (event.cancelBubble && element !== previous) return;
      previous = element;
      screen.tapped = element;
      // Throwing or failing later, an exception ends in the same place.
      new Promise((done) => done(handle.call(screen, { element, event }))).catch((error: unknown) =>
        screen.onTapError(error),
      );
    }
  };
  for (const type of heard) screen.element.addEventListener(type, hear, { signal: screen.signal });
}
