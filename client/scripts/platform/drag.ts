/** Where a finger is, and when. */
type Moment = Pick<PointerEvent, "clientX" | "clientY" | "timeStamp">;

/** A finger that moves less than this still taps, as browsers see it too. */
export const tapRadius = 15;

/** In pixels per millisecond. */
const swipeSpeed = 0.9;

/** The way of a finger since it was put down. */
export class Drag {
  readonly start: Moment;
  x = 0;
  y = 0;
  isTap = true;
  /** An average since the start, so that a finger that has come to rest has swiped all the same. */
  #fastest = 0;

  constructor(start: Moment) {
    this.start = start;
  }

  move({ clientX, clientY, timeStamp }: Moment): void {
    this.x = clientX - this.start.clientX;
    this.y = clientY - this.start.clientY;
    if (Math.hypot(this.x, this.y) >= tapRadius) this.isTap = false;
    if (this.isTap) return;
    const time = Math.max(timeStamp - this.start.timeStamp, 1);
    this.#fastest = Math.max(this.#fastest, Math.abs(this.x) / time);
  }

  /** Where a sideways swipe ended, seen from its start: to the left, to the right, or no swipe. */
  get swiped(): "left" | "right" | undefined {
    if (this.#fastest < swipeSpeed || this.x === 0) return undefined;
    return this.x < 0 ? "left" : "right";
  }
}

interface DragHandlers {
  /** Whether a finger put down here starts a drag. */
  starts(event: PointerEvent): boolean;
  moves?(drag: Drag): void;
  ends?(drag: Drag): void;
  /** The browser took the finger, to scroll. */
  cancelled?(): void;
}

/** The click that a drag leaves behind follows at once or not at all. */
function swallowClick(): void {
  const past = new AbortController();
  const swallow = (event: Event) => {
    event.stopPropagation();
    event.preventDefault();
  };
  addEventListener("click", swallow, { capture: true, signal: past.signal });
  setTimeout(() => past.abort());
}

/** Whether the browser moves something there by a sideways drag, such as a map or a slider. */
const scrollsSideways = (at: EventTarget | null): boolean =>
  at instanceof Element &&
  (at.matches("[type=range]") ||
    (at.scrollWidth > at.clientWidth && /auto|scroll/.test(getComputedStyle(at).overflowX)) ||
    scrollsSideways(at.parentElement));

/**
 * Hears the drags that start on an element, wherever they lead. Where the browser would scroll by
 * them, the style sheet has to forbid it with `touch-action`.
 */
export function listenToDrags(element: HTMLElement, handlers: DragHandlers): void {
  let drag: Drag | undefined;

  const start = (event: PointerEvent) => {
    if (!event.isPrimary) return;
    drag = event.button === 0 && handlers.starts(event) ? new Drag(event) : undefined;
  };
  const move = (event: PointerEvent) => {
    if (!drag || !event.isPrimary) return;
    const wasTap = drag.isTap;
    drag.move(event);
    if (drag.isTap) return;
    // Captured where it is, not on the element heard: others may hear the same drag.
    if (wasTap && event.target instanceof Element) event.target.setPointerCapture(event.pointerId);
    handlers.moves?.(drag);
  };
  const end = (event: PointerEvent) => {
    if (!drag || !event.isPrimary) return;
    if (!drag.isTap) {
      swallowClick();
      handlers.ends?.(drag);
    }
    drag = undefined;
  };
  const cancel = (event: PointerEvent) => {
    if (!drag || !event.isPrimary) return;
    drag = undefined;
    handlers.cancelled?.();
  };

  // Chromium would take a flick for a fling, which the next tap only stops.
  const preventFling = (event: TouchEvent) => {
    const isSideways = drag && !drag.isTap && Math.abs(drag.x) > Math.abs(drag.y);
    if (isSideways && event.cancelable && !scrollsSideways(event.target)) event.preventDefault();
  };

  element.addEventListener("touchmove", preventFling, { passive: false });
  element.addEventListener("pointerdown", start);
  element.addEventListener("pointermove", move);
  element.addEventListener("pointerup", end);
  element.addEventListener("pointercancel", cancel);
}
