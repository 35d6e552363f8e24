/** Fractions of pixels get lost, so that the very end is not always reached. */
const nearly = 5;

export const scrollToEnd = (list: Element) => list.scrollTo(0, list.scrollHeight);

/**
 * Changes a list without moving what the player reads: whatever is added above or below it, the
 * first row in sight stays where it is. At the end of the list the player sees what is new.
 */
export function keepReadingPlace(list: Element, change: () => void): void {
  const isAtEnd = list.scrollHeight - list.scrollTop - list.clientHeight <= nearly;
  const { top } = list.getBoundingClientRect();
  const row = [...list.children].find((one) => one.getBoundingClientRect().bottom > top);
  const before = row?.getBoundingClientRect().top ?? 0;
  change();
  if (isAtEnd) scrollToEnd(list);
  else if (row) list.scrollBy(0, row.getBoundingClientRect().top - before);
}
