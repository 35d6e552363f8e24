import { store } from "../../platform/store";

/** Screens of one group ("ratings/players", "ratings/companies") share the place of their tabs. */
const groupOf = (screenId: string) => screenId.split("/")[0] ?? screenId;

/** What each says, and which tab is open: a count that comes later moves the tabs behind it. */
const strips = new WeakMap<Element, string>();

const currentIn = (strip: Element) => strip.querySelector<HTMLElement>("[aria-current=page]");

/** Puts newly drawn tab strips where the player left the one of the same group, with the open tab in view. */
export function restoreTabs(screen: HTMLElement, screenId: string): void {
  const place = store.get("scrollPositionTabs")?.[groupOf(screenId)];
  for (const strip of screen.querySelectorAll(".c-tabs")) {
    const texts = `${strip.textContent} ${currentIn(strip)?.textContent}`;
    if (strips.get(strip) === texts) continue;
    if (place && !strips.has(strip)) strip.scrollLeft = place;
    strips.set(strip, texts);
    // Now it would lay out a half-drawn page.
    requestAnimationFrame(() => showCurrent(strip));
  }
}

/** In pixels: a tab right at the edge looks cut off. */
const edge = 8;

function showCurrent(strip: Element): void {
  const current = currentIn(strip);
  if (!current) return;
  const { offsetLeft: start, offsetWidth: width } = current;
  const { scrollLeft: from, clientWidth: visible } = strip;
  const isInView = start - edge >= from && start + width + edge <= from + visible;
  if (!isInView) strip.scrollLeft = start + (width - visible) / 2;
}

/** Only the group that was touched last is remembered. */
export function storeTabs(strip: HTMLElement, screenId: string): void {
  store.set("scrollPositionTabs", { [groupOf(screenId)]: strip.scrollLeft });
}
