import type { Step } from "./step";

/** A place in the window, in pixels. */
export interface Area {
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
}

export function targetsOf(root: HTMLElement, { at = [], isEach }: Step): readonly HTMLElement[] {
  for (const selector of [at].flat()) {
    const found = [...root.querySelectorAll<HTMLElement>(selector)].filter(
      (element) => !element.matches(":disabled"),
    );
    if (found.length > 0) return isEach ? found : found.slice(0, 1);
  }
  return [];
}

/** What scrolls with the element. */
export const scrollerOf = (element: HTMLElement) =>
  element.closest(".c-content-wrapper, .c-popup__height, .o-side-menu");

/** Between which heights the element can be seen: tabs above it stay in view while it scrolls. */
function frameOf(element: HTMLElement) {
  const scroller = scrollerOf(element);
  if (!scroller) return undefined;
  const { top, bottom } = scroller.getBoundingClientRect();
  const tabs = scroller.querySelector(".c-tabs");
  if (tabs?.compareDocumentPosition(element) !== Node.DOCUMENT_POSITION_FOLLOWING)
    return { top, bottom };
  return { top: Math.max(top, tabs.getBoundingClientRect().bottom), bottom };
}

/** Where in the window an element can be seen. */
export function areaOf(element: HTMLElement): Area {
  const box = element.getBoundingClientRect();
  const frame = frameOf(element);
  const left = Math.max(0, box.left);
  const top = Math.max(0, box.top, frame?.top ?? 0);
  const right = Math.min(innerWidth, box.right);
  const bottom = Math.min(innerHeight, box.bottom, frame?.bottom ?? innerHeight);
  return { left, top, width: Math.max(0, right - left), height: Math.max(0, bottom - top) };
}

function isInSight(element: HTMLElement): boolean {
  const { top, bottom } = element.getBoundingClientRect();
  const frame = frameOf(element);
  return !frame || (top >= frame.top && bottom <= frame.bottom);
}

/** Scrolls only where none of the elements is in sight. */
export function bringIntoView(elements: readonly HTMLElement[]): void {
  if (!elements.some(isInSight)) elements[0]?.scrollIntoView({ block: "center" });
}
