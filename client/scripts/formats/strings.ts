/** Shortens a text to a length, the ellipsis included. */
export function truncate(text: string, length: number): string {
  if (text.length <= length) return text;
  const start = text.slice(0, Math.max(0, length - 1));
  const halfAnEmoji = /[\uD800-\uDBFF]$/;
  return `${start.replace(halfAnEmoji, "")}…`;
}

/** Replaces every occurrence, taking both texts literally. */
export const stringReplace = (search: string, replacement: string, subject: string): string =>
  subject.split(search).join(replacement);

/** Fills the placeholders of a text: `replace({ "{{price}}": 5 }, tr("…"))`. */
export const replace = (values: Record<string, string | number>, text: string): string =>
  Object.entries(values).reduce(
    (filled, [placeholder, value]) => stringReplace(placeholder, String(value), filled),
    text,
  );
