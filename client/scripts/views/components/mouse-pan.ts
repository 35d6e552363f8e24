import { listenToDrags } from "../../platform/drag";

/** Lets a mouse move what scrolls as a finger does: browsers only let fingers take hold of it. */
export function panByMouse(root: HTMLElement, selector: string): void {
  let moved: Element | null = null;
  let from = { left: 0, top: 0 };
  listenToDrags(root, {
    starts({ target, pointerType }) {
      moved = target instanceof Element ? target.closest(selector) : null;
      if (pointerType !== "mouse" || !moved) return false;
      from = { left: moved.scrollLeft, top: moved.scrollTop };
      return true;
    },
    moves: ({ x, y }) => moved?.scrollTo(from.left - x, from.top - y),
    ends() {},
  });
}
