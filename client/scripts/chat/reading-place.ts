/** Fractions of pixels get lost, so that the very end is not always reached. */
const nearly = 5;

/**
 * Changes the rows in a list without moving what the player reads: whatever comes above or below it,
 * the first row in sight stays where it is. The list scrolls up from its end, where it follows what
 * is new by itself.
 */
export function keepReadingPlace(list: Element, change: () => void): void {
  const isAtEnd = Math.abs(list.scrollTop) <= nearly;
  const { top } = list.getBoundingClientRect();
  const rows = [...(list.firstElementChild?.children ?? [])];
  const read = rows.find((row) => row.getBoundingClientRect().bottom > top);
  const before = read?.getBoundingClientRect().top ?? 0;
  change();
  if (read && !isAtEnd) list.scrollBy(0, read.getBoundingClientRect().top - before);
}
