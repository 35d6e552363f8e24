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

const frameOf = (element: HTMLElement) =>
  element.closest(".c-content-wrapper, .c-popup__height, .o-side-menu")?.getBoundingClientRect();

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

/** Scrolls only where the element is out of sight. */
export function bringIntoView(element: HTMLElement): void {
  const { top, bottom } = element.getBoundingClientRect();
  const frame = frameOf(element);
  if (frame && (top < frame.top || bottom > frame.bottom))
    element.scrollIntoView({ block: "center" });
}
