import type { App } from "../../app";
import { type Drag, listenToDrags } from "../../platform/drag";

/** Shares of the window's height, in whole percent. */
const startZone = 20;
const showsFrom = 2;
const reloadsFrom = 25;

const signSize = 64;
const signWay = 30;

const percent = (way: number, height: number) => Math.round((way * 100) / height);

export const startsPull = (y: number, height: number) => percent(y, height) < startZone;

export const reloads = (pull: number, height: number) => percent(pull, height) > reloadsFrom;

/** The sign grows with the pull and then moves down a little; none for a pull that is too short. */
export function signOf(pull: number, height: number): { scale: number; y: number } | undefined {
  if (percent(pull, height) <= showsFrom) return undefined;
  const size = pull - Math.round((height * showsFrom) / 100);
  return {
    scale: Math.min(size / signSize, 1),
    y: Math.min(Math.max((size - signSize) / 2, 0), signWay),
  };
}

const pullOf = ({ x, y }: Drag) => (y > Math.abs(x) ? y : 0);

/** Whether the player sees the top of what would load anew. */
function canPull({ menu, page, screens }: App): boolean {
  const screen = screens.current?.element;
  if (!screen || screen.classList.contains("dont-reload")) return false;
  if (menu.isOpen && page.menu.scrollTop > 0) return false;
  const content = screen.querySelector(".c-content-wrapper") ?? screen;
  return content.scrollTop === 0;
}

/** A pull down from the status header loads the current screen anew. */
export function swipe2refresh(app: App): void {
  const { header, swipeLoader } = app.page;
  const show = (sign: ReturnType<typeof signOf>) => {
    swipeLoader.hidden = !sign;
    if (sign) swipeLoader.style.transform = `translateY(${sign.y}px) scale(${sign.scale})`;
  };

  listenToDrags(header, {
    starts: ({ clientY }) => startsPull(clientY, innerHeight) && canPull(app),
    moves: (drag) => show(signOf(pullOf(drag), innerHeight)),
    ends(drag) {
      show(undefined);
      if (reloads(pullOf(drag), innerHeight)) app.screens.current?.invalidateCacheAndReload();
    },
    cancelled: () => show(undefined),
  });
}
