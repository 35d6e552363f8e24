import type { App } from "../../app";
import { type Drag, listenToDrags } from "../../platform/drag";

/**
 * What a sideways drag does to the side menu: a swipe moves it from anywhere, a slow drag when it
 * starts in the half that it leaves and is long enough.
 */
export function menuMove(drag: Drag, pageWidth: number): "open" | "close" | undefined {
  if (Math.abs(drag.y) > Math.abs(drag.x)) return undefined;
  if (drag.swiped) return drag.swiped === "right" ? "open" : "close";
  const [middle, enough] = [pageWidth / 2, pageWidth / 5];
  if (drag.start.clientX < middle && drag.x > enough) return "open";
  if (drag.start.clientX > middle && -drag.x > enough) return "close";
  return undefined;
}

/** Tabs and conversations move sideways themselves, and a mouse selects text. */
const isForMenu = ({ target, pointerType }: PointerEvent) =>
  pointerType !== "mouse" &&
  !document.body.matches(".no-swipe, .o-body-modal") &&
  !(target instanceof Element && target.closest(".c-tabs, .c-sortable, .js-message"));

/** Opens and closes the side menu by drags anywhere on the page. */
export function menuSwipe({ menu }: App): void {
  listenToDrags(document.body, {
    starts: isForMenu,
    ends(drag) {
      const move = menuMove(drag, innerWidth);
      if (move) menu[move]();
    },
  });
}
