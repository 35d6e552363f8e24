import { store } from "../../platform/store";

/** Screens of one group ("ratings/players", "ratings/companies") share the place of their tabs. */
const groupOf = (screenId: string) => screenId.split("/")[0] ?? screenId;

const strips = new WeakSet<Element>();

/** Puts newly drawn tab strips where the player left the one of the same group. */
export function restoreTabs(screen: HTMLElement, screenId: string): void {
  const place = store.get("scrollPositionTabs")?.[groupOf(screenId)];
  for (const strip of screen.querySelectorAll(".c-tabs")) {
    if (strips.has(strip)) continue;
    strips.add(strip);
    // Even a scroll to where the strip stands would lay out a half-drawn page.
    if (place) strip.scrollLeft = place;
    else requestAnimationFrame(() => showCurrent(strip));
  }
}

/** Whoever comes from elsewhere sees which tab is open. */
function showCurrent(strip: Element): void {
  const current = strip.querySelector<HTMLElement>("[aria-current=page]");
  const end = (current?.offsetLeft ?? 0) + (current?.offsetWidth ?? 0);
  if (end > strip.clientWidth) strip.scrollLeft = end - strip.clientWidth / 2;
}

/** Only the group that was touched last is remembered. */
export function storeTabs(strip: HTMLElement, screenId: string): void {
  store.set("scrollPositionTabs", { [groupOf(screenId)]: strip.scrollLeft });
}
