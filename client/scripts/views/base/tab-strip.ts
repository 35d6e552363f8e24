import { store } from "../../platform/store";

/** Screens of one group ("ratings/players", "ratings/companies") share the place of their tabs. */
const groupOf = (screenId: string) => screenId.split("/")[0] ?? screenId;

/** What each says, and which tab is open: a count that comes later moves the tabs behind it. */
const strips = new WeakMap<Element, string>();

const currentIn = (strip: Element) => strip.querySelector<HTMLElement>("[aria-current=page]");

/** Puts newly drawn tab strips where the player left the one of the same group, with the open tab in view. */
export function restoreTabs(screen: HTMLElement, screenId: string): void {
  const place = store.get("scrollPositionTabs")?.[groupOf(screenId)];
  for (const strip of screen.querySelectorAll<HTMLElement>(".c-tabs")) {
    const texts = `${strip.textContent} ${currentIn(strip)?.textContent}`;
    if (strips.get(strip) === texts) continue;
    if (place && !strips.has(strip)) strip.scrollLeft = place;
    strips.set(strip, texts);
    // Now it would lay out a half-drawn page.
    requestAnimationFrame(() => {
      const from = strip.scrollLeft;
      spread(strip);
      strip.scrollLeft = placeOf(strip, from);
    });
  }
}

/** In pixels, as in the style sheet: so much lies beneath the arrow where a strip goes on. */
const edge = 22;

/** Whether a text goes on beneath the arrow: a tab that ends before it looks like the last. */
function cutsText(strip: HTMLElement, from: number, wider = 0): boolean {
  const end = from + strip.clientWidth - edge;
  const tabs = Array.from(strip.children as HTMLCollectionOf<HTMLElement>);
  return tabs.some(({ offsetLeft, offsetWidth }, index) => {
    const visible = end - offsetLeft - wider * (2 * index + 1);
    return visible > 32 && visible < offsetWidth - 20;
  });
}

/** Gives each side of the tabs so much less room that all of them fit, or as much as lets the next one be seen in part. */
function spread(strip: HTMLElement): void {
  strip.style.removeProperty("--wider");
  const missing = strip.scrollWidth - strip.clientWidth;
  if (missing <= 0) return;
  const less = Math.ceil(missing / strip.children.length / 2);
  const wider =
    less <= 6 ? -less : [0, -2, 2, -4, 4, -6, 6, 8, 10].find((by) => cutsText(strip, 0, by));
  strip.style.setProperty("--wider", `${wider ?? 0}px`);
}

/** Where the strip shows the open tab whole: where it stands already, or else with that about in the middle. */
function placeOf(strip: HTMLElement, from: number): number {
  const current = currentIn(strip);
  if (!current) return from;
  const { offsetLeft: start, offsetWidth: width } = current;
  const { clientWidth: visible, scrollWidth } = strip;
  const isWhole = (at: number) => start - edge >= at && start + width + edge <= at + visible;
  if (isWhole(from)) return from;
  const middle = start + (width - visible) / 2;
  const places = [0, -12, 12, -24, 24, -36, 36].map((by) => middle + by);
  const place = places.find((at) => isWhole(at) && cutsText(strip, at)) ?? middle;
  const last = scrollWidth - visible;
  if (place < edge) return 0;
  return place > last - edge ? last : place;
}

/** Only the group that was touched last is remembered. */
export function storeTabs(strip: HTMLElement, screenId: string): void {
  store.set("scrollPositionTabs", { [groupOf(screenId)]: strip.scrollLeft });
}
