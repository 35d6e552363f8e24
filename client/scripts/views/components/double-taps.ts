import type { App } from "../../app";
import { tapRadius } from "../../platform/drag";
import { subjectOf } from "../../templates/parts/while-busy";

/** So long after a tap, in milliseconds, another at the same place is the second of a double tap. */
const soon = 350;

/** An effect that has been in sight for less, in milliseconds, has not been seen yet. */
const glance = 250;

/** The same for whoever has tapped on while it was under way. */
const haste = 600;

interface Tap {
  readonly event: PointerEvent;
  /** The control that was tapped, and all that it is part of, with what each of them means. */
  readonly found: ReadonlyMap<Element, string>;
}

/** A redraw may make another button of the same element: its hooks tell. */
const meaningOf = (element: HTMLElement) =>
  [...element.classList].filter((name) => name.startsWith("js-")).join(" ") + subjectOf(element);

function tapOf(event: PointerEvent): Tap {
  const found = new Map<Element, string>();
  const touched = event.target instanceof Element ? event.target : null;
  let at = touched?.closest("button, a, label") ?? touched;
  for (; at; at = at.parentElement) {
    if (at instanceof HTMLElement) found.set(at, meaningOf(at));
    // The browser taps what a label names right after the label.
    if (at instanceof HTMLLabelElement && at.control) found.set(at.control, meaningOf(at.control));
  }
  return { event, found };
}

function isSecond({ event }: Tap, { event: first }: Tap): boolean {
  // The clicks of a mouse are counted by the browser, as its owner has set it.
  if (event.pointerType === "mouse" && event.detail === 1) return false;
  const way = Math.hypot(event.clientX - first.clientX, event.clientY - first.clientY);
  return event.timeStamp - first.timeStamp < soon && way < tapRadius;
}

const isSame = ({ found }: Tap, first: Tap) =>
  [...found].every(([element, meaning]) => first.found.get(element) === meaning);

/**
 * Keeps the second tap of a double tap from what the first has brought under the finger, and from doing once more
 * what the first has done. Keys and scripts tap at no place, and always mean what they tap.
 */
export function guardDoubleTaps({ screens }: Pick<App, "screens">): void {
  let first: Tap | undefined;
  /** Spared or not. */
  let latest: Tap | undefined;
  /** Whether the screen was at work when the last tap that was heard came. */
  let isHasty = false;

  const isMeant = (tap: Tap) => {
    if (!first) return true;
    const { done } = screens.current ?? {};
    if (done && tap.found.has(done.element)) {
      // A switch turns at once, and may be turned back.
      const inSight = done.element.ariaChecked ? 0 : isHasty ? haste : glance;
      const isSeen = tap.event.timeStamp >= done.since + inSight;
      return isSeen && !(latest && isSecond(tap, latest));
    }
    return !isSecond(tap, first) || isSame(tap, first);
  };

  const hear = (event: PointerEvent) => {
    if (event.detail === 0) return;
    const tap = tapOf(event);
    const isHeard = isMeant(tap);
    latest = tap;
    if (isHeard) isHasty = screens.current?.lockedUI ?? false;
    // What a button is spared counts, too: whoever goes on tapping has not looked yet.
    if (isHeard || !first || !isSecond(tap, first)) first = tap;
    if (isHeard) return;
    event.stopImmediatePropagation();
    event.preventDefault();
  };
  addEventListener("click", hear, { capture: true });
  // Another sum is another purchase.
  addEventListener("input", (event) => {
    if (event instanceof InputEvent) first = undefined;
  });
}
