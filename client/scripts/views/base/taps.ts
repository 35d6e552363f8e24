/** Something that the player did to an element that carries one of a screen's hook classes. */
export interface Tap {
  /**
   * The element that carries the hook; its `data-` attributes tell what was meant. They are texts: whoever
   * hears the tap makes a number of an id, `Number(element.dataset.userId)`, and hands on nothing else.
   */
  readonly element: HTMLElement;
  readonly event: Event;
}

const heard = ["click", "submit", "input", "change", "keydown", "pointerup"] as const;

type Hook = `${(typeof heard)[number]} ${string}`;

/** What a screen does on which event of which hook class: `{ "click js-work": this.work }`. */
export type EventMap = Readonly<Partial<Record<Hook, (tap: Tap) => unknown>>>;

interface Screen {
  readonly element: HTMLElement;
  /** What this class does; what it inherits is heard as well, and its own comes first. */
  readonly events: EventMap;
  readonly lockedUI: boolean;
  readonly answers: "all" | "leaving" | "back" | "none";
  readonly takesText: boolean;
  readonly signal: AbortSignal;
  /** What the player has tapped: the element with the hook, or the button that submits a form. */
  tapped: HTMLElement | undefined;
  run(action: () => unknown): Promise<void>;
}

/** The `events` of a screen's class and of all that it is derived from; the first to know a hook has it. */
function eventMapsOf(screen: Screen): EventMap[] {
  const maps: EventMap[] = [];
  for (let at = Object.getPrototypeOf(screen); at; at = Object.getPrototypeOf(at)) {
    const events = Object.getOwnPropertyDescriptor(at, "events")?.get;
    if (events) maps.push(events.call(screen));
  }
  return maps;
}

interface Handler {
  /** True: every screen has the hook; it only leads elsewhere. */
  readonly isShared: boolean;
  readonly element: HTMLElement;
  readonly handle: (tap: Tap) => unknown;
}

function handlersOn(element: HTMLElement, type: string, maps: readonly EventMap[]): Handler[] {
  const found = new Map<string, Handler>();
  const shared = maps.at(-1) ?? {};
  for (const map of maps)
    for (const name of element.classList) {
      const hook = `${type} ${name}` as Hook;
      const handle = map[hook];
      if (handle && !found.has(name))
        found.set(name, { element, handle, isShared: hook in shared });
    }
  return [...found.values()];
}

/**
 * Collects what an event asks for before any of it runs: one tap may carry a hook of the screen and
 * one of the base, and the first usually locks the screen. Inner elements come before outer ones.
 */
function handlersOf(root: HTMLElement, maps: readonly EventMap[], { target, type }: Event) {
  const handlers: Handler[] = [];
  let at = target instanceof Element ? target : null;
  for (; at && root.contains(at); at = at.parentElement)
    if (at instanceof HTMLElement) handlers.push(...handlersOn(at, type, maps));
  return handlers;
}

/** Links and forms would leave the page; everything else keeps its own effect. */
const wouldLeavePage = ({ type }: Event, handlers: readonly Handler[]) =>
  type === "submit" || (type === "click" && handlers.some(({ element }) => element.closest("a")));

/** Whoever waits for an answer can go elsewhere, and whoever waits for a screen can go back. */
function isAnswered({ answers }: Screen, handlers: readonly Handler[]): boolean {
  if (answers === "leaving") return handlers.every(({ isShared }) => isShared);
  if (answers === "back") return handlers.every(({ element }) => element.matches(".js-back"));
  return answers === "all";
}

/** Hears a screen's events at its root, so that a redraw has nothing to bind. */
export function listenToTaps(screen: Screen): void {
  const maps = eventMapsOf(screen);
  const hear = (event: Event) => {
    const handlers = handlersOf(screen.element, maps, event);
    if (wouldLeavePage(event, handlers)) event.preventDefault();
    const isTyping = screen.takesText && (event.type === "input" || event.type === "change");
    if (!isTyping && !isAnswered(screen, handlers)) return;
    const isWaiting = screen.lockedUI;
    const submitter = event instanceof SubmitEvent ? event.submitter : null;
    let previous: HTMLElement | undefined;
    for (const { element, handle } of handlers) {
      // A stopped event ends at the element that stopped it, as it would on its way up the page.
      if (event.cancelBubble && element !== previous) return;
      previous = element;
      if (!isWaiting) screen.tapped = submitter ?? element;
      void screen.run(() => handle.call(screen, { element, event }));
    }
  };
  const keep = (event: Event) => {
    if (!screen.takesText) event.preventDefault();
  };
  screen.element.addEventListener("beforeinput", keep, { signal: screen.signal });
  for (const type of heard) screen.element.addEventListener(type, hear, { signal: screen.signal });
}
